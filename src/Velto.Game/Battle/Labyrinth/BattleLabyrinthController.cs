namespace Velto;

/// <summary>Leads a battle of the labyrinth, in which all of the player's characters fight at once.</summary>
public class BattleLabyrinthController : BaseBattleController
{
    public BattleLabyrinthWork LabyrinthBattleWork => BattleLabyrinthWork.Instance!;
    public override IBattleWork BattleWork => LabyrinthBattleWork;
    public override InGameType InGameType => InGameType.LABYRINTH;
    protected override TipsCategory ExitTips => TipsCategory.LABYRINTH;

    protected override void AttachRules()
    {
        Object.GetOrAdd<BattleLabyrinthAi>();
        Object.GetOrAdd<BattleLabyrinthWork>();
    }

    protected override BattleLabyrinthCommandHandler GetICommandHandler() => Object.GetOrAdd<BattleLabyrinthCommandHandler>();

    protected override void SetupCommandHandlers()
    {
        base.SetupCommandHandlers();
        Handle<ChargeConnectCommand>(CommandType.CHARGE_CONNECT, GetICommandHandler().OnChargeConnect);
    }

    public override async Routine JoinUser()
    {
        await base.JoinUser();
        if (BattleWork.AiType == BattleAiType.NONE)
            BattleWork.SetBattleAiType(BattleAiType.SPEED);
    }
}
