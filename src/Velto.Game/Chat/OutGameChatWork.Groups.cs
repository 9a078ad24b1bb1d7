using static Velto.GameState;

namespace Velto;

// Calls to the game's server. A failure reaches the caller; when he tries the same call again, he also hears how that ends.
public sealed partial class OutGameChatWork
{
    List<UserChatGroupData> _userChatGroupList = [];

    /// <summary>Those the player is in. Each change brings new records.</summary>
    public List<UserChatGroupData> GetGroupList() => _userChatGroupList;

    public UserChatGroupData? GetGroupInfo(string? groupId) => _userChatGroupList.Find(group => group.GroupId == groupId);

    public void SetGroupList(List<UserChatGroupData>? groupList)
    {
        _userChatGroupList = groupList ?? [];
        CheckTopics();
    }

    public Routine ExecuteGetGroupList(Action<List<UserChatGroupData>?, ErrorData?>? onComplete, OnMissionComplete? onMissionComplete) =>
        Fetch(Calls.ChatUserApiConnection.ExecuteListAll, onComplete, onMissionComplete);

    /// <param name="onSuccess">Hears the new group.</param>
    public Routine ExecuteGroupCreate(
        string groupName,
        Action<UserChatGroupData>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    )
    {
        string? id = null;
        return Change(
            (done, fail, missions) =>
                Calls.ChatUserApiConnection.ExecuteCreate(
                    groupName,
                    (made, groups) =>
                    {
                        id = made.GroupId;
                        done(groups);
                    },
                    fail,
                    missions
                ),
            Tell,
            onMissionComplete
        );

        void Tell(ErrorData? error)
        {
            if (GetGroupInfo(id) is not { } group)
            {
                onFail?.Invoke(error ?? new ErrorData());
                return;
            }
            if (Works.UserDeckDataManager.GetCurrentDeckData()?.LeaderCharacter is { } leader)
            {
                group.latestLeaaderAssetId = leader.AssetId;
                group.latestLeaaderLimitBreakCount = leader.LimitBreak;
                group.latestLeaderRarity = leader.Rarity;
            }
            group.latestTimeStamp = DateUtils.UtcNowDateTime();
            onSuccess?.Invoke(group);
        }
    }

