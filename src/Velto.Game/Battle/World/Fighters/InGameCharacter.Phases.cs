using static Velto.CharacterDefine;

namespace Velto;

// A fighter's part in the start and the end of waves, in a continue, and in changes of character and target.
public partial class InGameCharacter
{
    const float WAVE_START_EMOTION_SECONDS = 2.4f,
        APPEAR_SHARE = 0.95f,
        CONTINUE_HEIGHT = 0.7f,
        CONTINUE_SECONDS = 1.5f,
        RANK_VOICE_DELAY = 0.8f;

    protected bool _isQuestResult;
    protected int _runSeId = -1;
    protected EffectBase? _exbossAppearFx;
    protected int _exbossAppearFxPlayer = -1;
    int _playHuntRankVoice = -1;
    bool _hasAppeared;

    // ---- waves

    public async Routine ExecuteWaveStart(bool isPlayVoice, Action<bool>? onPlayVoice)
    {
        if (IsPlayerCharacter)
            RunIn(isPlayVoice, onPlayVoice);
        else if (_createInfo.enemyGrade == EnemyGrade.EXBOSS && IsBeastSkeleton(_createInfo.skeletonType))
            await Appear();
    }

    void RunIn(bool isPlayVoice, Action<bool>? onPlayVoice)
    {
        if (IsDead)
            return;
        if (isPlayVoice)
        {
            var isPlayed = Voices.PlayWaveStart(CreatePlayVoiceData());
            RequestVoiceFace(isPlayed, 1, Face.ANGRY, 1.5f);
            onPlayVoice?.Invoke(isPlayed);
            BelongUser.OnEmotion(Emotion.EXCLAMATION, WAVE_START_EMOTION_SECONDS);
        }
        Run();
    }

    async Routine Appear()
    {
        PlayAnimation(BeastAnimType.APPEAR, 0);
        var length = GetAnimationClipLength(BeastAnimType.APPEAR);
        var seconds = APPEAR_SHARE * (length > 0 ? length : InGameDefine.EXBOSS_WAVE_START_DURATION);
        if (SklProp?.exBossWaveStartRoarFxStart is { } roarAt && roarAt < seconds)
            _exbossAppearFxPlayer = After(roarAt, () => Roar(seconds - roarAt));
        await Wait.Seconds(seconds);
    }

    void Roar(float seconds)
    {
        _exbossAppearFx = Effects.PlayExBossAppearEffect(seconds);
        _exbossAppearFx?.complete = () => _exbossAppearFx = null;
    }

    protected void StopExBossAppearEffect()
    {
        DelayedCall.Cancel(_exbossAppearFxPlayer);
        _exbossAppearFx?.Stop();
        _exbossAppearFx = null;
    }

    public virtual void ExecuteBattleStart()
    {
        if (_isQuestResult)
            return;
        CharacterColor.OnExecuteBattleStart();
        if (!IsDead)
        {
            ComeToRest();
            if (IsPlayerCharacter)
            {
                ChangeFace(Face.NORMAL);
                ShowMampWithAttribute();
            }
            else
                StopExBossAppearEffect();
            if (_createInfo.IsEnemyBoss() && IsHumanoid && !_hasAppeared)
                RequestVoiceFace(Voices.PlayBossAppear(CreatePlayVoiceData()), 1, Face.ANGRY, 1);
            _hasAppeared = true;
        }
        if (IsOnField)
            _actionController.StartExecuteAction();
        StopRunSe();
    }

    // A wave also begins again for a player who gets up, and the others fight on meanwhile.
    protected void ComeToRest()
    {
        if (ActionState == BattleActionState.IDLE && !_actionController.IsHoldingPose)
            ChangeIdleState();
    }

    public virtual void ExecuteWaveResult(WaveResultPattern pattern, bool isPlayVoice, Action<bool>? onPlayVoice)
    {
        if (IsDead)
        {
            onPlayVoice?.Invoke(false);
            return;
        }
        // First, or what is still queued would be played over the pose.
        if (IsOnField)
            _actionController.Clear();
        ChangeFace(Face.NORMAL);
        PlayAnimation(WeaponAnimType.WIN_READY, 0);
        if (isPlayVoice)
        {
            var isPlayed = Voices.PlayWaveResult(CreatePlayVoiceData());
            RequestVoiceFace(isPlayed, 3, Face.SMILE, -1);
            onPlayVoice?.Invoke(isPlayed);
        }
        StopRunSe();
        StopLoops();
        CharacterColor.WaveResult();
    }

    public virtual void ExecuteQuestResult(bool isMvp)
    {
        _isQuestResult = true;
        StopFloat(0);
        _bioCtrl.LandBio();
        if (Celebrates)
        {
            DelayedCall.Cancel(_faceDelayId);
            ChangeFace(Face.SMILE);
            if (isMvp && IsCharacterInit)
                RequestVoiceFace(Voices.PlayQuestResult(CreatePlayVoiceData()), 3, Face.SMILE, -1);
            Body?.CharaAnim.ResumeAnimation();
            PlayAnimation(WeaponAnimType.WIN_READY, 0);
        }
        CharacterColor.QuestResult();
        StopRunSe();
        StopLoops();
        _statusAilument.StopAllStatusAilmentEffect();
    }

