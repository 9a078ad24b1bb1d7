namespace Velto;

public sealed class ChangeTargetCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<IChangeTargetCommandData, ChangeTargetCommand>(battleWork)
{
    public ChangeTargetCommandData CreateCommandData(BattleUser executeBattleUser, BattleUser target) =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            ExecuteBattleUserId = executeBattleUser.Id,
            TargetBattleUserId = target.Id,
        };
}
