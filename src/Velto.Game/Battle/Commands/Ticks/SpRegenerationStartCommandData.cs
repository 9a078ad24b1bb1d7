/*
 * Names the character who begins to gather SP. It holds no amount, because the gain is carried by
 * the SP regeneration data instead.
 */
#nullable disable
namespace Velto;

/// <summary>A character begins to gather SP.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class SpRegenerationStartCommandData : ISpRegenerationStartCommandData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.SP_REGENERATION_START;

    public string ExecuteCharacterId { get; set; }
    public string Id { get; set; }
    public string SenderUserId { get; set; }

    /// <summary>
    /// Fixed by the constant and not settable per instance.
    /// </summary>
    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() =>
        $"[SpRegenerationStartCommandData: Id={Id}, SenderUserId={SenderUserId}, ExecuteCharacterId={ExecuteCharacterId}]";
}
