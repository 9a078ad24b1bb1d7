/*
 * Builds the data of a break-expiry command for one given character, stamping it with a new id and
 * the local user as sender.
 */
namespace Velto;

public sealed class ExpireBreakCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<IExpireBreakCommandData, ExpireBreakCommand>(battleWork)
{
    public ExpireBreakCommandData CreateCommandData(string executeBattleCharaId) =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            ExecuteCharacterId = executeBattleCharaId,
        };
}
