using static Velto.BattleActionState;
using static Velto.CharacterDefine;

namespace Velto;

// How a fighter takes blows, guards, dies and suffers.
public partial class InGameCharacter
{
    const float GUARD_SECONDS = 0.2f,
        BROKEN_GUARD_SECONDS = 0.5f,
        DAMAGE_VOICE_PAUSE = 2,
        DEATH_SECONDS = 1,
        DEFEAT_POSE_SECONDS = 0.7f,
        REVIVAL_GLOW_SECONDS = 1,
        POWER_UP_DELAY = 0.4f;

    protected bool _isConfusion;
    protected Tween? _damagedReactionSeq;
    bool _isPlayableDamageVoice = true;
    bool _isDamagableMotion = true;
    int _defenseDelayId = -1;
    LastAttackSkillInfo? _lastAttackInfo;

    // ---- blows

    public void ExecuteDamaged(ISkillResult result, bool isBossSpecialSkill)
    {
        if (result.IsDefense)
        {
            if (IsDefenseState)
                WardOff();
        }
        else if (!IsDead && ActionState == IDLE && !IsCantOperation && !_actionController.IsCrossWaitstate)
        {
            if (IsDefenseState)
                ShowBrokenGuard();
            if (isBossSpecialSkill)
                DamageReaction(false);
            if (_isDamagableMotion)
                Flinch();
        }
        CharacterColor.OnExecuteDamaged(result.IsDefense);
    }

    void WardOff()
    {
        if (IsMine)
            UI.OnMyDefenseSuccess();
        PlaySE(SEAudioDefine.INGAME_GUARD_SUCCESS);
    }

    void ShowBrokenGuard()
    {
        Effects.PlayDefenseEffect(this, false);
        Effects.GetDefenseLoopEffect(BattleCharaId)?.SetColor(InGameEffectManager.BROKEN_GUARD_COLOR);
        DelayedCall.Cancel(_defenseDelayId);
        _defenseDelayId = After(BROKEN_GUARD_SECONDS, () => Effects.GetDefenseLoopEffect(BattleCharaId)?.SetColor(Color.White));
    }

    void Flinch()
    {
        PlayAnimation(CommonAnimType.DAMAGE, 0);
        if (!_isPlayableDamageVoice)
            return;
        if (!IsPlayerCharacter && GameRandom.Range(0f, 1f) >= InGameDefine.ENEMY_DAMAGED_VOICE_RATIO)
        {
            RequestVoiceFace(false, 0, Face.SAD, 0.5f);
            return;
        }
        RequestVoiceFace(Voices.PlayDamage(CreatePlayVoiceData()), 1, Face.SAD, 0.5f);
        _isPlayableDamageVoice = false;
        After(DAMAGE_VOICE_PAUSE, () => _isPlayableDamageVoice = true);
    }

    /// <summary>Is thrown back by a boss's special skill, and returns.</summary>
    public virtual void DamageReaction(bool isGuardSuccess) => KnockBack(home: default, isGuardSuccess);

    protected void KnockBack(Vector3 home, bool isGuardSuccess)
    {
        _damagedReactionSeq?.Finish();
        var info = Data.Tempo.playerDamageReactionInfo;
        var thrownTo = home + info.damageMoveDistance * (isGuardSuccess ? 0.5f : 1);
        _damagedReactionSeq = new Sequence()
            .Then(_cachedTr.MoveTo(thrownTo, info.damageMoveDuration, info.damageMoveEase))
            .Then(_cachedTr.MoveTo(home, info.comebackDuration, info.comebackEase))
            .For(this)
            .OnDone(() => _cachedTr.Position = home);
    }

    // ---- guard

    /// <param name="onComplete">Also called when it can't guard: the battle waits for that.</param>
    public void RegisterDefenseAction(Action? fireCommand, Action? onComplete)
    {
        if (IsCantOperation || IsDead)
            onComplete?.Invoke();
        else
            _actionController.RegisterDefenseAction(new(DEFENSE, fireCommand, ExecuteDefense, onComplete, GUARD_SECONDS));
    }

    public void ExecuteDefense()
    {
        if (IsDead || Data.BattleState != BattleState.WAVE_BATTLE)
            return;
        CharacterColor.OnExecutDefense();
        PlayAnimation(CommonAnimType.GUARD_LOOP, GUARD_SECONDS);
        Effects.PlayLoopDefenseEffect(this);
    }

    public void RegisterDefenseCancelAction(Action? fireCommand, Action? onComplete) =>
        _actionController.EnqueueAction(new(IDLE, fireCommand, ExecuteDefenseCancel, onComplete, GUARD_SECONDS) { isDefenseCancel = true });