    public Routine ExecuteGroupJoin(string groupId, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        Change(
            (done, fail, missions) => Calls.ChatUserApiConnection.ExecuteJoin(groupId, (_, groups) => done(groups), fail, missions),
            error => Report(error, onFail),
            onMissionComplete
        );

    public Routine ExecuteGroupRename(string groupId, string groupName, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        Change(
            (done, fail, missions) =>
                Calls.ChatUserApiConnection.ExecuteRename(groupId, groupName, (_, groups) => done(groups), fail, missions),
            error => Report(error, onFail),
            onMissionComplete
        );

    public Routine ExecuteGroupLeave(string groupId, Action<ErrorData?>? onComplete, OnMissionComplete? onMissionComplete) =>
        Change(
            (done, fail, missions) => Calls.ChatUserApiConnection.ExecuteLeave(groupId, (_, groups) => done(groups), fail, missions),
            error =>
            {
                if (error is null)
                    Forget(groupId);
                onComplete?.Invoke(error);
            },
            onMissionComplete
        );

    void Forget(string groupId)
    {
        UnsubscribeTopic(groupId);
        _topicMessageList.Remove(groupId);
        RemoveLastReadMessageTime(groupId);
        UpdateUnreadCount();
    }

    /// <summary>Fills in who is in a group.</summary>
    public Routine ExecuteGetGroupInfo(string groupId, Action<ErrorData?>? onComplete, OnMissionComplete? onMissionComplete) =>
        Fetch<List<FriendData>>(
            (done, fail, missions) => Calls.ChatUserApiConnection.ExecuteListMember(groupId, done, fail, missions),
            (members, error) =>
            {
                if (members is not null && GetGroupInfo(groupId) is { } group)
                {
                    group.MemberDetailList = members;
                    group.UserCount = members.Count;
                }
                onComplete?.Invoke(error);
            },
            onMissionComplete
        );

    /// <summary>The friends who are not in a group yet, whose members are known.</summary>
    public Routine GetChatGroupInviteFriendList(
        UserChatGroupData groupInfo,
        Action<List<ChatGroupInviteFriendData>?, ErrorData?>? onComplete,
        OnMissionComplete? onMissionComplete
    ) =>
        ExecuteGetFriendList(
            (friends, error) =>
                onComplete?.Invoke(
                    friends
                        ?.Where(friend => !groupInfo.MemberDetailList.Exists(member => member.UserId == friend.UserId))
                        .Select(static friend => new ChatGroupInviteFriendData
                        {
                            FriendData = friend,
                            AccessTimeSpan = DateUtils.ToTimeSpan(DateUtils.Now() - friend.AccessTime),
                        })
                        .ToList(),
                    error
                ),
            onMissionComplete
        );

    // ---- people

    public Routine ExecuteGetProfile(string userId, Action<IProfileData?, ErrorData?>? onComplete, OnMissionComplete? onMissionComplete) =>
        Fetch<IProfileData?>(
            (done, fail, missions) => Calls.ProfileUserApiConnection.ExecuteGetProfile(userId, done, fail, missions),
            onComplete,
            onMissionComplete
        );

    public Routine ExecuteGetFriendList(Action<List<IFriendData>?, ErrorData?>? onComplete, OnMissionComplete? onMissionComplete) =>
        Fetch<List<IFriendData>>(
            static (done, fail, missions) =>
                Calls.FriendUserApiConnection.ExecuteGetFriendList(
                    () => done(Works.FriendListDataManager.GetAllDataList()),
                    fail,
                    missions
                ),
            onComplete,
            onMissionComplete
        );

    public Routine ExecuteGetUserBlackList(OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        Do(Calls.BlackListUserApiConnection.ExecuteGetBlackList, error => Report(error, onFail), onMissionComplete);

    /// <summary>He is silent at once, and what he has said to many is gone. His whispers stay: they are the player's own.</summary>
    public Routine ExecuteAddBlackList(string userId, Action<ErrorData?>? onComplete, OnMissionComplete? onMissionComplete) =>
        Do(
            (done, fail, missions) => Calls.BlackListUserApiConnection.ExecuteAdd(userId, done, fail, missions),
            error =>
            {
                if (error is null)
                {
                    foreach (var messages in _topicMessageList.Values)
                        messages.RemoveMessagesOf(userId);
                    UpdateUnreadCount();
                }
                onComplete?.Invoke(error);
            },
            onMissionComplete
        );

    /// <summary>What he has said to many meanwhile comes with the past of each topic, which is heard anew.</summary>
    public Routine ExecuteRemoveBlackList(string userId, Action<ErrorData?>? onComplete, OnMissionComplete? onMissionComplete) =>
        Do(
            (done, fail, missions) => Calls.BlackListUserApiConnection.ExecuteRemove(userId, done, fail, missions),
            error =>
            {
                if (error is null)
                    foreach (var topic in _client.SubscribedTopics())
                        UnsubscribeTopic(topic);
                onComplete?.Invoke(error);
            },
            onMissionComplete
        );

    // ---- calls for help

    /// <summary>Whether a battle that calls for help can still be joined.</summary>
    public Routine ExecuteGetBattleOverView(
        string battleId,
        BattleJoinType joinType,
        Action<ChatHelpBattleData?>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        Fetch<ChatHelpBattleData?>(
            (done, fail, missions) => Calls.ChatUserApiConnection.ExecuteGetOverview(battleId, joinType, done, fail, missions),
            (battle, error) =>
            {
                if (error is null)
                    onSuccess?.Invoke(battle);
                else
                    onFail?.Invoke(error);
            },
            onMissionComplete
        );

    // ---- what they share

    static void Report(ErrorData? error, OnFail? onFail)
    {
        if (error is not null)
            onFail?.Invoke(error);
    }

    // For calls that answer nothing else.
    static Routine Do(
        Action<Action, OnFail, OnMissionComplete?> call,
        Action<ErrorData?> onComplete,
        OnMissionComplete? onMissionComplete
    ) =>
        Fetch<object?>(
            (done, fail, missions) => call(() => done(null), fail, missions),
            (_, error) => onComplete(error),
            onMissionComplete
        );

    Routine Change(
        Action<Action<List<UserChatGroupData>>, OnFail, OnMissionComplete?> call,
        Action<ErrorData?> onComplete,
        OnMissionComplete? onMissionComplete
    ) =>
        Fetch(
            call,
            (groups, error) =>
            {
                if (error is null)
                    SetGroupList(groups);
                onComplete(error);
            },
            onMissionComplete
        );
}
