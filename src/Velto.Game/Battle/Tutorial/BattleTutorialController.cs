namespace Velto;

/// <summary>Leads the battles that teach: those of the first day are part of its story, and go back to it.</summary>
public class BattleTutorialController : BaseBattleController
{
    public BattleTutorialHelper TutorialHelper => field = field.Live ?? Object.GetOrAdd<BattleTutorialHelper>();
    public override BattleViewModelHelper VMHelper => _vmHelper = _vmHelper.Live ?? Object.GetOrAdd<BattleTutorialViewModelHelper>();
    public override InGameType InGameType => InGameType.TUTORIAL;

    // A story can't be lost.
    protected override bool IsContinueFree => BattleWork.IsForceTutorialMode;

    static BattleWork Work => Velto.BattleWork.Instance!;
    TutorialProgress CurrentProgress => TutorialHelper.CurrentProgress;
    bool IsFirstDay => CurrentProgress <= TutorialProgress.BATTLE2;

    public void SetTutorialProgress(TutorialProgress currentProgress) => TutorialHelper.CurrentProgress = currentProgress;

    protected override ICommandHandler GetICommandHandler() => Object.GetOrAdd<BattleTutorialCommandHandler>();

    protected override BaseBattleAssetLoadHelper GetBattleAssetLoadHelper() => new BattleTutorialAssetLoadHelper();

    public override void InGameStartEventHandler(InGameStartEvent data)
    {
        VMHelper.AutoVM.IsEnableAutoButton = CurrentProgress >= TutorialProgress.BATTLE2;
        VMHelper.BattleLogVM.IsEnabled = false;
        base.InGameStartEventHandler(data);
    }

    protected override Routine Startup(InGameStartEvent data, string? battleId) => _Startup(data, isReboot: battleId is null);

    /// <param name="isReboot">A new battle in place of the interrupted one.</param>
    public async Routine _Startup(InGameStartEvent data, bool isReboot)
    {
        // Before the first wave comes in, or it would bring the menu's button and the list of players.
        VMHelper.OperationVM.IsTutorialMode = true;
        VMHelper.WaveVM.IsOnTutorial = true;
        if (CurrentProgress == TutorialProgress.BATTLE0)
            VMHelper.WaveVM.IsDisablePartyOverview = true;
        await base.Startup(data, isReboot ? null : data.BattleId);
        // On the first day he learns to fight himself.
        if (IsFirstDay)
            ChooseAuto(false);
    }

    public override void StartBattle(
        string? questId,
        string? deckId,
        AutoMatchingType autoMatchingType,
        string? helpGroupId,
        BattleJoinType joinType,
        string? battleId,
        string? eventScheduleId,
        Action<StartBattleResult> onComplete
    ) => Work.TutorialStartBattle(CurrentProgress, deckId ?? "", onComplete);

    public override Routine SetupAndroidBack() => Routine.Done;

    protected override void StartTime()
    {
        if (!TutorialHelper.IsHoldingBattle)
            TutorialHelper.StartTimeAndAi();
    }

    // ---- the player's hands

    public override void OnMyChainSkill(bool isQuick)
    {
        if (TutorialHelper.IsOnSpSkillTutorial || !TutorialHelper.IsEndCrossSpTutorial)
            return;
        // One blow, and then the guide has something to say about it.
        if (!TutorialHelper.IsEndChainTutorial && BattleWork.MyBattleUser.ActiveBattleCharacter.CanExecuteChainSkill(isQuick))
            VMHelper.OperationVM.IsEnableMainButton = false;
        base.OnMyChainSkill(isQuick);
    }

    public override void OnMySpecialSkill(SpecialSkillState state)
    {
        if (TutorialHelper.IsEnableSpSkill())
            base.OnMySpecialSkill(state);
    }

    // Until the wave runs nobody comes in: the lesson that begins it has filled the gauges of the one in front.
    public override void OnMyChangeChara(string battleCharaId)
    {
        if (_battleMainLoop is not null)
            base.OnMyChangeChara(battleCharaId);
    }

    public void TutorialOnMyChangeAuto() => OnMyChangeAuto();

    // ---- the end

    public override async Routine ClearBattle(bool isDirectResult)
    {
        if (!BeginEnding())
            return;
        StopWaitContinueBattle();
        StopExecuteCommandLoop();
        if (CurrentProgress == TutorialProgress.BATTLE0)
        {
            await ClearBattleToAdv();
            return;
        }
        VMHelper.ResultVM.IsTutorial = IsFirstDay;
        await ShowResult(await AwaitResult(Work.TutorialClearBattle), isDirectResult: false);
        if (IsFirstDay)
            ExitBattleToAdv();
        else
            Run(ExitBattle());
    }

    /// <summary>The first battle has no result: its story simply goes on.</summary>
    public async Routine ClearBattleToAdv()
    {
        CloseAllPopup();
        ExitBattleToAdv();
        await Wait.Frame;
    }

    public void ExitBattleToAdv() => Run(_ExitBattleToAdv());

    public Routine _ExitBattleToAdv() =>
        Leave("[ExitBattleToAdv]", () => Publish(new ExitBattleTutorialEvent { progress = CurrentProgress }));
}
