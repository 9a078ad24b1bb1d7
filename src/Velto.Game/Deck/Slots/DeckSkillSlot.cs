namespace Velto;

/// <summary>One skill of a character: icon, name, level and cost, which is less for its specialty.</summary>
/// <remarks>It takes no drags of its own, which belong to a list that it may stand in.</remarks>
public class DeckSkillSlot : DeckSlot
{
    static readonly Color SPECIALTY_COLOR = VeltoConfig.ATTENTION_ORANGE_TEXT_COLOR,
        DEFAULT_COLOR = Color.White;

    [Scene]
    Label _levelText,
        _valueCaption;

    [Scene]
    SceneObject _frame;

    [Scene(Optional = true)]
    CellTargetingImage? _targetingImage;

    [Scene]
    Image _specialty,
        _value;

    [Scene]
    ActiveSkillValueLabel _skillValueLabel;

    protected IUserDeckActiveSkillSetData? _data;
    IDeckSkillSlotDelegate? _target;
    SkillIcon? _icon;

    public void Setup(IDeckSkillSlotDelegate? target, int slot)
    {
        _target = target;
        SlotIndex = slot;
        SetupButtonClickHandler();
        SetupButtonLongClickHandler();
        Button?.OnPointerEnterHandler = Enter;
        Button?.OnPointerExitHandler = Exit;
    }

    /// <summary>None leaves the look as it is.</summary>
    public virtual void UpdateData(IUserDeckActiveSkillSetData? skillSetData)
    {
        _data = skillSetData;
        if (skillSetData is not null)
            UpdateData(skillSetData.Skill, skillSetData.SpecialtySkillCutValue);
    }

    public void UpdateData(IUserWeaponSkillData? skill, int specialtySkillCutValue)
    {
        if (skill is null)
        {
            ClearData();
            return;
        }
        if (_icon.Live is { } icon)
            icon.UpdateIcon(skill.Attribute, skill.Category);
        else
        {
            _icon = CreateSkillIcon(skill);
            Button?.ResetDefaultColors(); // the icon answers a finger too
        }
        SetActive(_icon, true);
        SetText(_text, skill.Name);
        SetSkillLevel(skill.Level);
        SetActive(_value, true);
        var isChain = skill.SkillType == SkillType.CHAIN;
        _valueCaption.Text = I18nHelper.Get(isChain ? "KP" : "CT");
        if (isChain || skill.SkillType == SkillType.CHARGE)
            SetSpeciality(isChain ? skill.Kp : skill.CooldownTime, specialtySkillCutValue);
    }

    public void ClearData()
    {
        SetActive(_icon, false);
        SetActive(_value, false);
        SetActive(_specialty, false);
        SetTextColor(_text, DEFAULT_COLOR);
        SetText(_text, I18nHelper.Get("EMPTY_LABEL"));
        _levelText.Text = "";
    }

    public SkillIcon? CreateSkillIcon(IUserWeaponSkillData skill)
    {
        var factory = CommonUIFactory.Instance;
        return skill.SkillType switch
        {
            SkillType.CHARGE => factory.CreateChargeSkillIcon(
                skill.Category,
                skill.Attribute,
                ChargeSkillIcon.Size.SIZE_144,
                _thumbnailAnchor
            ),
            SkillType.CHAIN => factory.CreateChainSkillIcon(
                skill.Category,
                skill.Attribute,
                ChainSkillIcon.Size.SIZE_150,
                _thumbnailAnchor
            ),
            _ => null,
        };
    }

    public void SetSkillLevel(int level) => _levelText.Text = level < 2 ? "" : $"+{level - 1}";

    public void SetSpeciality(int originalValue, int specialtySkillCutValue)
    {
        var isCheaper = specialtySkillCutValue > 0;
        SetActive(_specialty, isCheaper);
        SetTextColor(_text, isCheaper ? SPECIALTY_COLOR : DEFAULT_COLOR);
        _skillValueLabel.UpdateData(originalValue - specialtySkillCutValue, isCheaper);
    }

    public SkillCategory GetSkillCategory() => _data?.Skill?.Category ?? SkillCategory.NONE;

    public void UpdateCurrent(bool enableCurrent)
    {
        if (enableCurrent)
            _targetingImage.Live?.HideAndShow(_frame);
        else
            _targetingImage.Live?.Hide();
    }

    public void SetActiveFrame(bool active) => _frame.Active = active;

    public void SetTextWidth(float width) => _text.Live?.Object.SetWidth(width);

    // ---- the pointer

    public override void OnTapSlot(int slotIndex) => _target?.OnTapSkillSlot(_data, slotIndex);

    public override void OnLongTapSlot(int slotIndex) => _target?.OnLongTapSkillSlot(_data, slotIndex);

    void Enter()
    {
        if (GetSkillCategory() != SkillCategory.NONE)
            _target?.OnTapEnter(_data, SlotIndex);
    }

    void Exit() => _target?.OnTapExit(SlotIndex);
}
