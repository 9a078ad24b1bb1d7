namespace Velto;

/// <summary>The messages of one conversation by time, with a line between days. Keeps the newest, and one call for help for each battle.</summary>
public class ChatMessageList(int capacity = 256) : CircularBuffer<ChatMessageData>(capacity)
{
    readonly int _capacity = capacity;
    readonly HashSet<long> _messageIds = [];
    readonly HashSet<string> _friendHelpBattleIds = [],
        _groupHelpBattleIds = [],
        _guildHelpBattleIds = [];

    /// <summary>False for a message that is there already.</summary>
    public bool AddMessage(ChatMessageData message)
    {
        if (message.MessageId != 0 && !_messageIds.Add(message.MessageId))
            return false;
        if (IsHelpMessage(message) && !AddHelpMessage(message))
            return false;
        while (Count > _capacity)
        {
            _messageIds.Remove(this[0].MessageId);
            EraseFirst();
        }
        InsertLast(message);
        var at = Count - 1;
        for (; at >= 1 && this[at].Time < this[at - 1].Time; at--)
            (this[at], this[at - 1]) = (this[at - 1], this[at]);
        at = Math.Max(1, at);
        if (at < Count && this[at].Time.Date != this[at - 1].Time.Date)
            Insert(at, new ChatMessageData(this[at].Time.Date));
        return true;
    }

    public static bool IsHelpMessage(ChatMessageData message) =>
        message.MessageType is ChatMessageType.HELP_FRIEND or ChatMessageType.HELP_GROUP or ChatMessageType.HELP_GUILD;

    public bool ExistHelpMessage(ChatMessageData message) =>
        GetHelpBattleIds(message.MessageType)?.Contains(message.BattleId ?? "") ?? false;

    public bool AddHelpMessage(ChatMessageData message) => GetHelpBattleIds(message.MessageType)?.Add(message.BattleId ?? "") ?? false;

    public HashSet<string>? GetHelpBattleIds(ChatMessageType messageType) =>
        messageType switch
        {
            ChatMessageType.HELP_FRIEND => _friendHelpBattleIds,
            ChatMessageType.HELP_GROUP => _groupHelpBattleIds,
            ChatMessageType.HELP_GUILD => _guildHelpBattleIds,
            _ => null,
        };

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
    }
}
