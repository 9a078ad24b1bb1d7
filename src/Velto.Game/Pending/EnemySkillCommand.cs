#nullable disable
namespace Velto;

public partial class EnemySkillCommand : BaseCommand<IEnemySkillCommandData>
{
    public IBattleSkillResult GetEnemySkillResult() => throw new NotImplementedException();
    protected override void ExecuteCommand(Action<CommandError> onComplete) => throw new NotImplementedException();
    protected override void CompleteCommand(Action<CommandError> onComplete) => throw new NotImplementedException();
}
