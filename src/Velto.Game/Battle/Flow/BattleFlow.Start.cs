namespace Velto;

public partial class BattleFlow
{
    /// <summary>The step of the tutorial that this battle is; none for all others. To be set before the start.</summary>
    public TutorialProgress Lesson { get; set; }

    /// <summary>From the wish to fight to the first blow. What becomes of it, the show is told.</summary>
    public async Routine Startup(
        string questId,
        string deckId,
        AutoMatchingType autoMatchingType,
        string? helpGroupId,
        BattleJoinType joinType,
        string? battleId,
        string? eventScheduleId,
        OnMissionComplete? onMissionComplete = null
    )
    {
        IsCompleteStartup = false;
        VeltoLogger.Info(
            $"[Startup] START questId:{questId} deckId:{deckId} autoMatchingType:{autoMatchingType} battleId:{battleId} joinType:{joinType} helpGroupId:{helpGroupId} eventScheduleId:{eventScheduleId}"
        );
        BattleWork.Init(onMissionComplete);
        // Out of the room at once: the others need a host who answers.
        BattleWork.TimeOutErrorHandler += (_, _) => BattleWork.BattleStop();
        BattleWork.CriticalErrorHandler += (_, _) => BattleWork.BattleStop();
        StartBattleResult? start = null;
        if (Lesson == TutorialProgress.NONE)
            BattleWork.StartBattle(
                questId,
                deckId,
                autoMatchingType,
                helpGroupId,
                joinType,
                battleId,
                eventScheduleId,
                result => start = result
            );
        else
            ((BattleWork)BattleWork).TutorialStartBattle(Lesson, deckId, result => start = result);
        await Wait.Until(() => start is not null);
        if (!start!.IsSuccess || start.InvalidUserToken)
        {
            await StartBattleFailProcess(start);
            return;
        }

        await Answer.To(BattleWork.JoinUser);
        await Answer.To(BattleWork.JoinWave);
        if (BattleWork is BattleLabyrinthWork { AiType: BattleAiType.NONE })
            BattleWork.SetBattleAiType(BattleAiType.SPEED);
        var hunt = BattleWork as BattleHuntWork;
        if (BattleWork.MyBattleUser.IsDead && hunt is null)
        {
            VeltoLogger.Info("[Startup]Retire.(MyBattleUser.IsDead)");
            await RetireBattle();
            return;
        }
        _isAutoMode = false;
        // On the first day he learns to fight himself.
        if (Lesson is not (TutorialProgress.NONE or TutorialProgress.SKILL_FLASH))
            VeltoUserDataStorageUtility.SaveStorage(VeltoUserDataStorageKey.BATTTLE_AUTO, bool.FalseString);
        else if (VeltoUserDataStorageUtility.GetStorage<string>(VeltoUserDataStorageKey.BATTTLE_AUTO) == bool.TrueString)
            ChangeAuto();
        await Show.SetUp(start);

        // Others went on fighting meanwhile.
        int wave;
        do
        {
            wave = BattleWork.CurrentWaveIndex;
            await Answer.To(BattleWork.ApplyAllCommand);
            await Show.CatchUp();
        } while (wave != BattleWork.CurrentWaveIndex);
        if (BattleWork.IsLastWave() && BattleWork.CurrentEnemyParty.IsDead())
        {
            await Answer.To(done => BattleWork.WaveComplete(_ => done()));
            await ClearBattle(true);
            return;
        }

        var isFresh = BattleWork.BattleProgressState == BattleProgressState.SETUP;
        var isBeaten = BattleWork.CurrentEnemyParty.IsDead();
        if (BattleWork.IsGuest)
        {
            if (isFresh)
                BattleWork.SetBattleProgressState(BattleProgressState.BATTLE_READY);
        }
        else if (!isFresh)
            BattleWork.SetBattleProgressState(isBeaten ? BattleProgressState.WAVE_ENEMY_DEAD : BattleProgressState.BATTLE_RESTART);
        StartExecuteCommandLoop();
        if (hunt is not null)
        {
            hunt.HuntInitComplete(null);
            // Nobody hunts before all are there, or before those who are have waited long enough. Meanwhile the host may change.
            await Wait.Until(() =>
                HasBegun
                || hunt.IsHost && (!isFresh || hunt.IsAllUserInitComplete || BattleDateTime.CompareSec(hunt.GetHuntEntryTime()) > 0)
            );
        }
        // A wave without enemies would never end.
        if (isBeaten)
            BattleWork.WaveComplete(_ => BattleWork.SendClearWaveEvent(wave));
        else if (!HasBegun)
            BattleWork.SendReadyWaveEvent(BattleWork.CurrentWaveIndex);
        await Wait.Until(() => HasBegun);
        if (BattleWork.BattleProgressState == BattleProgressState.BATTLE_RESULT)
        {
            await ClearBattle(true);
            return;
        }
        await Show.State(BattleWork.IsGuest || start.IsRestartUser ? BattleState.JOIN : BattleState.WAVE_START);
        await Show.State(BattleState.WAVE_BATTLE);
        BattleWork.SendActiveStartEvent();
        IsCompleteStartup = _isForceAutoMode = true;
        VeltoLogger.Info($"[Startup] END Wave = {BattleWork.CurrentWaveIndex + 1}/{BattleWork.WaveCount}");
    }

    /// <summary>A battle that ended without him is settled: until then the server lets him begin no other.</summary>
    async Routine StartBattleFailProcess(StartBattleResult start)
    {
        if (start.ResponseType != BattleStartResponseType.SUCCESS)
        {
            if (start.MyBattlePalloStatus == BattleUserStatus.READY)
                await Retire();
            Show.Refused(start);
        }
        // With a skill that he still has to decide on, he has been paid already.
        else if (start is { BattleStatus: BattleStatus.WIN, FlashSkill: null })
            await ClearBattle(true);
        else if (start.BattleStatus is BattleStatus.LOSE or BattleStatus.RETIRE)
        {
            await Retire();
            await Show.Retired();
        }
        else
            Show.Refused(start);
    }

    bool HasBegun => BattleWork.BattleProgressState is BattleProgressState.BATTLE or BattleProgressState.BATTLE_RESULT;
}