    public void ExecuteDefenseCancel()
    {
        if (IsDead)
            return;
        CharacterColor.OnExecuteDefenseCancel();
        ChangeIdleState();
        Effects.StopDefenseLoopEffect(BattleCharaId);
    }

    // ---- death

    /// <param name="onComplete">Called when the death has been shown. None for one who is dead already when he is created.</param>
    public void RegisterDeadAction(bool isDead, Action? onComplete)
    {
        IsDead = isDead;
        StopFloat(0);
        // He may fall in the middle of his wind-up.
        if (isDead && _createInfo.enemyGrade == EnemyGrade.EXBOSS)
            EndSpReserveWarning();
        if (!isDead)
        {
            CharacterColor.OnRevive();
            ChangeFace(Face.NORMAL);
            ChangeIdleState();
        }
        else if (onComplete is null)
        {
            if (IsPlayerCharacter)
                PlayAnimation(CommonAnimType.DEAD, 0);
            OnCompleteDeadAction();
        }
        else if (!IsPlayerCharacter && Data.WaveCount == Data.MaxWaveCount && World.IsEnemyLastOne())
        {
            if (ActionState == SPECIAL_SKILL)
                _actionController.CompleteBattleAction();
            // First, or what is still queued would be played over its fall.
            _actionController.Clear();
            Run(LastEnemyDead(_answers.Promise(onComplete)));
        }
        else
            _actionController.EnqueueAction(
                new(IDLE, null, ExecuteDeadAction, OnCompleteDeadAction + onComplete, DEATH_SECONDS) { isDead = true }
            );
    }

    public void ExecuteDeadAction()
    {
        if (!IsDead)
            return; // revived while the step waited
        CharacterColor.OnDead(!IsPlayerCharacter);
        RequestVoiceFace(Voices.PlayDead(CreatePlayVoiceData()), 1, Face.SHY, -1);
        Body?.CharaAnim.ResumeAnimation();
        if (!IsPlayerCharacter)
        {
            DeadEnemy();
            return;
        }
        if (IsMine)
            World.TryShake(CameraShakeState.DEAD_MY_USER);
        DeadPlayer();
    }

    public void DeadPlayer()
    {
        UI.Dead(this);
        PlayAnimation(CommonAnimType.DEAD, 0);
    }

    public virtual void DeadEnemy()
    {
        Body?.CharaAnim.StopAnimation();
        PlayAnimation(CommonAnimType.DEAD, 0);
    }

    public virtual void OnCompleteDeadAction()
    {
        if (!IsDead)
            return;
        if (!IsPlayerCharacter)
        {
            if (InGameCharaUtil.GetMyTargetCharacter() == this)
                UI.OnDefeatCompleteChangeTarget(BattleCharaId);
            Vanish();
        }
        _statusAilument.StopAllStatusAilmentEffect();
        StopLoops();
    }

    /// <summary>An enemy goes up in smoke and leaves what it carried.</summary>
    protected void Vanish()
    {
        Effects.PlayMobEnemyDeadEffect(this);
        Hide();
        World.ShowReward(Body?.SklWaist?.WorldPosition ?? GetHeightWorldPosition(0), _createInfo.DropRewards);
        UI.ShowReward(GetHeightWorldPosition(1));
    }

    /// <summary>The last enemy of the quest takes its time to fall.</summary>
    public virtual async Routine LastEnemyDead(Action? onComplete)
    {
        await Wait.Until(() => !World.PlayerParty.IsSpecialSkillExecuting());
        var tempo = Data.Tempo.enemyFinalDeadInfo;
        Body?.CharaAnim.ResumeAnimation();
        PlayAnimation(CommonAnimType.DEAD, 0);
        await Wait.Seconds(tempo.deadDuration);
        Effects.PlayMobEnemyDeadEffect(this);
        Hide();
        OnCompleteDeadAction();
        await Wait.Seconds(tempo.rewardDuration);
        onComplete?.Invoke();
    }

    public void ExecuteRetire()
    {
        Voices.PlayGameOver(CreatePlayVoiceData());
        IsDead = true;
    }

    public void ExecuteRevive()
    {
        CharacterColor.ModelBright = 1;
        PlayAnimation(WeaponAnimType.IDLE_LOOP, 0);
        After(REVIVAL_GLOW_SECONDS, ResetModelBright);
    }

    /// <summary>A beast has no knee to go down on.</summary>
    public void PlayTutorialDeadMotion() => PlayAnimation(IsHumanoid ? CommonAnimType.WITHSTAND_READY : CommonAnimType.DEAD, 0.3f);

    // ---- the cheer after a killing blow

    public void SetLastAttackInfo(LastAttackSkillInfo? info) => _lastAttackInfo = info;

