namespace Velto;

/// <inheritdoc cref="EnemySkillCommandData"/>
public sealed class EnemySkillCommand : SkillCommand<IEnemySkillCommandData>
{
    public IBattleSkillResult? GetEnemySkillResult() => Result;

    protected override string ExecuteCharacterId => ExtendCommandData.ExecuteCharacterId;

    protected override IBattleSkillResult? GetResult() =>
        BattleWork.CurrentEnemyParty.GetBattleCharacter(ExtendCommandData.ExecuteCharacterId) is { } enemy
            ? BattleWork.ExecuteEnemySkill(enemy, ExtendCommandData)
            : null;

    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        if (GetEnemySkillResult() is { ExecuteBattleCharacter: var enemy } result)
        {
            var index = ExtendCommandData.ExecuteAiPatternIndex;
            if (index != -1)
            {
                enemy.CountUpSkillPattern(index);
                if (enemy.EnemyAi?.patterns.GetSafeValue(index) is { } pattern)
                    enemy.UpdateSkillPatternCoolDownEndTime(index, pattern.cool_down);
            }
            if (result.IsDefneseExecute)
                enemy.ChangeBattleActionState(BattleActionState.DEFENSE);
            else
            {
                enemy.SetKp(ExtendCommandData.ExecuterCurrentKp);
                _deadCharacters = BattleWork.ApplySkillResult(result);
            }
        }
        onComplete(null);
    }
}
