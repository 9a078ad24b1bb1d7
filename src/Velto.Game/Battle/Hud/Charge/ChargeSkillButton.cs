namespace Velto;

/// <summary>The button of one charge skill: large and bright when it is ready, small and dark with its seconds while it cools down.</summary>
public class ChargeSkillButton : GestureButtonBase
{
    const float PressTime = 0.1f,
        PressedScale = 1.1f,
        WaitingAlpha = 0.6f,
        WaitingScale = 0.7f,
        DimmedAlpha = 0.4f;
    static readonly Color WaitingColor = Color.Bytes(73, 73, 73);

    [Scene]
    protected Label _skillNameTxt,
        _coolDownTimeText;

    [Scene]
    protected Image _icon,
        _btnImage,
        _btnFrameImage,
        _chargeSealImage;

    [Scene]
    protected SceneObject _changeableElementsRoot;

    [Scene]
    protected Gradient _skillIconColor;

    [Scene]
    InGameChargeSkillAutoCover _autoPlayCover;

    // Rushes in and settles from a little too small.
    protected readonly Func<float, float> _iconFrameTweenCurve = static t => 1 - MathF.Pow(1 - t, 5) + 0.04f * MathF.Sin(t * MathF.PI);
    protected bool _isPressed;
    readonly ReactiveProperty<bool> _isExecutable = new();
    ChargeSkillData? _chargeSkill;
    Routine? _look;
    bool _isInit;
    protected bool _isAuto,
        _isSealed;

    /// <summary>Whose skill it is; none for whoever stands in front.</summary>
    public InGameCharacter? Owner { get; set; }
    public SceneObject RootRectTr => Object;
    public ReactiveProperty<bool> IsExecutable => _isExecutable;
    SceneObject _canvasGroup => Object;
    protected object[] LookTargets => field ??= [_changeableElementsRoot, _icon, _btnFrameImage, _btnFrameImage.Object];

    /// <summary>From the top to the bottom.</summary>
    public static Color[] ResolveSkillIconColor(Attribute attribute) =>
        attribute switch
        {
            Attribute.DARK => [Color.Bytes(238, 136, 255), Color.Bytes(85, 85, 255)],
            Attribute.EARTH => [Color.Bytes(255, 136, 0), Color.Bytes(153, 102, 34)],
            Attribute.FIRE => [Color.Bytes(255, 170, 85), Color.Bytes(255, 34, 34)],
            Attribute.LIGHT => [Color.Bytes(255, 255, 221), Color.Bytes(255, 255, 34)],
            Attribute.WATER => [Color.Bytes(0, 255, 255), Color.Bytes(0, 153, 255)],
            Attribute.WIND => [Color.Bytes(136, 255, 221), Color.Bytes(0, 221, 102)],
            _ => [Color.White],
        };

    public static bool IsTweening(object[] targets) => Array.Exists(targets, Tween.Runs);

    public static void KillAllTween(object[] targets) => Array.ForEach(targets, Tween.Stop);

    public virtual void Show(ChargeSkillData chargeSkill)
    {
        var skill = chargeSkill.SkillData;
        Object.Active = true;
        _skillNameTxt.Text = skill.ShortName;
        HideFrame();
        _chargeSkill = chargeSkill;
        ShowColors(skill.Attribute, skill.Category);
        if (!IsExecutable.Value)
            _icon.Alpha = WaitingAlpha;
        _icon.Sprite = CommonUIFactory.Instance.GetSkillCategoryIcon(skill.Category);
        _icon.UseNativeSize();
        _canvasGroup.Alpha = 1;
        if (!_isInit)
            IsExecutable.Subscribe(isExecutable => OnChangeExecutable(isExecutable, isTween: true)).EndWith(this);
        else if (_look is not null)
            OnChangeExecutable(IsExecutable.Value, isTween: false); // hiding may have cut it off
        _isInit = true;
        IsExecutable.Value = chargeSkill.GetCooldownTime() < 1;
    }

    public void Hide() => Object.Active = false;

    /// <param name="time">Milliseconds. Shown rounded up: it must not look ready while a tap would be ignored.</param>
    public virtual void CoolDownTimeChanged(int time)
    {
        var seconds = (int)MathF.Ceiling(time / 1000f);
        _coolDownTimeText.Enabled = seconds > 0;
        if (seconds > 0)
            _coolDownTimeText.Write(seconds);
        IsExecutable.Value = seconds < 1;
    }

    // ---- ready or not

    public virtual void OnChangeExecutable(bool isExecutable, bool isTween)
    {
        if (!Object.ActiveInTree)
            return;
        _look?.Stop();
        _look = Run(isExecutable ? SetExecutable(isTween) : SetNotExecutable(isTween));
    }

    public virtual async Routine SetExecutable(bool isTween)
    {
        if (!isTween)
        {
            SetLook(iconAlpha: 1, Color.White, scale: 1);
            return;
        }
        await LookAtRest();
        _icon.FadeTo(1, 0.15f);
        _btnImage.ColorTo(Color.White, 0.15f);
        _changeableElementsRoot.ScaleTo(1, 0.2f, Ease.OutBack);
        FlashFrame(scale: 1);
    }

