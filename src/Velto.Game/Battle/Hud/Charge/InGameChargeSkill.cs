namespace Velto;

/// <summary>One place in the fan of charge skills: has the active character use its skill of that number.</summary>
public class InGameChargeSkill : Component
{
    [Scene]
    protected Template<ChargeSkillButton> _chargeSkillButtonTemplate;
    protected ChargeSkillButton _chargeSkillButton = null!;
    protected bool _isExecutableChargeSkill;
    protected ISkillData? _chargeSkillData;
    bool _isCoolDownDue;

    public event Action? OnExecuteFireChargeSkill;

    public InGameChargeSkillSet? ChargeSkillSet { get; set; }
    public int ChargeSkillIndex { get; set; }

    protected virtual InGameCharacter? Fighter => InGameView.World.GetMyActiveCharacter().Live;

    protected override void OnWake()
    {
        _chargeSkillButton = _chargeSkillButtonTemplate.Create(Object);
        _chargeSkillButton.RootRectTr.Offset = default;
        _chargeSkillButton.onClickAction += ExecuteMyCharaChargeSkill;
        _chargeSkillButton.SetDescriptionAction(ShowDescription, HideDescription);
        _chargeSkillButton.SetDragDescriptionAction(ShowDescriptionOnDrag);
    }

    public void ChangeActiveBattleChara(ChargeSkillData? chargeSkill)
    {
        _isCoolDownDue = false;
        if (chargeSkill is null)
        {
            _chargeSkillButton.Hide();
            return;
        }
        _chargeSkillData = chargeSkill.SkillData;
        _chargeSkillButton.Show(chargeSkill);
        SetupDescription(_chargeSkillData.Description);
    }

    /// <param name="time">Milliseconds.</param>
    public void CoolDownTimeChanged(int time)
    {
        _isExecutableChargeSkill = time == 0;
        _isCoolDownDue &= _isExecutableChargeSkill;
        _chargeSkillButton.CoolDownTimeChanged(time);
    }

    public void SetIsAutoMode(bool isAuto) => _chargeSkillButton.SetAutoMode(isAuto);

    public void SetChargeSeal(bool isChargeSeal) => _chargeSkillButton.SetChargeSeal(isChargeSeal);

    public void OnChangeIsFaint(bool isFaint) => _chargeSkillButton.OnChangeIsFaint(isFaint);

    public virtual void ExecuteMyCharaChargeSkill()
    {
        if (_chargeSkillData is null)
        {
            Log.Error("実行しようとしているSkillDataがnullです");
            return;
        }
        if (!_isExecutableChargeSkill)
            return;
        // A double tap would use it twice.
        var isInUse = _isCoolDownDue && Fighter?.ActionState == BattleActionState.CHARGE_SKILL;
        if (isInUse)
            return;
        Fighter?.WaitingTaps.Add(this, PassOnTap);
    }

    bool PassOnTap() => !_isExecutableChargeSkill || !_chargeSkillButton.IsInteractable() || Use();

    /// <returns>False while the fighter can't obey: he still does something else, or his opponent has just fallen.</returns>
    protected virtual bool Use() =>
        Fighter?.RegisterChargeSkillAction(_chargeSkillData!, Fire, null, ChargeSkillIndex, isMyTrigger: true) != false;

    protected virtual void Fire()
    {
        OnFireChargeSkill();
        _isCoolDownDue = true;
        ChargeSkillSet.Live?.OnExecuteChargeSkill(ChargeSkillIndex);
    }

    public void OnFireChargeSkill() => OnExecuteFireChargeSkill?.Invoke();

    public void OnExecuteOtherChargeSkill()
    {
        if (IsActiveChargeSkill())
            _chargeSkillButton.OnExecuteOtherChargeSkill();
    }

    public bool IsActiveChargeSkill() => _chargeSkillButton.IsRunning;

    public SceneObject GetRootRectTransform() => _chargeSkillButton.RootRectTr;

    public void ShowTutorialArrow() => _chargeSkillButton.ShowTutorialArrow();

    public void SetupDescription(string text) => ChargeSkillSet.Live?.SetupDescription(text, ChargeSkillIndex);

    public void ShowDescription()
    {
        ChargeSkillSet.Live?.IsShowDescription = true;
        ChargeSkillSet.Live?.ShowDescription(ChargeSkillIndex);
    }

    public void HideDescription()
    {
        ChargeSkillSet.Live?.IsShowDescription = false;
        ChargeSkillSet.Live?.HideAllDescription();
    }

    public virtual void ShowDescriptionOnDrag()
    {
        if (ChargeSkillSet.Live is not { IsShowDescription: true } set)
            return;
        set.HideAllDescription();
        set.ShowDescription(ChargeSkillIndex);
    }
}
