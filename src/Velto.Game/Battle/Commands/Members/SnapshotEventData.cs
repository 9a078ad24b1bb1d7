#nullable disable
namespace Velto;

/// <summary>The whole battle, for a member who asked for it.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class SnapshotEventData : ISnapshotEventData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.SNAPSHOT;

    public string Id { get; set; }
    public string RequestCommandId { get; set; }
    public string RequestUserId { get; set; }
    public string SenderUserId { get; set; }
    public BattleSnapshotDto Snapshot { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() =>
        $"[SnapshotEventData: Id={Id}, SenderUserId={SenderUserId}, RequestUserId={RequestUserId}, RequestCommandId={RequestCommandId}, Snapshot={Snapshot}]";
}
