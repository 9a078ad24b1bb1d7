/*
 * Builds the data of a special skill order, adding a command id, the own user as sender and a
 * random seed.
 */
namespace Velto;

public sealed class SpecialSkillCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<ISpecialSkillCommandData, SpecialSkillCommand>(battleWork)
{
    /// <summary>
    /// Names only one character; the command finds the others among those who wait.
    /// </summary>
    public SpecialSkillCommandData CreateCommandData(string executeBattleCharaId) =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            ExecuteCharacterId = executeBattleCharaId,
            RandomSeed = CreateRandomSeed(),
        };
}
