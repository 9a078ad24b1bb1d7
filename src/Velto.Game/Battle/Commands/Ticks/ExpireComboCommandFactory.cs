/*
 * Builds combo-expiry data, which needs nothing beyond a new id and the local user.
 */
namespace Velto;

public sealed class ExpireComboCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<IExpireComboCommandData, ExpireComboCommand>(battleWork)
{
    public ExpireComboCommandData CreateCommandData() => new() { Id = CreateCommandGuid(), SenderUserId = _battleWork.MyUserId };
}
