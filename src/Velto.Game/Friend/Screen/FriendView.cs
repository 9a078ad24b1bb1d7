namespace Velto;

/// <summary>The screen of friends. Its content knows the pages; this hands values down and taps up.</summary>
public class FriendView : FriendViewBase, IFriendDelegate
{
    [Scene]
    FriendContentView _contentView;

    protected override void OnWake() => _contentView.Setup(this);

    protected override void OnStartContentView() => _contentView.StartContent(Friend!.FriendTabType);

    protected override void FriendListChanged(List<IFriendData>? value) => Show(FriendTabType.LIST, value);

    protected override void PendingListChanged(List<IFriendData>? value) => Show(FriendTabType.PENDING, value);

    protected override void UnapprovedListChanged(List<IFriendData>? value) => Show(FriendTabType.UNAPPROVED, value);

    void Show(FriendTabType tab, List<IFriendData>? list)
    {
        _contentView.UpdateFriendList(tab, list);
        UpdateFriendCount();
    }

    protected override void UnapprovedNotiChanged(int value) => _contentView.UpdateNotiCount(FriendTabType.UNAPPROVED, value);

    protected override void SortKeyChanged(FriendSortKey value) => _contentView.UpdateSortKey(value);

    protected override void FriendMaxCountChanged(int value) => UpdateFriendCount();

    protected override void MySearchIdChanged(int value) => _contentView.UpdateMySearchId(value);

    // Whom the player has asked takes a place already.
    void UpdateFriendCount()
    {
        if (Friend is { FriendList: { } friends, PendingList: { } asked })
            _contentView.UpdateFriendCount(friends.Count + asked.Count, Friend.FriendMaxCount);
    }

    public void OnApprove(IFriendData data) => ExecuteApproveFriendRequest(data);

    public void OnReject(IFriendData data) => ExecuteRejectFriend(data);

    public void OnCancel(IFriendData data) => ExecuteRequestFriendCancel(data);

    public void OnShowDetail(IFriendData data) => ExecuteShowFriendPopup(data);

    public void OnSearch(int userId) => ExecuteSearchFriend(userId);

    public void OnCopy() => ExecuteCopied();

    public void OnCancelAll() => ExecuteRequestFriendAllCancel();

    public void OnRejectAll() => ExecuteRejectFriendAll();

    public void OnSort() => ExecuteShowFriendSortPopup();

    public void OnChangePage(FriendTabType type) => ExecuteChangeFriendTabType(type);
}
