namespace Velto;

public partial class BattleFlow
{
    Routine? _continueWait;

    /// <summary>The player is being asked whether to go on.</summary>
    public bool IsContinueWait { get; private set; }

    async Routine ClearBattle(bool isDirectResult)
    {
        VeltoLogger.Info($"[ClearBattle] isDirectResult:{isDirectResult}");
        StopWaitContinueBattle();
        BattleResult? result = null;
        // The first battle is part of a story, which simply goes on.
        if (Lesson != TutorialProgress.BATTLE0)
            await Answer.To(done =>
                AskResult(answer =>
                {
                    result = answer;
                    done();
                })
            );
        if (Lesson == TutorialProgress.NONE && result is { IsFirstClear: true })
            VeltoUserDataStorageUtility.SaveStorage(VeltoUserDataStorageKey.FIRST_CLEAR_QUEST, result.QuestId);
        if (!isDirectResult)
            await Show.State(BattleState.QUEST_RESULT);
        StopExecuteCommandLoop();
        await Show.Won(result, isDirectResult);
    }

    void AskResult(Action<BattleResult?> onComplete)
    {
        if (Lesson == TutorialProgress.NONE)
            BattleWork.ClearBattle(onComplete);
        else
            ((BattleWork)BattleWork).TutorialClearBattle(onComplete);
    }

    /// <summary>All characters of the player have fallen, and everybody has seen it.</summary>
    public void StartWaitContinueBattle()
    {
        var quest = BattleWork.QuestData;
        IsContinueWait = true;
        if (BattleWork is BattleHuntWork or BaseBattleWork { IsForceTutorialMode: true })
        {
            // Without a question: in a hunt it costs him only time, and a story can't be lost.
            BattleWork.Continue(() => IsContinueWait = false);
            return;
        }
        if (quest.IsContinueForbidden || quest.ContinueLimitCount > 0 && BattleWork.MyBattleUser.ContinueCount >= quest.ContinueLimitCount)
        {
            IsContinueWait = false;
            Run(RetireBattle());
        }
        else
            _continueWait ??= Run(WaitContinueBattle());
    }

    async Routine WaitContinueBattle()
    {
        await Show.State(BattleState.QUEST_CONTINUE_WAIT);
        var goesOn = await Show.AskContinue();
        // Not by stopping the wait, which would stop this too.
        _continueWait = null;
        // He isn't asked again while he pays.
        if (goesOn)
            await Answer.To(BattleWork.Continue);
        IsContinueWait = false;
        if (!goesOn)
            await RetireBattle();
    }

    /// <summary>Somebody has helped him up.</summary>
    public void StopWaitContinueBattle()
    {
        _continueWait?.Stop();
        _continueWait = null;
        if (IsContinueWait)
            Show.StopAsking();
        IsContinueWait = false;
    }

    public async Routine RetireBattle()
    {
        VeltoLogger.Info("[RetireBattle]");
        StopBattleMainLoop();
        StopExecuteCommandLoop();
        await Retire();
        await Show.State(BattleState.QUEST_GAMEOVER);
        await Show.Retired();
    }

    Routine Retire() =>
        Answer.To(done =>
            BattleWork.Retire(isRetired =>
            {
                if (isRetired)
                    done();
            })
        );
}
