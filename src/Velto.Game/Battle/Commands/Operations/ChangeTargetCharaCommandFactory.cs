namespace Velto;

public sealed class ChangeTargetCharaCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<IChangeTargetCharaCommandData, ChangeTargetCharaCommand>(battleWork)
{
    public ChangeTargetCharaCommandData CreateCommandData(BattleCharacter executeBattleCharacter, BattleCharacter target) =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            ExecuteBattleCharacterId = executeBattleCharacter.Id,
            TargetBattleCharacterId = target.Id,
        };
}
