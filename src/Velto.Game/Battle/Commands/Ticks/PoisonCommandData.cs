/*
 * Names the character whom the poison hurts. The amount is not carried: it is worked out from the
 * character when the command executes.
 */
#nullable disable
namespace Velto;

/// <summary>Poison takes some health.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class PoisonCommandData : IPoisonCommandData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.POISON;

    public string Id { get; set; }
    public string SenderUserId { get; set; }
    public string TargetBattleCharacterId { get; set; }

    /// <summary>
    /// Read from the constant, so a sender cannot set it per instance.
    /// </summary>
    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() =>
        $"[PoisonCommandData: Id={Id}, SenderUserId={SenderUserId}, TargetBattleCharacterId={TargetBattleCharacterId}]";
}
