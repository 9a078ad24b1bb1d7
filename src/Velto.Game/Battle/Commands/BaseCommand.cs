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

    public void Execute(Action<ICommandError?>? onComplete) =>
        ExecuteCommand(error =>
        {
            IsExecuteDone = true;
            _commandError = error;
            onComplete?.Invoke(error);
        });

    public void Complete(Action<ICommandError?>? onComplete) =>
        CompleteCommand(error =>
        {
            IsDone = true;
            _commandError = error;
            onComplete?.Invoke(error);
        });

    public void ExecuteAndComplete(Action<ICommandError?>? onComplete) => Execute(_ => Complete(onComplete));

    public override string ToString() =>
        $"[BaseCommand: ExtendCommandData={ExtendCommandData}, CommandData={CommandData}, IsDone={IsDone}, IsExecuteDone={IsExecuteDone}, CommandError={CommandError}]";
}
