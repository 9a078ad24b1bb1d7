namespace Velto;

/// <summary>The messages of one conversation by time, with a line between days. Keeps the newest, and of each battle the latest call for help.</summary>
public class ChatMessageList(int capacity = 256) : CircularBuffer<ChatMessageData>(capacity)
{
    readonly int _capacity = capacity;
    readonly HashSet<long> _messageIds = [];
    readonly HashSet<string> _friendHelpBattleIds = [],
        _groupHelpBattleIds = [],
        _guildHelpBattleIds = [];

    /// <summary>Another one after each change, so that whoever shows the list can see it.</summary>
    public int Version { get; private set; }

    /// <summary>False for a message that is there already.</summary>
    public bool AddMessage(ChatMessageData message)
    {
        if (message.MessageId != 0 && !_messageIds.Add(message.MessageId))
            return false;
        if (IsHelpMessage(message) && !AddHelpMessage(message) && !TakesThePlaceOfTheLast(message))
            return false;
        while (Count > _capacity)
        {
            _messageIds.Remove(this[0].MessageId);
            EraseFirst();
        }
        Place(message);
        Version++;
        return true;
    }

    void Place(ChatMessageData message)
    {
        InsertLast(message);
        var at = Count - 1;
        for (; at >= 1 && this[at].Time < this[at - 1].Time; at--)
            (this[at], this[at - 1]) = (this[at - 1], this[at]);
        at = Math.Max(1, at);
        if (at < Count && DayOf(this[at]) is var day && day != DayOf(this[at - 1]))
            Insert(at, new ChatMessageData(DateUtils.FromLocal(day)));
    }

    static DateTime DayOf(ChatMessageData message) => DateUtils.ToLocal(message.Time).Date;

    public static bool IsHelpMessage(ChatMessageData message) =>
        message.MessageType is ChatMessageType.HELP_FRIEND or ChatMessageType.HELP_GROUP or ChatMessageType.HELP_GUILD;

    public bool ExistHelpMessage(ChatMessageData message) =>
        GetHelpBattleIds(message.MessageType)?.Contains(message.BattleId ?? "") ?? false;

    public bool AddHelpMessage(ChatMessageData message) => GetHelpBattleIds(message.MessageType)?.Add(message.BattleId ?? "") ?? false;

    // Who has left his battle and taken it up again may call once more, and only the new call can still be answered.
    bool TakesThePlaceOfTheLast(ChatMessageData call)
    {
        var last = this.FirstOrDefault(message => message.MessageType == call.MessageType && message.BattleId == call.BattleId);
        if (last?.Time > call.Time)
            return false;
        KeepOnly(message => message != last);
        return true;
    }

    public HashSet<string>? GetHelpBattleIds(ChatMessageType messageType) =>
        messageType switch
        {
            ChatMessageType.HELP_FRIEND => _friendHelpBattleIds,
            ChatMessageType.HELP_GROUP => _groupHelpBattleIds,
            ChatMessageType.HELP_GUILD => _guildHelpBattleIds,
            _ => null,
        };

    /// <summary>What somebody has said is forgotten, and so can be heard anew.</summary>
    public void RemoveMessagesOf(string userId)
    {
        foreach (var message in this)
            if (message.UserId == userId)
            {
                _messageIds.Remove(message.MessageId);
                GetHelpBattleIds(message.MessageType)?.Remove(message.BattleId ?? "");
            }
        KeepOnly(message => message.UserId != userId);
    }

    // Placed anew, so that no line between days is left without its day.
    void KeepOnly(Func<ChatMessageData, bool> isKept)
    {
        var kept = this.Where(message => message.MessageType != ChatMessageType.TIME && isKept(message)).ToArray();
        base.Clear();
        foreach (var message in kept)
            Place(message);
        Version++;
    }

    public ChatMessageData? GetLatestMessage() => Count > 0 ? this[Count - 1] : null;

    /// <summary>What a list of conversations shows of this one.</summary>
    public string GetLatestMessageText() =>
        GetLatestMessage() switch
        {
            null => I18nHelper.Get("NO_MESSAGE"),
            {
                MessageType: ChatMessageType.NORMAL
                    or ChatMessageType.INVITE
                    or >= ChatMessageType.HELP_FRIEND
                    and <= ChatMessageType.HELP_GUILD
            } latest => latest.Message,
            { MessageType: ChatMessageType.STAMP } => I18nHelper.Get("STAMP_SEND"),
            _ => "",
        };

    public new void Clear()
    {
        base.Clear();
        _messageIds.Clear();
        _friendHelpBattleIds.Clear();
        _groupHelpBattleIds.Clear();
        _guildHelpBattleIds.Clear();
        Version++;
    }
}