    /// <summary>The player's own fighter gets up for the picture.</summary>
    protected virtual bool Celebrates => !IsDead || IsMine;

    public void ExecuteJoin()
    {
        if (!IsDead)
            RequestVoiceFace(Voices.PlayJoined(CreatePlayVoiceData()), 1, Face.NORMAL, 0.5f);
    }

    /// <summary>Is lifted from the ground and stands again.</summary>
    public async Routine ExecuteContinue()
    {
        StartFloat(CONTINUE_HEIGHT, CONTINUE_SECONDS, Ease.Linear);
        Effects.PlayContinueEffect(this);
        await Wait.Seconds(CONTINUE_SECONDS);
        if (_isQuestResult)
            return;
        if (IsMine)
            UI.CoverDisplay(Color.White, 0, 0.1f, 0.6f, null);
        PlayAnimation(WeaponAnimType.IDLE_LOOP, 0);
        StopFloat(0);
        RequestVoiceFace(Voices.PlayContinue(CreatePlayVoiceData()), 1, Face.NORMAL, 1);
    }

    // ---- change of character

    /// <param name="isShow">False for the one who leaves, true for the one who comes.</param>
    /// <returns>False when it is too busy for a tap; then no callback runs.</returns>
    public bool RegisterCharaChangeAction(bool isShow, bool isImmediate, Action? fireCommand, Action? onComplete)
    {
        InGameCharaActionData action = new(
            BattleActionState.CHANGE_CHARACTER,
            fireCommand,
            () => ExecuteCharaChange(isShow),
            (() => OnCompleteCharaChange(isShow)) + onComplete,
            Data.Tempo.activeCharaChangeCompleteDelay
        );
        return RegisterTapOrQueue(action, isImmediate);
    }

    public void ExecuteCharaChange(bool isShow)
    {
        _actionController.CompleteBattleAction();
        if (!isShow)
        {
            Hide();
            return;
        }
        Show();
        PlayAnimation(CommonAnimType.JUMP, 0);
        Effects.PlayCharaChangeEffect(this);
        RequestVoiceFace(Voices.PlayJoined(CreatePlayVoiceData()), 1, Face.SMILE, 1);
        ShowMampWithAttribute();
    }

    public void OnCompleteCharaChange(bool isShow)
    {
        if (isShow)
            Run(WaitIdleAndStatusCheck());
    }

    /// <summary>One who comes in paralysed lands first.</summary>
    public async Routine WaitIdleAndStatusCheck()
    {
        await Wait.Seconds(Data.Tempo.activeCharaChangeCompleteDelay);
        await Wait.Until(() => ActionState == BattleActionState.IDLE);
        if (_isQuestResult)
            return;
        PauseAnimation();
        if (_statusAilument.IsFaint)
            CharacterColor.StartFaintBlink();
    }

    // ---- change of target

    /// <returns>False when it is too busy for a tap; then no callback runs.</returns>
    public bool RegisterChangeTargetAction(Action? fireCommand, Action? onAction, Action? onComplete) =>
        RegisterTapOrQueue(
            new(BattleActionState.CHANGE_TARGET, fireCommand, onAction, onComplete, Data.Tempo.targetChangeCompleteDelay),
            isTap: fireCommand is not null
        );

    public void ExecuteChangeTarget() => Run();

    public void Run()
    {
        if (IsDead)
            return;
        PlayAnimation(CommonAnimType.RUN_LOOP, 0);
        if (IsMine && _runSeId < 0)
            _runSeId = Audio.PlaySE(SEAudioDefine.INGAME_RUN, true, null);
    }

    public void Halt()
    {
        if (_actionController.ActionState == BattleActionState.IDLE)
            ChangeIdleState();
        StopRunSe();
    }

    public void OnCompleteTargetChange()
    {
        ShowMampWithAttribute();
        if (IsPlayerCharacter && IsDefenseState)
            PlayAnimation(CommonAnimType.GUARD_LOOP, 0);
        StopRunSe();
    }

    protected void StopRunSe()
    {
        if (_runSeId >= 0)
            Audio.Live?.StopSE(_runSeId, 0);
        _runSeId = -1;
    }

    // ---- the hunt

    public void PlayHuntRankupVoice(int rank) => PlayHuntRankVoice(isRankup: true, rank);

    public void PlayHuntRankdownVoice(int rank) => PlayHuntRankVoice(isRankup: false, rank);

    // Places change quickly; only one that lasts is worth a word.
    void PlayHuntRankVoice(bool isRankup, int rank)
    {
        if (!IsMine)
            return;
        DelayedCall.Cancel(_playHuntRankVoice);
        _playHuntRankVoice = After(
            RANK_VOICE_DELAY,
            () =>
            {
                var isPlayed = Voices.PlayHuntRankVoice(CreatePlayVoiceData(), isRankup, rank);
                RequestVoiceFace(isPlayed, 1, isRankup ? Face.SMILE : Face.SAD, 0.5f);
                _playHuntRankVoice = -1;
            }
        );
    }
}
