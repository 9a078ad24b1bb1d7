#nullable disable
namespace Velto;

/// <summary>The host is about to drop out.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class MigrationHostEventData : IMigrationHostEventData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.MIGRATION_HOST;

    public string Id { get; set; }
    public string SenderUserId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() => $"[MigrationHostEventData: Id={Id}, SenderUserId={SenderUserId}]";
}
