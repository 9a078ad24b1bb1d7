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

    public void ExecuteGetFriendList(Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete)
    {
        var (succeeded, failed) = Execute(
            () =>
            {
                ReadLists();
                _isInit = true;
            },
            onSuccess,
            onFail
        );
        Calls.FriendUserApiConnection.ExecuteList(succeeded, failed, onMissionComplete);
    }

    void ReadLists()
    {
        FriendList = Sort(Works.FriendListDataManager.GetAllDataList(), _friendSortkey, _sortType);
        FriendListNotiCount = Works.FriendListDataManager.NotiCount;
        PendingList = Works.FriendPendingListDataManager.GetAllDataList();
        UnapprovedList = Works.FriendUnapprovedListDataManager.GetAllDataList();
    }

    // ---- changes; success tells whether others have changed something meanwhile, so that the screen should load anew

    public void ExecuteRequest(string userId, Action<bool>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteRequest([userId], onSuccess, onFail, onMissionComplete);

    public void ExecuteRequest(List<string>? userIds, Action<bool>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        Change(userIds, Calls.FriendUserApiConnection.ExecutePending, onSuccess, onFail, onMissionComplete);

    public void ExecuteCancel(string userId, Action<bool>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteCancel([userId], onSuccess, onFail, onMissionComplete);

    public void ExecuteCancel(List<string>? userIds, Action<bool>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        Change(userIds, Calls.FriendUserApiConnection.ExecuteRemove, onSuccess, onFail, onMissionComplete);

    public void ExecuteAllCancel(Action<bool>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteCancel(
            Works.FriendPendingListDataManager.GetAllDataList().ConvertAll(static friend => friend.UserId),
            onSuccess,
            onFail,
            onMissionComplete
        );

    public void ExecuteApprove(string userId, Action<bool>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        Change([userId], Calls.FriendUserApiConnection.ExecuteApprove, onSuccess, onFail, onMissionComplete);

    public void ExecuteReject(string userId, Action<bool>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteReject([userId], onSuccess, onFail, onMissionComplete);

    public void ExecuteReject(List<string>? userIds, Action<bool>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        Change(userIds, Calls.FriendUserApiConnection.ExecuteReject, onSuccess, onFail, onMissionComplete);

    public void ExecuteAllReject(Action<bool>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteReject(
            Works.FriendUnapprovedListDataManager.GetAllDataList().ConvertAll(static friend => friend.UserId),
            onSuccess,
            onFail,
            onMissionComplete
        );

    public void ExecuteRemove(string userId, Action<bool>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        Change([userId], Calls.FriendUserApiConnection.ExecuteRemove, onSuccess, onFail, onMissionComplete);

    void Change(
        List<string>? userIds,
        Action<List<string>, Action<bool>?, OnFail?, OnMissionComplete?> call,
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
        var (succeeded, failed) = Execute(ReadLists, null, onFail);
        call(
            userIds,
            refresh =>
            {
                succeeded();
                onSuccess.SafeInvoke(refresh);
            },
            failed,
            onMissionComplete
        );
    }

    public void ExecuteSearch(int userSearchId, Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete)
    {
        var (succeeded, failed) = Execute<IFriendData?>(found => FriendSearchResult = found, onSuccess, onFail);
        Calls.FriendUserApiConnection.ExecuteSearch(userSearchId, succeeded, failed, onMissionComplete);
    }

    // ---- order

    /// <summary>Null when there are no friends; then the choice isn't kept either.</summary>
    public List<IFriendData>? ExecuteSort(FriendSortKey sortKey, SortType sortType)
    {
        if (FriendList is not { Count: > 0 })
            return null;
        (_friendSortkey, _sortType) = (sortKey, sortType);
        return FriendList = Sort(FriendList, sortKey, sortType);
    }

    static List<IFriendData> Sort(List<IFriendData> list, FriendSortKey sortKey, SortType sortType)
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
