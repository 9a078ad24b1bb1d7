/*
 * Read-only view of a skill announced against a player, from which the command fills the enemy's
 * reservation.
 */
namespace Velto;

/// <inheritdoc cref="EnemySkillReserveCommandData"/>
public interface IEnemySkillReserveCommandData : ICommandData
{
    int AiPatternIndex { get; }
    string ExecuteCharacterId { get; }
    int ExecuteSkillIndex { get; }
    long ExecuteTime { get; }
    int RandomSeed { get; }
    long ReserveTime { get; }
    string TargetBattleUserId { get; }
}
