namespace Velto;

public sealed class ContinueCommandFactory(IBattleWork battleWork) : BaseCommandFactory<IContinueCommandData, ContinueCommand>(battleWork)
{
    public ContinueCommandData CreateCommandData(string executeBattleUserId, string continueToken) =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            ExecuteUserId = executeBattleUserId,
            ContinueToken = continueToken,
        };
}
