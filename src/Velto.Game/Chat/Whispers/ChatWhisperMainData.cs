namespace Velto;

/// <summary>The list of conversations.</summary>
public class ChatWhisperMainData
{
    public List<ChatWhisperRoomData> roomList = [];
}
