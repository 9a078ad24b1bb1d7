namespace Pallo;

/// <summary>What came of changing a room.</summary>
[Spare]
public class EditRoomResult : RequestResult
{
    public DTO.EditRoom editRoom;
}
