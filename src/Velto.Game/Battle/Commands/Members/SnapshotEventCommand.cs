namespace Velto;

/// <inheritdoc cref="SnapshotEventData"/>
public sealed class SnapshotEventCommand : BaseCommand<ISnapshotEventData>, ICommandEvent
{
    // Whoever asked for it has taken it out of the queue before its turn.
    protected override void ExecuteCommand(Action<CommandError?> onComplete) => onComplete(null);

    protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
}
