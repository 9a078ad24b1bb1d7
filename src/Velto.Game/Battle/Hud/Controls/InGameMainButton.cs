namespace Velto;

/// <summary>The big button: shows the next chain skill, and what a long press is doing. What its gestures mean is decided by who listens.</summary>
public class InGameMainButton : GestureButtonBase
{
    const float PressedScale = 1.1f,
        PressTime = 0.1f,
        DisabledAlpha = 0.3f,
        CircleScale = 240,
        ParalysisScale = 250,
        SpWaitFadeOut = 1.5f,
        FlightTime = 0.36f,
        FlightHeight = 1600,
        FadeTime = 0.1f,
        ArrowOffset = 190;

    [Scene]
    Image _buttonImage,
        _buttonBgImage,
        _skillIcon;

    [Scene]
    Gradient _skillIconColor;

    [Scene]
    Sprite _magicAttack,
        _physicalAttack;

    [Scene]
    SceneObject _rays;
    EffectBase? _spWaitEffect;
    EffectBase? _spRegenerateEffect;
    EffectBase? _paralysisEffect;
    bool _isSpSkillEffectEnabled = true;
    int _spWaitSEId = -1;
    float _enabledAlpha = 1;

    /// <summary>Where there is neither SP to gather nor a special skill, a slow tap is a tap.</summary>
    public bool HasSpecial { get; set; } = true;

    protected override bool TakesLongTaps => HasSpecial && base.TakesLongTaps;

    SceneObject Face => _buttonImage.Object;

    protected override void OnAwake() => _skillIcon.Look = Look.Duotone(Color.White);

    protected override void OnDestroyed() => HideSpWaitEffect(); // its sound would go on

    public static Color ResolveButtonColor(Attribute attribute) =>
        (attribute == Attribute.SELF ? InGameView.Data.SelfActiveCharaAttribute : attribute) switch
        {
            Attribute.DARK => Color.Bytes(227, 89, 255),
            Attribute.EARTH => Color.Bytes(255, 168, 92),
            Attribute.FIRE => Color.Bytes(255, 53, 13),
            Attribute.LIGHT => Color.Bytes(252, 255, 51),
            Attribute.WATER => Color.Bytes(76, 181, 255),
            Attribute.WIND => Color.Bytes(0, 255, 191),
            _ => Color.White,
        };

    /// <summary>The colours of the charge skills, upside down.</summary>
    public static Color[] ResolveSkillIconColor(Attribute attribute) => [.. ChargeSkillButton.ResolveSkillIconColor(attribute).Reverse()];

    public void SetEnable(bool flg) => _buttonImage.Alpha = _skillIcon.Alpha = _enabledAlpha = flg ? 1 : DisabledAlpha;

    public void ChangeSkillDependence(SkillDependence dependence)
    {
        _skillIcon.Sprite = EffectDefine.IsMagic(dependence) ? _magicAttack : _physicalAttack;
        _skillIcon.UseNativeSize();
    }

    public void ChangeAttribute(Attribute attribute)
    {
        _buttonImage.Color = ResolveButtonColor(attribute) with { A = _buttonImage.Alpha };
        _skillIconColor.UpdateGradient(Gradient.DIRECTION.VERTICAL, ResolveSkillIconColor(attribute));
    }

    public void OnChangeIsFaint(bool isFaint)
    {
        if (isFaint)
            ChangeAttribute(Attribute.NONE);
    }

    public void OnChangeIsParalysis(bool isParalysis)
    {
        if (!isParalysis)
            Stop(ref _paralysisEffect);
        else if (_paralysisEffect == null && CharaEffectUtil.TryGetStatusButAssetName(SkillEffectType.PARALYSIS, out var id))
            _paralysisEffect = Object.PlayHudEffect(id, ParalysisScale);
    }

    // ---- SP

    public void SetSpSkillEffectEnabled(bool enabled) => _isSpSkillEffectEnabled = enabled;

    public void OnSpecialSkillWait()
    {
        if (_isSpSkillEffectEnabled)
            ShowSpWaitEffect();
    }

