using static Velto.GameState;

namespace Velto;

/// <summary>The player's friends and requests, and all that can be done about them.</summary>
public class FriendListWork : BaseWork
{
    // Kept until the game ends.
    FriendSortKey _friendSortkey = FriendSortKey.LOGIN_TIME;
    SortType _sortType = SortType.DESC;

    public List<IFriendData>? FriendList { get; private set; }

    /// <summary>Friends who fight just now.</summary>
    public int FriendListNotiCount { get; private set; }
    public List<IFriendData>? PendingList { get; private set; }
    public List<IFriendData>? UnapprovedList { get; private set; }
    public int UnapprovedListNotiCount => UnapprovedList?.Count ?? 0;

    /// <summary>Null when nobody was found.</summary>
    public IFriendData? FriendSearchResult { get; private set; }

    public void Init(OnFail? onFail, OnMissionComplete? onMissionComplete)
    {
        FriendSearchResult = null;
        ExecuteGetFriendList(null, onFail, onMissionComplete);
    }

    public void ExecuteGetFriendList(Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        Calls.FriendUserApiConnection.ExecuteList(
            () =>
            {
                ExecuteGetFriendListAfterTask();
                onSuccess?.Invoke();
            },
            Begin(onFail),
            onMissionComplete
        );

    public void ExecuteGetFriendListAfterTask() =>
        Finish(() =>
        {
            GetFriendListAfterTask();
            GetPendingListAfterTask();
            GetUnapprovedListAfterTask();
            _isInit = true;
        });

    public void GetFriendListAfterTask()
    {
        FriendList = Sort(Works.FriendListDataManager.GetAllDataList(), _friendSortkey, _sortType);
        FriendListNotiCount = Works.FriendListDataManager.NotiCount;
    }

    public void GetPendingListAfterTask() => PendingList = Works.FriendPendingListDataManager.GetAllDataList();

    public void GetUnapprovedListAfterTask() => UnapprovedList = Works.FriendUnapprovedListDataManager.GetAllDataList();

    // ---- changes; success tells whether others have changed something meanwhile, so that the screen should load anew

    public void ExecuteRequest(string userId, Action<bool>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteRequest([userId], onSuccess, onFail, onMissionComplete);

    public void ExecuteRequest(List<string>? userIds, Action<bool>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        Change(Calls.FriendUserApiConnection.ExecutePending, ExecuteRequestAfterTask, userIds, onSuccess, onFail, onMissionComplete);

    public void ExecuteRequestAfterTask() =>
        Finish(() =>
        {
            GetFriendListAfterTask();
            GetPendingListAfterTask();
        });

    public void ExecuteCancel(string userId, Action<bool>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteCancel([userId], onSuccess, onFail, onMissionComplete);

    public void ExecuteCancel(List<string>? userIds, Action<bool>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        Change(Calls.FriendUserApiConnection.ExecuteCancel, ExecuteCancelAfterTask, userIds, onSuccess, onFail, onMissionComplete);

    // Somebody may have said yes.
    public void ExecuteCancelAfterTask() => ExecuteRequestAfterTask();

    public void ExecuteAllCancel(Action<bool>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete)
    {
        var pending = Works.FriendPendingListDataManager.GetAllDataList();
        if (pending.Count == 0)
            Refuse("pending user is null", onFail);
        else
            ExecuteCancel(pending.ConvertAll(static friend => friend.UserId), onSuccess, onFail, onMissionComplete);
    }

    public void ExecuteApprove(string userId, Action<bool>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        Change(Calls.FriendUserApiConnection.ExecuteApprove, ExecuteApproveAfterTask, [userId], onSuccess, onFail, onMissionComplete);

    public void ExecuteApproveAfterTask() =>
        Finish(() =>
        {
            GetFriendListAfterTask();
            GetUnapprovedListAfterTask();
        });

    public void ExecuteReject(string userId, Action<bool>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteReject([userId], onSuccess, onFail, onMissionComplete);

    public void ExecuteReject(List<string>? userIds, Action<bool>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        Change(Calls.FriendUserApiConnection.ExecuteReject, ExecuteRejectAfterTask, userIds, onSuccess, onFail, onMissionComplete);

    public void ExecuteRejectAfterTask() => Finish(GetUnapprovedListAfterTask);

    public void ExecuteAllReject(Action<bool>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete)
    {
        var unapproved = Works.FriendUnapprovedListDataManager.GetAllDataList();
        if (unapproved.Count == 0)
            Refuse("unapproved user is null", onFail);
        else
            ExecuteReject(unapproved.ConvertAll(static friend => friend.UserId), onSuccess, onFail, onMissionComplete);
    }

    public void ExecuteRemove(string userId, Action<bool>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        Change(Calls.FriendUserApiConnection.ExecuteRemove, ExecuteRemoveAfterTask, [userId], onSuccess, onFail, onMissionComplete);

    public void ExecuteRemoveAfterTask() => Finish(GetFriendListAfterTask);

    void Change(
        Action<List<string>, Action<bool>?, OnFail?, OnMissionComplete?> call,
        Action afterTask,
        List<string>? userIds,
        Action<bool>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    )
    {
        if (userIds is not { Count: > 0 })
        {
            Refuse("userIds is null or empty", onFail);
            return;
        }
        call(
            userIds,
            refresh =>
            {
                afterTask();
                onSuccess?.Invoke(refresh);
            },
            Begin(onFail),
            onMissionComplete
        );
    }

    public void ExecuteSearch(int userSearchId, Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        Calls.FriendUserApiConnection.ExecuteSearch(
            userSearchId,
            found =>
            {
                ExecuteSearchAfterTask(found);
                onSuccess?.Invoke();
            },
            Begin(onFail),
            onMissionComplete
        );

    public void ExecuteSearchAfterTask(IFriendData? result) => Finish(() => FriendSearchResult = result);

    // ---- order

    /// <summary>Null when there are no friends; then the choice isn't kept either.</summary>
    public List<IFriendData>? ExecuteSort(FriendSortKey sortKey, SortType sortType)
    {
        if (FriendList is not { Count: > 0 } friends)
            return null;
        _friendSortkey = sortKey;
        _sortType = sortType;
        return FriendList = Sort(friends, sortKey, sortType);
    }

    /// <summary>A new list, for screens notice no change within one.</summary>
    public List<IFriendData> Sort(List<IFriendData> list, FriendSortKey sortKey, SortType sortType)
    {
        Func<IFriendData, long> key = sortKey switch
        {
            FriendSortKey.PLAYER_RANK => static friend => friend.Rank,
            FriendSortKey.LEADER_LEVEL => static friend => friend.LeaderCharacterLevel,
            FriendSortKey.CREATE => static friend => friend.UpdateTime,
            _ => static friend => friend.AccessTime,
        };
        return sortType == SortType.ASC ? [.. list.OrderBy(key)] : [.. list.OrderByDescending(key)];
    }
}
