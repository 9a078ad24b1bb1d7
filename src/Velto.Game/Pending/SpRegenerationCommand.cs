#nullable disable
namespace Velto.InGame;

public partial class SpRegenerationCommand : BaseCommand<ISpRegenerationCommandData>
{
    protected override void ExecuteCommand(Action<CommandError> onComplete) => throw new NotImplementedException();
    protected override void CompleteCommand(Action<CommandError> onComplete) => throw new NotImplementedException();
}
