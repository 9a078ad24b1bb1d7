#nullable disable
namespace Velto;

public partial class HuntInitCompleteEventCommand : BaseCommand<IHuntInitCompleteEventData>, ICommandEvent
{
    protected override void ExecuteCommand(Action<CommandError> onComplete) => throw new NotImplementedException();
    protected override void CompleteCommand(Action<CommandError> onComplete) => throw new NotImplementedException();
}
