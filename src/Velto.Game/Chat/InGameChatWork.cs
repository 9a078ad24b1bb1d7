using static Velto.GameState;

namespace Velto;

/// <summary>The chat of one battle: stamps and phrases among those who fight, and calls for help to others. Lives in the battle's scene.</summary>
public sealed class InGameChatWork : BaseChatWork<InGameChatWork>
{
    const float HELP_RETRY_INTERVAL = 5;
    readonly HashSet<(ChatMessageType Kind, string UserId)> _asked = [];
    List<UserChatGroupData> _groups = [];

    public event Action<ChatMessageData>? OnPublishBattleTopic;

    /// <summary>Its fighters are heard as soon as this is known.</summary>
    public string? BattleId { get; set; }
    string BattleTopic => "@" + BattleId;

    protected override IEnumerable<(string Topic, int History)> Topics => BattleId is null ? [] : [(BattleTopic, 0)];

    protected override void Receive(ChatMessageData message) => OnPublishBattleTopic?.Invoke(message);

    protected override async Routine<ErrorData?> Init()
    {
        var (groups, error) = await Answer<List<UserChatGroupData>>(Calls.ChatUserApiConnection.ExecuteListAll);
        _groups = groups ?? [];
        return error;
    }

    public Routine<string?> SendBattleStamp(string stampId) => PublishStamp(BattleTopic, stampId);

    public Routine<string?> SendBattlePhrase(string phrase) => PublishMessage(BattleTopic, phrase);

    // Whoever was asked once is not asked again in the same way; those seen last come first.

    public async Routine<ErrorData?> SendHelpToFriends(string questId)
    {
        if (await Answer(Calls.FriendUserApiConnection.ExecuteGetFriendList) is { } error)
            return error;
        await SendHelp(
            Works
                .FriendListDataManager.GetAllDataList()
                .OrderByDescending(static friend => friend.AccessTime)
                .Select(static friend => friend.UserId),
            I18nHelper.Get("CHAT_HELP_REQUEST_MESSAGE_TO_FRIEND"),
            questId,
            ChatMessageType.HELP_FRIEND
        );
        return null;
    }

    public async Routine<ErrorData?> SendHelpToGroup(string groupId, string questId)
    {
        var (members, error) = await Answer<List<FriendData>>(
            (done, fail, missions) => Calls.ChatUserApiConnection.ExecuteListMember(groupId, done, fail, missions)
        );
        var name = _groups.Find(group => group.GroupId == groupId)?.Name ?? "";
        if (error is null)
            await SendHelp(
                members!.OrderByDescending(static member => member.AccessTime).Select(static member => member.UserId),
                I18nHelper.Get("CHAT_HELP_REQUSET_MESSAGE_TO_GROUP", name),
                questId,
                ChatMessageType.HELP_GROUP
            );
        return error;
    }

    public async Routine<ErrorData?> SendHelpToGuild(string questId)
    {
        if (Works.UserGuildDataManager.GetUserGuildId() is not { Length: > 0 } guildId)
            return null;
        var (members, error) = await Answer<List<IGuildMemberData>>(
            (done, fail, missions) => Calls.GuildUserApiConnection.ExecuteGetGuildMemberList(guildId, done, fail, missions)
        );
        if (error is null)
            await SendHelp(
                members!.OrderByDescending(static member => member.AccessTime).Select(static member => member.UserId),
                I18nHelper.Get("CHAT_HELP_REQUSET_MESSAGE_TO_GUILD"),
                questId,
                ChatMessageType.HELP_GUILD
            );
        return error;
    }

    async Routine SendHelp(IEnumerable<string> userIds, string message, string questId, ChatMessageType kind)
    {
        _asked.Add((kind, Works.UserProfileDataManager.GetMyUserId()));
        foreach (var userId in userIds.ToArray())
        {
            if (!_asked.Add((kind, userId)))
                continue;
            while (await SendHelp(userId, message, BattleId!, questId, kind) is NOT_INTERNET_REACHABLE or TIMEOUT)
            {
                await Wait.RealSeconds(HELP_RETRY_INTERVAL);
                await Wait.Until(() => CanChat);
            }
        }
    }
}
