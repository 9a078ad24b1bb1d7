namespace Velto;

/// <summary>Loads the lists of friends, and asks, accepts, declines and removes for the player.</summary>
public class FriendController : FriendControllerBase
{
    static FriendListWork Work => WorkManager.FriendListWork;
    static IProfileData? Me => WorkManager.ProfileWork.GetMyProfile();

    // Kept until the game ends.
    FriendSortKey _sortKey = FriendSortKey.LOGIN_TIME;
    SortType _sortType = SortType.DESC;

    /// <summary>None while another screen is open.</summary>
    public FriendViewModel? Friend => FriendViewModelManager.Last;

    public override void Setup()
    {
        base.Setup();
        OnEvent<FriendRequestEvent>().Subscribe(FriendRequestEventHandler);
        OnEvent<FriendRemoveEvent>().Subscribe(FriendRemoveEventHandler);
        OnEvent<FriendSortEvent>().Subscribe(FriendSortEventHandler);
        OnEvent<FriendUpdateEvent>().Subscribe(_ => StartRoutine(UpdateFriendList()));
    }

    protected override Routine OnLoadContent() => UpdateFriendList();

    protected override void ContentBack(ContentViewModel viewModel)
    {
        base.ContentBack(viewModel);
        BackToHome();
    }

    async Routine UpdateFriendList()
    {
        if (Friend is null)
            return;
        if (await Call((done, fail) => Work.ExecuteGetFriendList(done, fail, OnMissionComplete)))
            ShowLists();
    }

    void ShowLists()
    {
        if (Friend is not { } friend)
            return;
        ShowFriendsAndPending(friend);
        ShowUnapproved(friend);
        friend.SortKey = _sortKey;
        friend.FriendMaxCount = Me?.FriendLimit ?? 0;
        friend.MySearchId = Me?.SearchUserId ?? 0;
    }

    static void ShowFriends(FriendViewModel friend)
    {
        friend.FriendList = Work.FriendList;
        friend.ListNoti = Work.FriendListNotiCount;
    }

    static void ShowFriendsAndPending(FriendViewModel friend)
    {
        ShowFriends(friend);
        friend.PendingList = Work.PendingList;
    }

    static void ShowUnapproved(FriendViewModel friend)
    {
        friend.UnapprovedNoti = Work.UnapprovedListNotiCount;
        friend.UnapprovedList = Work.UnapprovedList;
    }

    // ---- what the player does with others

    protected override void RequestFriend(FriendViewModel viewModel, IFriendData arg) =>
        ShowDialog(
            I18nHelper.Get("FRIEND_REQUEST_CONFIRM", arg.UserId),
            () =>
                StartRoutine(
                    ChangeIfRoom(MayAsk, (done, fail) => Work.ExecuteRequest(arg.UserId, done, fail, OnMissionComplete), OnRequestFriend)
                ),
            PopupFooterButtonType.CONFIRM_ACCEPT
        );

    void OnRequestFriend(bool refresh) => Finish(refresh, "FRIEND_REQUEST_CONFIRM_SUCCESS", ShowFriendsAndPending);

    protected override void RemoveFriend(FriendViewModel viewModel, IFriendData arg) =>
        ShowDialog(
            I18nHelper.Get("FRIEND_REMOVE_CONFIRM"),
            () => StartRoutine(Change((done, fail) => Work.ExecuteRemove(arg.UserId, done, fail, OnMissionComplete), OnRemoveFriend))
        );

    void OnRemoveFriend(bool refresh) => Finish(refresh, "FRIEND_REMOVE_CONFIRM_SUCCESS", ShowFriends);

    protected override void RequestFriendCancel(FriendViewModel viewModel, IFriendData arg) =>
        ShowDialog(
            I18nHelper.Get("FRIEND_REQUEST_CANCEL"),
            () => StartRoutine(Change((done, fail) => Work.ExecuteCancel(arg.UserId, done, fail, OnMissionComplete), OnRequestFriendCancel))
        );

    protected override void RequestFriendAllCancel(FriendViewModel viewModel) =>
        ShowDialog(
            I18nHelper.Get("FRIEND_REQUEST_CANCEL_ALL"),
            () => StartRoutine(Change((done, fail) => Work.ExecuteAllCancel(done, fail, OnMissionComplete), OnRequestFriendCancel))
        );

    void OnRequestFriendCancel(bool refresh) => Finish(refresh, "FRIEND_REQUEST_CANCEL_SUCCESS", ShowFriendsAndPending);

    protected override void ApproveFriendRequest(FriendViewModel viewModel, IFriendData arg) =>
        ShowDialog(
            I18nHelper.Get("FRIEND_UNAPPROVED_ACCEPT"),
            () =>
                StartRoutine(
                    ChangeIfRoom(HasRoom, (done, fail) => Work.ExecuteApprove(arg.UserId, done, fail, OnMissionComplete), OnApproveFriend)
                )
        );

    void OnApproveFriend(bool refresh) =>
        Finish(
            refresh,
            "FRIEND_UNAPPROVED_ACCEPT_SUCCESS",
            static friend =>
            {
                ShowFriends(friend);
                ShowUnapproved(friend);
            }
        );

    protected override void RejectFriend(FriendViewModel viewModel, IFriendData arg) =>
        ShowDialog(
            I18nHelper.Get("FRIEND_UNAPPROVED_REJECT"),
            () => StartRoutine(Change((done, fail) => Work.ExecuteReject(arg.UserId, done, fail, OnMissionComplete), OnRejectFriend))
        );

    protected override void RejectFriendAll(FriendViewModel viewModel) =>
        ShowDialog(
            I18nHelper.Get("FRIEND_UNAPPROVED_REJECT_ALL"),
            () => StartRoutine(Change((done, fail) => Work.ExecuteAllReject(done, fail, OnMissionComplete), OnRejectFriend))
        );

