namespace Velto;

/// <summary>Turns the guard button, long presses of the main button and flicks into requests, once the character is ready for them.</summary>
public class InGameCharaOperation : InGameViewModuleBase
{
    public const float DEFENSE_HIDE_X = 435;
    const float MessageFade = 0.2f,
        MessageStay = 1;

    [Scene]
    InGameMainButton _mainButton;

    [Scene]
    DefenseButton _defenseButton;

    [Scene]
    InGameMainButtonAutoCover _mainButtonAutoPlayCover;

    [Scene]
    SceneObject _forceAutoModeMessage;
    protected bool _isAutoMode;
    bool _isTooLateToGuard;
    bool _isDisableSpSkill;
    bool _isTutorialMode;
    Routine? _lateTargetChange;

    public event Action<DefenseState>? onDefense;
    public event Action<DefenseState>? onDefenseCancel;
    public event Action<SpecialSkillState>? onSpRegeneration;
    public event Action<TargetingChangeType>? onTargetingChange;
    public event Action<string>? onAutoTargetingChange;

    public InGameMainButton MainButton => _mainButton;
    public DefenseButton DefenseButton => _defenseButton;
    Image _defenseButtonAutoPlayCover => _defenseButton.AutoPlayCover;
    Image _defenseButtonBgAutoPlayCover => _defenseButton.BgAutoPlayCover;

    static InGameAnimationTempoInfo Tempo => InGameView.Data.Tempo;
    static InGameCharacter? MyCharacter => InGameView.World.GetMyActiveCharacter().Live;

    static bool CanChangeTarget =>
        InGameView.Data.BattleState == BattleState.WAVE_BATTLE
        && InGameView.World.GetMyUser().Live is { } user
        && user.ActiveCharacter.Live is not { IsCantOperation: true };

    public virtual void Init()
    {
        _mainButton.Object.Scale = Vector3.Zero;
        _defenseButton.Object.Offset = new(DEFENSE_HIDE_X, 0);
        _defenseButton.onStartTapAction += () =>
        {
            Defense(DefenseState.EXECUTE);
            Run(GuardOn(MyCharacter));
        };
        _defenseButton.onEndTapAction += () => CancelDefense(DefenseState.CANCEL);
        _mainButton.onLongTapStartAction += () => SpRegenerate(SpecialSkillState.SP_REGENERATION_START);
        _mainButton.onCancelLongTapAction += () => SpRegenerate(SpecialSkillState.SP_REGENERATION_END);
        _mainButton.onLongTapAction += () => SpRegenerate(SpecialSkillState.SP_REGENERATION_END);
        ListenToFlicks();
        _forceAutoModeMessage.Alpha = 0;
    }

    public virtual void Show()
    {
        InGameTweenUtility.TweenScale(_mainButton.Object, 1, Tempo.mainButtonShowInfo);
        InGameTweenUtility.TweenAnchorPos(_defenseButton.Object, Vector2.Zero, Tempo.defenseButtonShowInfo);
    }

    public virtual void Hide()
    {
        InGameTweenUtility.TweenScale(_mainButton.Object, 0, Tempo.mainButtonHideInfo);
        InGameTweenUtility.TweenAnchorPos(_defenseButton.Object, new(DEFENSE_HIDE_X, 0), Tempo.defenseButtonHideInfo);
    }

    // ---- guard and SP

    public virtual void OnMySuccessDefense() => _defenseButton.OnSuccessDefense();

    public void Defense(DefenseState state) => MyCharacter?.RegisterDefenseAction(() => onDefense?.Invoke(state), null);

    /// <summary>When the one who guards has fallen, the next one takes up the shield: the button is still held.</summary>
    async Routine GuardOn(InGameCharacter? guard)
    {
        for (; _defenseButton.IsHeld && InGameView.Data.BattleState == BattleState.WAVE_BATTLE; await Wait.Frame)
            if (MyCharacter is { IsAtRest: true } next && next != guard && _defenseButton.IsInteractable())
            {
                guard = next;
                Defense(DefenseState.EXECUTE);
            }
    }

    public void CancelDefense(DefenseState state) => MyCharacter?.RegisterDefenseCancelAction(() => onDefenseCancel?.Invoke(state), null);

    public void DefenseCancelOnAutoRelease()
    {
        if (MyCharacter is { IsDefenseState: true } character)
            character.RegisterDefenseCancelAction(null, null);
    }

    public void SpRegenerate(SpecialSkillState state)
    {
        if (_isDisableSpSkill || MyCharacter is not { } character)
            return;
        if (state == SpecialSkillState.SP_REGENERATION_END)
            character.RegisterSpRegeneEndAction(() => onSpRegeneration?.Invoke(state));
        else if (state == SpecialSkillState.SP_REGENERATION_START && !character.IsExecutableSpAttack)
            character.RegisterSpRegeneStartAction(() => onSpRegeneration?.Invoke(state));
    }

