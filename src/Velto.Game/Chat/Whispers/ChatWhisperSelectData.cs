namespace Velto;

/// <summary>The conversation that is open.</summary>
public class ChatWhisperSelectData : ChatWhisperRoomData
{
    public ChatWhisperSelectData(ChatWhisperRoomData room) =>
        (whisperTopic, name, limitBreakCount, messageList) = (room.whisperTopic, room.name, room.limitBreakCount, room.messageList);
}
