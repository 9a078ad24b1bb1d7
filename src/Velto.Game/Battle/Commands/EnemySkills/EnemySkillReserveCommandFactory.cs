/*
 * Builds the record of a skill announced against a player, adding a command id, the local sender
 * and a random seed.
 */
namespace Velto;

public sealed class EnemySkillReserveCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<IEnemySkillReserveCommandData, EnemySkillReserveCommand>(battleWork)
{
    /// <summary>
    /// Both indexes are int and both times are long, so a swap within either pair would go
    /// unnoticed by the compiler.
    /// </summary>
    public EnemySkillReserveCommandData CreateCommandData(
        string executeBattleCharaId,
        int aiPatternIndex,
        int executeSkillIndex,
        string targetBattleUserId,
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
            TargetBattleUserId = targetBattleUserId,
            ReserveTime = reserveTime,
            ExecuteTime = executeTime,
            RandomSeed = CreateRandomSeed(),
        };
}
