namespace Velto;

public sealed class DefenseCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<IDefenseCommandData, InGame.DefenseCommand>(battleWork)
{
    public DefenseCommandData CreateCommandData(string executeCharacterId, DefenseState state) =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            ExecuteCharacterId = executeCharacterId,
            State = (int)state,
            RandomSeed = CreateRandomSeed(),
        };
}
