/*
 * Read-only view of an enemy's skill use, from which the command takes its input.
 */
namespace Velto;

/// <inheritdoc cref="EnemySkillCommandData"/>
public interface IEnemySkillCommandData : ICommandData
{
    int ExecuteAiPatternIndex { get; }
    string ExecuteCharacterId { get; }
    int ExecuterCurrentKp { get; }
    int ExecuteSkillIndex { get; }
    int RandomSeed { get; }
}
