using static Velto.GameState;

namespace Velto;

public sealed partial class OutGameChatWork
{
    /// <summary>Those the player is in. Each change brings new records.</summary>
    public List<UserChatGroupData> Groups { get; private set; } = [];

    public UserChatGroupData? GetGroupInfo(string groupId) => Groups.Find(group => group.GroupId == groupId);

    public async Routine<(UserChatGroupData? Group, ErrorData? Error)> CreateGroup(string name, OnMissionComplete? onMissionComplete = null)
    {
        string? id = null;
        var error = await Change(
            (done, fail, missions) =>
                Calls.ChatUserApiConnection.ExecuteCreate(
                    name,
                    (made, groups) =>
                    {
                        id = made.GroupId;
                        done(groups);
                    },
                    fail,
                    missions
                ),
            onMissionComplete
        );
        var group = id is null ? null : GetGroupInfo(id);
        if (group is not null && Works.UserDeckDataManager.GetCurrentDeckData()?.LeaderCharacter is { } leader)
        {
            (group.latestLeaaderAssetId, group.latestLeaaderLimitBreakCount, group.latestLeaderRarity) = (
                leader.AssetId,
                leader.LimitBreak,
                leader.Rarity
            );
            group.latestTimeStamp = DateUtils.NowDateTime();
        }
        return (group, error);
    }

    public Routine<ErrorData?> JoinGroup(string groupId, OnMissionComplete? onMissionComplete = null) =>
        Change(
            (done, fail, missions) => Calls.ChatUserApiConnection.ExecuteJoin(groupId, (_, groups) => done(groups), fail, missions),
            onMissionComplete
        );

    public Routine<ErrorData?> RenameGroup(string groupId, string name, OnMissionComplete? onMissionComplete = null) =>
        Change(
            (done, fail, missions) => Calls.ChatUserApiConnection.ExecuteRename(groupId, name, (_, groups) => done(groups), fail, missions),
            onMissionComplete
        );

    public async Routine<ErrorData?> LeaveGroup(string groupId, OnMissionComplete? onMissionComplete = null)
    {
        var error = await Change(
            (done, fail, missions) => Calls.ChatUserApiConnection.ExecuteLeave(groupId, (_, groups) => done(groups), fail, missions),
            onMissionComplete
        );
        if (error is null)
            _isReadingChanged |= _topicMessageList.Remove(groupId) | _lastRead.Remove(groupId);
        return error;
    }

    /// <summary>Fills in who is in a group.</summary>
    public async Routine<ErrorData?> LoadMembers(UserChatGroupData group)
    {
        var (members, error) = await Answer<List<FriendData>>(
            (done, fail, missions) => Calls.ChatUserApiConnection.ExecuteListMember(group.GroupId, done, fail, missions)
        );
        if (error is null)
            group.MemberDetailList = members!;
        return error;
    }

    /// <summary>The friends who are not in a group yet.</summary>
    public async Routine<(List<ChatGroupInviteFriendData>? Friends, ErrorData? Error)> GetChatGroupInviteFriendList(UserChatGroupData group)
    {
        if (await LoadMembers(group) is { } failure)
            return (null, failure);
        if (await Answer(Calls.FriendUserApiConnection.ExecuteGetFriendList) is { } error)
            return (null, error);
        return (
            [
                .. Works
                    .FriendListDataManager.GetAllDataList()
                    .Where(friend => !group.MemberDetailList.Exists(member => member.UserId == friend.UserId))
                    .Select(static friend => new ChatGroupInviteFriendData
                    {
                        FriendData = friend,
                        AccessTimeSpan = DateUtils.ToTimeSpan(DateUtils.Now() - friend.AccessTime),
                    }),
            ],
            null
        );
    }

    async Routine<ErrorData?> Change(
        Action<Action<List<UserChatGroupData>>, OnFail, OnMissionComplete?> call,
        OnMissionComplete? onMissionComplete = null
    )
    {
        var (groups, error) = await Answer(call, onMissionComplete);
        if (error is null)
            Groups = groups ?? [];
        return error;
    }
}
