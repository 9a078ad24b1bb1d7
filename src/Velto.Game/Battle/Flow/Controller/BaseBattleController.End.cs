namespace Velto;

public abstract partial class BaseBattleController
{
    const float UNNOTICED_SECONDS = 1,
        FAREWELL = 0.25f;

    protected bool _isExitBattle;
    bool _isEnding;
    bool _isContinuing;
    Routine? _continueWait;

    /// <summary>The player has fallen and is being asked whether to go on.</summary>
    public bool IsContinueWait { get; private set; }

    /// <summary>A defeat costs nothing here, so he gets up without a question.</summary>
    protected virtual bool IsContinueFree => false;
    protected virtual TipsCategory ExitTips => TipsCategory.AFTER_BATTLE;

    /// <summary>True once: a battle that is won can't be given up, and one that is given up can't be won.</summary>
    protected bool BeginEnding()
    {
        if (_isEnding)
            return false;
        _isEnding = true;
        return true;
    }

    // ---- won

    public virtual async Routine ClearBattle(bool isDirectResult)
    {
        if (!BeginEnding())
            return;
        Log.Info($"[ClearBattle] isDirectResult:{isDirectResult}");
        StopWaitContinueBattle();
        var result = await AwaitResult(BattleWork.ClearBattle);
        // He has been paid, so nothing can go wrong any more, but the call that settles a new skill.
        if (result?.FlashSkill is null)
            _isShowableErrorPopup = false;
        Screen.KeepAwake = false;
        await ShowResult(result, isDirectResult);
        Run(ExitBattle());
        StopExecuteCommandLoop();
    }

    /// <summary>On a bad line the winner may stand there for a minute, and sees why.</summary>
    protected async Routine<BattleResult?> AwaitResult(Action<Action<BattleResult?>> call)
    {
        var sign = Run(ShowConnectingSoon());
        var result = await Answer.Of(call);
        sign.Stop();
        return result;
    }

    async Routine ShowConnectingSoon()
    {
        await Wait.Seconds(UNNOTICED_SECONDS);
        await this.WaitConnecting(static () => false);
    }

    protected async Routine ShowResult(BattleResult? result, bool isDirectResult)
    {
        if (result is { IsFirstClear: true })
            MapWork.AddFirstClear(result.QuestId);
        if (!isDirectResult)
        {
            VMHelper.WaveVM.BattleResult = result;
            await ChangeBattleState(BattleState.QUEST_RESULT);
        }
        VMHelper.ResultVM.BattleResultData = result;
        await ShowResultPages();
    }

    Routine ShowResultPages()
    {
        var pages = VMHelper.ResultVM;
        pages.MyBattleUserId = BattleWork.MyUserId;
        return WaitUntilExecuteVMCommand(() => pages.IsBattleResult = true, pages.BattleResultComplete);
    }

    /// <summary>What is left of a battle that has been paid for: the choice of a new skill.</summary>
    public async Routine ClearBattle(StartBattleResult battleResult)
    {
        Log.Info("[ClearBattle] battleResult");
        VMHelper.ResultVM.StartBattleResultData = battleResult;
        await ShowResultPages();
        Run(ExitBattle());
    }

    public async Routine ClearBattleAndLastWaveComplete()
    {
        Log.Info("[ClearBattleAndLastWaveComplete]");
        EndWaiting();
        await Answer.Of<bool>(BattleWork.WaveComplete);
        await TellOfWin();
        Run(ClearBattle(true));
    }

    /// <summary>For a battle that was won while he was away.</summary>
    async Routine TellOfWin()
    {
        VMHelper.ResultVM.IsDirectResult = true;
        await Answer.To(ShowBattleWinPopup);
        EndLoading();
    }

    // ---- fallen

    public void StartWaitContinueBattle()
    {
        // He isn't asked again while he pays.
        if (_isEnding || _isContinuing)
            return;
        var quest = BattleWork.QuestData;
        var hasNoneLeft = quest.ContinueLimitCount > 0 && BattleWork.MyBattleUser.ContinueCount >= quest.ContinueLimitCount;
        if (IsContinueFree || BattleWork.IsContinuePaid)
            Run(ContinueBattle());
        else if (hasNoneLeft || quest.IsContinueForbidden)
            Run(RetireBattle());
        else
        {
            IsContinueWait = true;
            _continueWait ??= Run(WaitContinueBattle());
        }
    }

    async Routine WaitContinueBattle()
    {
        Log.Info("[WaitContinueBattle] START");
        var characters = VMHelper.MyBattleCharaVMs;
        await Wait.Until(() => characters.TrueForAll(static character => character.IsDead));
        if (_isEnding)
            return;
        await ChangeBattleState(BattleState.QUEST_CONTINUE_WAIT);
        ShowContinuePopup();
        Log.Info("[WaitContinueBattle] END");
    }

    void ShowContinuePopup() =>
        PublishPopup<BattleContinuePopupViewModel>(
            (popup, data) =>
            {
                data.Title = I18nHelper.Get("CONTINUE");
                popup.Id = "BattleContinuePopupView";
                popup.Stone = BattleWork.GetCurrentStoneCount();
                popup.NeededStone = BattleWork.GetConinueConsumptionStone();
                popup.ContinueLimitCount = BattleWork.QuestData.ContinueLimitCount;
                popup.CurrentContinueCount = BattleWork.MyBattleUser.ContinueCount;
                popup.FireContinueRequest.Subscribe(_ => Decide(ContinueBattle)).EndWith(this);
                popup.CancelContinue.Subscribe(_ => Decide(RetireBattle)).EndWith(this);
            }
        );

