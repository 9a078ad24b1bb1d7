using System.Text;
using QVX;
using Whisko;
using Whisko.Transport;
using static Velto.GameState;

namespace Velto;

/// <summary>One place to talk. As long as its object is active it keeps a connection to the chat service and hears what it wants to hear.</summary>
public abstract class BaseChatWork<T> : Singleton<T>
    where T : BaseChatWork<T>
{
    const float RETRY_INTERVAL = 10,
        REACHABLE_INTERVAL = 2,
        CHECK_INTERVAL = 1;

    protected VeltoWhiskoClient _client = null!;
    readonly List<(string Topic, int History)> _wanted = [];
    double _nextTopicCheck;

    public bool IsInitialized { get; private set; }
    public bool IsAuthorized => _client.IsAuthorized;

    public bool CanChat() => IsInitialized && IsAuthorized;

    public static string GetMyName() => Works.UserProfileDataManager.GetMyName();

    /// <summary>Adds what it wants to hear just now, and how much of the past. Asked once a second, so it allocates nothing.</summary>
    protected abstract void AddTopics(List<(string Topic, int History)> wanted);
    protected virtual bool ListensToWhispers => false;

    /// <summary>Fetches what the chat needs before it opens. Repeated until it succeeds.</summary>
    protected abstract Routine<ErrorData?> Init();
    protected abstract void OnPublishHandler(ChatMessageData message);

    protected virtual void OnWhisperHandler(ChatMessageData whisper) { }

    /// <summary>A new connection follows by itself.</summary>
    protected virtual void OnDisconnectHandler() { }

    /// <summary>Doesn't wait for the next look at <see cref="AddTopics"/>.</summary>
    protected void CheckTopics() => _nextTopicCheck = 0;

    protected override void AfterAwake()
    {
        _client = Object.GetOrAdd<VeltoWhiskoClient>();
        _client.OnPublish += publish => Hear(publish, OnPublishHandler);
        _client.OnWhisper += whisper => Hear(whisper, OnWhisperHandler);
    }

    protected override void OnEnabled()
    {
        if (Instance == this)
            Run(KeepOpen());
    }

    async Routine KeepOpen()
    {
        while (true)
        {
            var wait = RETRY_INTERVAL;
            try
            {
                if (await TalkOnce())
                    wait = CHECK_INTERVAL; // who comes back to a minimised window wants to talk
            }
            catch (Exception e) when (Routine.IsFault(e))
            {
                Log.Error("The chat has failed, and is tried again", e);
            }
            await Wait.RealSeconds(wait);
        }
    }

    /// <summary>Until the connection ends. False when there was none.</summary>
    async Routine<bool> TalkOnce()
    {
        await TimerUtils.WaitUntilInternetReachable(REACHABLE_INTERVAL);
        if (!IsInitialized)
        {
            if (await Init() is not null)
                return false;
            IsInitialized = true;
        }
        await Open(null);
        if (!IsAuthorized)
            return false;
        await StayOpen();
        return true;
    }

    /// <param name="onComplete">Hears what has ended the attempt, or null.</param>
    public async Routine Open(Action<Exception?>? onComplete)
    {
        await Wait.Until(() => IsAuthorized || _client.IsClosed); // the last connection may still take its leave
        Exception? error = null;
        var isDone = false;
        _client.Init(VeltoCommonSetting.whisko.URL, VeltoCommonSetting.whisko.PORT, GetAuthToken);
        _client.Open(failure =>
        {
            error = failure;
            isDone = true;
        });
        // It can also be put to sleep meanwhile, which nobody reports.
        await Wait.Until(() => isDone || _client.IsClosed);
        onComplete?.Invoke(error);
    }

    async Routine StayOpen()
    {
        CheckTopics();
        while (IsAuthorized)
        {
            await Wait.Until(IsSomethingToDo);
            if (IsAuthorized && !await HearWhatIsWanted())
                _nextTopicCheck = Clock.RealNow + RETRY_INTERVAL;
        }
        OnDisconnectHandler();
    }

    bool IsSomethingToDo()
    {
        if (!IsAuthorized)
            return true;
        if (Clock.RealNow < _nextTopicCheck)
            return false;
        _nextTopicCheck = Clock.RealNow + CHECK_INTERVAL;
        return !HearsWhatIsWanted();
    }

    /// <summary>All of that and nothing else.</summary>
    public bool HearsWhatIsWanted()
    {
        _wanted.Clear();
        AddTopics(_wanted);
        foreach (var (topic, _) in _wanted)
            if (!IsSubscribedTopic(topic))
                return false;
        var heard = _client.Heard;
        for (var i = 0; i < heard.Count; i++)
            if (!IsWanted(heard[i]))
                return false;
        return !ListensToWhispers || _client.IsListening;
    }

    bool IsWanted(string heard)
    {
        foreach (var (topic, _) in _wanted)
            if (topic == heard)
                return true;
        return false;
    }

    /// <summary>Proves to the service who speaks. Empty when the game's own server says nothing.</summary>
    public async Routine<string?> GetAuthToken() => (await Outcome<string?>(Calls.ChatUserApiConnection.ExecuteGenerateToken)).Result ?? "";

    /// <summary>Asks the game's server, and tells what came of it. A failure that is tried again is the same call still: how that ends is told, too.</summary>
    protected static async Routine Fetch<TResult>(
        Action<Action<TResult>, OnFail, OnMissionComplete?> call,
        Action<TResult?, ErrorData?>? onComplete,
        OnMissionComplete? onMissionComplete
    )
    {
        (TResult? Result, ErrorData? Error)? outcome = null;
        call(result => outcome = (result, null), error => outcome = (default, error), onMissionComplete);
        ErrorData? failure;
        do
        {
            await Wait.Until(() => outcome is not null);
            var (result, error) = outcome!.Value;
            outcome = null;
            failure = error;
            onComplete?.Invoke(result, error);
        } while (failure is { WillRetry: true });
    }

    async Routine<bool> HearWhatIsWanted()
    {
        // All at once: one that gets no answer holds up no other.
        List<IRequest> requests =
        [
            .. _client.SubscribedTopics().Where(topic => !IsWanted(topic)).Select(UnsubscribeTopic),
            .. _wanted.Where(each => !IsSubscribedTopic(each.Topic)).Select(each => SubscribeTopic(each.Topic, each.History)),
        ];
        if (ListensToWhispers)
            requests.Add(ListenWhisper());
        foreach (var request in requests)
            await request;
        // The service has forgotten it.
        if (requests is [.., IListenWhisperRequest { ReturnCode: ListenAck.Types.ReturnCode.FailureUnknownLastMessageId }])
            ResetLastWhisperId();
        return requests.TrueForAll(static request => request.IsSuccess);
    }

    public void ResetLastWhisperId() => _client.ResetLastWhisperId();

    public virtual ISubscribeTopicRequest SubscribeTopic(string topic, int history) => _client.SubscribeTopic(topic, history);

    public virtual IUnsubscribeTopicRequest UnsubscribeTopic(string topic) => _client.UnsubscribeTopic(topic);

    public virtual bool IsSubscribedTopic(string? topic) => _client.IsSubscribedTopic(topic);

    public IListenWhisperRequest ListenWhisper() => _client.ListenWhisper();

    public IUnlistenWhisperRequest UnlistenWhisper() => _client.UnlistenWhisper();

    // ---- speaking

    public IPublishRequest PublishMessage(string topic, string message) => Publish(topic, ChatMessageType.NORMAL, message, new());

    public IPublishRequest PublishStamp(string topic, string stampId) =>
        Publish(topic, ChatMessageType.STAMP, "", new ChatStampData { stampId = stampId });

    public IPublishRequest SendGroupInvite(string topic, string message, UserChatGroupData groupData) =>
        Publish(topic, ChatMessageType.INVITE, message, Invitation(groupData));

    public IWhisperRequest SendWhisperMessage(string to, string message) => Whisper(to, ChatMessageType.NORMAL, message, new());

    public IWhisperRequest SendWhisperStamp(string to, string stampId) =>
        Whisper(to, ChatMessageType.STAMP, "", new ChatStampData { stampId = stampId });

    public IWhisperRequest SendGroupInviteToWhisper(string to, string message, UserChatGroupData groupData) =>
        Whisper(to, ChatMessageType.INVITE, message, Invitation(groupData));

    /// <param name="type">One of the calls for help.</param>
    public IPublishRequest SendHelp(string userId, string message, string battleId, string questId, ChatMessageType type) =>
        Publish(HelpTopicOf(userId), type, message, new ChatHelpData { battleId = battleId, questId = questId });

    protected static string HelpTopicOf(string userId) => VeltoCommonSetting.chat.HELP_PREFIX + userId;

    static ChatInviteData Invitation(UserChatGroupData group) =>
        new()
        {
            inviteGroupId = group.GroupId,
            groupName = group.Name,
            userCount = group.UserCount,
        };

    IPublishRequest Publish(string topic, ChatMessageType type, string message, ChatBasicData data) =>
        _client.Publish(topic, (int)type, message, Encode(data), retain: true, timeout: 0);

    IWhisperRequest Whisper(string to, ChatMessageType type, string message, ChatBasicData data) =>
        _client.Whisperr(to, (int)type, message, Encode(data), timeout: 0);

    static byte[] Encode(ChatBasicData data)
    {
        SetBasicData(data);
        return Serialize(data);
    }

    public static void SetBasicData(ChatBasicData basicData)
    {
        basicData.name = GetMyName();
        if (Works.UserDeckDataManager.GetCurrentDeckData()?.LeaderCharacter is { } leader)
        {
            basicData.leaderAssetId = leader.AssetId;
            basicData.leaderRarity = (int)leader.Rarity;
            basicData.limitBreakCount = leader.LimitBreak;
        }
    }

    // ---- hearing

    /// <summary>Whoever is blocked is silent in every chat, whatever he says and wherever.</summary>
    static void Hear(IMessage message, Action<ChatMessageData> handler)
    {
        if (!IsBlackListUser(message.Sender) && CreateChatMessage(message) is { } read)
            handler(read);
    }

    public static bool IsBlackListUser(string userId) => User.userGetBlacklist?.list?.Any(row => row.blacklist_user_id == userId) ?? false;

    /// <summary>Null for what isn't meant to be shown or can't be read: others may send anything.</summary>
    public static ChatMessageData? CreateChatMessage(IMessage message)
    {
        if (
            message.Time < DateTimeOffset.MinValue.ToUnixTimeMilliseconds()
            || message.Time > DateTimeOffset.MaxValue.ToUnixTimeMilliseconds()
            || Deserialize((ChatMessageType)message.Type, message.Data.ToByteArray()) is not { } data
            || !ChatPayload.Bound(data)
        )
            return null;
        var text = ChatPayload.Cut(message.UserInput, ChatPayload.MAX_MESSAGE_LENGTH);
        if (message.Type == (int)ChatMessageType.NORMAL && !Letters.AreSeen(text))
            return null;
        if (data is ChatHelpData { questId.Length: > 0 } help)
            help.quest = Works.UserQuestDataManager.GetData(help.questId);
        return new(message, data) { Message = text };
    }

    public static ChatBasicData? Deserialize(ChatMessageType type, byte[] data) =>
        type switch
        {
            ChatMessageType.NORMAL => Deserialize<ChatBasicData>(data),
            ChatMessageType.STAMP => Deserialize<ChatStampData>(data),
            ChatMessageType.INVITE => Deserialize<ChatInviteData>(data),
            >= ChatMessageType.HELP_FRIEND and <= ChatMessageType.HELP_GUILD => Deserialize<ChatHelpData>(data),
            _ => null,
        };

    public static byte[] Serialize(ChatBasicData payload) => Encoding.UTF8.GetBytes(JsonParser.ToJson(payload)!);

    public static TPayload? Deserialize<TPayload>(byte[] bytes)
        where TPayload : ChatBasicData => JsonParser.ParseJson<TPayload>(Encoding.UTF8.GetString(bytes));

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
