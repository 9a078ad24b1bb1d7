namespace Velto;

/// <summary>Presents the states of a battle with covers, banners, music and camera, and says when each is over.</summary>
public class BaseInGameWave : Component
{
    protected const float BGM_FADE = 1;
    const float FLASH_FADE = 0.8f,
        BLINK_SECONDS = 0.2f;
    const int BLINKS = 8;
    static readonly Color Flash = Color.White with { A = 0.6f },
        Dread = Color.Bytes(30, 0, 0);

    protected static InGameUIFacade UI => InGameView.UI;
    protected static InGameWorldFacade World => InGameView.World;
    protected static InGameAnimationTempoInfo Tempo => InGameView.Data.Tempo;
    protected static InGameAudioManager Audio => InGameAudioManager.Instance;

    protected BattleResult? _result;
    protected bool _optionButtonEnabled = true;
    protected bool _overviewEnabled = true;
    protected List<WaveResultPattern> _reserveWaveResultPatterns = [];
    bool _isDisabledChargeSkillSet;
    bool _isContinue;
    int _patternNum;

    public event Action? onWaveComplete;

    /// <summary>The music of each wave; a wave without one keeps what plays.</summary>
    public string[]? WaveBgmId { get; set; }

    protected override void OnWake() => _reserveWaveResultPatterns = [.. Enum.GetValues<WaveResultPattern>().Shuffle()!];

    public void BattleResultChanged(BattleResult? result) => _result = result;

    public void SetOptionButtonEnabled(bool enabled) => _optionButtonEnabled = enabled;

    public void SetOverviewEnabled(bool enabled)
    {
        _overviewEnabled = enabled;
        UI.SetActiveOverviewStatus(enabled);
    }

    public void IsEndTutorialBattle0Changed() => UI.WaveResult();

    public void IsDisableChargeSkillSetChanged(bool isDisable) => _isDisabledChargeSkillSet = isDisable;

    public void BattleStateChanged(BattleState battleState, EnemyGrade grade, int currentWaveCount, int totalWaveCount)
    {
        InGameView.Data.WaveCount = currentWaveCount;
        InGameView.Data.MaxWaveCount = totalWaveCount;
        if (battleState != BattleState.NONE)
            Run(Present(battleState, grade, currentWaveCount, totalWaveCount));
    }

    async Routine Present(BattleState battleState, EnemyGrade grade, int waveNum, int maxWaveNum)
    {
        // Also after a fault in the presentation: the battle waits for this.
        try
        {
            if (battleState == BattleState.INIT)
                UI.WaveInit();
            else
                await StateRoutine(battleState, grade, waveNum, maxWaveNum);
        }
        finally
        {
            if (IsRunning)
                onWaveComplete?.Invoke();
        }
    }

    async Routine StateRoutine(BattleState battleState, EnemyGrade grade, int waveNum, int maxWaveNum)
    {
        InGameView.Data.WaveEnemyGrade = grade;
        switch (battleState)
        {
            case BattleState.JOIN:
                PlayWaveBgm(waveNum);
                await Join(waveNum, maxWaveNum, grade);
                break;
            case BattleState.WAVE_START:
                _isContinue = false; // the others have won the last one while he was being asked
                await WaveStart(grade, waveNum, maxWaveNum);
                break;
            case BattleState.WAVE_BATTLE:
                await BeginFight(waveNum);
                break;
            case BattleState.WAVE_RESULT:
                await WaveResult(waveNum);
                break;
            case BattleState.QUEST_RESULT:
                await QuestResult();
                break;
            case BattleState.QUEST_CONTINUE_WAIT:
                VeltoVibrationManager.Instance.BattleResultVibrate(); // the offer to get up doesn't wait for long
                _isContinue = true;
                break;
            case BattleState.QUEST_GAMEOVER:
                Audio.StopBgm(BGM_FADE);
                Audio.PlayME(MEAudioDefine.BATTLE_LOSE);
                await QuestGameOver();
                break;
        }
    }

    async Routine BeginFight(int waveNum)
    {
        if (_isContinue)
            Audio.PlayME(MEAudioDefine.BATTLE_CONTINUE);
        _isContinue = false;
        if (waveNum == 1)
            UI.UpdateLevelSync();
        UI.UpdateReward();
        if (_isDisabledChargeSkillSet)
            WaveBattleOnFirstTutorial();
        else
            await WaveBattle();
    }

    static void WaveBattleOnFirstTutorial()
    {
        World.BattleStart();
        World.TryChangeCameraState(CameraState.BATTLE);
        UI.WaveBattleOnFirstTutorial();
        World.WaveBattle();
    }

    // ---- what each mode shows

    protected virtual Routine WaveStart(EnemyGrade enemyGrade, int waveNum, int maxWaveNum) => Routine.Done;

    protected virtual Routine Join(int waveNum, int maxWaveNum, EnemyGrade enemyGrade) => Routine.Done;

