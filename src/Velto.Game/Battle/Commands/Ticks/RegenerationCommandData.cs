/*
 * Names the character who recovers health. The amount is not carried, so it depends on the state
 * of the character where the command executes.
 */
#nullable disable
namespace Velto;

/// <summary>A fighter recovers some health.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class RegenerationCommandData : IRegenerationCommandData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.REGENERATION;

    public string Id { get; set; }
    public string SenderUserId { get; set; }
    public string TargetBattleCharacterId { get; set; }

    /// <summary>
    /// Fixed by the constant and not settable per instance.
    /// </summary>
    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() =>
        $"[RegenerationCommandData: Id={Id}, SenderUserId={SenderUserId}, TargetBattleCharacterId={TargetBattleCharacterId}]";
}
