#nullable disable
namespace Velto;

public partial class ChainSkillCommand : BaseCommand<IChainSkillCommandData>
{
    protected override void ExecuteCommand(Action<CommandError> onComplete) => throw new NotImplementedException();
    protected override void CompleteCommand(Action<CommandError> onComplete) => throw new NotImplementedException();
}
