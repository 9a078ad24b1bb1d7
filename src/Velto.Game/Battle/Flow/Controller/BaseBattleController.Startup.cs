using System.Diagnostics;

namespace Velto;

public abstract partial class BaseBattleController
{
    const string LOG_RULE = "//////////////////////////////";

    bool _isLetIn;
    BattleJoinType _joinType;

    Routine? _startup;

    /// <summary>He waits for his battle at the loading screen, or at what stands in its place, and may still turn round.</summary>
    public bool IsLoading { get; private set; }

    /// <summary>How long the room hears nothing of one who loads.</summary>
    public TimeSpan LongestSilence { get; set; } = TimeSpan.FromSeconds(20);

    /// <summary>Until then the start-up shows the wave itself.</summary>
    public bool IsCompleteStartup { get; set; }

    /// <summary>The last seconds of the start-up, in which the fighters come onto the field.</summary>
    public bool IsEntering { get; private set; }

    /// <summary>The first wave runs, or all are over.</summary>
    protected bool HasBegun => BattleWork.BattleProgressState is BattleProgressState.BATTLE or BattleProgressState.BATTLE_RESULT;

    /// <summary>Each step says whether there is still a battle to begin; what comes instead is decided here. A failed call of the battle itself ends it by its message.</summary>
    public virtual async Routine Startup(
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
            $"[Startup] START questId:{questId} deckId:{deckId} autoMatchingType:{autoMatchingType} battleId:{battleId} joinType:{joinType} helpGroupId:{helpGroupId} eventScheduleId:{eventScheduleId}"
        );
        await GatherCompany(autoMatchingType);
        var result = await RequestBattle(questId, deckId, autoMatchingType, helpGroupId, joinType, battleId, eventScheduleId);
        if (!_isLetIn)
        {
            await StartBattleFailProcess(result);
            return;
        }
        IsLoading = true;
        await SetupAndroidBack();
        if (BattleWork.IsGuest)
            SetLoadStatus("INGAME_READY_HOST");
        await JoinUserAndWave();
        if (BattleWork.MyBattleUser.IsDead && !IsContinueFree && !BattleWork.IsContinuePaid)
        {
            Log.Info("[Startup]Retire.(MyBattleUser.IsDead)");
            Run(ForceRetireBattle());
            SetLoadProgress(1, "Already Dead Retired.");
            return;
        }
        SetupWaveAndOptions(result);
        OfferCompany();
        Run(StayInTouch());
        if (!await LoadBattle(result))
        {
            await ClearBattleAndLastWaveComplete();
            return;
        }
        var entrance = IsJoining(result) ? BattleState.JOIN : BattleState.WAVE_START;
        TakeUpProgress();
        await BeginWaves(result);
        IsLoading = false;
        if (BattleWork.BattleProgressState == BattleProgressState.BATTLE_RESULT)
            await ClearBattle(true);
        else if (await EnterBattle(entrance))
            CompleteStartup(entrance);
    }

    /// <summary>Whom the player can call for help. It never keeps a battle from beginning.</summary>
    protected virtual async Routine GatherCompany(AutoMatchingType autoMatchingType)
    {
        if (autoMatchingType == AutoMatchingType.SOLO)
            return;
        OpenChat();
        await InitRescue();
    }

    /// <summary>What there is to do while the battle loads.</summary>
    protected virtual void OfferCompany()
    {
        if (!BattleWork.IsSoloMode)
            OpenBattleOptionPopupview(true);
    }

    /// <summary>Whether he comes to a wave that others, or he himself, have begun.</summary>
    protected virtual bool IsJoining(StartBattleResult result) => BattleWork.IsGuest || result.IsRestartUser;

    /// <summary>Ends when a wave runs, and the loading screen with it.</summary>
    protected virtual async Routine BeginWaves(StartBattleResult result)
    {
        CallWave();
        InitBattleLog(result.IsRestartUser);
        if (BattleWork.QuestData.IsScoreQuest)
            Run(UpdateBattleElapsedTime());
        StartExecuteCommandLoop();
        SetLoadProgress(0.99f, "Wait BattleWrok BattleProgressState");
        await Wait.Until(() => HasBegun);
        EndLoading();
    }

    protected void BeginStartup(string logLine)
    {
        Log.Info(LOG_RULE);
        Log.Info(logLine);
        IsCompleteStartup = false;
        VMHelper.WaveVM.InGameType = InGameType;
        VMHelper.ResultVM.InGameType = InGameType;
        Log.Info(LOG_RULE);
    }

    public async Routine InitRescue()
    {
        Log.Info("[InitRescue] START");
        _lacksCircles = false;
        var friends = Run(LoadFriendDataList(found => _friends = found));
        var groups = Run(LoadUserChatGroupData(found => _groups = found));
        await LoadUserGuildData(guild => _guild = guild);
        await friends;
        await groups;
        Log.Info("[InitRescue] END");
    }

    async Routine<StartBattleResult> RequestBattle(
        string? questId,
        string? deckId,
        AutoMatchingType autoMatchingType,
        string? helpGroupId,
        BattleJoinType joinType,
        string? battleId,
        string? eventScheduleId
    )
    {
        SetLoadProgress(0.05f, "InGame Startup");
        await ChangeBattleState(BattleState.INIT);
        SetLoadProgress(0.07f, "Wave INIT");
        InitBattleWork(questId, deckId, autoMatchingType, battleId);
        _joinType = joinType;
        var result = await Answer.Of<StartBattleResult>(done =>
            StartBattle(questId, deckId, autoMatchingType, helpGroupId, joinType, battleId, eventScheduleId, done)
        );
        SetLoadProgress(0.08f, "startBattleResult existed.");
        _battleId = BattleWork.BattleId is { Length: > 0 } started ? started : null;
        LogFramed(
            $"[Startup]StartBattleResult IsSuccess:{result.IsSuccess} InvalidUserToken:{result.InvalidUserToken} battleId:{_battleId} ResponseType:{result.ResponseType} BattleStatus:{result.BattleStatus} MyBattlePalloStatus:{result.MyBattlePalloStatus} IsRestartUser:{result.IsRestartUser} BattleType:{result.BattleType} FlashSkill:{result.FlashSkill is not null} IsOverwriteSkillFlash:{result.IsOverwriteSkillFlash} IsSkillFlashNewFlag:{result.IsSkillFlashNewFlag}"
        );
        _isLetIn = result.IsSuccess && !result.InvalidUserToken;
        return result;
    }

    void InitBattleWork(string? questId, string? deckId, AutoMatchingType autoMatchingType, string? battleId)
    {
        BattleWork.Init(OnMissionComplete);
        BattleWork.TimeOutErrorHandler += TimeOutError;
        BattleWork.CriticalErrorHandler += CriticalError;
        _questId = questId;
        _deckId = deckId;
        _autoMatchingType = autoMatchingType;
        _battleId = battleId;
        _executeCommandLoop = null;
    }

    public virtual void StartBattle(
        string? questId,
        string? deckId,
        AutoMatchingType autoMatchingType,
        string? helpGroupId,
        BattleJoinType joinType,
        string? battleId,
        string? eventScheduleId,
        Action<StartBattleResult> onComplete
    ) =>
        BattleWork.StartBattle(questId ?? "", deckId ?? "", autoMatchingType, helpGroupId, joinType, battleId, eventScheduleId, onComplete);

    async Routine JoinUserAndWave()
    {
        SetLoadProgress(0.12f, "Join User");
        await JoinUser();
        SetLoadStatus("INGAME_READY_BATTLE");
        SetLoadProgress(0.14f, "Join Wave");
        await JoinWave();
    }

    void SetupWaveAndOptions(StartBattleResult result)
    {
        var wave = VMHelper.WaveVM;
        wave.MaxWaveNum = BattleWork.WaveCount;
        VMHelper.SyncWaveVM();
        wave.WaveBgmId = [.. result.StageInfo!.Waves.Select(static each => each.BgmId ?? "")];
        VMHelper.ResultVM.IsSoloMode = BattleWork.IsSoloMode;

        VMHelper.OptionVM.OpenBattleOptionPopup.Subscribe(open => OpenBattleOptionPopupview(open.Argument)).EndWith(this);
        VMHelper.AutoVM.ToggleAuto.Subscribe(_ => OnMyChangeAuto()).EndWith(this);
        _isAutoMode = false;
        if (VeltoUserDataStorageUtility.GetStorage<string>(VeltoMachineStorageKey.BATTTLE_AUTO) == bool.TrueString)
            OnMyChangeAuto();
    }

    // By the clock on the wall, as the room counts: a busy machine's game falls behind it.
    async Routine StayInTouch()
    {
        for (var last = Stopwatch.GetTimestamp(); IsLoading && !_isEnding; await Wait.Frame)
            if (Stopwatch.GetElapsedTime(last) > LongestSilence)
            {
                BattleWork.StayInTouch();
                last = Stopwatch.GetTimestamp();
            }
    }

    /// <summary>Brings the stage, the fighters and their sounds. False when the battle turns out to be won meanwhile.</summary>
    async Routine<bool> LoadBattle(StartBattleResult result)
    {
        await AssetHelper.PreDownload(result);
        var isAudioLoaded = false;
        var areEffectsLoaded = false;
        Run(AssetHelper.LoadInitAudio(result.StageInfo, null, () => isAudioLoaded = true));
        Run(AssetHelper.LoadInitEffect(null, () => areEffectsLoaded = true));
        await SetupStageVM(0.62f);
        await SetupEnemyPartyVM(0.7f);
        await SetupPlayerPartyVM(0.85f);
        VMHelper.GameOverVM.BattleWave = VMHelper.WaveVM;

        SetLoadStatus("INGAME_BATTLE_START");
        SetLoadProgress(0.9f, "Check Wave or PlayerParty Changed");
        await ApplyAllCommandAndSetupPlayerEnemyPartyVM();
        VMHelper.SyncBattleUserVM();
        VMHelper.SyncBattleCharaVM();
        if (result.IsRestartUser)
            VMHelper.SyncBattleRewardVM();
        SetLoadProgress(0.91f, "Wait Load InitEffect and InitAudio");
        await Wait.Until(() => isAudioLoaded && areEffectsLoaded);

        return !BattleWork.IsLastWave() || !VMHelper.IsCurrentWaveClear;
    }

    /// <summary>Tells the rules where this member stands.</summary>
    void TakeUpProgress()
    {
        var isFresh = BattleWork.BattleProgressState == BattleProgressState.SETUP;
        if (BattleWork.IsGuest)
        {
            VMHelper.SyncBattleUserVMNonActiveCheck(BattleWork.MyUserId);
            VMHelper.SyncBattleCharaVMByUserId(BattleWork.MyUserId);
            if (isFresh)
                BattleWork.SetBattleProgressState(BattleProgressState.BATTLE_READY);
        }
        else if (!isFresh)
            BattleWork.SetBattleProgressState(
                VMHelper.IsCurrentWaveClear ? BattleProgressState.WAVE_ENEMY_DEAD : BattleProgressState.BATTLE_RESTART
            );
    }

    /// <summary>The host announces the wave. One that was stored as beaten is completed instead: without enemies it would never end.</summary>
    protected void CallWave()
    {
        var index = BattleWork.CurrentWaveIndex;
        if (VMHelper.IsCurrentWaveClear)
            BattleWork.WaveComplete(_ => BattleWork.SendClearWaveEvent(index));
        else if (!HasBegun)
            BattleWork.SendReadyWaveEvent(index);
    }

    /// <summary>Leads the fighters onto the field and gives the player his controls. False when there is nothing left to fight.</summary>
    async Routine<bool> EnterBattle(BattleState entrance)
    {
        IsEntering = true;
        await ChangeBattleState(entrance);
        await ChangeBattleState(BattleState.WAVE_BATTLE);
        IsEntering = false;
        // The back key lets him give up while the others run in.
        if (_isEnding)
            return false;
        BattleWork.SendActiveStartEvent();
        SetupMyOperationHandlers();
        if (_isShowableErrorPopup)
            CloseAllPopup();
        return true;
    }

    void CompleteStartup(BattleState entrance)
    {
        // Who comes into a wave under way may have had no time to touch anything.
        IsForceAutoMode = entrance == BattleState.WAVE_START;
        IsCompleteStartup = true;
        var wave = VMHelper.WaveVM;
        Log.Info(
            $"[Startup] END [work]Wave = {BattleWork.CurrentWaveIndex + 1}/{BattleWork.WaveCount} [vm]Wave = {wave.CurrentWaveNum}/{wave.MaxWaveNum}"
        );
    }

    public void InitBattleLog(bool isRestart)
    {
        Log.Info("[InitBattleLog] START");
        var key = isRestart ? "INGAME_BATTLE_LOG_QUEST_RESTART" : "INGAME_BATTLE_LOG_QUEST_START";
        Run(VMHelper.UpdateBattleLogVM(BattleViewModelHelper.LogLine(null, BattleLogType.QUEST_START, key)));
        Log.Info("[InitBattleLog] END");
    }

    /// <summary>A battle that ended without him is settled: until then the server lets him begin no other.</summary>
    public async Routine StartBattleFailProcess(StartBattleResult startBattleResult)
    {
        await SetupAndroidBack();
        if (startBattleResult.InvalidUserToken)
        {
            Log.Info("[StartBattleFailProcess] exit to title.(InvalidUserToken is ture)");
            ShowInvalidUserTokenPopup(() => Run(ExitToTitle()));
            SetLoadProgress(1, "Tovik userToken invalid.");
            return;
        }
        await AssetHelper.LoadInitAudio(startBattleResult.StageInfo, ProgressTowards(0.4f), null);
        await AssetHelper.LoadInitEffect(ProgressTowards(0.9f), null);
        SetLoadProgress(1, "Invalid Battle Operation.");

        switch (startBattleResult)
        {
            case { ResponseType: BattleStartResponseType.SUCCESS, BattleStatus: BattleStatus.WIN }:
                Log.Info("[StartBattleFailProcess] clear battle.(BattleStatus.WIN)");
                await TellOfWin();
                // With a skill that he still has to decide on, he has been paid already.
                Run(startBattleResult.FlashSkill is null ? ClearBattle(true) : ClearBattle(startBattleResult));
                return;
            case { ResponseType: BattleStartResponseType.SUCCESS, BattleStatus: BattleStatus.LOSE or BattleStatus.RETIRE }:
                Log.Info("[StartBattleFailProcess] Retire.(BattleStatus.LOSE or RETIRE)");
                await ForceRetireBattle();
                return;
            case { ResponseType: not BattleStartResponseType.SUCCESS, MyBattlePalloStatus: BattleUserStatus.READY }:
                Log.Info("[StartBattleFailProcess] Retire.(BattleUserStatus.READY))");
                await Retire(BattleWork.BattleId);
                break;
        }
        Log.Info("[StartBattleFailProcess] exit battle.(can not join battle)");
        ShowCanNotJoinBattlePopup(startBattleResult.ResponseType, () => Run(ExitBattle()));
    }

    // ---- the loading screen

    public void SetLoadProgress(float ratio, string title)
    {
        VeltoLogger.InfoFormat("[LoadProgress] ratio:{0} title:{1}", ratio, title);
        AssetHelper.OnLoadProgress(ratio, title);
    }

    /// <summary>Turns counted steps into the way from where the gauge stands now.</summary>
    Action<int, int, string> ProgressTowards(float goal)
    {
        var start = AssetHelper.BattleStartProgressRatio;
        return (count, total, title) => AssetHelper.OnLoadProgress(goal, start, count, total, title);
    }

    void SetLoadStatus(string key) => VMHelper.LoadingVM?.CurrentStatusMessage = I18nHelper.Get(key);

    protected void EndLoading()
    {
        VMHelper.LoadingVM?.GenericProgress = 1;
        PublishLoadingEndEvent();
    }

    static void LogFramed(string line)
    {
        Log.Info(LOG_RULE);
        Log.Info(line);
        Log.Info(LOG_RULE);
    }
}
