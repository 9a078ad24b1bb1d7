namespace Velto.OutGame.Deck;

/// <summary>Runs steps one after the other. A step's own callback comes before the next step.</summary>
public class SerialCommand(List<ICommand>? commands, Action? onComplete = null) : Command(onComplete)
{
    readonly List<ICommand> _commands = commands ?? [];
    int _completedCommandCount;
    ICommand? _currentCommand;

    public override void Execute()
    {
        if (_completedCommandCount >= _commands.Count)
        {
            Complete();
            return;
        }
        var command = _currentCommand = _commands[_completedCommandCount];
        var own = command.OnComplete;
        command.OnComplete = () =>
        {
            command.OnComplete = null; // a step ends once
            own?.Invoke();
            _completedCommandCount++;
            Execute();
        };
        command.Execute();
    }

    public override void Dispose()
    {
        _currentCommand?.Dispose();
        foreach (var command in _commands)
            command.Dispose();
        _commands.Clear();
    }
}
