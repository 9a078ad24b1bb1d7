namespace Velto;

/// <inheritdoc cref="EnemySkillReserveCommandData"/>
public sealed class EnemySkillReserveCommand : BaseCommand<IEnemySkillReserveCommandData>
{
    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        var data = ExtendCommandData;
        BattleWork
            .CurrentEnemyParty.GetBattleCharacter(data.ExecuteCharacterId)
            ?.ReserveEnemySkillInfo.Reserve(
                data.AiPatternIndex,
                data.ExecuteSkillIndex,
                data.TargetBattleUserId,
                data.ReserveTime,
                data.ExecuteTime
            );
        onComplete(null);
    }

    protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
}
