using static Velto.CharacterDefine;

namespace Velto;

/// <summary>One fighter on the field, a player's or an enemy: all that is seen and heard of it goes through here.</summary>
/// <remarks>
/// Until its model has come it has no body, and whatever needs one does nothing. The other files hold its skills (Skills, Special),
/// how it takes blows and ailments (Reactions), and its part in waves and changes (Phases).
/// </remarks>
public partial class InGameCharacter : Component
{
    protected static InGameWorldFacade World => InGameView.World;
    protected static InGameUIFacade UI => InGameView.UI;
    protected static InGameCommonData Data => InGameView.Data;
    protected static InGameEffectManager Effects => InGameEffectManager.Instance;
    protected static InGameVoiceManager Voices => InGameVoiceManager.Instance;
    protected static InGameAudioManager Audio => InGameAudioManager.Instance;

    const float EMOTION_SECONDS = 1,
        REEL_FADE = 0.15f;

    protected InGameCharaCreateInfo _createInfo = null!;
    protected BioController _bioCtrl = null!;
    protected SceneObject _cachedTr = null!;
    protected StatusAilument _statusAilument = null!;
    protected InGameCharaActionController _actionController = null!;
    readonly OpenAnswers _answers = new();
    BaseCharaController? _charaController;
    InGameCharacterColor? _characterColor;
    Motion? _replaceSpClip;
    int _faceDelayId = -1;

    public InGameUser BelongUser { get; private set; } = null!;
    public bool IsDead { get; protected set; }
    public bool IsExecutableSpAttack { get; set; }
    public bool IsCrossWaitAsParent { get; set; }
    public int Index { get; private set; }

    /// <summary>Its model could not be had, so nobody should wait for it.</summary>
    public bool IsBodyLost { get; private set; }

    public InGameCharaCreateInfo CreateInfo => _createInfo;
    public BaseCharaController? Content => _charaController.Live;
    public bool IsCharacterInit => Body is not null;
    public SkeletonProperty? SklProp => Body?.CharaRoot!.Fbx.SklProp;
    public Vector3 WorldPosition => _cachedTr.WorldPosition;
    public float Height => Body?.Height ?? (IsHumanoid ? GetHeight(_createInfo.skeletonType) : 1);

    // Its user lists it, and may be asked for it, before it is set up.
    public string BattleCharaId => _createInfo?.BattleCharaId ?? "";
    public string MasterCharaId => _createInfo.charaMasterId;
    public string CharaName => _createInfo.charaName;
    public int CharaLv => _createInfo.charaLv;
    public int LimitBreak => _createInfo.limitBreak;
    public Attribute CharaAttr => _createInfo.attribute;
    public Rarity CharaRarity => _createInfo.rarity;
    public EnemySize EnemySize => _createInfo.enemySize;
    public WeaponCategory AttackWeaponCategory => _createInfo.AttackWeaponCategory;

    public virtual bool IsOnField => BelongUser.ActiveCharacter.Live?.BattleCharaId == BattleCharaId;
    public virtual bool IsMyTargetCharacter => World.GetMyUser().Live is { } me && me.TargetUserId == BelongUser.Id;
    public bool IsPlayerCharacter => BelongUser.IsPlayerUser;

    /// <summary>Where it stands when it is on the field: the characters of a user take turns there.</summary>
    public virtual string SpotId => BelongUser.Id;

    public BattleActionState ActionState => _actionController.ActionState;
    public bool IsDefenseState => _actionController.IsDefenseState;
    public bool IsQuickable => _actionController.IsQuickable;
    public bool IsBurn => _statusAilument.IsBurn;
    public bool IsCantOperation => _statusAilument.IsCantOperation();
    public InGameCharacterColor CharacterColor => _characterColor = _characterColor.Live ?? Object.GetOrAdd<InGameCharacterColor>();

    protected bool IsMine => BelongUser.IsMyUser;
    protected bool IsHumanoid => IsHumanoidSkeleton(_createInfo.skeletonType);

    /// <summary>The model, once it can be used.</summary>
    protected BaseCharaController? Body => Content is { IsInit: true } model ? model : null;

    public string GetCharacterId() => BattleCharaId;

    public void SetIndex(int index) => Index = index;

    // ---- life

