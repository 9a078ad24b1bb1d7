/*
 * Read-only view of a skill announced against a character; only the target sets it apart from the
 * player variant.
 */
namespace Velto;

/// <inheritdoc cref="EnemySkillReserveTargetCharaCommandData"/>
public interface IEnemySkillReserveTargetCharaCommandData : ICommandData
{
    int AiPatternIndex { get; }
    string ExecuteCharacterId { get; }
    int ExecuteSkillIndex { get; }
    long ExecuteTime { get; }
    int RandomSeed { get; }
    long ReserveTime { get; }
    string TargetBattlCharacterId { get; }
}
