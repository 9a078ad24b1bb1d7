namespace Velto;

/// <inheritdoc cref="RequestSnapshotEventData"/>
public sealed class RequestSnapshotEventCommand : BaseCommand<IRequestSnapshotEventData>, ICommandEvent
{
    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        if (ExtendCommandData.RequestUserId != BattleWork.MyBattleUser.Id)
            BattleWork.SendSnapshot(ExtendCommandData.RequestUserId, ExtendCommandData.Id);
        onComplete(null);
    }

    protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
}
