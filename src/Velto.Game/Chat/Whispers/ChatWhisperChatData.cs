namespace Velto;

/// <summary>A conversation as the chat shows it.</summary>
public class ChatWhisperChatData : ChatWhisperRoomData
{
    public ChatWhisperChatData(ChatWhisperRoomData room) =>
        (whisperTopic, name, limitBreakCount, messageList) = (room.whisperTopic, room.name, room.limitBreakCount, room.messageList);
}
