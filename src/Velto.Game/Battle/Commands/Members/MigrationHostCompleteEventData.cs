#nullable disable
namespace Velto;

/// <summary>A new host has taken over.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class MigrationHostCompleteEventData : IMigrationHostCompleteEventData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.MIGRATION_HOST_COMPLETE;

    public string Id { get; set; }
    public string SenderUserId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() => $"[MigrationHostCompleteEventData: Id={Id}, SenderUserId={SenderUserId}]";
}
