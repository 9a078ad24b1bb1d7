namespace Velto;

/// <inheritdoc cref="ExpireBreakCommandData"/>
public sealed class ExpireBreakCommand : BaseCommand<IExpireBreakCommandData>
{
    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        if (BattleWork.CurrentEnemyParty.GetBattleCharacter(ExtendCommandData.ExecuteCharacterId) is { } enemy)
        {
            if (!enemy.IsBreakIncrease)
                enemy.ExpilreBreak();
            // By every member: each may be the next host.
            BattleWork.GetBattleData().SendExpireBreakHistory.Remove(enemy.Id);
        }
        onComplete(null);
    }

    protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
}
