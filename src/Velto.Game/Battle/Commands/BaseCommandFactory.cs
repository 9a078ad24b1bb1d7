namespace Velto;

/// <summary>Base of those who make the records of one kind of command.</summary>
public abstract class BaseCommandFactory(IBattleWork battleWork)
{
    protected readonly IBattleWork _battleWork = battleWork;

    public string CreateCommandGuid() => Guid.NewGuid().ToString("N");

    /// <summary>All members draw from it, so that they come to the same result.</summary>
    public int CreateRandomSeed() => GameRandom.Range(0, int.MaxValue);
}

/// <summary>Makes the commands for its records too.</summary>
public abstract class BaseCommandFactory<TData, TCommand>(IBattleWork battleWork) : BaseCommandFactory(battleWork)
    where TData : class, ICommandData
    where TCommand : BaseCommand<TData>, new()
{
    public TCommand CreateCommand() => new();

    public TCommand CreateCommand(TData data)
    {
        var command = CreateCommand();
        command.ExtendCommandData = data;
        command.SetBattleWork(_battleWork);
        return command;
    }
}
