namespace Velto;

/// <summary>How the states of an ordinary battle and of a tutorial's are presented. Its protected steps serve other modes too.</summary>
public class InGameMainWave : BaseInGameWave
{
    const float WHITE_IN = 0.2f,
        WHITE_OUT = 1.2f,
        BEFORE_WIN = 0.45f,
        BEFORE_TICKER = 0.1f,
        WIN_FLASH = 0.8f,
        GAME_OVER_SECONDS = 0.4f;

    protected override async Routine WaveStart(EnemyGrade enemyGrade, int waveNum, int maxWaveNum)
    {
        ReadyWave();
        if (waveNum == 1)
            ShowFrame();
        await EnterByGrade(enemyGrade, waveNum, maxWaveNum);
    }

    protected override async Routine Join(int waveNum, int maxWaveNum, EnemyGrade enemyGrade)
    {
        EffectViewManager.Instance.IsEnableTapEffect = false;
        World.Join();
        UI.Join();
        UI.ShowFieldWave(waveNum, maxWaveNum, enemyGrade);
        UI.UpdateLevelSync();
    }

    protected override async Routine WaveBattle()
    {
        World.BattleStart();
        World.TryChangeCameraState(CameraState.BATTLE);
        UI.WaveBattle();
        World.WaveBattle();
    }

    protected override async Routine WaveResult(int waveNum)
    {
        await Settle();
        UI.WaveResult();
        var pattern = ResolveWaveResultPattern(waveNum);
        World.WaveResult(pattern);
        if (pattern is WaveResultPattern.CIRCLE or WaveResultPattern.SIDE_BY_SIDE)
            UI.OpenChat(false);
        await Wait.Seconds(InGameDefine.WAVE_RESULT_DURATION);
    }

    protected override async Routine QuestResult()
    {
        await PoseForResult(() => World.QuestResult(_result?.UserTotalDamages));
        UI.ShowWin();
        await Wait.Seconds(BEFORE_TICKER);
        if (_result is not null)
            UI.ShowMvpTicker(_result.UserTotalDamages);
        await Celebrate();
        UI.AddWinTouchAreaEvent();
        UI.ShowTapToNext();
        UI.OpenChat(true);
        await Wait.Until(static () => !UI.IsWaitingQuestResult());
    }

    protected override async Routine QuestGameOver()
    {
        World.PlayerParty.Halt();
        UI.WaveGameOver();
        await Wait.Seconds(GAME_OVER_SECONDS);
    }

    // ---- steps

    protected static void ReadyWave()
    {
        EffectViewManager.Instance.IsEnableTapEffect = false;
        InGameVoiceManager.Instance.Reset();
        World.ResetDropReward();
        World.WaveReady();
        UI.WaveStart();
    }

    void ShowFrame()
    {
        if (_optionButtonEnabled)
        {
            UI.FirstWaveStart();
            return;
        }
        if (!_overviewEnabled)
            UI.SetActiveOverviewStatus(false);
        UI.FirstWaveStartOnTutorial();
    }

    protected async Routine EnterByGrade(EnemyGrade enemyGrade, int waveNum, int maxWaveNum)
    {
        var start = enemyGrade switch
        {
            EnemyGrade.NORMAL => NormalWaveStart(waveNum, maxWaveNum, enemyGrade),
            EnemyGrade.BOSS => BossWaveStart(waveNum, maxWaveNum, enemyGrade),
            EnemyGrade.RARE => RareWaveStart(waveNum, maxWaveNum, enemyGrade),
            EnemyGrade.DANGER => DangerWaveStart(waveNum, maxWaveNum, enemyGrade),
            EnemyGrade.EXBOSS => ExBossWaveStart(waveNum),
            _ => null,
        };
        if (start is not null)
            await start;
    }

    /// <summary>Lets the players end what they are doing: a special skill however long it takes, anything else for a moment.</summary>
    protected virtual async Routine Settle()
    {
        var waited = 0f;
        while (true)
        {
            if (!World.PlayerParty.IsSpecialSkillExecuting())
            {
                waited += Clock.Delta;
                if (waited > InGameDefine.FORCE_NEXT_WAVE_DURATION || World.PlayerParty.Users.TrueForAll(IsIdle))
                    return;
            }
            await Wait.Frame;
        }

        static bool IsIdle(InGameUser user) => user.ActiveCharacter is null or { ActionState: BattleActionState.IDLE };
    }

    /// <summary>From the last blow to the moment for the banner. The party takes its places while the screen is white.</summary>
    protected async Routine PoseForResult(Action lineUp)
    {
        Audio.PlayME(MEAudioDefine.BATTLE_WIN);
        Audio.StopBgm(BGM_FADE);
        await Settle();
        UI.QuestResult();
        World.ResetModelBright();
        await CoverWhite(WHITE_IN, outTime: -1);
        // A box of the last enemy may stand where the picture is taken from.
        World.ResetDropReward();
        VeltoVibrationManager.Instance.BattleResultVibrate();
        lineUp();
        await CoverWhite(startTime: 0, WHITE_OUT);
        await Wait.Seconds(BEFORE_WIN);
    }

    protected async Routine Celebrate()
    {
        UI.CoverDisplay(Color.White, startTime: 0, stayTime: 0, WIN_FLASH, null);
        DelayedCall.Execute(Tempo.questResultBGMWait, static () => Audio.LoadAndPlayBGM(InGameDefine.RESULT_BGM_ID, null), this);
        await Wait.Seconds(Tempo.questResultWait);
    }

    // A late flash of the fight takes the cover over, and this one would never report its end.
    static Wait CoverWhite(float startTime, float outTime)
    {
        const float GRACE = 0.2f;
        var isOver = false;
        UI.CoverDisplay(Color.White, startTime, stayTime: 0, outTime, () => isOver = true);
        return TimerUtils.WaitUntilWithTimeOut(() => isOver, startTime + MathF.Max(outTime, 0) + GRACE);
    }
}
