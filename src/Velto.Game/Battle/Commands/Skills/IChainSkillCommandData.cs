/*
 * Gives read access to a chain skill order, so its reader can't set the values.
 */
namespace Velto;

/// <inheritdoc cref="ChainSkillCommandData"/>
public interface IChainSkillCommandData : ICommandData
{
    string ExecuteCharacterId { get; }
    int ExecuterCurrentKp { get; }
    int Gear { get; }
    bool IsPlayerAi { get; }
    bool IsQuick { get; }
    int RandomSeed { get; }
}