    // The first answer counts: the countdown may run out in the moment of a tap.
    void Decide(Func<Routine> decision)
    {
        if (!IsContinueWait)
            return;
        StopWaitContinueBattle();
        Run(decision());
    }

    public void StopWaitContinueBattle()
    {
        _continueWait?.Stop();
        _continueWait = null;
        VMHelper.GameOverVM.IsGameOver = false;
        CloseAllPopup();
        IsContinueWait = false;
    }

    /// <summary>Somebody has helped him up while he was being asked.</summary>
    public void OnMyUserRevived()
    {
        if (!IsContinueWait)
            return;
        StopWaitContinueBattle();
        Run(ResumeWaveBattle());
    }

    /// <summary>Gives him his controls back. Between two waves the next one does so.</summary>
    public async Routine ResumeWaveBattle()
    {
        await Wait.Until(() => _statesShown == _statesAsked);
        if (VMHelper.WaveVM.BattleState is BattleState.QUEST_CONTINUE_WAIT or BattleState.WAVE_BATTLE)
            await ChangeBattleState(BattleState.WAVE_BATTLE);
    }

    public async Routine ContinueBattle()
    {
        if (_isContinuing)
            return;
        Log.Info("[ContinueBattle] START");
        _isContinuing = true;
        await Answer.To(BattleWork.Continue);
        _isContinuing = false;
        Log.Info("[ContinueBattle] END");
    }

    // ---- given up

    public async Routine RetireBattle()
    {
        if (!BeginEnding())
            return;
        Log.Info("[RetireBattle]");
        _continueWait?.Stop();
        StopBattleMainLoop();
        StopExecuteCommandLoop();
        await Retire(BattleWork.BattleId);
        // Out of the room at once: the others need a host who answers.
        BattleWork.BattleStop();
        // Or the fight would be shown after its end.
        await Wait.Until(() => !IsEntering);
        await ChangeBattleState(BattleState.QUEST_GAMEOVER);
        CloseAllPopup();
        var gameOver = VMHelper.GameOverVM;
        await WaitUntilExecuteVMCommand(() => gameOver.IsGameOver = true, gameOver.CompleteGameOver);
        Run(ExitBattle());
    }

    public async Routine RetireBattle(string battleId)
    {
        Log.Info($"[RetireBattle] battleId:{battleId}");
        await Retire(battleId);
        Run(ExitBattle());
    }

    public async Routine ForceRetireBattle()
    {
        Log.Info("[ForceRetireBattle]");
        EndWaiting();
        BattleWork.BattleStop(); // however long he reads: nobody may wait for enemies that he leads
        await Answer.To(ShowBattleLosePopup);
        await RetireBattle(BattleWork.BattleId);
    }

    Routine Retire(string battleId) =>
        Answer.To(done =>
            BattleWork.Retire(
                battleId,
                isRetired =>
                {
                    if (isRetired)
                        done();
                }
            )
        );

    /// <summary>He may leave in slow motion or from a pause.</summary>
    protected virtual void ResumeTime() => Clock.Speed = 1;

    // ---- the ways out

    public virtual Routine ExitBattle() => Leave("[ExitBattle]", () => LoadOutGameScene(new() { firstContentChangeEvent = WayBack() }));

    /// <summary>The screen that he comes back to.</summary>
    protected virtual ContentChangeEvent WayBack() =>
        new()
        {
            state = ContentChangeState.START,
            content = OutGameContentsType.Map,
            nextSubContentData = new TargetMapData { OpenQuestList = true },
        };

    public Routine ExitToTitle() => Leave("[ExitToTitle]", () => LoadTitleScene());

    public Routine RestartBattle(string? questId, string? deckId, AutoMatchingType autoMatchingType, string? battleId) =>
        Leave(
            $"[RestartBattle] questId:{questId} deckId:{deckId} autoMatchingType:{autoMatchingType} battleId:{battleId}",
            () =>
                LoadInGameScene(
                    new()
                    {
                        BattleId = battleId,
                        JoinType = _joinType,
                        DeckId = deckId,
                        MatchingType = autoMatchingType,
                        QuestId = questId,
                        InGameType = InGameTypeOf(questId),
                    }
                ),
            I18nHelper.Get("INGAME_COME_BACK")
        );

    // A battle that was taken up from the title has no quest id.
    InGameType InGameTypeOf(string? questId)
    {
        var works = ServiceContainer.WorkManager;
        return questId is not null && works.UserQuestDataManager.GetData(questId) is { } quest
            ? works.WorkUtility.GetInGameType(quest.BattleType)
            : InGameType;
    }

    /// <summary>His battle is over before he has seen it: there is nothing left to give up.</summary>
    void EndWaiting()
    {
        IsLoading = false;
        CloseMenuOverLoading();
    }

    /// <summary>Out of the loading screen, however long the others let him wait.</summary>
    async Routine LeaveLoading()
    {
        if (!BeginEnding())
            return;
        Log.Info("[LeaveLoading]");
        _startup?.Stop();
        await Retire(BattleWork.BattleId);
        BattleWork.BattleStop();
        Run(ExitBattle());
    }

    /// <param name="message">With one, the loading screen shows the progress of the next battle.</param>
    protected async Routine Leave(string logLine, Action onCovered, string? message = null)
    {
        if (_isExitBattle)
            return;
        Log.Info(logLine);
        _isExitBattle = true;
        ResumeTime();
        InGameAudioManager.Instance.Live?.StopBgm(FAREWELL); // or it would break off when the scene goes
        PublishLoadingStartEvent(LoadingType.DOWNLOAD, ExitTips, Covered, isGenericProgress: message is not null, message ?? "");
        await Wait.Frame;

        void Covered()
        {
            StopExecuteCommandLoop();
            StopBattleMainLoop();
            onCovered();
        }
    }
}
