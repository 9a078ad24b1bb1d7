using static Velto.GameState;

namespace Velto;

/// <summary>The chat of the menus: everybody, the player's guild, his groups, calls for help, and whispers. Put it on an object after the start-up; the rest it does itself.</summary>
/// <remarks>Further files: Groups, Whispers.</remarks>
public sealed partial class OutGameChatWork : BaseChatWork<OutGameChatWork>
{
    const int PUBLIC_LOAD_HISTORY_MAX = 20;
    static readonly TimeSpan HelpIsNew = TimeSpan.FromMinutes(2);

    readonly Dictionary<string, ChatMessageList> _topicMessageList = [];
    ChatLastReadMessageInfo _lastRead = new();
    bool _isReadingChanged;

    /// <summary>Also for the player's own messages. What was said tells where.</summary>
    public event Action<ChatMessageData>? OnMessage;

    public string PublicTopic { get; private set; } = "";
    public string HelpTopic => HelpTopicOf(Works.UserProfileDataManager.GetMyUserId());
    public string? GuildTopic =>
        Works.UserGuildDataManager.GetUserGuildId() is { Length: > 0 } id ? VeltoCommonSetting.chat.GUILD_PREFIX + id : null;

    /// <summary>Topics and partners whose talk is on the screen: what comes in there is read.</summary>
    public HashSet<string> OnScreen { get; } = [];

    protected override bool ListensToWhispers => true;

    protected override IEnumerable<(string Topic, int History)> Topics
    {
        get
        {
            var history = VeltoCommonSetting.chat.MAX_DISPLAY_NUMBER;
            yield return (PublicTopic, PUBLIC_LOAD_HISTORY_MAX);
            yield return (HelpTopic, history);
            if (GuildTopic is { } guild)
                yield return (guild, history);
            foreach (var group in Groups)
                yield return (group.GroupId, history);
        }
    }

    protected override async Routine<ErrorData?> Init()
    {
        var (me, failure) = await Answer<IProfileData?>(
            (done, fail, missions) =>
                Calls.ProfileUserApiConnection.ExecuteGetProfile(Works.UserProfileDataManager.GetMyUserId(), done, fail, missions)
        );
        if (failure is not null)
            return failure;
        PublicTopic = me?.PublicChatId ?? "";
        failure =
            await Change(Calls.ChatUserApiConnection.ExecuteListAll) ?? await Answer(Calls.BlackListUserApiConnection.ExecuteGetBlackList);
        if (failure is not null)
            return failure;
        LoadWhisperRooms();
        _lastRead = ChatLastReadMessageInfo.Load();
        foreach (var key in _lastRead.GetKeys() ?? [])
            if (HasEnded(key))
                _isReadingChanged |= _lastRead.Remove(key);
        return null;
    }

    // Without any whisper the player has reset his data, and old ones may come in once more: they stay read.
    bool HasEnded(string key)
    {
        var chat = VeltoCommonSetting.chat;
        if (key.StartsWith("@" + chat.GROUP_PREFIX, StringComparison.Ordinal))
            return GetGroupInfo(key) is null;
        var isWhisper =
            !key.StartsWith('@')
            && !key.StartsWith(chat.HELP_PREFIX, StringComparison.Ordinal)
            && !key.StartsWith(chat.GUILD_PREFIX, StringComparison.Ordinal);
        return isWhisper && _whisperRooms.Count > 0 && !_whisperRooms.ContainsKey(key);
    }

    protected override void OnPublishHandler(ChatMessageData message)
    {
        if (IsBlackListUser(message.UserId))
            return;
        if (message.IsWhisper)
            Keep(message);
        else if (!GetTopicMessages(message.Topic).AddMessage(message))
            return;
        if (OnScreen.Contains(message.WhisperTopic ?? message.Topic))
            MarkAsRead(message.WhisperTopic ?? message.Topic);
        OnMessage?.Invoke(message);
    }

    /// <summary>What was said there since the game began, and some of it before.</summary>
    public ChatMessageList GetTopicMessages(string topic)
    {
        if (!_topicMessageList.TryGetValue(topic, out var messages))
            _topicMessageList[topic] = messages = new();
        return messages;
    }

    /// <param name="key">A topic or the partner of a whisper.</param>
    public void MarkAsRead(string key)
    {
        if ((GetWhisperMessages(key) ?? GetTopicMessages(key)).GetLatestMessage() is not { } latest || !IsNewMessage(key, latest))
            return;
        _lastRead.SetLastReadMessageTime(key, latest.Time.Ticks);
        _isReadingChanged = true;
    }

    /// <inheritdoc cref="MarkAsRead"/>
    public bool IsNewMessage(string key, ChatMessageData? message) => message?.Time.Ticks > _lastRead.GetLastReadMessageTime(key);

    /// <summary>Unread messages by tab; what everybody can read never counts, and calls for help only while they are fresh.</summary>
    public Dictionary<ChatTabType, int> CountUnread() =>
        new()
        {
            [ChatTabType.GROUP] = Groups.Sum(group => CountUnread(group.GroupId, GetTopicMessages(group.GroupId))),
            [ChatTabType.PRIVATE] = _whisperRooms.Values.Sum(room => CountUnread(room.whisperTopic, room.messageList)),
            [ChatTabType.GUILD] = GuildTopic is { } guild ? CountUnread(guild, GetTopicMessages(guild)) : 0,
            [ChatTabType.HELP] = CountUnread(HelpTopic, GetTopicMessages(HelpTopic), (DateUtils.NowDateTime() - HelpIsNew).Ticks),
        };

    int CountUnread(string key, ChatMessageList messages, long since = 0)
    {
        since = Math.Max(since, _lastRead.GetLastReadMessageTime(key));
        var count = 0;
        for (var i = messages.Count - 1; i >= 0 && messages[i].Time.Ticks > since; i--)
            if (messages[i].MessageType != ChatMessageType.TIME)
                count++;
        return count;
    }

    public static bool IsBlackListUser(string userId) => User.userGetBlacklist?.list?.Any(row => row.blacklist_user_id == userId) ?? false;

    // Many messages may come in one frame.
    protected override void OnLateFrame()
    {
        SaveWhisperRooms();
        if (!_isReadingChanged)
            return;
        _isReadingChanged = false;
        _lastRead.Save();
    }
}
