namespace Velto;

/// <inheritdoc cref="MigrationHostCompleteEventData"/>
public sealed class MigrationHostCompleteEventCommand : BaseCommand<IMigrationHostCompleteEventData>, ICommandEvent
{
    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        BattleWork.MigrationHostComplete();
        onComplete(null);
    }

    protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
}
