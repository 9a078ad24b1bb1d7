/*
 * Builds the record of a skill announced against one character, adding a command id, the local
 * sender and a random seed.
 */
namespace Velto;

public sealed class EnemySkillReserveTargetCharaCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<IEnemySkillReserveTargetCharaCommandData, EnemySkillReserveTargetCharaCommand>(battleWork)
{
    /// <summary>
    /// The target must be a character's id; a user's id is a string as well and would be accepted
    /// without complaint.
    /// </summary>
    public EnemySkillReserveTargetCharaCommandData CreateCommandData(
        string executeBattleCharaId,
        int aiPatternIndex,
        int executeSkillIndex,
        string targetBattlCharacterId,
        long reserveTime,
        long executeTime
    ) =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            ExecuteCharacterId = executeBattleCharaId,
            AiPatternIndex = aiPatternIndex,
            ExecuteSkillIndex = executeSkillIndex,
            TargetBattlCharacterId = targetBattlCharacterId,
            ReserveTime = reserveTime,
            ExecuteTime = executeTime,
            RandomSeed = CreateRandomSeed(),
        };
}
