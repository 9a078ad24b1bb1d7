using static Velto.GameState;

namespace Velto;

/// <summary>Finds, wins and loses friends. The lists themselves stay where the friend screens read them.</summary>
public sealed class FriendUserApiConnection : UserApiConnectionBase
{
    public void ExecuteList(Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteUserApi(
            [new FriendListFriendRequestDto(0), new FriendListPendingRequestDto(0), new FriendListUnapprovedRequestDto(0)],
            onSuccess,
            onFail,
            onMissionComplete
        );

    public void ExecuteGetFriendList(Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteUserApi([new FriendListFriendRequestDto(0)], onSuccess, onFail, onMissionComplete);

    // After each change its lists are fetched; success tells whether others have changed meanwhile.
    public void ExecutePending(List<string> userIds, Action<bool>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteUserApi(
            [new FriendPendingRequestDto(userIds, 0)],
            () => ExecutePendingReload(onSuccess, onFail, onMissionComplete),
            onFail,
            onMissionComplete
        );

    public void ExecutePendingReload(Action<bool>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteUserApi(
            [new FriendListFriendRequestDto(0), new FriendListPendingRequestDto(0)],
            () => onSuccess?.Invoke(User.friendPending?.refresh ?? false),
            onFail,
            onMissionComplete
        );

    public void ExecuteApprove(List<string> userIds, Action<bool>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteUserApi(
            [new FriendApproveRequestDto(userIds, 0)],
            () => ExecuteApproveReload(onSuccess, onFail, onMissionComplete),
            onFail,
            onMissionComplete
        );

    public void ExecuteApproveReload(Action<bool>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteUserApi(
            [new FriendListFriendRequestDto(0), new FriendListUnapprovedRequestDto(0)],
            () => onSuccess?.Invoke(User.friendApprove?.refresh ?? false),
            onFail,
            onMissionComplete
        );

    public void ExecuteReject(List<string> userIds, Action<bool>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteUserApi(
            [new FriendRejectRequestDto(userIds, 0)],
            () => ExecuteRejectReload(onSuccess, onFail, onMissionComplete),
            onFail,
            onMissionComplete
        );

    public void ExecuteRejectReload(Action<bool>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteUserApi(
            [new FriendListUnapprovedRequestDto(0)],
            () => onSuccess?.Invoke(User.friendReject?.refresh ?? false),
            onFail,
            onMissionComplete
        );

    /// <summary>Takes requests back. The server ends friendships in the same way, so those who have said yes meanwhile are left out.</summary>
    public void ExecuteCancel(List<string> userIds, Action<bool>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete)
    {
        ExecuteUserApi([new FriendListPendingRequestDto(0)], CancelUnanswered, onFail, onMissionComplete);

        void CancelUnanswered()
        {
            var unanswered = userIds.FindAll(Works.FriendPendingListDataManager.IsContainData);
            if (unanswered.Count == 0)
                ExecuteRemoveReload(_ => onSuccess?.Invoke(true), onFail, onMissionComplete);
            else
                ExecuteRemove(
                    unanswered,
                    refresh => onSuccess?.Invoke(refresh || unanswered.Count < userIds.Count),
                    onFail,
                    onMissionComplete
                );
        }
    }

    public void ExecuteRemove(List<string> userIds, Action<bool>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteUserApi(
            [new FriendRemoveRequestDto(userIds, 0)],
            () => ExecuteRemoveReload(onSuccess, onFail, onMissionComplete),
            onFail,
            onMissionComplete
        );

    public void ExecuteRemoveReload(Action<bool>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteUserApi(
            [new FriendListFriendRequestDto(0), new FriendListPendingRequestDto(0)],
            () => onSuccess?.Invoke(User.friendRemove?.refresh ?? false),
            onFail,
            onMissionComplete
        );

    public void ExecuteSearch(int userSearchId, Action<IFriendData?>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteUserApi(
            [new FriendSearchRequestDto(userSearchId, 0)],
            () => onSuccess?.Invoke(User.friendSearch is { friend_user_id: not null } found ? Convert(found) : null),
            onFail,
            onMissionComplete
        );

    static FriendData Convert(FriendSearchResponseDto found)
    {
        var friend = FriendDataManager.Convert(found, Utility.FriendStatusStringToEnum(found.status));
        friend.IsRequestable = found.is_requestable;
        return friend;
    }
}
