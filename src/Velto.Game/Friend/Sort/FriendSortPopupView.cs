namespace Velto;

/// <summary>By what friends are sorted, and which way round.</summary>
public class FriendSortPopupView : FriendSortPopupViewBase, IFriendSortPopupContentAction
{
    [Scene]
    FriendSortPopupContentView _contentView;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        SetupTitle(I18nHelper.Get("FRIEND_SORT_TITLE"));
        _contentView.Init(this, FriendSortPopup!.SortKey, FriendSortPopup.SortType);
        return base.CreatePopup(data);
    }

    public void OnExecute(FriendSortKey key, SortType type)
    {
        ExecuteSortFriend(new FriendSortEvent { Key = key, Type = type });
        HidePopup();
    }

    void HidePopup() => Close(canceled: false);
}
