namespace Velto;

/// <summary>One command after the other. It is one itself, so that scenes can be put together.</summary>
[Spare]
public class GuildSerialCommand : GuildCommand
{
    readonly List<IGuildCommand> _commands;
    int _completedCommandCount;
    IGuildCommand? _currentCommand;

    public GuildSerialCommand(List<IGuildCommand>? commands, Action? onComplete)
    {
        _commands = commands ?? [];
        OnComplete = onComplete;
    }

    public override void Execute() => ExecuteNextCommand();

    void ExecuteNextCommand()
    {
        if (_completedCommandCount >= _commands.Count)
        {
            Complete();
            return;
        }
        var command = _commands[_completedCommandCount];
        var onComplete = command.OnComplete;
        _currentCommand = command;
        command.OnComplete = () =>
        {
            onComplete?.Invoke();
            CommandDidComplete(command);
        };
        command.Execute();
    }

    void CommandDidComplete(IGuildCommand command)
    {
        _completedCommandCount++;
        ExecuteNextCommand();
    }

    public override void Dispose()
    {
        base.Dispose();
        _currentCommand?.Dispose();
        _commands.Clear();
    }
}