    public void CheckLastAttack()
    {
        if (_lastAttackInfo is null)
            return;
        _lastAttackInfo = null;
        _actionController.EnqueueAction(new(IDLE, null, ExecuteDefeat, null, DEFEAT_POSE_SECONDS) { isDefeatEnemy = true });
    }

    public void ExecuteDefeat() =>
        RequestVoiceFace(Voices.PlayDefeat(CreatePlayVoiceData()), 1, IsPlayerCharacter ? Face.SMILE : Face.NORMAL, 1);

    // ---- other turns of the fight

    public void ExecuteBreak(bool isBreak)
    {
        if (!isBreak)
        {
            ChangeIdleState();
            return;
        }
        PlaySE(SEAudioDefine.INGAME_DAMAGED_00, isEnforcePlay: true);
        PlaySE(SEAudioDefine.INGAME_HIT_WATER_01, isEnforcePlay: true);
        if (!IsDead)
            PlayAnimation(CommonAnimType.BREAK_LOOP, 0);
        UI.Break(this);
        Effects.PlayBreakEffect(this);
    }

    public void ExecuteRegeneration(int healHp)
    {
        Effects.PlayRegenerationEffect(SkillEffectType.REGENERATION, this);
        UI.ShowRegenerationEffect(this, healHp);
    }

    public void ExecutePowerUpBoss(int lv) =>
        After(
            POWER_UP_DELAY,
            () =>
            {
                if (IsDead)
                    return; // one blow took it through this stage and to its end
                if (lv == 0)
                    Voices.PlayBossPowerup1(CreatePlayVoiceData());
                else
                    Voices.PlayBossPowerup2(CreatePlayVoiceData());
                PlaySE(SEAudioDefine.INGAME_STATUS_UP);
                Effects.PlayBossPowerupEffect(this, lv);
            }
        );

    // ---- ailments

    public void ExecutePoisonEffect(bool isOn) => Suffer(isOn, _statusAilument.ExecutePoisonEffect);

    public void ExecuteCurseEffect(bool isOn) => Suffer(isOn, _statusAilument.ExecuteCurseEffect);

    public void ExecuteBlindEffect(bool isOn) => Suffer(isOn, _statusAilument.ExecuteBlindEffect);

    public void ExecuteSpecialSealEffect(bool isOn) => Suffer(isOn, _statusAilument.ExecuteSpecialSealEffect);

    public void ExecuteChargeSealEffect(bool isOn) => Suffer(isOn, _statusAilument.ExecuteChargeSealEffect);

    public void ExecuteCharmEffect(bool isOn) => Suffer(isOn, _statusAilument.ExecuteCharmEffect);

    public void ExecuteConfusionEffect(bool isOn)
    {
        _isConfusion = isOn;
        Suffer(isOn, _statusAilument.ExecuteConfusionEffect);
    }

    public void ExecuteBurnEffect(bool isOn)
    {
        if (!Suffer(isOn, _statusAilument.ExecuteBurnEffect))
            return;
        if (isOn)
            CharacterColor.OnStartBurn();
        else
            CharacterColor.OnEndBurn();
    }

    public void ExecuteParalysisEffect(bool isOn) => Stiffen(isOn, _statusAilument.IsParalysis, _statusAilument.ExecuteParalysisEffect);

    public void ExecuteFrozenEffect(bool isOn) => Stiffen(isOn, _statusAilument.IsFrozen, _statusAilument.ExecuteFrozenEffect);

    public void ExecuteFaintEffect(bool isOn) => Stiffen(isOn, _statusAilument.IsFaint, _statusAilument.ExecuteFaintEffect, ShowFaint);

    // The dead catch nothing new.
    bool Suffer(bool isOn, Action<bool> show)
    {
        if (isOn && IsDead)
            return false;
        show(isOn);
        return true;
    }

    void Stiffen(bool isOn, bool wasOn, Action<bool> show, Action? then = null)
    {
        if (Suffer(isOn, show) && (isOn ? IsOnField : wasOn))
            Run(StiffenWhenIdle(isOn, then));
    }

    // A blow that has begun is finished first.
    async Routine StiffenWhenIdle(bool isOn, Action? then)
    {
        await Wait.Until(() => ActionState == IDLE);
        if (_isQuestResult)
            return;
        if (isOn)
            PauseAnimation();
        else
        {
            ResumeAnimation();
            // His opponent may be another by now.
            if (Data.BattleState == BattleState.WAVE_BATTLE)
                BelongUser.LookAtTargetUser();
        }
        then?.Invoke();
    }

    void ShowFaint()
    {
        if (_statusAilument.IsFaint)
            CharacterColor.StartFaintBlink();
        else
        {
            CharacterColor.StopBrightBlink();
            UpdateModel();
        }
    }
}
