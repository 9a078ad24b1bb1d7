#nullable disable
namespace Velto.InGame;

public partial class DefenseCommand : BaseCommand<IDefenseCommandData>
{
    protected override void ExecuteCommand(Action<CommandError> onComplete) => throw new NotImplementedException();
    protected override void CompleteCommand(Action<CommandError> onComplete) => throw new NotImplementedException();
}
