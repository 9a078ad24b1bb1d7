/*
 * Builds the record that reports an enemy's death, stamped with a new command id and the local
 * user as sender.
 */
namespace Velto;

public sealed class EnemyDeadEventCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<IEnemyDeadEventData, EnemyDeadEventCommand>(battleWork)
{
    public EnemyDeadEventData CreateCommandData(string deadEnemyCharacterId) =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            DeadEnemyCharacterId = deadEnemyCharacterId,
        };
}
