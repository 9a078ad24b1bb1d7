namespace Velto;

/// <summary>A charge skill's button in the labyrinth: dark with its seconds while it cools down, and blinking while it waits for its turn.</summary>
public class LabyrinthChargeSkillButton : ChargeSkillButton
{
    const float SEAL_SCALE = 0.7f,
        NAME_ANGLE = 30;
    const int LAST_SECONDS = 10;
    static readonly Color TIMER_TEXT_COLOR_20 = Color.Bytes(128, 128, 128, 128),
        TIMER_TEXT_COLOR_10 = Color.White;
    static readonly Vector3 NAME_PLACE = new(19.6f, -53.4f, 0);

    [Scene]
    Image _buttonCover,
        _coolDownTimeImage;

    [Scene]
    SceneObject _buttonCoverRoot;

    readonly Color _reservedColor = Color.White;
    bool _isDead;
    float _maxCoolDownTime;

    public event Action? onLabyrinthLongTapStartAction;

    public SceneObject SkillNameRectTr => _skillNameTxt.Object;
    object[] LookTargets => field ??= [_changeableElementsRoot, _icon, _btnFrameImage, _btnFrameImage.Object];

    // ---- waiting for its turn

    public void OnLabyrinthChargeSkillBtnClicked()
    {
        if (_isDead)
            return;
        _buttonCover.Alpha = 0;
        _buttonCoverRoot.Active = true;
        _buttonCover.FadeTo(0.7f, 0.1f).Repeat(back: true);
    }

    public void OnFireChargeSkill()
    {
        Tween.Finish(_buttonCover);
        _buttonCover.Alpha = 0;
    }

    // ---- locked

    public void OnChangeCharacterIsDead(bool isDead)
    {
        _isDead = isDead;
        SetChargeSkillButtonInteractable(true);
        if (isDead)
            Tween.Stop(_buttonCover);
        else
            _buttonCover.Color = _reservedColor with { A = 0 };
    }

    public override void SetAutoMode(bool isAuto) => SetChargeSkillButtonInteractable(!isAuto);

    public override void SetChargeSeal(bool isChargeSeal)
    {
        ShowSeal(isChargeSeal);
        SetChargeSkillButtonInteractable(!isChargeSeal);
    }

    public override void SetChargeSkillButtonInteractable(bool isInteractable) => SetInteractable(isInteractable && !_isDead);

    // ---- ready or not

    public override void Show(ChargeSkillData chargeSkill)
    {
        _maxCoolDownTime = chargeSkill.SkillData.CooldownTime;
        Cover(chargeSkill.GetCooldownTime() >= 1);
        base.Show(chargeSkill);
    }

    void Cover(bool isCovered)
    {
        _coolDownTimeImage.Fill = isCovered ? 1 : 0;
        _coolDownTimeImage.Enabled = isCovered;
    }

    public override void CoolDownTimeChanged(int time)
    {
        if (_maxCoolDownTime <= 0)
        {
            if (!IsExecutable.Value)
                IsExecutable.Value = true;
            return;
        }
        var seconds = (int)MathF.Ceiling(time / 1000f);
        Cover(seconds > 0);
        _coolDownTimeText.Enabled = seconds > 0;
        if (seconds > 0)
        {
            _coolDownTimeText.Write(seconds);
            _coolDownTimeText.Color = seconds <= LAST_SECONDS ? TIMER_TEXT_COLOR_10 : TIMER_TEXT_COLOR_20;
        }
        IsExecutable.Value = seconds <= 0;
    }

    public override void OnChangeExecutable(bool isExecutable, bool isTween)
    {
        base.OnChangeExecutable(isExecutable, isTween);
        var grey = isExecutable ? 1 : 0.5f;
        _skillNameTxt.Color = new(grey, grey, grey, _skillNameTxt.Color.A);
    }

    public override async Routine SetExecutable(bool isTween)
    {
        var frame = _btnFrameImage.Object;
        if (!isTween || _isDead)
        {
            KillAllTween(LookTargets);
            _icon.Alpha = 1;
            _btnFrameImage.Enabled = false;
            return;
        }
        await Wait.Until(() => !IsTweening(LookTargets));
        _icon.Alpha = 1;
        _btnFrameImage.Alpha = 0;
        _btnFrameImage.Enabled = true;
        frame.Scale = new(5);
        _btnFrameImage.FadeTo(1, 1 / 60f);
        frame.ScaleTo(1, 0.5f).Curve(_iconFrameTweenCurve);
        Tween.Value(-180, 720, 0.5f, angle => frame.Angle = angle, Ease.OutQuint).Tag(frame);
        _btnFrameImage.FadeTo(0, 0.3f).Delay(0.5f).OnDone(() => _btnFrameImage.Enabled = false);
    }

    public override async Routine SetNotExecutable(bool isTween)
    {
        if (isTween)
            await Wait.Until(() => !IsTweening(LookTargets));
        else
            KillAllTween(LookTargets);
        _btnFrameImage.Alpha = 0;
        _btnFrameImage.Enabled = false;
    }

    // ---- the pointer

    /// <summary>Also what can't be used now can be read about.</summary>
    public override void ExecuteLongTapStart() => onLabyrinthLongTapStartAction.SafeInvoke();

    public override void SetDescriptionAction(Action showAction, Action hideAction)
    {
        onLabyrinthLongTapStartAction += showAction;
        onLongTapAction += hideAction;
        onCancelLongTapAction += hideAction;
    }

    public override void SetDragDescriptionAction(Action dragShow) => onEnterAction += dragShow;

    // ---- the name, which lies slanted over the neighbours

    public void SetPartsParent(SceneObject parent)
    {
        if (SkillNameRectTr.Parent != parent)
            SkillNameRectTr.MoveUnder(parent);
        SetPartsPosition();
        HideSkillName();
    }

    public void SetPartsPosition()
    {
        // As if it had its full size: while it grows, the name is already in its place.
        var slot = Object.Parent!;
        SkillNameRectTr.WorldPosition = slot.Parent!.ToWorld(slot.Position + NAME_PLACE * InGameLabyrinthChargeSkillSet.SCALE);
        SkillNameRectTr.Angle = NAME_ANGLE;
    }

    public void ShowSkillName()
    {
        SetPartsPosition();
        _skillNameTxt.Enabled = true;
    }

    public void HideSkillName() => _skillNameTxt.Enabled = false;
}
