namespace Velto;

public abstract partial class BaseBattleController
{
    protected Routine? _battleMainLoop;
    int _statesAsked;
    int _statesShown;

    /// <summary>Shows a state of the battle, after those that were asked for before: the view's answer doesn't say which one it means.</summary>
    public Routine ChangeBattleState(BattleState changeBattleState) => Run(ShowInTurn(changeBattleState));

    // By itself, so that the turn passes on although who asked has been stopped.
    async Routine ShowInTurn(BattleState state)
    {
        var turn = _statesAsked++;
        await Wait.Until(() => _statesShown == turn);
        var wave = VMHelper.WaveVM;
        try
        {
            await WaitUntilExecuteVMCommand(() => wave.BattleState = state, wave.WaveComplete);
        }
        finally
        {
            _statesShown++;
        }
    }

    public virtual Routine JoinUser() => Logged(nameof(JoinUser), Answer.To(BattleWork.JoinUser));

    public Routine JoinWave() => Logged(nameof(JoinWave), Answer.To(BattleWork.JoinWave));

    /// <summary>Others went on fighting while this member was loading, and go on while he brings those who came meanwhile.</summary>
    public async Routine ApplyAllCommandAndSetupPlayerEnemyPartyVM()
    {
        Log.Info("[ApplyAllCommandAndSetupPlayerEnemyPartyVM] START");
        while (true)
        {
            await Answer.To(BattleWork.ApplyAllCommand);
            var joined = VMHelper.GetStartupJoinUsers();
            foreach (var user in joined)
                await VMHelper.SetupJoinUserVM(user.Id);
            if (joined.Count > 0)
                continue;
            if (VMHelper.IsCurrentWaveShown)
                break;
            await VMHelper.SetupEnemyPartyVM(null);
        }
        VMHelper.SyncWaveVM();
        Log.Info("[ApplyAllCommandAndSetupPlayerEnemyPartyVM] END");
    }

    public Routine SetupStageVM(float targetLoadProgress)
    {
        AssetHelper.OnLoadProgress(targetLoadProgress, nameof(SetupStageVM));
        return Logged(nameof(SetupStageVM), VMHelper.SetupStageVM(BattleWork.StageFieldId));
    }

    public Routine SetupEnemyPartyVM(float targetLoadProgress) =>
        Logged(nameof(SetupEnemyPartyVM), VMHelper.SetupEnemyPartyVM(ProgressTowards(targetLoadProgress)));

    public Routine SetupPlayerPartyVM(float targetLoadProgress) =>
        Logged(nameof(SetupPlayerPartyVM), VMHelper.SetupPlayerPartyVM(ProgressTowards(targetLoadProgress)));

    static async Routine Logged(string name, Routine step)
    {
        Log.Info($"[{name}] START");
        await step;
        Log.Info($"[{name}] END");
    }

    public async Routine UpdateBattleElapsedTime()
    {
        var time = GetViewModel<BattleWaveTimeViewModel>()!;
        time.IsEnableWaveTime = true;
        while (VMHelper.WaveVM.BattleState is not (BattleState.QUEST_GAMEOVER or BattleState.QUEST_RESULT))
        {
            time.CurrentElapsedTime = BattleWork.GetElapsedTimeTicks();
            await Wait.Seconds(1);
        }
    }

    // ---- while a wave is fought

    public virtual void StartBattleMainLoop()
    {
        StartTime();
        _battleMainLoop ??= Run(BattleMainLoop());
    }

    protected virtual void StartTime() => BattleDateTime.StartTime();

    public void StopBattleMainLoop()
    {
        BattleDateTime.StopTime();
        _battleMainLoop?.Stop();
        _battleMainLoop = null;
    }

    public virtual async Routine BattleMainLoop()
    {
        Log.Info("[BattleMainLoop] START");
        VMHelper.SyncBattleCharaVM();
        BattleWork.BattleMainStart();
        while (!VMHelper.IsCurrentWaveClear)
        {
            SyncEveryFrame();
            await Wait.Frame;
        }
        Log.Info("[BattleMainLoop] END");
    }

    /// <summary>What changes with time alone, and so without a command.</summary>
    protected virtual void SyncEveryFrame()
    {
        VMHelper.SyncAllBattleUserVMOnEveryUpdate();
        VMHelper.SyncBattleCharaVMOnEveryUpdate();
        VMHelper.SyncBattleChargeSkillVM();
        VMHelper.SyncBattleComboVM();
    }
}