    protected override void OnWake()
    {
        _bioCtrl = Object.GetOrAdd<BioController>();
        _cachedTr = Object;
    }

    public virtual void Setup(InGameCharaCreateInfo charaInfo, InGameUser user)
    {
        // A layer for each player, so that the camera of a special skill can leave out those who take no part.
        if (user.IsPlayerUser)
            Object.Layer = I18nHelper.Get("CROSS_CAMERA_CULLING", user.Index);
        _createInfo = charaInfo;
        BelongUser = user;
        _statusAilument = Object.GetOrAdd<StatusAilument>();
        _statusAilument.Setup(this);
        SetEffectSettingKeys(charaInfo);
        _actionController = Object.GetOrAdd<InGameCharaActionController>();
        _actionController.Setup(this);
    }

    /// <param name="chara">None when it could not be built: the fighter goes on without a body.</param>
    public void AddChara(BaseCharaController? chara)
    {
        IsBodyLost = chara is null && Content is null;
        if (chara is null)
            return;
        Content?.Object.Destroy();
        chara.Object.Parent = _cachedTr;
        _charaController = chara;
        ApplyCreateInfo();
        Object.GetOrAdd<EffectBones>().Measure(chara);
        _actionController.OnCharaCreated();
        CharacterColor.Chara = this;
        Body?.Hide();
        if (_replaceSpClip.Live is { } clip)
            chara.RegisterSSRSPAttackAnimClip(clip);
        _replaceSpClip = null;
        CharacterColor.OnCharaModelLoadComplete();
    }

    public void ApplyCreateInfo()
    {
        if (!_createInfo.IsEnemy || Content?.CharaRoot?.ScaleAdjuster is not { } adjuster)
            return;
        if (EnemySize == EnemySize.SMALL)
            adjuster.ApplayScale(IsHumanoid ? InGameDefine.HUMANOID_MIN_SCALE : InGameDefine.BEAST_MIN_SCALE);
        else if (!IsHumanoid)
            adjuster.ApplyEnemySize(EnemySize, isHumanoid: false);
    }

    public void RegisterSSRSPAttackAnimClip(Motion clip)
    {
        if (Body is { } body)
            body.RegisterSSRSPAttackAnimClip(clip);
        else
            _replaceSpClip = clip;
    }

    /// <summary>Its user is about to go. The battle must not wait for anything that it was still going to show.</summary>
    public void OnRemove()
    {
        RemoveBio();
        StopRunSe();
        StopSmokeSe();
        _actionController?.ClearWithoutExecute();
        _answers.AnswerAll();
    }

    protected override void OnDestroyed()
    {
        StopRunSe();
        StopSmokeSe();
    }

    // ---- companion

    public void AttachBio(InGameBiometrics bio)
    {
        _bioCtrl.AttachBio(bio);
        bio.Object.Active = IsOnField;
    }

    public bool HasBio() => _bioCtrl.HasBio();

    public void RemoveBio() => _bioCtrl.RemoveBio();

    // ---- showing

    public virtual void Show()
    {
        _cachedTr.Position = default;
        _bioCtrl.ShowBio();
        ShowBody();
    }

    /// <summary>Wherever it stands.</summary>
    protected void ShowBody()
    {
        if (IsCharacterInit || IsBodyLost)
            BelongUser.HidePreload();
        else
            BelongUser.ShowPreload();
        var isGone = !IsPlayerCharacter && IsDead;
        if (!isGone && Body is { IsVisible: false } body)
            body.Show();
        _actionController.StartExecuteAction();
        if (!IsDead)
            _statusAilument.ResumeEffect();
        if (_createInfo.HasAura && !isGone)
            Effects.PlayHumanBossAura(this);
    }

    public void Hide()
    {
        _bioCtrl.HideBio();
        ChangeFace(Face.NORMAL);
        Body?.Hide();
        Body?.CharaAnim.ResumeAnimation();
        ChangeIdleState();
        _statusAilument.SuspendEffect();
        WaitingTaps.Clear();
        // First, or a guard that was still queued would leave its glow behind.
        if (IsPlayerCharacter)
            _actionController.Clear();
        StopLoops();
    }

    public bool IsVisible() => Body is { IsVisible: true };