    protected virtual Routine WaveBattle() => Routine.Done;

    protected virtual Routine WaveResult(int waveNum) => Routine.Done;

    protected virtual Routine QuestResult() => Routine.Done;

    protected virtual Routine QuestGameOver() => Routine.Done;

    /// <summary>Only a full party strikes poses.</summary>
    protected virtual WaveResultPattern ResolveWaveResultPattern(int waveNum)
    {
        if (World.GetPlayerCount() < VeltoConfig.QUEST_PLAYER_COUNT)
            return WaveResultPattern.STAY;
        if (waveNum == 1)
            return WaveResultPattern.CIRCLE;
        if (++_patternNum >= _reserveWaveResultPatterns.Count)
        {
            _patternNum = 0;
            _reserveWaveResultPatterns = [.. _reserveWaveResultPatterns.Shuffle()!];
        }
        return _reserveWaveResultPatterns[_patternNum];
    }

    // ---- the starts of waves

    protected void PlayWaveBgm(int waveNum)
    {
        if (WaveBgmId.GetSafeValue(waveNum - 1) is { Length: > 0 } bgmId)
            Audio.PlayBattleBgm(bgmId, null);
    }

    protected async Routine NormalWaveStart(int waveNum, int maxWaveNum, EnemyGrade enemyGrade)
    {
        AnnounceWave(waveNum, maxWaveNum, enemyGrade);
        await RunIn();
    }

    protected void AnnounceWave(int waveNum, int maxWaveNum, EnemyGrade enemyGrade)
    {
        PlayWaveBgm(waveNum);
        UI.CoverDisplay(Flash, startTime: 0, stayTime: 0, FLASH_FADE, null);
        UI.ShowFieldWave(waveNum, maxWaveNum, enemyGrade);
    }

    protected Routine RareWaveStart(int waveNum, int maxWaveNum, EnemyGrade enemyGrade) => NormalWaveStart(waveNum, maxWaveNum, enemyGrade);

    protected async Routine BossWaveStart(int waveNum, int maxWaveNum, EnemyGrade enemyGrade)
    {
        AnnounceBoss(waveNum, maxWaveNum, enemyGrade);
        await Wait.Seconds(Tempo.bossWaveDuration);
        await RunIn();
    }

    protected Routine DangerWaveStart(int waveNum, int maxWaveNum, EnemyGrade enemyGrade) => BossWaveStart(waveNum, maxWaveNum, enemyGrade);

    protected async Routine ExBossWaveStart(int waveNum)
    {
        Audio.StopBgm(BGM_FADE);
        UI.BlinkDisplay(
            Color.Black,
            Dread,
            BLINK_SECONDS,
            BLINKS,
            Tempo.exBossWaveBlackCoverStayTime,
            Tempo.exBossWaveClearBlackCoverDuration,
            null
        );
        UI.ExBossWaveStart();
        ScheduleBossMusic(waveNum, Tempo.exBossAppearMeStartDelay, Tempo.exBossBgmStartDelay);
        await Wait.Seconds(Tempo.exBossWaveDuration);
        var hasEntered = false;
        World.EnemyParty.EnemyPartyWaveStart(() => hasEntered = true);
        World.TryChangeCameraState(CameraState.EXBOSS_WAVE_START);
        await Wait.Until(() => hasEntered);
        World.PlayerParty.Join();
        World.UpdateModel();
        World.TryChangeCameraState(CameraState.EXBOSS_WAVE_BATTLE);
        await Wait.Frame;
    }

    /// <summary>Darkness and silence; the jingle, the banner and the music follow by themselves.</summary>
    protected void AnnounceBoss(int waveNum, int maxWaveNum, EnemyGrade enemyGrade)
    {
        Audio.StopBgm(BGM_FADE);
        UI.CoverDisplay(Color.Black, startTime: 0, Tempo.bossWaveBlackCoverStayTime, Tempo.bossWaveClearBlackCoverDuration, null);
        DelayedCall.Execute(Tempo.bossWaveEffectDelay, () => UI.ShowFieldWave(waveNum, maxWaveNum, enemyGrade), this);
        ScheduleBossMusic(waveNum, Tempo.bossAppearMeStartDelay, Tempo.bossBgmStartDelay);
    }

    void ScheduleBossMusic(int waveNum, float jingleDelay, float bgmDelay)
    {
        DelayedCall.Execute(jingleDelay, static () => Audio.PlayME(MEAudioDefine.BATTLE_BOSS_APPEAR), this);
        DelayedCall.Execute(bgmDelay, () => PlayWaveBgm(waveNum), this);
    }

    static async Routine RunIn()
    {
        World.WaveStart();
        World.TryChangeCameraState(CameraState.WAVE_START);
        await Wait.Seconds(InGameDefine.NORMAL_WAVE_START_DURATION);
    }
}
