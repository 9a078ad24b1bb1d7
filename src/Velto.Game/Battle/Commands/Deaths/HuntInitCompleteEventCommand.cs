namespace Velto;

/// <inheritdoc cref="HuntInitCompleteEventData"/>
public sealed class HuntInitCompleteEventCommand : BaseCommand<IHuntInitCompleteEventData>, ICommandEvent
{
    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        BattleHuntWork.Instance?.SetInitCompleteUserId(ExtendCommandData.InitCompleteUserId);
        onComplete(null);
    }

    protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
}
