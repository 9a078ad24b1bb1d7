/*
 * Gives read access to a charge skill order; a null PassiveSkillId marks the ordinary kind.
 */
namespace Velto;

/// <inheritdoc cref="ChargeSkillCommandData"/>
public interface IChargeSkillCommandData : ICommandData
{
    string ExecuteCharacterId { get; }
    int ExecuteSkillIndex { get; }
    bool IsPlayerAi { get; }
    string? PassiveSkillId { get; }
    int RandomSeed { get; }
}