    // ---- targets

    public virtual void TargetingChange(TargetingChangeType type)
    {
        if (InGameView.World.GetMyUser() is not { ActiveCharacter: { } fighter } me)
            return;
        // By the time that he is free his opponent may have fallen, and he may have turned to that one already.
        var wanted = me.GetTargetUserId(type);
        fighter.DoWhenFree(
            me,
            () => !_isAutoMode && CanChangeTarget && wanted != me.TargetUserId && wanted == me.GetTargetUserId(type),
            () => me.ChangeTargetUser(type, () => InvokeOnTargeingChange(type))
        );
    }

    public void InvokeOnTargeingChange(TargetingChangeType type) => onTargetingChange?.Invoke(type);

    /// <summary>Who can't act when his target falls turns to the next one as soon as he can.</summary>
    public virtual void AutoTargetingChange(string deadCharaId)
    {
        _lateTargetChange?.Stop();
        _lateTargetChange = Run(ChangeTargetWhenAble(deadCharaId));
    }

    public virtual bool IsEnableFlickChangeTarget() => !_isTutorialMode || TutorialView.Instance?.IsTutorialShowing() != true;

    protected void ListenToFlicks()
    {
        InGameGestureManager.Instance.TargetingLeft += () => OnFlick(TargetingChangeType.LEFT);
        InGameGestureManager.Instance.TargetingRight += () => OnFlick(TargetingChangeType.RIGHT);
    }

    void OnFlick(TargetingChangeType type)
    {
        if (!_isAutoMode && IsEnableFlickChangeTarget())
            TargetingChange(type);
    }

    async Routine ChangeTargetWhenAble(string deadCharaId)
    {
        await Wait.Until(static () =>
            CanChangeTarget || InGameView.Data.BattleState is not (BattleState.WAVE_BATTLE or BattleState.QUEST_CONTINUE_WAIT)
        );
        if (CanChangeTarget)
            InvokeOnAutoTargetingChange(deadCharaId);
    }

    protected void InvokeOnAutoTargetingChange(string deadCharaId) => onAutoTargetingChange?.Invoke(deadCharaId);

    // ---- auto play

    public virtual void IsAutoModeChanged(bool isAuto)
    {
        _isAutoMode = isAuto;
        _mainButtonAutoPlayCover.Object.Active = isAuto;
        _mainButtonAutoPlayCover.OnSetActive(isAuto);
        DefenseCancelOnAutoRelease();
        _mainButton.SetInteractable(!isAuto);
        ShowWhetherHeMayGuard();
    }

    public virtual void SetTooLateToGuard(bool isTooLate)
    {
        _isTooLateToGuard = isTooLate;
        ShowWhetherHeMayGuard();
        if (isTooLate)
            Run(LowerShield());
    }

    /// <summary>The tap may have come in the last moment, and the rules hear of it only after the blow: it protects from nothing.</summary>
    async Routine LowerShield()
    {
        for (; _isTooLateToGuard; await Wait.Frame)
            if (MyCharacter is { IsAtRest: true })
                DefenseCancelOnAutoRelease();
    }

    void ShowWhetherHeMayGuard()
    {
        var isOff = _isAutoMode || _isTooLateToGuard;
        _defenseButtonAutoPlayCover.Object.Active = _defenseButtonBgAutoPlayCover.Object.Active = isOff;
        _defenseButton.SetInteractable(!isOff);
    }

    public void ShowForceAutoModeMessage(bool isForceAuto)
    {
        if (!isForceAuto)
            return;
        Tween.Finish(_forceAutoModeMessage);
        new Sequence()
            .For(_forceAutoModeMessage)
            .Then(_forceAutoModeMessage.FadeTo(1, MessageFade, Ease.OutSine))
            .Pause(MessageStay)
            .Then(_forceAutoModeMessage.FadeTo(0, MessageFade, Ease.InSine));
    }

    // ---- lessons

    public virtual void IsDisableSpSkillOnTutorialChanged(bool disableFlag)
    {
        _isDisableSpSkill = disableFlag;
        _mainButton.HasSpecial = !disableFlag;
    }

    public virtual void IsShowTutorialDefenseArrowChanged(bool isShow)
    {
        Tween.Finish(_defenseButton.Object);
        _defenseButton.ShowTutorialArrow(isShow);
    }

    public virtual void SetMainButtonEnabled(bool enabled) => _mainButton.SetInteractable(enabled);

    public virtual void SetIsTutorialMode(bool isTutorialMode) => _isTutorialMode = isTutorialMode;
}
