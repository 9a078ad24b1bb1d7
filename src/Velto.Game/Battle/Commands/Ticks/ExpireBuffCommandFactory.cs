/*
 * Builds the data for removing expired buffs, with a new id and the local user as sender.
 */
namespace Velto;

public sealed class ExpireBuffCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<IExpireBuffCommandData, ExpireBuffCommand>(battleWork)
{
    /// <summary>
    /// Keeps the caller's array itself, not a copy.
    /// </summary>
    public ExpireBuffCommandData CreateCommandData(string battleCharacterId, string[] buffIds) =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            BattleCharacterId = battleCharacterId,
            BuffIds = buffIds,
        };
}
