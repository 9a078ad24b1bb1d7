using QVX;
using Whisko;
using Whisko.Network;
using Whisko.Transport;
using static Velto.GameState;

namespace Velto;

/// <summary>One place to talk. As long as its object is active it keeps a connection to the chat service and hears what it wants to hear.</summary>
public abstract class BaseChatWork<T> : Singleton<T>
    where T : BaseChatWork<T>
{
    protected const string NOT_INTERNET_REACHABLE = nameof(NOT_INTERNET_REACHABLE),
        TIMEOUT = nameof(TIMEOUT);
    const int OPEN_CONNECT_TIMEOUT = 3000;
    const float PING_INTERVAL = 10,
        RETRY_INTERVAL = 10,
        CHECK_INTERVAL = 1;

    WhiskoClient _client = null!;
    double _nextTopicCheck;

    public bool IsInitialized { get; private set; }

    public bool CanChat() => IsInitialized && _client.IsAuthorized;

    public bool IsSubscribedTopic(string topic) => _client.SubscribedTopics.Contains(topic);

    /// <summary>What it wants to hear just now, and how much of the past.</summary>
    protected abstract IEnumerable<(string Topic, int History)> Topics { get; }
    protected virtual bool ListensToWhispers => false;

    /// <summary>Fetches what the chat needs before it opens. Repeated until it succeeds.</summary>
    protected abstract Routine<ErrorData?> Init();
    protected abstract void OnPublishHandler(ChatMessageData message);

    /// <summary>A new connection follows by itself.</summary>
    protected virtual void OnDisconnectHandler() { }

    /// <summary>Doesn't wait for the next look at <see cref="Topics"/>.</summary>
    protected void CheckTopics() => _nextTopicCheck = 0;

    protected override void AfterAwake()
    {
        _client = Object.GetOrAdd<WhiskoClient>();
        _client.PingInterval = PING_INTERVAL;
        _client.Config.OnAuthToken = GetAuthToken;
        _client.OnPublish += Hear;
        _client.OnWhisper += Hear;
        _client.OnError += error => Log.Info($"[{GetType().Name}] {error.Message}");
    }

    protected override void OnEnabled()
    {
        if (Instance == this)
            Run(KeepOpen());
    }

    protected override void OnDisabled() => _client.Close();

    async Routine KeepOpen()
    {
        for (; ; await Wait.RealSeconds(RETRY_INTERVAL))
        {
            if (!InternetReachability.IsReachable)
                continue;
            if (!IsInitialized)
            {
                if (await Init() is not null)
                    continue;
                IsInitialized = true;
            }
            _client.Open(VeltoCommonSetting.whisko.URL, VeltoCommonSetting.whisko.PORT, OPEN_CONNECT_TIMEOUT, useSsl: true);
            await Wait.Until(() => _client.IsAuthorized || _client.Status == ConnectionStatus.Disconnected);
            if (_client.IsAuthorized)
                await StayOpen();
        }
    }

    async Routine StayOpen()
    {
        while (_client.IsAuthorized)
        {
            _nextTopicCheck = Clock.RealNow + CHECK_INTERVAL;
            if (await HearWhatIsWanted() is not null)
                _nextTopicCheck = Clock.RealNow + RETRY_INTERVAL;
            await Wait.Until(() => !_client.IsAuthorized || Clock.RealNow >= _nextTopicCheck);
        }
        OnDisconnectHandler();
    }

    async Routine<string?> GetAuthToken() => (await Answer<string?>(Calls.ChatUserApiConnection.ExecuteGenerateToken)).Result;

    async Routine<string?> HearWhatIsWanted()
    {
        var wanted = Topics.ToArray();
        string? fault = null;
        foreach (var topic in _client.SubscribedTopics.Except(wanted.Select(static each => each.Topic)).ToArray())
            fault =
                await Ask<UnsubscribeAck>(
                    done => _client.Unsubscribe(topic, (_, ack) => done(ack)),
                    static ack => (int)ack.ReturnCodes.FirstOrDefault()
                ) ?? fault;
        foreach (var (topic, history) in wanted)
            if (!_client.SubscribedTopics.Contains(topic))
                fault =
                    await Ask<SubscribeAck>(
                        done => _client.Subscribe(topic, history, (_, ack) => done(ack)),
                        static ack => (int)ack.ReturnCodes.FirstOrDefault()
                    ) ?? fault;
        if (!ListensToWhispers || _client.IsListening)
            return fault;
        var refused = await Ask<ListenAck>(done => _client.Listen((_, ack) => done(ack)), static ack => (int)ack.ReturnCode);
        // Another account's, or the service has forgotten it.
        if (refused == "FAILURE_UNKNOWN_LAST_MESSAGE_ID")
            _client.ResetLastWhisperId();
        return fault ?? refused;
    }

    // All that speak return null when the service took the message, else its word for what is wrong.

    public Routine<string?> PublishMessage(string topic, string message) => Publish(topic, ChatMessageType.NORMAL, message, new());

    public Routine<string?> PublishStamp(string topic, string stampId) =>
        Publish(topic, ChatMessageType.STAMP, "", new ChatStampData { stampId = stampId });

    public Routine<string?> SendGroupInvite(string topic, string message, UserChatGroupData group) =>
        Publish(topic, ChatMessageType.INVITE, message, Invitation(group));

    public Routine<string?> SendWhisperMessage(string to, string message) => Whisper(to, ChatMessageType.NORMAL, message, new());

    public Routine<string?> SendWhisperStamp(string to, string stampId) =>
        Whisper(to, ChatMessageType.STAMP, "", new ChatStampData { stampId = stampId });

    public Routine<string?> SendGroupInviteToWhisper(string to, string message, UserChatGroupData group) =>
        Whisper(to, ChatMessageType.INVITE, message, Invitation(group));

    /// <param name="type">One of the calls for help.</param>
    protected Routine<string?> SendHelp(string userId, string message, string battleId, string questId, ChatMessageType type) =>
        Publish(HelpTopicOf(userId), type, message, new ChatHelpData { battleId = battleId, questId = questId });

    protected static string HelpTopicOf(string userId) => VeltoCommonSetting.chat.HELP_PREFIX + userId;

    static ChatInviteData Invitation(UserChatGroupData group) =>
        new()
        {
            inviteGroupId = group.GroupId,
            groupName = group.Name,
            userCount = group.UserCount,
        };

    Routine<string?> Publish(string topic, ChatMessageType type, string message, ChatBasicData data) =>
        Ask<PublishAck>(
            done => _client.Publish(topic, (int)type, message, Encode(data), retain: true, (_, ack) => done(ack)),
            static ack => (int)ack.ReturnCode
        );

    Routine<string?> Whisper(string to, ChatMessageType type, string message, ChatBasicData data) =>
        Ask<WhisperAck>(
            done =>
                _client.Whisper(
                    to,
                    (int)type,
                    message,
                    Encode(data),
                    (whisper, ack) =>
                    {
                        if (ack is { ReturnCode: WhisperAck.Types.ReturnCode.Success })
                            Hear(whisper); // the service tells only the addressee
                        done(ack);
                    }
                ),
            static ack => (int)ack.ReturnCode
        );

    async Routine<string?> Ask<TAck>(Action<Action<TAck?>> ask, Func<TAck, int> codeOf)
        where TAck : class, IBase
    {
        if (!InternetReachability.IsReachable)
            return NOT_INTERNET_REACHABLE;
        if (!_client.IsAuthorized)
            return TIMEOUT;
        TAck? answer = null;
        var isDone = false;
        ask(ack => (answer, isDone) = (ack, true));
        await Wait.Until(() => isDone);
        var fault =
            answer is null ? TIMEOUT
            : codeOf(answer) is not 0 and var code ? answer.Descriptor.EnumTypes[0].FindValueByNumber(code)?.Name ?? code.ToString()
            : null;
        if (fault is not null)
            Log.Warn($"[{GetType().Name}] {typeof(TAck).Name}: {fault}");
        return fault;
    }

    static byte[] Encode(ChatBasicData data)
    {
        data.name = Works.UserProfileDataManager.GetMyName();
        if (Works.UserDeckDataManager.GetCurrentDeckData()?.LeaderCharacter is { } leader)
            (data.leaderAssetId, data.leaderRarity, data.limitBreakCount) = (leader.AssetId, (int)leader.Rarity, leader.LimitBreak);
        return System.Text.Encoding.UTF8.GetBytes(JsonParser.ToJson(data)!);
    }

    void Hear(IMessage message)
    {
        if (Read(message) is { } read)
            OnPublishHandler(read);
    }

    /// <summary>Null for what isn't meant to be shown or can't be read: others may send anything.</summary>
    public static ChatMessageData? Read(IMessage message)
    {
        var json = message.Data.ToStringUtf8();
        ChatBasicData? data = (ChatMessageType)message.Type switch
        {
            ChatMessageType.NORMAL => JsonParser.ParseJson<ChatBasicData>(json),
            ChatMessageType.STAMP => JsonParser.ParseJson<ChatStampData>(json),
            ChatMessageType.INVITE => JsonParser.ParseJson<ChatInviteData>(json),
            >= ChatMessageType.HELP_FRIEND and <= ChatMessageType.HELP_GUILD => JsonParser.ParseJson<ChatHelpData>(json),
            _ => null,
        };
        if (
            data is null
            || !ChatPayload.Bound(data)
            || message.Time < DateTimeOffset.MinValue.ToUnixTimeMilliseconds()
            || message.Time > DateTimeOffset.MaxValue.ToUnixTimeMilliseconds()
        )
            return null;
        if (data is ChatHelpData { questId.Length: > 0 } help)
            help.quest = Works.UserQuestDataManager.GetData(help.questId);
        return new(message, data) { Message = ChatPayload.Cut(message.UserInput, ChatPayload.MAX_MESSAGE_LENGTH) };
    }

    /// <summary>The stamps for one kind of chat, in the order of the master data.</summary>
    public static List<string> GetStampIds(ChatStampCategory category) =>
        [
            .. Rows
                .ChatStampMasterMap.Values.Where(row =>
                    EnumUtils.Parse(row.category, ignoreCase: true, ChatStampCategory.NORMAL) == category
                )
                .OrderBy(static row => row.order)
                .Select(static row => row.chat_stamp_id),
        ];
}
