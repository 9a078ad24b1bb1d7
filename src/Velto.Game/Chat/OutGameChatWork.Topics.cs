using static Velto.GameState;

namespace Velto;

// A topic that is wanted and not heard is asked for again by the connection's own loop.
public sealed partial class OutGameChatWork
{
    public const int PUBLIC_LOAD_HISTORY_MAX = 20;

    readonly Dictionary<string, ChatMessageList> _topicMessageList = [];

    // Asked for, and nothing heard there yet.
    readonly HashSet<string> _newTopics = [];
    string _publicTopic = "";
    bool _isPublicWanted;

    // Names that are wanted again every second.
    (string? Owner, string Topic) _help = (null, "");
    (string? Id, string? Topic) _guild;

    static int LoadHistoryMax => VeltoCommonSetting.chat.MAX_DISPLAY_NUMBER;
    static string HelpTopic => HelpTopicOf(GetMyUserId());

    protected override void AddTopics(List<(string Topic, int History)> wanted)
    {
        if (_isPublicWanted)
            wanted.Add((_publicTopic, PublicHistory));
        if (GetMyUserId() is var me && me != _help.Owner)
            _help = (me, HelpTopic);
        wanted.Add((_help.Topic, LoadHistoryMax));
        if (GetUserGuildId() is var id && id != _guild.Id)
            _guild = (id, GuildIdToGuildTopic(id));
        if (_guild.Topic is { } guild)
            wanted.Add((guild, LoadHistoryMax));
        foreach (var group in GetGroupList())
            wanted.Add((group.GroupId, LoadHistoryMax));
    }

    // Who was away for a moment must not miss what was said meanwhile.
    int PublicHistory => GetPublicTopicMessages() is { Count: > 0 } ? LoadHistoryMax : PUBLIC_LOAD_HISTORY_MAX;

    // ---- which topic is whose

    public bool IsPublicTopic(string topic) => topic == _publicTopic;

    public static bool IsHelpTopic(string topic) => topic == HelpTopic;

    public bool IsGruopTopic(string topic) => GetGroupInfo(topic) is not null;

    public static bool IsGuildTopic(string topic) => topic == GetGuildTopic();

    public static string? GetGuildTopic() => GuildIdToGuildTopic(GetUserGuildId());

    public static string? GetUserGuildId() => Works.UserGuildDataManager.GetUserGuildId();

    public static string? GuildIdToGuildTopic(string? guildId) =>
        string.IsNullOrEmpty(guildId) ? null : VeltoCommonSetting.chat.GUILD_PREFIX + guildId;

    // ---- hearing

    public override ISubscribeTopicRequest SubscribeTopic(string topic, int history)
    {
        if (!IsSubscribedTopic(topic))
            _newTopics.Add(topic);
        return base.SubscribeTopic(topic, history);
    }

    /// <summary>Only while it is read: everybody talks there.</summary>
    public ISubscribeTopicRequest SubscribePublicTopic()
    {
        _isPublicWanted = true;
        return SubscribeTopic(_publicTopic, PublicHistory);
    }

    public IUnsubscribeTopicRequest UnsubscribePubilcTopic()
    {
        _isPublicWanted = false;
        return UnsubscribeTopic(_publicTopic);
    }

    public ISubscribeTopicRequest SubscribeHelpTopic() => SubscribeTopic(HelpTopic, LoadHistoryMax);

    public IUnsubscribeTopicRequest UnsubscribeHelpTopic() => UnsubscribeTopic(HelpTopic);

    public ISubscribeTopicRequest SubscribeGuildTopic(string guildId) => SubscribeTopic(GuildIdToGuildTopic(guildId) ?? "", LoadHistoryMax);

    public IUnsubscribeTopicRequest UnsubscribeGuildTopic(string guildId) => UnsubscribeTopic(GuildIdToGuildTopic(guildId) ?? "");

    public bool IsSubscribedGuildTopic(string? guildId) => IsSubscribedTopic(GuildIdToGuildTopic(guildId));

    /// <param name="onComplete">Hears the last request that failed, else the last one; null when there are no groups.</param>
    public Routine SubscribeAllGroupTopic(Action<ISubscribeTopicRequest?>? onComplete) =>
        AskForEachGroup(id => SubscribeTopic(id, LoadHistoryMax), onComplete);

    /// <inheritdoc cref="SubscribeAllGroupTopic"/>
    public Routine UnsubscribeAllGroupTopic(Action<IUnsubscribeTopicRequest?>? onComplete) => AskForEachGroup(UnsubscribeTopic, onComplete);

    async Routine AskForEachGroup<TRequest>(Func<string, TRequest> ask, Action<TRequest?>? onComplete)
        where TRequest : class, IRequest
    {
        TRequest? reported = null;
        foreach (var group in GetGroupList().ToArray())
        {
            var request = ask(group.GroupId);
            await request;
            if (reported is not { IsError: true } || request.IsError)
                reported = request;
        }
        onComplete?.Invoke(reported);
    }

    public bool IsSubscribeAllGroupTopic() =>
        GetGroupList() is { Count: > 0 } groups && groups.TrueForAll(group => IsSubscribedTopic(group.GroupId));

    // ---- what was said

    public void ClearTopicMessages(string topic) => GetTopicMessages(topic, false)?.Clear();

    /// <summary>What was said there since the game began, and some of it before. Null without a topic.</summary>
    /// <param name="resetUnreadCount">It is being shown: all of it counts as read.</param>
    public ChatMessageList? GetTopicMessages(string? topic, bool resetUnreadCount)
    {
        if (string.IsNullOrEmpty(topic))
            return null;
        if (!_topicMessageList.TryGetValue(topic, out var messages))
            _topicMessageList[topic] = messages = new();
        if (resetUnreadCount && !IsPublicTopic(topic) && MarkAsRead(topic, messages))
            UpdateUnreadCount();
        return messages;
    }

    public ChatMessageList? GetPublicTopicMessages() => GetTopicMessages(_publicTopic, true);

    public ChatMessageList? GetHelpTopicMessages() => GetTopicMessages(HelpTopic, true);

    public ChatMessageList? GetGuildTopicMessages(string? guildId) => GetTopicMessages(GuildIdToGuildTopic(guildId), true);

    public ChatMessageList? GetGroupTopicMessages(string groupId, bool updateUnreadCount) => GetTopicMessages(groupId, updateUnreadCount);

    // ---- speaking

    public IPublishRequest SendPublicMessage(string message) => PublishMessage(_publicTopic, message);

    public IPublishRequest SendPublicStamp(string stampId) => PublishStamp(_publicTopic, stampId);

    public IPublishRequest SendGroupMessage(string groupId, string message) => PublishMessage(groupId, message);

    public IPublishRequest SendGroupStamp(string groupId, string stampId) => PublishStamp(groupId, stampId);

    public IPublishRequest SendGuildMessage(string guildId, string message) => PublishMessage(GuildIdToGuildTopic(guildId) ?? "", message);

    public IPublishRequest SendGuildStamp(string guildId, string stampId) => PublishStamp(GuildIdToGuildTopic(guildId) ?? "", stampId);

    public IPublishRequest SendGroupInviteToPublic(string message, UserChatGroupData groupData) =>
        SendGroupInvite(_publicTopic, message, groupData);
}
