/*
 * Builds the hunt continue record: the caller names the user who continues, while id and sender
 * are filled in here.
 */
namespace Velto;

public sealed class HuntContinueCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<IHuntContinueCommandData, HuntContinueCommand>(battleWork)
{
    public HuntContinueCommandData CreateCommandData(string executeBattleUserId) =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            ExecuteUserId = executeBattleUserId,
        };
}