    public void ShowSpWaitEffect()
    {
        if (_spWaitEffect != null)
            HideSpWaitEffect();
        _spWaitEffect = Object.PlayHudEffect(EffectDefine.EF_CIRCLE_10, CircleScale);
        if (_spWaitSEId < 0)
            _spWaitSEId = HudSounds.Play(SEAudioDefine.INGAME_SP_READY, isLoop: true);
    }

    public void HideSpWaitEffect()
    {
        Stop(ref _spWaitEffect);
        if (_spWaitSEId < 1)
            return;
        InGameAudioManager.Instance.Live?.StopSE(_spWaitSEId, SpWaitFadeOut);
        _spWaitSEId = -1;
    }

    public void OnStartSpRegenerate()
    {
        if (_isSpSkillEffectEnabled)
            ShowSpRegenerateEffect();
    }

    public void ShowSpRegenerateEffect()
    {
        HideSpRegenerateEffect();
        _spRegenerateEffect = Object.PlayHudEffect(EffectDefine.EF_CIRCLE_00, CircleScale);
    }

    public void HideSpRegenerateEffect() => Stop(ref _spRegenerateEffect);

    public void OnSpMax() => ShowSpMaxEffect();

    public void ShowSpMaxEffect() => Object.PlayHudEffect(EffectDefine.EF_CIRCLE_11, CircleScale);

    // ---- chain skills

    public void OnExecuteChainSkill(int gear)
    {
        var (id, scale) = gear switch
        {
            <= 1 => (EffectDefine.EF_UI_CHAIN_00, 210),
            2 => (EffectDefine.EF_UI_CHAIN_01, 200),
            _ => (EffectDefine.EF_UI_CHAIN_02, 200),
        };
        Object.PlayHudEffect(id, scale);
    }

    public void OnAutoChainSkillButtonAnimation(int gear) =>
        Face.ScaleTo(PressedScale, PressTime)
            .OnDone(() =>
            {
                OnExecuteChainSkill(gear);
                Face.ScaleTo(1, PressTime).Delay(PressTime);
            });

    public void KillChainSkillButtonAnimation()
    {
        Tween.Stop(_buttonImage);
        Tween.Stop(Face);
        Face.Scale = Vector3.One;
    }

    // ---- joining somebody's cross

    public void ZorvCross()
    {
        _rays.Active = true;
        Face.MoveTo(new Vector2(0, FlightHeight), FlightTime, Ease.OutSine);
        Face.PlayHudEffect(EffectDefine.EF_UI_ZORV_BUTTON, scale: 100, duration: 0.5f);
        _buttonBgImage.FadeTo(0, FadeTime);
        _buttonImage.FadeTo(0, FadeTime).Delay(FlightTime);
    }

    public void ResetZorvCross()
    {
        HideRays();
        KillChainSkillButtonAnimation();
        Face.Offset = default;
        Tween.Stop(_buttonBgImage);
        _buttonBgImage.FadeTo(1, FadeTime);
        _buttonImage.FadeTo(1, FadeTime).OnDone(() => _buttonImage.Alpha = _enabledAlpha);
    }

    public void HideRays() => _rays.Active = false;

    // ---- lessons

    public void OnChangeIsShowTutorialArrow()
    {
        Tween.Finish(Object);
        var back = _buttonBgImage.Object;
        TutorialView.Instance?.SetDownArrow(CoordinateUtils.ViewportPointOf(back), back.Size, posOffset: ArrowOffset);
    }

    public void OnChangeIsShowCrossTutorialRect()
    {
        Tween.Finish(Object);
        TutorialView.Instance?.ShowTappableRect(CoordinateUtils.ViewportPointOf(Face), Face.Size);
    }

    protected override void _OnPointerDown()
    {
        if (IsInteractable())
            Face.ScaleTo(PressedScale, PressTime);
    }

    protected override void _OnPointerUp()
    {
        Face.ScaleTo(1, PressTime);
        HideSpWaitEffect();
        HideSpRegenerateEffect();
    }

    protected override void _OnLongTap() => HideSpWaitEffect();

    protected override void _OnCancelLongTap()
    {
        Face.ScaleTo(1, PressTime);
        HideSpWaitEffect();
    }

    static void Stop(ref EffectBase? effect)
    {
        effect.Live?.Stop();
        effect = null;
    }
}
