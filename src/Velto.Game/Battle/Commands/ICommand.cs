namespace Velto;

/// <summary>Carries out one record: first its effect, then what follows from it. Between the two the screen shows it.</summary>
public interface ICommand
{
    ICommandData CommandData { get; }
    bool IsDone { get; }
    bool IsExecuteDone { get; }

    /// <summary>Of the step that was done last.</summary>
    ICommandError? CommandError { get; }
    void Execute(Action<ICommandError?>? onComplete);
    void Complete(Action<ICommandError?>? onComplete);
    void ExecuteAndComplete(Action<ICommandError?>? onComplete);

    /// <summary>It came at the wrong time and has no effect. Whoever waits for it hears that it is done.</summary>
    void Drop();
}

/// <summary>A command that must be over before the next one begins.</summary>
public interface ICommandEvent;
