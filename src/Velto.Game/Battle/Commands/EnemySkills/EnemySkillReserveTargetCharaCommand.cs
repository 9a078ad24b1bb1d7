namespace Velto;

/// <inheritdoc cref="EnemySkillReserveTargetCharaCommandData"/>
public sealed class EnemySkillReserveTargetCharaCommand : BaseCommand<IEnemySkillReserveTargetCharaCommandData>
{
    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        var data = ExtendCommandData;
        BattleWork
            .CurrentEnemyParty.GetBattleCharacter(data.ExecuteCharacterId)
            ?.ReserveEnemySkillInfo.ReserveTargetChara(
                data.AiPatternIndex,
                data.ExecuteSkillIndex,
                data.TargetBattlCharacterId,
                data.ReserveTime,
                data.ExecuteTime
            );
        onComplete(null);
    }

    protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
}
