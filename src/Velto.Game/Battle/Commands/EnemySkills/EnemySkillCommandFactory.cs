/*
 * Builds the enemy skill record from the caller's choices and adds a command id and the local user
 * as sender.
 */
namespace Velto;

public sealed class EnemySkillCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<IEnemySkillCommandData, EnemySkillCommand>(battleWork)
{
    /// <summary>
    /// Each call draws a seed of its own, which the caller cannot choose.
    /// </summary>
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
