#nullable disable
namespace Velto;

/// <inheritdoc cref="EnemySkillCommandData"/>
public sealed class EnemySkillCommand : BaseCommand<IEnemySkillCommandData>
{
    IBattleSkillResult _commandResult;
    List<BattleCharacter> _deadCharacters;

    /// <summary>Worked out once: what is shown is what happens.</summary>
    public IBattleSkillResult GetEnemySkillResult() =>
        _commandResult ??= BattleWork.CurrentEnemyParty.GetBattleCharacter(ExtendCommandData.ExecuteCharacterId) is { } enemy ? BattleWork.ExecuteEnemySkill(enemy, ExtendCommandData) : null;

    protected override void ExecuteCommand(Action<CommandError> onComplete)
    {
        if (GetEnemySkillResult() is { ExecuteBattleCharacter: var enemy } result)
        {
            var index = ExtendCommandData.ExecuteAiPatternIndex;
            if (index != -1)
            {
                enemy.CountUpSkillPattern(index);
                if (enemy.EnemyAi?.patterns.GetSafeValue(index) is { } pattern) enemy.UpdateSkillPatternCoolDownEndTime(index, pattern.cool_down);
            }
            if (result.IsDefneseExecute) enemy.ChangeBattleActionState(BattleActionState.DEFENSE);
            else
            {
                enemy.SetKp(ExtendCommandData.ExecuterCurrentKp);
                _deadCharacters = BattleWork.ApplySkillResult(result);
            }
        }
        onComplete(null);
    }

    protected override void CompleteCommand(Action<CommandError> onComplete)
    {
        BattleWork.SendChangeCharactersForDead(_deadCharacters);
        BattleWork.SkillComplete(ExtendCommandData.SenderUserId, ExtendCommandData.ExecuteCharacterId, CommandType.ENEMY_SKILL);
        onComplete(null);
    }
}
