namespace Velto;

/// <inheritdoc cref="EnemyDeadEventData"/>
public sealed class EnemyDeadEventCommand : BaseCommand<IEnemyDeadEventData>, ICommandEvent
{
    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        // Everybody tells of a death, but only the host may settle one that others have not seen.
        if (
            ExtendCommandData.SenderUserId == BattleWork.HostUserId
            && BattleWork.CurrentEnemyParty.GetBattleCharacter(ExtendCommandData.DeadEnemyCharacterId) is { } enemy
            && enemy.IsAlive()
        )
        {
            enemy.Death();
            Log.Error(
                $"enemyCharacter is not dead ! enemyCharacterId : {enemy.Id} senderUserId : {ExtendCommandData.SenderUserId} myUserId : {BattleWork.MyUserId}"
            );
        }
        onComplete(null);
    }

    protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
}
