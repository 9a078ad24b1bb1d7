namespace Velto;

// Up to where each talk was read. A key is a topic or the partner of a whisper.
public sealed partial class OutGameChatWork
{
    const float CHAT_CHECK_TIME = 180_000;
    static readonly TimeSpan HelpIsNew = TimeSpan.FromSeconds(VeltoConfig.HELP_OPEN_INTERVAL_SEC);

    readonly HashSet<string> _disableTopicUnreadCount = [];
    ChatLastReadMessageInfo _lastReadMessageInfo = new();
    bool _isReadingChanged;

    /// <summary>Unread messages by tab, as <see cref="UpdateUnreadCount"/> has last counted them. What everybody can read never counts.</summary>
    public Dictionary<ChatTabType, int> UnReadCountByChatTab { get; } = [];

    /// <summary>Also to be called now and then: calls for help count only while they are fresh.</summary>
    public void UpdateUnreadCount()
    {
        int groups = 0,
            whispers = 0;
        foreach (var group in GetGroupList())
            groups += CountUnread(group.GroupId, GetTopicMessages(group.GroupId, false));
        foreach (var room in _whisperRoomList.Values)
            whispers += CountUnread(room.whisperTopic, room.messageList);
        var guild = GetGuildTopic();
        UnReadCountByChatTab[ChatTabType.GROUP] = groups;
        UnReadCountByChatTab[ChatTabType.PRIVATE] = whispers;
        UnReadCountByChatTab[ChatTabType.GUILD] = CountUnread(guild, GetTopicMessages(guild, false));
        UnReadCountByChatTab[ChatTabType.HELP] = CountUnread(
            HelpTopic,
            GetTopicMessages(HelpTopic, false),
            (DateUtils.UtcNowDateTime() - HelpIsNew).Ticks
        );
    }

    int CountUnread(string? key, ChatMessageList? messages, long since = 0)
    {
        if (key is null || messages is null)
            return 0;
        since = Math.Max(since, GetLastReadMessageTime(key));
        var count = 0;
        for (var i = messages.Count - 1; i >= 0 && messages[i].Time.Ticks > since; i--)
            if (messages[i] is { MessageType: not ChatMessageType.TIME, IsSelf: false })
                count++;
        return count;
    }

    /// <summary>Whether others have said something there since the player last looked.</summary>
    public bool HasUnread(string topicOrWhisper, ChatMessageList? messages) => CountUnread(topicOrWhisper, messages) > 0;

    /// <summary>A new connection brings what was said meanwhile. What is older than this can be read in the chat only.</summary>
    public static bool IsPastMessage(ChatMessageData message) => DateUtils.Now() - DateUtils.ToUnixTime(message.Time) > CHAT_CHECK_TIME;

    /// <summary>While a talk is on another screen than the chat, what is said there is read.</summary>
    public void SetDisableTopicUnreadCount(string? topic, bool disable)
    {
        if (string.IsNullOrEmpty(topic))
            return;
        if (disable)
            _disableTopicUnreadCount.Add(topic);
        else
            _disableTopicUnreadCount.Remove(topic);
    }

    public void SetDisableGuildUnreadCount(string? guildId, bool disable) =>
        SetDisableTopicUnreadCount(GuildIdToGuildTopic(guildId), disable);

    public bool IsDisableTopicUnreadCount(string topic) => _disableTopicUnreadCount.Contains(topic);

    public bool IsNewMessage(string topicOrWhisper, ChatMessageData? message) =>
        message?.Time.Ticks > GetLastReadMessageTime(topicOrWhisper);

    bool MarkAsRead(string key, ChatMessageList? messages)
    {
        if (messages?.GetLatestMessage() is not { } latest || !IsNewMessage(key, latest))
            return false;
        SetLastReadMessageTime(key, latest.Time.Ticks);
        return true;
    }

    public void SetLastReadMessageTime(string key, long time)
    {
        _lastReadMessageInfo.SetLastReadMessageTime(key, time);
        _isReadingChanged = true;
    }

    public long GetLastReadMessageTime(string key) => _lastReadMessageInfo.GetLastReadMessageTime(key);

    public bool RemoveLastReadMessageTime(string key)
    {
        var isRemoved = _lastReadMessageInfo.Remove(key);
        _isReadingChanged |= isRemoved;
        return isRemoved;
    }

    public static ChatLastReadMessageInfo LoadChatLastReadMessageInfo() => ChatLastReadMessageInfo.Load();

    public void SaveChatLastReadMessageInfo()
    {
        _isReadingChanged = false;
        _lastReadMessageInfo.Save();
    }

    void ForgetEndedTalks()
    {
        foreach (var key in _lastReadMessageInfo.GetKeys() ?? [])
            if (HasEnded(key))
                RemoveLastReadMessageTime(key);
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
        return isWhisper && _whisperRoomList.Count > 0 && !IsWhisper(key);
    }
}
