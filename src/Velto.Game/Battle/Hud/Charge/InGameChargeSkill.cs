namespace Velto;

/// <summary>One place in the fan of charge skills: has the active character use its skill of that number.</summary>
public class InGameChargeSkill : Component
{
    [Scene]
    protected Template<ChargeSkillButton> _chargeSkillButtonTemplate;
    protected ChargeSkillButton _chargeSkillButton = null!;
    protected bool _isExecutableChargeSkill;
    protected ISkillData? _chargeSkillData;

    public event Action? OnExecuteFireChargeSkill;

    public InGameChargeSkillSet? ChargeSkillSet { get; set; }
    public int ChargeSkillIndex { get; set; }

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
        _chargeSkillButton.CoolDownTimeChanged(time);
    }

    public void SetIsAutoMode(bool isAuto) => _chargeSkillButton.SetAutoMode(isAuto);

    public void SetChargeSeal(bool isChargeSeal) => _chargeSkillButton.SetChargeSeal(isChargeSeal);

    public void OnChangeIsFaint(bool isFaint) => _chargeSkillButton.OnChangeIsFaint(isFaint);

    public virtual void ExecuteMyCharaChargeSkill()
    {
        if (_chargeSkillData is null)
            Log.Error("実行しようとしているSkillDataがnullです");
        else if (_isExecutableChargeSkill && InGameView.World.GetMyActiveCharacter().Live is { } character)
            character.RegisterChargeSkillAction(_chargeSkillData, Fire, null, ChargeSkillIndex, isMyTrigger: true);
    }

    public void OnFireChargeSkill() => OnExecuteFireChargeSkill.SafeInvoke();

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

    void Fire()
    {
        OnFireChargeSkill();
        ChargeSkillSet.Live?.OnExecuteChargeSkill(ChargeSkillIndex);
    }
}
