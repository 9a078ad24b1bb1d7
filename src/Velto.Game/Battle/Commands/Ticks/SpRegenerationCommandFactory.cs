/*
 * Builds the data for gathered SP, adding a new random seed to the id and sender.
 */
namespace Velto;

public sealed class SpRegenerationCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<ISpRegenerationCommandData, InGame.SpRegenerationCommand>(battleWork)
{
    /// <summary>
    /// Takes addSp as it is, without a range check.
    /// </summary>
    public SpRegenerationCommandData CreateCommandData(string executeBattleCharaId, int addSp) =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            ExecuteCharacterId = executeBattleCharaId,
            AddSp = addSp,
            RandomSeed = CreateRandomSeed(),
        };
}
