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

    [JsonPropertyName("_time"), JsonInclude]
    internal long Ticks
    {
        get => Time.Ticks;
        set => Time = new DateTime(value);
    }

    [JsonIgnore]
    public DateTime Time { get; set; }

    [JsonIgnore]
    public IQuestData? Quest { get; set; }

    [JsonIgnore]
    public bool ForceDisableJoinQuest { get; set; }

    public ChatMessageData() { }

    /// <summary>The line between two days.</summary>
    public ChatMessageData(DateTime time) => (MessageType, Time) = (ChatMessageType.TIME, time);

    public ChatMessageData(IMessage message, ChatBasicData data)
    {
        (MessageId, UserId, IsSelf, Message, Time) = (
            message.MessageId,
            message.Sender,
            message.IsSelf,
            message.UserInput,
            message.DateTime
        );
        MessageType = (ChatMessageType)message.Type;
        if (message is Whisper whisper)
        {
            (IsWhisper, Topic, To, WhisperTopic) = (true, "", whisper.To, whisper.Key);
            // The service has not dated the sender's own copy.
            if (IsSelf)
                Time = DateUtils.NowDateTime();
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
    ) =>
        (UserId, IsWhisper, LeaderAssetId, Topic, MessageType, StampId, Message, Time) = (
            userId,
            isWhisper,
            leaderAssetId,
            topic,
            type,
            stampId,
            message,
            time
        );

    public void SetFromData(ChatMessageType type, ChatBasicData basicData)
    {
        (Name, LeaderAssetId, LimitBreakCount, LeaderRarity) = (
            basicData.name,
            basicData.leaderAssetId,
            basicData.limitBreakCount,
            (Rarity)basicData.leaderRarity
        );
        switch (type)
        {
            case >= ChatMessageType.HELP_FRIEND and <= ChatMessageType.HELP_GUILD:
                var help = (ChatHelpData)basicData;
                (BattleId, QuestId, Quest) = (help.battleId, help.questId, help.quest);
                break;
            case ChatMessageType.INVITE:
                var invite = (ChatInviteData)basicData;
                (InviteGroupId, InviteGroupName, InviteGroupMemberCount) = (invite.inviteGroupId, invite.groupName, invite.userCount);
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
