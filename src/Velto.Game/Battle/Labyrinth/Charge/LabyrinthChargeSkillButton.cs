namespace Velto;

/// <summary>A charge skill's button in the labyrinth: dark with its seconds while it cools down, and blinking while it waits for its turn.</summary>
public class LabyrinthChargeSkillButton : ChargeSkillButton
{
    const float SCALE = InGameLabyrinthChargeSkillSet.SCALE,
        NAME_ANGLE = 30,
        COVERED_ICON_ALPHA = 0.15f;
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

    /// <summary>What grows beyond the button lies over its neighbours.</summary>
    SceneObject[] _changeParentTargets => field ??= [_btnFrameImage.Object, _chargeSealImage.Object];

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
        SetChargeSkillButtonInteractable(IsUnlocked);
        if (isDead)
            Tween.Stop(_buttonCover);
        else
            _buttonCover.Color = _reservedColor with { A = 0 };
    }

    public override void SetAutoMode(bool isAuto)
    {
        _isAuto = isAuto;
        SetChargeSkillButtonInteractable(IsUnlocked);
    }

    public override void SetChargeSeal(bool isChargeSeal)
    {
        _isSealed = isChargeSeal;
        // It lies outside the button, so it would also be seen in a place without a skill.
        ShowSeal(isChargeSeal && IsRunning, SCALE);
        SetChargeSkillButtonInteractable(IsUnlocked);
    }

    public override void SetChargeSkillButtonInteractable(bool isInteractable) => SetInteractable(isInteractable && !_isDead);

    // ---- ready or not

    public override void Show(ChargeSkillData chargeSkill)
    {
        _maxCoolDownTime = chargeSkill.SkillData.CooldownTime;
        base.Show(chargeSkill);
        Cover(chargeSkill.GetCooldownTime() >= 1);
    }

    void Cover(bool isCovered)
    {
        _coolDownTimeImage.Fill = isCovered ? 1 : 0;
        _coolDownTimeImage.Enabled = isCovered;
        // The seconds stand in its place.
        _icon.Alpha = isCovered ? COVERED_ICON_ALPHA : 1;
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
        if (isTween && !_isDead)
        {
            await LookAtRest();
            _icon.Alpha = 1;
            FlashFrame(SCALE);
            return;
        }
        KillAllTween(LookTargets);
        _icon.Alpha = 1;
        HideFrame();
    }

    public override async Routine SetNotExecutable(bool isTween)
    {
        if (isTween)
            await LookAtRest();
        else
            KillAllTween(LookTargets);
        HideFrame();
    }

    // ---- the pointer

    /// <summary>Also what can't be used now can be read about.</summary>
    protected override bool TakesLongTaps => true;

    public override void ExecuteLongTapStart() => onLabyrinthLongTapStartAction?.Invoke();

    public override void SetDescriptionAction(Action showAction, Action hideAction)
    {
        onLabyrinthLongTapStartAction += showAction;
        onLongTapAction += hideAction;
        onCancelLongTapAction += hideAction;
    }

    public override void SetDragDescriptionAction(Action dragShow) => onEnterAction += dragShow;

    // ---- what lies over the neighbours: the name, slanted, and the loose parts

    public void SetSkillNameParent(SceneObject parent)
    {
        Move(SkillNameRectTr, parent);
        SetPartsPosition();
        HideSkillName();
    }

    public void SetPartsParent(SceneObject parent)
    {
        foreach (var part in _changeParentTargets)
            Move(part, parent);
        SetPartsPosition();
    }

    // The slot has no size yet, which would stay with the part.
    static void Move(SceneObject part, SceneObject parent)
    {
        part.Parent = parent;
        part.Scale = Vector3.One;
    }

    public void SetPartsPosition()
    {
        // As if it had its full size: while it grows, they are already in their places.
        var slot = Object.Parent!;
        var row = slot.Parent!;
        foreach (var part in _changeParentTargets)
            part.WorldPosition = row.ToWorld(slot.Position);
        SkillNameRectTr.WorldPosition = row.ToWorld(slot.Position + NAME_PLACE * SCALE);
        SkillNameRectTr.Angle = NAME_ANGLE;
    }

    public void ShowSkillName()
    {
        SetPartsPosition();
        _skillNameTxt.Enabled = true;
    }

    public void HideSkillName() => _skillNameTxt.Enabled = false;
}
