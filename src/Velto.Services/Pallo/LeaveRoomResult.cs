namespace Pallo;

/// <summary>What came of leaving a room.</summary>
public class LeaveRoomResult : RequestResult
{
    public DTO.LeaveRoom leaveRoom;
}
