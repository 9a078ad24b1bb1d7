#nullable disable
namespace Velto;

/// <summary>A member of a hunt has loaded everything.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class HuntInitCompleteEventData : IHuntInitCompleteEventData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.HUNT_INIT_COMPLETE;

    public string Id { get; set; }
    public string InitCompleteUserId { get; set; }
    public string SenderUserId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() =>
        $"[HuntInitCompleteEventData: Id={Id}, SenderUserId={SenderUserId}, InitCompleteUserId={InitCompleteUserId}]";
}
