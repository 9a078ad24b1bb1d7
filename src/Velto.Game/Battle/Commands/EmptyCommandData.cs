/*
 * Record without a payload: beyond its command type it carries only the Id and SenderUserId that
 * the other commands have too.
 */
#nullable disable
namespace Velto;

/// <summary>Asks for nothing.</summary>
[ApiRecord]
public sealed partial class EmptyCommandData : IEmptyCommandData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.EMPTY;

    public string Id { get; set; }
    public string SenderUserId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() => $"[EmptyCommandData: Id={Id}, SenderUserId={SenderUserId}]";
}
