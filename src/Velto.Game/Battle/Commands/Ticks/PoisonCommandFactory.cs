/*
 * Builds poison data for one target, with a new id and the local user as sender, and carries no
 * damage.
 */
namespace Velto;

public sealed class PoisonCommandFactory(IBattleWork battleWork) : BaseCommandFactory<IPoisonCommandData, PoisonCommand>(battleWork)
{
    public PoisonCommandData CreateCommandData(string targetBattleCharacterId) =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            TargetBattleCharacterId = targetBattleCharacterId,
        };
}
