using static Velto.GameState;

namespace Velto;

/// <summary>The chat of one battle: stamps and phrases among those who fight, and calls for help to others. Lives in the battle's scene.</summary>
public sealed class InGameChatWork : BaseChatWork<InGameChatWork>
{
    public enum SendHelpType
    {
        FRIEND,
        GROUP,
        GUILD,
    }

    readonly HashSet<(SendHelpType Type, string UserId)> _sendHelpUserIds = [];
    List<UserChatGroupData>? _userChatGroupList;
    string? _battleTopic;

    public event Action<ChatMessageData>? OnPublishBattleTopic;
    public event Action? OnDisconnect;

    public string? BattleId { get; private set; }
    public List<string> BattleStampIds { get; private set; } = [];
    public List<IUserPhraseData> PhraseData { get; private set; } = [];

    protected override void AddTopics(List<(string Topic, int History)> wanted)
    {
        if (_battleTopic is not null)
            wanted.Add((_battleTopic, 0));
    }

    protected override async Routine<ErrorData?> Init()
    {
        ErrorData? failure = null;
        await ExecuteGetGroupList(
            (groups, error) =>
            {
                _userChatGroupList = groups;
                failure = error;
            },
            null
        );
        PhraseData = Works.UserPhraseDataManager.GetAllDataList();
        BattleStampIds = GetStampIds(ChatStampCategory.BATTLE);
        // Who takes up a battle from the title hasn't been to the menus, which fetch it.
        if (failure is null && User.userGetBlacklist is null)
            failure = await Outcome(Calls.BlackListUserApiConnection.ExecuteGetBlackList, null);
        return failure;
    }

    protected override void OnPublishHandler(ChatMessageData message)
    {
        // Only phrases are said here, and their bubbles grow with them.
        message.Message = ChatPayload.Cut(message.Message, ChatPayload.MAX_PHRASE_LENGTH);
        OnPublishBattleTopic?.Invoke(message);
    }

    protected override void OnDisconnectHandler() => OnDisconnect?.Invoke();

    // ---- among those who fight

    /// <summary>From now on, and again after each new connection.</summary>
    public void SubscribeBattleTopic(string battleId)
    {
        BattleId = battleId;
        _battleTopic = "@" + battleId;
        CheckTopics();
    }

    public void UnsubscribeBattleTopic()
    {
        _battleTopic = null;
        CheckTopics();
    }

    public IPublishRequest SendBattleStamp(string stampId) => PublishStamp(_battleTopic ?? "", stampId);

    public IPublishRequest SendBattlePhrase(string phrase) => PublishMessage(_battleTopic ?? "", phrase);

    // ---- who could help; those who were seen last come first

    public Routine ExecuteGetGroupList(Action<List<UserChatGroupData>?, ErrorData?> onComplete, OnMissionComplete? onMissionComplete) =>
        Fetch(Calls.ChatUserApiConnection.ExecuteListAll, onComplete, onMissionComplete);

    public Routine ExecuteGetUserGuild(Action<IGuildData?, ErrorData?> onComplete, OnMissionComplete? onMissionComplete) =>
        Fetch<IGuildData?>(Calls.GuildUserApiConnection.ExecuteGetUserGuild, onComplete, onMissionComplete);

    public Routine ExecuteGetFriendList(Action<List<IFriendData>?, ErrorData?> onComplete, OnMissionComplete? onMissionComplete) =>
        Fetch<List<IFriendData>>(
            static (done, fail, missions) =>
                Calls.FriendUserApiConnection.ExecuteGetFriendList(
                    () => done([.. Works.FriendListDataManager.GetAllDataList().OrderByDescending(static friend => friend.AccessTime)]),
                    fail,
                    missions
                ),
            onComplete,
            onMissionComplete
        );

    public Routine ExecuteGetGroupMemberList(
        string groupId,
        Action<List<FriendData>?, ErrorData?> onComplete,
        OnMissionComplete? onMissionComplete
    ) =>
        Fetch<List<FriendData>>(
            (done, fail, missions) => Calls.ChatUserApiConnection.ExecuteListMember(groupId, done, fail, missions),
            (members, error) => onComplete(members?.OrderByDescending(static member => member.AccessTime).ToList(), error),
            onMissionComplete
        );

