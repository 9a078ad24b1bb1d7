using Pallo.Entity;

namespace Pallo;

/// <summary>What came of a message to a room.</summary>
public class SendRoomResult : RequestResult
{
    public BinMsgRoom? binMsgRoom;
}
