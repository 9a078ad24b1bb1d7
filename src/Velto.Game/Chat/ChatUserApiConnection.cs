using static Velto.GameState;

namespace Velto;

/// <summary>Groups of the chat and who is in them. What is said there travels over the chat service.</summary>
public sealed class ChatUserApiConnection : UserApiConnectionBase
{
    public void ExecuteListAll(Action<List<UserChatGroupData>>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteUserApi([new ChatListAllRequestDto(0)], () => onSuccess?.Invoke(GetGroupList()), onFail, onMissionComplete);

    public void ExecuteListMember(
        string groupId,
        Action<List<FriendData>>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        ExecuteUserApi(
            [new ChatListMemberRequestDto(groupId, 0)],
            () =>
            {
                if (User.chatListMember?.user_list is { Length: > 0 } members)
                    ExecuteGetInfo([.. members.Select(member => member.member_user_id)], onSuccess, onFail, onMissionComplete);
                else
                    onSuccess?.Invoke([]);
            },
            onFail,
            onMissionComplete
        );

    public void ExecuteGetInfo(
        List<string> memberIdList,
        Action<List<FriendData>>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        ExecuteUserApi(
            [new ChatGetInfoRequestDto(memberIdList, 0)],
            () =>
            {
                if (User.chatGetInfo?.list is null)
                    Log.Error("ExecuteGetInfo error");
                onSuccess?.Invoke([.. (User.chatGetInfo?.list ?? []).Select(Convert)]);
            },
            onFail,
            onMissionComplete
        );

    public void ExecuteCreate(
        string groupName,
        Action<UserChatGroupData, List<UserChatGroupData>>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        Change(
            new ChatCreateRequestDto(groupName, 0),
            groups =>
                onSuccess?.Invoke(
                    new() { GroupId = User.chatCreate?.created_chat_id ?? "", Name = User.chatCreate?.created_chat_name ?? "" },
                    groups
                ),
            onFail,
            onMissionComplete
        );

    public void ExecuteJoin(
        string groupId,
        Action<UserChatGroupData, List<UserChatGroupData>>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        Change(
            new ChatJoinRequestDto(groupId, 0),
            groups =>
                onSuccess?.Invoke(
                    new() { GroupId = User.chatJoin?.joined_chat_id ?? "", Name = User.chatJoin?.joined_chat_name ?? "" },
                    groups
                ),
            onFail,
            onMissionComplete
        );

    public void ExecuteRename(
        string groupId,
        string newName,
        Action<string, List<UserChatGroupData>>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) => Change(new ChatRenameRequestDto(groupId, newName, 0), groups => onSuccess?.Invoke(groupId, groups), onFail, onMissionComplete);

    public void ExecuteLeave(
        string groupId,
        Action<string, List<UserChatGroupData>>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) => Change(new ChatLeaveRequestDto(groupId, 0), groups => onSuccess?.Invoke(groupId, groups), onFail, onMissionComplete);

    public void ExecuteGenerateToken(Action<string?>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteUserApi(
            [new ChatGenerateTokenRequestDto(0)],
            () => onSuccess?.Invoke(User.chatGenerateToken?.chat_token),
            onFail,
            onMissionComplete
        );

    /// <summary>Whether somebody's call for help can still be answered.</summary>
    public void ExecuteGetOverview(
        string battleId,
        BattleJoinType joinType,
        Action<ChatHelpBattleData?>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        ExecuteUserApi(
            [new BattleGetOverviewRequestDto(battleId, Utility.BattleJoinTypeEnumToString(joinType), 0)],
            () => onSuccess?.Invoke(User.battleGetOverview is { } battle ? Convert(battle, joinType) : null),
            onFail,
            onMissionComplete
        );

    public List<UserChatGroupData> GetGroupList() =>
        [
            .. (User.chatListAll?.list ?? []).Select(group => new UserChatGroupData
            {
                GroupId = group.chat_id,
                Name = group.chat_name,
                UserCount = group.user_count,
            }),
        ];

    void Change(
        UserDataRequestDto request,
        Action<List<UserChatGroupData>> onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) => ExecuteUserApi([request, new ChatListAllRequestDto(1)], () => onSuccess(GetGroupList()), onFail, onMissionComplete);

    static FriendData Convert(ChatGetInfoListResponseData member) =>
        new()
        {
            UserId = member.member_user_id,
            Name = member.name,
            LeaderCharacter = member.leader_character is { } leader
                ? Works.UserCharacterDataManager.GetOtherUserCharacterData(leader.character_id, leader.limit_break, leader.level)
                : null,
            LeaderCharacterLevel = member.leader_character?.level ?? 0,
            Rank = member.rank,
            Status = Utility.FriendStatusStringToEnum(member.status),
            AccessTime = member.time?.access ?? 0,
            Comment = member.comment,
            TotalPower = member.total_power,
        };

    static ChatHelpBattleData Convert(BattleGetOverviewResponseDto battle, BattleJoinType joinType)
    {
        var rescue = Works.UserQuestDataManager.Converter.ConvertBattleGetOverviewResponseDto(battle, joinType);
        return new()
        {
            IsAvailable = battle.status?.available ?? false,
            LockReason = battle.status?.type,
            QuestRescueData = rescue,
            KeyFreeData = Works.UserQuestDataManager.GetKeyFreeData(rescue?.QuestData),
            IsConditionSatisfied =
                rescue?.QuestData is { } quest && Works.ConditionDataManager.CheckConditionSetSatisfied(quest.ConditionSet),
        };
    }
}