    void OnRejectFriend(bool refresh) => Finish(refresh, "FRIEND_UNAPPROVED_REJECT_SUCCESS", ShowUnapproved);

    /// <param name="onSuccess">Hears whether the other one had changed something meanwhile.</param>
    async Routine Change(Action<Action<bool>, OnFail> call, Action<bool> onSuccess)
    {
        var (isDone, refresh) = await Ask(call);
        if (isDone)
            onSuccess(refresh);
    }

    async Routine ChangeIfRoom(Func<bool> isRoom, Action<Action<bool>, OnFail> call, Action<bool> onSuccess)
    {
        await Wait.Frame; // the question is still closing, and the caution would close with it
        if (isRoom())
            await Change(call, onSuccess);
    }

    static int Limit => Me?.FriendLimit ?? 0;
    int Friends => Friend?.FriendList?.Count ?? 0;

    /// <summary>Room for another friend. Without any, the player reads so.</summary>
    bool HasRoom()
    {
        if (Friends < Limit)
            return true;
        ShowCaution("FRIEND_MAX_CAUTION");
        return false;
    }

    /// <summary>The same if all whom he has asked say yes.</summary>
    bool MayAsk()
    {
        if (!HasRoom())
            return false;
        if (Friends + (Friend?.PendingList?.Count ?? 0) < Limit)
            return true;
        ShowCaution("FRIEND_REQUEST_MAX_CAUTION");
        return false;
    }

    /// <param name="refresh">The other one had changed something meanwhile.</param>
    void Finish(bool refresh, string successKey, Action<FriendViewModel> show)
    {
        if (Friend is not { } friend)
            return;
        show(friend);
        if (refresh)
            ShowStatusChangedCautionPopup();
        else
            ShowMessage(I18nHelper.Get(successKey));
    }

    void FriendRequestEventHandler(FriendRequestEvent request)
    {
        if (Friend is { } friend)
            RequestFriend(friend, new FriendData { UserId = request.userId });
    }

    void FriendRemoveEventHandler(FriendRemoveEvent request)
    {
        if (Friend is { } friend)
            RemoveFriend(friend, new FriendData { UserId = request.userId });
    }

    // ---- search and profiles

    protected override void SearchFriend(FriendViewModel viewModel, int arg) => StartRoutine(Search(arg));

    async Routine Search(int searchId)
    {
        if (!await Call((done, fail) => Work.ExecuteSearch(searchId, done, fail, OnMissionComplete)) || Friend is null)
            return;
        if (Work.FriendSearchResult is { } found)
            ShowFriendPopup(found.UserId);
        else
            ShowCaution("FRIEND_SEARCH_NOT_FOUND");
    }

    protected override void ShowFriendPopup(FriendViewModel viewModel, IFriendData arg) => ShowFriendPopup(arg.UserId);

    void ShowFriendPopup(string userId) => Publish(new ShowProfilePopupEvent { userId = userId });

    protected override void Copied(FriendViewModel viewModel) => ShowMessage(I18nHelper.Get("FRIEND_COPY_DONE"));

    // Whoever waits for an answer looks for it on the other pages, without leaving the screen.
    protected override void ChangeFriendTabType(FriendViewModel viewModel, FriendTabType arg)
    {
        viewModel.FriendTabType = arg;
        if (arg != FriendTabType.SEARCH)
            StartRoutine(UpdateFriendList());
    }

    // ---- order

    protected override void ShowFriendSortPopup(FriendViewModel viewModel) =>
        PopupRequests.PublishPopup<FriendSortPopupViewModel>(
            Kernel,
            (popup, _) =>
            {
                popup.SortKey = _sortKey;
                popup.SortType = _sortType;
                popup.Id = "FriendSortPopupView";
            }
        );

    void FriendSortEventHandler(FriendSortEvent order)
    {
        if (Friend is not { FriendTabType: FriendTabType.LIST } friend)
            return;
        _sortKey = order.Key;
        _sortType = order.Type;
        friend.FriendList = Work.ExecuteSort(_sortKey, _sortType);
        friend.SortKey = _sortKey;
    }

    // ---- questions and answers

    void ShowSimplePopup(SimplePopupData data, Action? callback) =>
        PopupRequests.PublishPopup<SimplePopupViewModel>(
            Kernel,
            (popup, _) =>
            {
                popup.PopupData = data;
                popup.Id = "FriendPopup";
            },
            onClose: (_, isCanceled) =>
            {
                if (!isCanceled)
                    callback?.Invoke();
            }
        );

    void ShowPopup(string title, string body, SimplePopupType type, PopupFooterButtonType buttons) =>
        ShowSimplePopup(
            new()
            {
                Title = title,
                BodyText = body,
                SimplePopupType = type,
                ButtonType = buttons,
            },
            null
        );

    void ShowDialog(string body, Action callback, PopupFooterButtonType buttons = PopupFooterButtonType.CONFIRM_OK) =>
        ShowSimplePopup(
            new()
            {
                BodyText = body,
                SimplePopupType = SimplePopupType.SIMPLE_NO_TITLE,
                ButtonType = buttons,
            },
            callback
        );

    void ShowMessage(string body) => ShowPopup("", body, SimplePopupType.SIMPLE_NO_TITLE, PopupFooterButtonType.OK);

    void ShowCaution(string bodyKey) =>
        ShowPopup(I18nHelper.Get("CAUTION"), I18nHelper.Get(bodyKey), SimplePopupType.SIMPLE_CAUTION, PopupFooterButtonType.CLOSE);

    void ShowStatusChangedCautionPopup() => ShowMessage(I18nHelper.Get("FRIEND_STATUS_CHANGED"));
}
