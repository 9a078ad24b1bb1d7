namespace Velto;

/// <summary>The conversation that is open.</summary>
public class ChatWhisperSelectData : ChatWhisperRoomData
{
    public ChatWhisperSelectData(ChatWhisperRoomData room)
    {
        whisperTopic = room.whisperTopic;
        name = room.name;
        limitBreakCount = room.limitBreakCount;
        messageList = room.messageList;
    }
}
