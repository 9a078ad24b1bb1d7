namespace Velto;

/// <inheritdoc cref="MigrationHostEventData"/>
public sealed class MigrationHostEventCommand : BaseCommand<IMigrationHostEventData>, ICommandEvent
{
    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        Log.Info($"[MigrationHostEventCommand]ExecuteComand SenderUserId:{ExtendCommandData.SenderUserId}");
        BattleWork.MigrationHostCheckRequest(ExtendCommandData.SenderUserId);
        onComplete(null);
    }

    protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
}