    public virtual Vector3 GetHeightWorldPosition(float ratio) =>
        Body is { } body ? BelongUser.Position with { Y = body.Height * ratio } : BelongUser.Position;

    /// <summary>Its own, where a labyrinth has two bosses.</summary>
    public float BossHpRatio => Rules is { MaxHP: > 0 and var full } shown ? (float)shown.HP / full : Data.BossHpRatio;

    /// <summary>A healthy boss is drawn darker, and a dying one blinks.</summary>
    public void UpdateModel()
    {
        if (_statusAilument.IsFaint)
            return; // it has a blink of its own, until it comes round
        if (!_createInfo.IsEnemyBoss())
            CharacterColor.ModelBright = 0;
        else if (BossHpRatio <= InGameDefine.BOSS_FINAL_STAGE_HP_RATIO)
            CharacterColor.StartBrightBlink();
        else
        {
            CharacterColor.StopBrightBlink(); // it may have been healed
            CharacterColor.ModelBright = BossHpRatio <= InGameDefine.BOSS_2ND_STAGE_HP_RATIO ? 0 : InGameDefine.DARK_CHARA_DEFAULT_RATIO;
        }
    }

    public void ResetModelBright()
    {
        CharacterColor.StopBrightBlink();
        CharacterColor.ModelBright = 0;
    }

    // ---- motions

    public void PlayAnimation(Enum type, float duration) => Body?.CharaAnim.PlayCharaAnimation(type, duration);

    public void PlayAnimation(string type, float duration) => Body?.CharaAnim.PlayCharaAnimation(type, duration);

    public float GetAnimationClipLength(Enum type) => Body?.CharaAnim.GetAnimationClipLength(type) ?? 0;

    /// <summary>The dead stay down, although their break and their ailments end with them. Who is still broken goes on reeling.</summary>
    public void ChangeIdleState()
    {
        if (_isQuestResult || IsDead)
            return;
        if (Rules is { IsBreak: true })
            PlayAnimation(CommonAnimType.BREAK_LOOP, REEL_FADE);
        else
            Body?.CharaAnim.ChangeIdleState();
    }

    public void PauseAnimation()
    {
        if (_statusAilument.IsAnimationPause() && !IsDead)
            Body?.CharaAnim.PauseAnimation();
    }

    public void ResumeAnimation()
    {
        if (_statusAilument.IsAnimationPause() || Body is not { } body)
            return;
        body.CharaAnim.ResumeAnimation();
        ChangeIdleState();
    }

    public void CharacterMotionPause(bool isPause)
    {
        if (Body is not { } body)
            return;
        if (isPause)
        {
            _actionController.StopExecuteAction();
            body.CharaAnim.PauseAnimation();
        }
        else
        {
            _actionController.StartExecuteAction();
            body.CharaAnim.ResumeAnimation();
        }
    }

    public void StartFloat(float y, float duration, Ease ease)
    {
        if (Body?.CharaRoot!.Fbx.Object is not { } node)
            return;
        Tween.Stop(node);
        if (duration > 0)
            node.MoveYTo(y, duration, ease);
        else
            node.Position = node.Position with { Y = y };
    }

    public void StopFloat(float duration) => StartFloat(0, duration, Ease.OutSine);

    // ---- face, voice and sound

    public void ChangeFace(Face face)
    {
        if (IsHumanoid)
            Body?.ChangeFace(face);
    }

    public PlayVoiceData CreatePlayVoiceData() =>
        new()
        {
            isEnemy = _createInfo.IsEnemy,
            isMyUser = IsMine,
            isSameMyUserTarget = !IsMine && !_createInfo.IsEnemy && BelongUser.TargetUserId == Data.MyTargetUserId,
            userId = _createInfo.userId,
            voiceCharaId = _createInfo.voiceId,
        };

    /// <param name="normalFaceTime">Seconds until the face relaxes, whether or not a line was heard; 0 or less keeps it.</param>
    public void RequestVoiceFace(bool isPlayedVoice, int syncLipCount, Face face, float normalFaceTime)
    {
        if (!IsHumanoid || Body is not { } body)
            return;
        ChangeFace(face);
        if (isPlayedVoice)
            body.SyncLip(syncLipCount, SyncLipType.NORMAL, Mouth.NORMAL);
        DelayedCall.Cancel(_faceDelayId);
        if (normalFaceTime > 0)
            _faceDelayId = After(normalFaceTime, () => ChangeFace(Face.NORMAL));
    }

