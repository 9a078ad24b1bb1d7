using System.Text.Json.Serialization;
using Whisko.Transport;

namespace Velto;

/// <summary>A chat message as the game shows it. What is stored goes by the short names.</summary>
public partial class ChatMessageData
{
    [JsonPropertyName("_msgId")]
    public long MessageId { get; set; }

    [JsonPropertyName("_name")]
    public string Name { get; set; } = "";

    [JsonPropertyName("_usrId")]
    public string UserId { get; set; } = "";

    [JsonPropertyName("_isWhisper")]
    public bool IsWhisper { get; set; }

    [JsonPropertyName("_isSelf")]
    public bool IsSelf { get; set; }

    [JsonPropertyName("_ldrAssetId")]
    public string LeaderAssetId { get; set; } = "";

    [JsonPropertyName("_lBCount")]
    public int LimitBreakCount { get; set; }

    [JsonPropertyName("_ldrRarity")]
    public Rarity LeaderRarity { get; set; }

    [JsonPropertyName("_topic")]
    public string Topic { get; set; } = "";

    [JsonPropertyName("_to")]
    public string To { get; set; } = "";

    /// <summary>The other party of a whisper.</summary>
    [JsonPropertyName("_whisperTopic")]
    public string? WhisperTopic { get; set; }

    [JsonPropertyName("_msgType")]
    public ChatMessageType MessageType { get; set; }

    [JsonPropertyName("_msg")]
    public string Message { get; set; } = "";

    [JsonPropertyName("_stampId")]
    public string StampId { get; set; } = "";

    [JsonPropertyName("_ivtGrpId")]
    public string InviteGroupId { get; set; } = "";

    [JsonPropertyName("_ivtGrpName")]
    public string InviteGroupName { get; set; } = "";

    [JsonPropertyName("_ivtGrpMmbCount")]
    public int InviteGroupMemberCount { get; set; }

    [JsonPropertyName("_battleId")]
    public string? BattleId { get; set; }

    [JsonPropertyName("_questId")]
    public string QuestId { get; set; } = "";

    [JsonPropertyName("_utc"), JsonInclude]
    internal long Ticks
    {
        get => Time.Ticks;
        set => Time = new DateTime(value, DateTimeKind.Utc);
    }

    // What older games have kept, by the clock on the wall.
    [JsonPropertyName("_time"), JsonInclude]
    internal long LocalTicks
    {
        set => Time = DateUtils.FromLocal(new(value));
    }

    /// <summary>A moment, in UTC.</summary>
    [JsonIgnore]
    public DateTime Time { get; set; }

    [JsonIgnore]
    public IQuestData? Quest { get; set; }

    [JsonIgnore]
    public bool ForceDisableJoinQuest { get; set; }

    public ChatMessageData() { }

    /// <summary>The line between two days.</summary>
    public ChatMessageData(DateTime time)
    {
        MessageType = ChatMessageType.TIME;
        Time = time;
    }

    public ChatMessageData(IMessage message, ChatBasicData data)
    {
        MessageId = message.MessageId;
        UserId = message.Sender;
        IsSelf = message.IsSelf;
        Message = message.UserInput;
        Time = DateUtils.ToDateTime(message.Time, isLocalize: false);
        MessageType = (ChatMessageType)message.Type;
        if (message is Whisper whisper)
        {
            IsWhisper = true;
            Topic = "";
            To = whisper.To;
            WhisperTopic = whisper.Key;
            // The service has not dated the sender's own copy.
            if (IsSelf)
                Time = DateUtils.UtcNowDateTime();
        }
        else
            Topic = message.Key;
        SetFromData(MessageType, data);
    }

    /// <summary>For trying out how a message looks.</summary>
    public void DebugPublishConstructer(
        string userId,
        bool isWhisper,
        string leaderAssetId,
        string topic,
        ChatMessageType type,
        string stampId,
        string message,
        DateTime time
    )
    {
        UserId = userId;
        IsWhisper = isWhisper;
        LeaderAssetId = leaderAssetId;
        Topic = topic;
        MessageType = type;
        StampId = stampId;
        Message = message;
        Time = time;
    }

    public void SetFromData(ChatMessageType type, ChatBasicData basicData)
    {
        Name = basicData.name;
        LeaderAssetId = basicData.leaderAssetId;
        LimitBreakCount = basicData.limitBreakCount;
        LeaderRarity = (Rarity)basicData.leaderRarity;
        switch (type)
        {
            case >= ChatMessageType.HELP_FRIEND and <= ChatMessageType.HELP_GUILD:
                var help = (ChatHelpData)basicData;
                BattleId = help.battleId;
                QuestId = help.questId;
                Quest = help.quest;
                break;
            case ChatMessageType.INVITE:
                var invite = (ChatInviteData)basicData;
                InviteGroupId = invite.inviteGroupId;
                InviteGroupName = invite.groupName;
                InviteGroupMemberCount = invite.userCount;
                break;
            case ChatMessageType.STAMP:
                StampId = ((ChatStampData)basicData).stampId;
                break;
        }
    }

    public override string ToString() =>
        $"sender:{UserId} LeaderAssetId:{LeaderAssetId} type:{MessageType} {(IsWhisper ? "to:" + To : "topic:" + Topic)} isSelf:{IsSelf} input:{Message} "
        + $"stampId:{StampId} inviteGroupId:{InviteGroupId} battleId:{BattleId} questId:{QuestId}  time:{Time} MessageId:{MessageId}";
}
