namespace Velto;

/// <summary>Leads a hunt: it begins when all are there, and who falls gets up again by himself.</summary>
public class BattleHuntController : BaseBattleController
{
    public BattleHuntWork BattleHuntWork => BattleHuntWork.Instance!;
    public override IBattleWork BattleWork => BattleHuntWork;
    public override InGameType InGameType => InGameType.HUNT;
    protected override string RetireConfirmKey => "HUNT_BATTLE_RETIRE_CONFIRM";
    protected override bool IsContinueFree => true;
    protected override TipsCategory ExitTips => TipsCategory.HUNT;

    protected override void AttachRules()
    {
        Object.GetOrAdd<BattlePalloCommandManager>();
        Object.GetOrAdd<BattleHuntAi>();
        Object.GetOrAdd<BattleHuntWork>();
    }

    protected override BattleHuntCommandHandler GetICommandHandler() => Object.GetOrAdd<BattleHuntCommandHandler>();

    protected override void SetupCommandHandlers()
    {
        base.SetupCommandHandlers();
        Handle<HuntContinueCommand>(CommandType.HUNT_CONTINUE, GetICommandHandler().OnHuntContinue);
        Handle<HuntInitCompleteEventCommand>(CommandType.HUNT_INIT_COMPLETE, GetICommandHandler().OnHuntInitCompleteEvent);
    }

    public override void InGameStartEventHandler(InGameStartEvent data)
    {
        VMHelper.BattleLogVM.IsEnabled = false;
        base.InGameStartEventHandler(data);
    }

    public override async Routine Startup(
        string? questId,
        string? deckId,
        AutoMatchingType autoMatchingType,
        string? helpGroupId,
        BattleJoinType joinType,
        string? battleId,
        string? eventScheduleId
    )
    {
        BeginStartup(
            $"[Hunt:Startup] START questId:{questId} deckId:{deckId} autoMatchingType:{autoMatchingType} battleId:{battleId} joinType:{joinType} helpGroupId:{helpGroupId} eventScheduleId:{eventScheduleId}"
        );
        OpenChat();
        if (await RequestBattle(questId, deckId, autoMatchingType, helpGroupId, joinType, battleId, eventScheduleId) is not { } result)
            return;
        await JoinUserAndWave();
        SetupWaveAndOptions(result);
        if (!await LoadBattle(result))
            return;

        var entrance = BattleWork.BattleProgressState == BattleProgressState.SETUP ? BattleState.WAVE_START : BattleState.JOIN;
        TakeUpProgress();
        BattleHuntWork.HuntInitComplete(null);
        StartExecuteCommandLoop();
        SetLoadProgress(0.99f, "Wait BattleStart");
        await Wait.Until(CanStartBattle);
        CallWave();
        await Wait.Until(() => HasBegun);
        EndLoading();
        if (await EnterBattle(entrance))
            CompleteStartup("[Hunt:Startup]");
    }

    /// <summary>Nobody hunts before all are there, or before those who are have waited long enough. Meanwhile a guest may become the host.</summary>
    public bool CanStartBattle()
    {
        if (HasBegun || !BattleWork.IsHost)
            return HasBegun;
        return BattleWork.BattleProgressState is not (BattleProgressState.SETUP or BattleProgressState.BATTLE_READY)
            || BattleHuntWork.IsAllUserInitComplete
            || BattleDateTime.CompareSec(BattleHuntWork.GetHuntEntryTime()) > 0;
    }
}
