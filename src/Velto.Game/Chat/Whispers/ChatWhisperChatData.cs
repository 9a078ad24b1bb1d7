namespace Velto;

/// <summary>A conversation as the chat shows it.</summary>
public class ChatWhisperChatData : ChatWhisperRoomData
{
    public ChatWhisperChatData(ChatWhisperRoomData room)
    {
        whisperTopic = room.whisperTopic;
        name = room.name;
        limitBreakCount = room.limitBreakCount;
        messageList = room.messageList;
    }
}
