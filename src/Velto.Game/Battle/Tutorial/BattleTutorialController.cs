namespace Velto;

/// <summary>Leads the battles that teach: those of the first day are part of its story, and go back to it.</summary>
public partial class BattleTutorialController : BaseBattleController
{
    public TutorialProgress CurrentProgress { get; private set; }
    public override InGameType InGameType => InGameType.TUTORIAL;

    // A story can't be lost.
    protected override bool IsContinueFree => BattleWork.IsForceTutorialMode;

    static BattleWork Work => Velto.BattleWork.Instance!;
    bool IsFirstDay => CurrentProgress <= TutorialProgress.BATTLE2;

    public void SetTutorialProgress(TutorialProgress currentProgress) => CurrentProgress = currentProgress;

    protected override ICommandHandler GetICommandHandler() => Object.GetOrAdd<BattleTutorialCommandHandler>();

    protected override BaseBattleAssetLoadHelper GetBattleAssetLoadHelper() => new BattleTutorialAssetLoadHelper();

    public override void InGameStartEventHandler(InGameStartEvent data)
    {
        if (ShowPageInstead())
            return;
        VMHelper.AutoVM.IsEnableAutoButton = CurrentProgress >= TutorialProgress.BATTLE2;
        VMHelper.BattleLogVM.IsEnabled = false;
        base.InGameStartEventHandler(data);
    }

    protected override async Routine Startup(InGameStartEvent data, string? battleId)
    {
        await base.Startup(data, battleId);
        VMHelper.OperationVM.IsTutorialMode = true;
        VMHelper.WaveVM.IsOnTutorial = true;
        if (CurrentProgress == TutorialProgress.BATTLE0)
            VMHelper.WaveVM.IsDisablePartyOverview = true;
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

    public override async Routine ClearBattle(bool isDirectResult)
    {
        if (!BeginEnding())
            return;
        StopWaitContinueBattle();
        StopExecuteCommandLoop();
        // The first battle has no result: its story simply goes on.
        if (CurrentProgress != TutorialProgress.BATTLE0)
        {
            VMHelper.ResultVM.IsTutorial = IsFirstDay;
            await ShowResult(await Answer.Of<BattleResult?>(Work.TutorialClearBattle), isDirectResult: false);
        }
        if (IsFirstDay)
            ExitBattleToAdv();
        else
            Run(ExitBattle());
    }

    public void ExitBattleToAdv() =>
        Run(Leave("[ExitBattleToAdv]", () => Publish(new ExitBattleTutorialEvent { progress = CurrentProgress })));
}
