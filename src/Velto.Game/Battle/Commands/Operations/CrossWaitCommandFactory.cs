namespace Velto;

public sealed class CrossWaitCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<ICrossWaitCommandData, CrossWaitCommand>(battleWork)
{
    public CrossWaitCommandData CreateCommandData(string executeCharacterId, bool isChild, bool isCancel) =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            ExecuteCharacterId = executeCharacterId,
            IsChild = isChild,
            IsCancel = isCancel,
            RandomSeed = CreateRandomSeed(),
        };
}