    public Routine ExecuteGetGuildMemberList(
        string guildId,
        Action<List<IGuildMemberData>?, ErrorData?> onComplete,
        OnMissionComplete? onMissionComplete
    ) =>
        Fetch<List<IGuildMemberData>>(
            (done, fail, missions) => Calls.GuildUserApiConnection.ExecuteGetGuildMemberList(guildId, done, fail, missions),
            (members, error) => onComplete(members?.OrderByDescending(static member => member.AccessTime).ToList(), error),
            onMissionComplete
        );

    public string GetUserGuildId() => Works.UserGuildDataManager.GetUserGuildId() ?? "";

    // ---- calling them. onComplete hears whether a message failed, or the error of the list.

    public void SendHelpToFriends(string questId, Action<bool, ErrorData?> onComplete, OnMissionComplete? onMissionComplete)
    {
        var call = new Call(SendHelpType.FRIEND, I18nHelper.Get("CHAT_HELP_REQUEST_MESSAGE_TO_FRIEND"), questId, onComplete);
        Run(
            ExecuteGetFriendList((friends, error) => Run(Send(call, friends?.Select(static each => each.UserId), error)), onMissionComplete)
        );
    }

    public void SendHelpToGroup(string groupId, string questId, Action<bool, ErrorData?> onComplete, OnMissionComplete? onMissionComplete)
    {
        var name = _userChatGroupList?.Find(group => group.GroupId == groupId)?.Name ?? "";
        var call = new Call(SendHelpType.GROUP, I18nHelper.Get("CHAT_HELP_REQUSET_MESSAGE_TO_GROUP", name), questId, onComplete);
        Run(ExecuteGetGroupMemberList(groupId, CallMembers, onMissionComplete));

        void CallMembers(List<FriendData>? members, ErrorData? error)
        {
            if (error is null && members is not { Count: > 0 })
                Log.Warn("[InGameChatWork] SendHelpToGroup. groupData is null or member is null. groupId:" + groupId);
            Run(Send(call, members?.Select(static each => each.UserId), error));
        }
    }

    public void SendHelpToGuild(string questId, Action<bool, ErrorData?> onComplete, OnMissionComplete? onMissionComplete)
    {
        var call = new Call(SendHelpType.GUILD, I18nHelper.Get("CHAT_HELP_REQUSET_MESSAGE_TO_GUILD"), questId, onComplete);
        Run(ExecuteGetGuildMemberList(GetUserGuildId(), CallMembers, onMissionComplete));

        void CallMembers(List<IGuildMemberData>? members, ErrorData? error) =>
            Run(Send(call, members?.Select(static each => each.UserId), error));
    }

    public bool IsSuccessSendHelpUserId(string userId, SendHelpType sendHelpType) => _sendHelpUserIds.Contains((sendHelpType, userId));

    public bool AddSuccessSendHelpUserId(string userId, SendHelpType sendHelpType) => _sendHelpUserIds.Add((sendHelpType, userId));

    async Routine Send(Call call, IEnumerable<string>? userIds, ErrorData? listError)
    {
        var myUserId = Works.UserProfileDataManager.GetMyUserId();
        foreach (var userId in userIds ?? [])
        {
            if (userId == myUserId || IsSuccessSendHelpUserId(userId, call.Type))
                continue;
            var request = SendHelp(userId, call.Message, BattleId ?? "", call.QuestId, call.MessageType);
            await request;
            if (request.IsError)
            {
                call.OnComplete(true, null);
                return;
            }
            AddSuccessSendHelpUserId(userId, call.Type);
        }
        call.OnComplete(false, listError);
    }

    sealed record Call(SendHelpType Type, string Message, string QuestId, Action<bool, ErrorData?> OnComplete)
    {
        public ChatMessageType MessageType =>
            Type switch
            {
                SendHelpType.FRIEND => ChatMessageType.HELP_FRIEND,
                SendHelpType.GROUP => ChatMessageType.HELP_GROUP,
                _ => ChatMessageType.HELP_GUILD,
            };
    }
}
