namespace Velto;

/// <summary>Stands in for a command that came at the wrong time.</summary>
public sealed class EmptyCommand : BaseCommand<IEmptyCommandData>
{
    static readonly EmptyCommand _instance = new();

    public EmptyCommand() => ExtendCommandData = new EmptyCommandData();

    public static EmptyCommand CreateCommand() => _instance;

    protected override void ExecuteCommand(Action<CommandError?> onComplete) => onComplete(null);

    protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
}