    /// <param name="isEnforcePlay">Heard by everybody, and never looped.</param>
    /// <returns>The number to stop it by; -1 when it isn't heard here.</returns>
    public int PlaySE(string seId, bool isLoop = false, bool isEnforcePlay = false) =>
        isEnforcePlay || InGameCharaUtil.IsPlayableSE(this, false) ? Audio.PlaySE(seId, isLoop && !isEnforcePlay, null) : -1;

    /// <summary>Shows in a balloon what the fighter thinks of its target's attribute.</summary>
    public void ShowMampWithAttribute()
    {
        if (BelongUser.TargetUser.Live?.ActiveCharacter.Live is not { } target)
            return;
        if (target.CharaAttr.IsStrongAttribute(CharaAttr, IsPlayerCharacter))
            BelongUser.OnEmotion(Emotion.AMAZED, EMOTION_SECONDS);
        if (target.CharaAttr.IsWeakAttribute(CharaAttr, IsPlayerCharacter))
            BelongUser.OnEmotion(Emotion.HAPPY, EMOTION_SECONDS);
    }

    // ---- what it holds until it is told to stop: its guard, its wait for the others, its gathering of SP

    /// <summary>Itself as the rules know it; none on a field without a battle.</summary>
    public BattleCharacterViewModel? Rules { get; set; }

    public bool IsAtRest => _actionController.IsAtRest;

    /// <summary>Whether it holds the pose that the rules say.</summary>
    public bool IsInStep =>
        Rules is not { ActionState: var state, IsInCross: var isInCross }
        || _actionController.IsDefenseState == (state == BattleActionState.DEFENSE)
            && _actionController.IsSpRegeneState == (state == BattleActionState.SP_REGENERATION)
            && _actionController.IsCrossWaitstate == isInCross;

    /// <summary>Gives up what the rules know nothing of, and takes up what they say.</summary>
    public void FallIntoStep()
    {
        var state = Rules!.ActionState;
        if (_actionController.IsDefenseState && state != BattleActionState.DEFENSE)
            RegisterDefenseCancelAction(null, null);
        if (_actionController.IsSpRegeneState && state != BattleActionState.SP_REGENERATION)
            RegisterSpRegeneEndAction(null);
        if (_actionController.IsCrossWaitstate && !Rules.IsInCross)
            RegisterCrossWaitCancelAction();
        if (state == BattleActionState.DEFENSE && !_actionController.IsDefenseState)
            RegisterDefenseAction(null, null);
        if (state == BattleActionState.SP_REGENERATION && !_actionController.IsSpRegeneState)
            RegisterSpRegeneStartAction(null);
        if (Rules.IsInCross && !_actionController.IsCrossWaitstate)
            RegisterCrossWaitAction(isChild: state != BattleActionState.CROSS_WAIT_PARENT);
    }

    // ---- queue and target lines

    public WaitingTaps WaitingTaps { get; } = new();

    /// <summary>What only a fighter at rest can do: at once, or as soon as he has time.</summary>
    /// <param name="control">What the player has touched for it.</param>
    public void DoWhenFree(object control, Func<bool> isPossible, Action act) =>
        WaitingTaps.Add(
            control,
            () =>
            {
                if (!isPossible())
                    return true;
                if (_actionController.IsBusy)
                    return false;
                act();
                return true;
            }
        );

    public void ClearActionQueue() => _actionController.ClearWithoutExecute();

    public void ForceQuick() => _actionController.ForceQuick();

    public void PauseTargetLine() => World.PauseTargetLines(BattleCharaId);

    public void ResumeTargetLine() => World.ResumeTargetLines(BattleCharaId);

    protected int After(float seconds, Action action) => DelayedCall.Execute(seconds, action, this);

    /// <summary>All that goes on around it until it is stopped, but for its ailments.</summary>
    protected void StopLoops()
    {
        Effects.StopAllCharaLoopEffect(BattleCharaId);
        if (StopSmokeSe())
            UI.OnSpRegenerate(false);
    }
}
