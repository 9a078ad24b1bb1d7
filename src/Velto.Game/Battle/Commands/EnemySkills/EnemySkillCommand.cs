/*
 * Carries out an enemy's skill or defence. The factory puts the enemy, skill, AI pattern, Kp and a
 * random seed into the record. The command finds the enemy in the current party and has BattleWork
 * work out a result; ExecuteCommand then counts the pattern, sets its cool-down and either
 * switches the enemy to defence or applies the result. Characters who die from it are kept in
 * _deadCharacters.
 */
namespace Velto;

/// <summary>An enemy uses a skill or defends itself.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class EnemySkillCommandData : IEnemySkillCommandData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.ENEMY_SKILL;

    public int ExecuteAiPatternIndex { get; set; }
    public string ExecuteCharacterId { get; set; }
    public int ExecuterCurrentKp { get; set; }
    public int ExecuteSkillIndex { get; set; }
    public string Id { get; set; }
    /// <summary>
    /// Drawn once by the factory and sent along, so that whoever carries out the skill can start
    /// from the same seed.
    /// </summary>
    public int RandomSeed { get; set; }
    public string SenderUserId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() =>
        $"[EnemySkillCommandData: Id={Id}, SenderUserId={SenderUserId}, ExecuteCharacterId={ExecuteCharacterId}, ExecuteSkillIndex={ExecuteSkillIndex}, ExecuteAiPatternIndex={ExecuteAiPatternIndex}, ExecuterCurrentKp={ExecuterCurrentKp}, RandomSeed={RandomSeed}]";
}

/// <inheritdoc cref="EnemySkillCommandData"/>
public interface IEnemySkillCommandData : ICommandData
{
    int ExecuteAiPatternIndex { get; }
    string ExecuteCharacterId { get; }
    int ExecuterCurrentKp { get; }
    int ExecuteSkillIndex { get; }
    int RandomSeed { get; }
}

public sealed class EnemySkillCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<IEnemySkillCommandData, EnemySkillCommand>(battleWork)
{
    public EnemySkillCommandData CreateCommandData(
        string executeBattleCharaId,
        int executeSkillIndex,
        int executeAiPatternIndex,
        int executerCurrentKp
    ) =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            ExecuteCharacterId = executeBattleCharaId,
            ExecuteSkillIndex = executeSkillIndex,
            ExecuteAiPatternIndex = executeAiPatternIndex,
            ExecuterCurrentKp = executerCurrentKp,
            RandomSeed = CreateRandomSeed(),
        };
}

/// <inheritdoc cref="EnemySkillCommandData"/>
public sealed class EnemySkillCommand : SkillCommand<IEnemySkillCommandData>
{
    /// <summary>
    /// Gives outsiders the Result that ExecuteCommand reads too; it can be null.
    /// </summary>
    public IBattleSkillResult? GetEnemySkillResult() => Result;

    protected override string ExecuteCharacterId => ExtendCommandData.ExecuteCharacterId;

    /// <summary>
    /// If the enemy is not in the current party the result is null, and ExecuteCommand then only
    /// reports success.
    /// </summary>
    protected override IBattleSkillResult? GetResult() =>
        BattleWork.CurrentEnemyParty.GetBattleCharacter(ExtendCommandData.ExecuteCharacterId) is { } enemy
            ? BattleWork.ExecuteEnemySkill(enemy, ExtendCommandData)
            : null;

    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        if (GetEnemySkillResult() is { ExecuteBattleCharacter: var enemy } result)
        {
            var index = ExtendCommandData.ExecuteAiPatternIndex;
            // With -1 no AI pattern is named, so there is no use to count and no cool-down to set.
            if (index != -1)
            {
                enemy.CountUpSkillPattern(index);
                // The use has been counted even if the enemy has no AI or no pattern at this
                // index; only the cool-down needs the pattern's data.
                if (enemy.EnemyAi?.patterns.GetSafeValue(index) is { } pattern)
                    enemy.UpdateSkillPatternCoolDownEndTime(index, pattern.cool_down);
            }
            // A defence changes the action state alone: Kp stays as it is and no result is
            // applied.
            if (result.IsDefneseExecute)
                enemy.ChangeBattleActionState(BattleActionState.DEFENSE);
            else
            {
                // Takes the Kp from the record instead of working it out here, and does so before
                // the result is applied.
                enemy.SetKp(ExtendCommandData.ExecuterCurrentKp);
                _deadCharacters = BattleWork.ApplySkillResult(result);
            }
        }
        onComplete(null);
    }
}
