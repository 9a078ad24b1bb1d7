/*
 * Builds the data that announces the start of SP gathering, with a new id and the local user as
 * sender.
 */
namespace Velto;

public sealed class SpRegenerationStartCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<ISpRegenerationStartCommandData, SpRegenerationStartCommand>(battleWork)
{
    public SpRegenerationStartCommandData CreateCommandData(string executeBattleCharaId) =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            ExecuteCharacterId = executeBattleCharaId,
        };
}
