namespace Velto;

/// <summary>Base of all battle commands: a new one is its two steps.</summary>
public abstract class BaseCommand<T> : ICommand
    where T : class, ICommandData
{
    protected CommandError? _commandError;

    public IBattleWork BattleWork { get; private set; } = null!;
    public T ExtendCommandData { get; internal set; } = null!;
    public ICommandData CommandData => ExtendCommandData;
    public bool IsDone { get; private set; }
    public bool IsExecuteDone { get; private set; }
    public ICommandError? CommandError => _commandError;

    public void SetBattleWork(IBattleWork battleWork) => BattleWork = battleWork;

    /// <summary>Changes the battle. Every member comes to the same result.</summary>
    protected abstract void ExecuteCommand(Action<CommandError?> onComplete);

    /// <summary>Sends what follows from it.</summary>
    protected abstract void CompleteCommand(Action<CommandError?> onComplete);

    public void Execute(Action<ICommandError?>? onComplete)
    {
        try
        {
            ExecuteCommand(Executed);
        }
        catch (Exception fault) when (!IsExecuteDone)
        {
            Executed(Nonsense(fault));
        }

        void Executed(CommandError? error)
        {
            IsExecuteDone = true;
            _commandError = error;
            onComplete?.Invoke(error);
        }
    }

    public void Complete(Action<ICommandError?>? onComplete)
    {
        try
        {
            CompleteCommand(Completed);
        }
        catch (Exception fault) when (!IsDone)
        {
            Completed(Nonsense(fault));
        }

        void Completed(CommandError? error)
        {
            IsDone = true;
            _commandError = error;
            onComplete?.Invoke(error);
        }
    }

    // Another member may send anything. It fails in the same way for all, and the battle goes on.
    CommandError Nonsense(Exception fault)
    {
        Log.Error($"A command of type {CommandData.GetCommandType()} by {CommandData.SenderUserId} makes no sense", fault);
        return new() { Error = fault.Message };
    }

    public void ExecuteAndComplete(Action<ICommandError?>? onComplete) => Execute(_ => Complete(onComplete));

    public void Drop() => IsExecuteDone = IsDone = true;

    public override string ToString() =>
        $"[BaseCommand: ExtendCommandData={ExtendCommandData}, CommandData={CommandData}, IsDone={IsDone}, IsExecuteDone={IsExecuteDone}, CommandError={CommandError}]";
}
