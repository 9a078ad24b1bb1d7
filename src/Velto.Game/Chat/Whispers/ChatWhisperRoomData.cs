using System.Text.Json.Serialization;

namespace Velto;

/// <summary>A conversation with one other player.</summary>
public class ChatWhisperRoomData
{
    public string whisperTopic = "";
    public string? name;
    public string? leaderAssetId;
    public Rarity leaderRarity;
    public int limitBreakCount;
    public string myUserId = "";

    [JsonIgnore]
    public bool isFriend;

    [JsonIgnore]
    public bool isNewMessage;

    [JsonIgnore]
    public ChatMessageList messageList = new();

    /// <summary>The partner's own messages tell his latest name and looks. False for one that is there already.</summary>
    public bool AddMessage(ChatMessageData message)
    {
        if (!message.IsSelf && message.MessageType != ChatMessageType.TIME)
        {
            if (message.Name.IsNotNullOrEmpty())
                name = message.Name;
            if (message.LeaderAssetId.IsNotNullOrEmpty())
                leaderAssetId = message.LeaderAssetId;
            leaderRarity = message.LeaderRarity;
            limitBreakCount = message.LimitBreakCount;
        }
        return messageList.AddMessage(message);
    }

    public DateTime GetUpdateTime() => messageList is { Count: > 0 } ? messageList[messageList.Count - 1].Time : DateTime.MinValue;
}
