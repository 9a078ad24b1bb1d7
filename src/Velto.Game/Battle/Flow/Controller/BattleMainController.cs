namespace Velto;

/// <summary>Leads the battles of ordinary quests.</summary>
public class BattleMainController : BaseBattleController
{
    protected override ICommandHandler GetICommandHandler() => Object.GetOrAdd<BattleMainCommandHandler>();
}
