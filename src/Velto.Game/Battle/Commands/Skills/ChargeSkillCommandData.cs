/*
 * Holds the values of one charge skill order: who acts, which skill by index, and the passive
 * skill behind it, if there is one. ChargeSkillCommandFactory fills it in and ChargeSkillCommand
 * reads it through IChargeSkillCommandData.
 */
#nullable disable
namespace Velto;

/// <summary>A charge skill of a player's character.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class ChargeSkillCommandData : IChargeSkillCommandData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.CHARGE_SKILL;

    public string ExecuteCharacterId { get; set; }
    public int ExecuteSkillIndex { get; set; }
    public string Id { get; set; }
    public bool IsPlayerAi { get; set; }
    /// <summary>
    /// Null for an ordinary charge skill; the command tells the two kinds apart by this alone.
    /// </summary>
    public string PassiveSkillId { get; set; }
    public int RandomSeed { get; set; }
    public string SenderUserId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() =>
        $"[ChargeSkillCommandData: Id={Id}, SenderUserId={SenderUserId}, ExecuteCharacterId={ExecuteCharacterId}, ExecuteSkillIndex={ExecuteSkillIndex}, RandomSeed={RandomSeed}, IsPlayerAi={IsPlayerAi}, PassiveSkillId={PassiveSkillId}]";
}
