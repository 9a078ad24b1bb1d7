/*
 * Read-only view of the record that names a dead enemy.
 */
namespace Velto;

/// <inheritdoc cref="EnemyDeadEventData"/>
public interface IEnemyDeadEventData : ICommandData
{
    string DeadEnemyCharacterId { get; }
}