    /// <summary>A frame spins in from afar and fades.</summary>
    protected void FlashFrame(float scale)
    {
        var frame = _btnFrameImage.Object;
        _btnFrameImage.Alpha = 0;
        _btnFrameImage.Enabled = true;
        frame.Scale = new(5 * scale);
        _btnFrameImage.FadeTo(1, 1 / 60f);
        frame.ScaleTo(scale, 0.5f).Curve(_iconFrameTweenCurve);
        Tween.Value(-180, 720, 0.5f, angle => frame.Angle = angle, Ease.OutQuint).Tag(frame);
        _btnFrameImage.FadeTo(0, 0.3f).Delay(0.5f).OnDone(HideFrame);
    }

    public virtual async Routine SetNotExecutable(bool isTween)
    {
        if (!isTween)
        {
            SetLook(WaitingAlpha, WaitingColor, WaitingScale);
            return;
        }
        await LookAtRest();
        _icon.FadeTo(WaitingAlpha, 0.3f);
        _btnImage.ColorTo(WaitingColor, 0.3f);
        _changeableElementsRoot.ScaleTo(WaitingScale, 0.3f);
        HideFrame();
    }

    protected Wait LookAtRest() => Wait.Until(() => !IsTweening(LookTargets));

    void SetLook(float iconAlpha, Color face, float scale)
    {
        KillAllTween(LookTargets);
        Tween.Stop(_btnImage);
        _icon.Alpha = iconAlpha;
        _btnImage.Color = face;
        _changeableElementsRoot.Scale = new(scale);
        HideFrame();
    }

    protected void HideFrame()
    {
        _btnFrameImage.Alpha = 0;
        _btnFrameImage.Enabled = false;
    }

    public void OnExecuteOtherChargeSkill() => Run(WaitForIdleState());

    public async Routine WaitForIdleState()
    {
        if ((Owner ?? InGameView.World.GetMyActiveCharacter()).Live is not { } character)
            return;
        _canvasGroup.FadeTo(DimmedAlpha, 0.1f);
        await Wait.Until(() => character == null || character.ActionState == BattleActionState.IDLE);
        _canvasGroup.FadeTo(1, 0.1f);
    }

    // ---- locked

    protected bool IsUnlocked => !_isAuto && !_isSealed;

    public virtual void SetAutoMode(bool isAuto)
    {
        _isAuto = isAuto;
        _autoPlayCover.Object.Active = isAuto;
        SetChargeSkillButtonInteractable(IsUnlocked);
    }

    public virtual void SetChargeSeal(bool isChargeSeal)
    {
        _isSealed = isChargeSeal;
        ShowSeal(isChargeSeal, scale: 1);
        SetChargeSkillButtonInteractable(IsUnlocked);
    }

    public virtual void SetChargeSkillButtonInteractable(bool isInteractable) => SetInteractable(isInteractable);

    public void OnChangeIsFaint(bool isFaint)
    {
        if (isFaint)
            ShowColors(Attribute.NONE, SkillCategory.NONE);
        else if (_chargeSkill is not null)
            ShowColors(_chargeSkill.SkillData.Attribute, _chargeSkill.SkillData.Category);
    }

    protected void ShowSeal(bool isSealed, float scale)
    {
        var seal = _chargeSealImage;
        Tween.Stop(seal);
        var (goal, seconds, ease) = isSealed ? (1, 0.2f, Ease.InQuad) : (0, 0.15f, Ease.OutQuad);
        if (isSealed)
        {
            seal.Enabled = true;
            seal.Object.Scale = new(4 * scale);
        }
        new Sequence()
            .For(seal)
            .Then(seal.FadeTo(goal, seconds, ease))
            .With(seal.Object.ScaleTo(goal * scale, seconds, ease))
            .Then(() => seal.Enabled = isSealed);
    }

    void ShowColors(Attribute attribute, SkillCategory category)
    {
        _btnImage.Sprite = ControlShapes.ChargeFace(attribute, category);
        _skillIconColor.UpdateGradient(Gradient.DIRECTION.VERTICAL, ResolveSkillIconColor(attribute));
    }

    // ---- the pointer

    public virtual void SetDescriptionAction(Action showAction, Action hideAction)
    {
        foreach (var button in (GestureButtonBase[])[this, _autoPlayCover])
        {
            button.onLongTapStartAction += showAction;
            button.onLongTapAction += hideAction;
            button.onCancelLongTapAction += hideAction;
        }
    }

    public virtual void SetDragDescriptionAction(Action dragShow)
    {
        onEnterAction += dragShow;
        _autoPlayCover.onEnterAction += dragShow;
    }

    public void ShowTutorialArrow() => TutorialView.Instance?.SetDownArrow(CoordinateUtils.ViewportPointOf(RootRectTr), RootRectTr.Size);

    protected override void _OnPointerDown() => Press();

    // A mouse also comes in without a press.
    protected override void _OnPointerEnter()
    {
        if (Pointer.Down.Count > 0)
            Press();
    }

    protected override void _OnPointerExit() => Unpress();

    protected override void _OnPointerUp() => Unpress();

    // Let go over a neighbour, that one hears no release, and a mouse doesn't leave it either.
    protected override void OnFrame()
    {
        if (_isPressed && Pointer.Down.Count == 0)
            Unpress();
    }

    void Press()
    {
        if (_isPressed || !IsExecutable.Value || !IsInteractable())
            return;
        _isPressed = true;
        _changeableElementsRoot.ScaleTo(PressedScale, PressTime);
    }

    void Unpress()
    {
        if (!_isPressed)
            return;
        _isPressed = false;
        _changeableElementsRoot.ScaleTo(IsExecutable.Value ? 1 : WaitingScale, PressTime);
    }
}
