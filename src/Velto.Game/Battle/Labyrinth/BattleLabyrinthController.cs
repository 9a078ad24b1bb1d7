namespace Velto;

/// <summary>Leads a battle of the labyrinth, in which all of the player's characters fight at once, and which stands still while he reads its menu.</summary>
/// <remarks>Here: its course. Operations: the player's hands. Menu: the menu, its pages of help and the pause.</remarks>
public partial class BattleLabyrinthController : BaseBattleController
{
    public BattleLabyrinthWork LabyrinthBattleWork => BattleLabyrinthWork.Instance!;
    public override IBattleWork BattleWork => LabyrinthBattleWork;
    public override BattleViewModelHelper VMHelper => _vmHelper = _vmHelper.Live ?? Object.GetOrAdd<BattleLabyrinthViewModelHelper>();
    public BattleLabyrinthViewModelHelper LabyrinthVMHelper => (BattleLabyrinthViewModelHelper)VMHelper;
    public override InGameType InGameType => InGameType.LABYRINTH;
    protected override TipsCategory ExitTips => TipsCategory.LABYRINTH;

    protected override void AttachRules()
    {
        Object.GetOrAdd<BattleLabyrinthAi>();
        Object.GetOrAdd<BattleLabyrinthWork>();
    }

    protected override BaseBattleAssetLoadHelper GetBattleAssetLoadHelper() => new BattleLabyrinthAssetLoadHelper();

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
        LabyrinthVMHelper.SyncStrategyVM();
    }

    protected override void SyncEveryFrame()
    {
        base.SyncEveryFrame();
        LabyrinthVMHelper.SyncStrategyVM();
    }

    /// <summary>Back among the floors, as long as they are open.</summary>
    protected override ContentChangeEvent WayBack()
    {
        var way = new ContentChangeEvent { state = ContentChangeState.START, content = OutGameContentsType.Home };
        var schedules = ServiceContainer.VeltoMasterToDictionaryManager.EventScheduleMasterMap;
        if (BattleWork.EventScheduleId is not { } id || !schedules.SafeTryGetValue(id, out var schedule))
            return way;
        if (schedule.term is { } term && DateUtils.Now() >= term.end)
            return way;
        way.content = OutGameContentsType.LabyrinthMap;
        way.nextSubContentData = new TargetLabyrinthMapData { EventScheduleId = id };
        return way;
    }
}
