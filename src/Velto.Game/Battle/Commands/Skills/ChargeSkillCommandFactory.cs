/*
 * Builds the data of a charge skill order from the caller's values, adding a command id, the own
 * user as sender and a random seed.
 */
namespace Velto;

public sealed class ChargeSkillCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<IChargeSkillCommandData, ChargeSkillCommand>(battleWork)
{
    /// <summary>
    /// Pass null as passiveSkillId for an ordinary charge skill.
    /// </summary>
    public ChargeSkillCommandData CreateCommandData(
        string executeCharacterId,
        int executeSkillIndex,
        bool isPlayerAi,
        string passiveSkillId
    ) =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            ExecuteCharacterId = executeCharacterId,
            ExecuteSkillIndex = executeSkillIndex,
            IsPlayerAi = isPlayerAi,
            PassiveSkillId = passiveSkillId,
            RandomSeed = CreateRandomSeed(),
        };
}
