/*
 * Builds regeneration data for one target, with a new id and the local user as sender, and carries
 * no amount.
 */
namespace Velto;

public sealed class RegenerationCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<IRegenerationCommandData, RegenerationCommand>(battleWork)
{
    public RegenerationCommandData CreateCommandData(string targetBattleCharacterId) =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            TargetBattleCharacterId = targetBattleCharacterId,
        };
}
