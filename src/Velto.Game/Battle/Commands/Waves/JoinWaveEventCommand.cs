namespace Velto;

/// <inheritdoc cref="JoinWaveEventData"/>
public sealed class JoinWaveEventCommand : BaseCommand<IJoinWaveEventData>, ICommandEvent
{
    protected override void ExecuteCommand(Action<CommandError?> onComplete) => onComplete(null);

    protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
}
