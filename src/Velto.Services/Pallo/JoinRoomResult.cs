namespace Pallo;

/// <summary>What came of entering a room.</summary>
public class JoinRoomResult : RequestResult
{
    public DTO.JoinRoom joinRoom;
}
