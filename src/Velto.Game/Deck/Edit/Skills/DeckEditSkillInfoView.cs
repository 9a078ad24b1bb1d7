namespace Velto;

/// <summary>One line about the skill in the chosen slot.</summary>
public class DeckEditSkillInfoView : Component
{
    const float SCROLL_DELAY = 3;

    static CommonUIFactory Factory => CommonUIFactory.Instance;

    [Scene]
    VeltoMarqueeText _marqueeText;

    [Scene]
    SceneObject _iconContainer,
        _valueTextContainer,
        _cheaper;

    [Scene]
    ActiveSkillValueLabel _skillValueLabel;

    [Scene]
    Label _valueText,
        _hint;

    ChargeSkillIcon? _chargeSkillIcon;
    ChainSkillIcon? _chainSkillIcon;

    public void UpdateData(IUserDeckActiveSkillSetData? skill) => UpdateData(skill?.Skill, skill?.SpecialtySkillCutValue ?? 0);

    public void UpdateData(IUserWeaponSkillData? skill, int specialtySkillCutValue)
    {
        if (skill is null)
        {
            ClearData();
            return;
        }
        ShowParts(true);
        _marqueeText.SetText('\u3000' + skill.Description.ReplaceLineEndings(" "), SCROLL_DELAY);
        UpdateText(skill);
        _skillValueLabel.UpdateData(skill, specialtySkillCutValue);
        _cheaper.Active = specialtySkillCutValue > 0;
        UpdateIcon(skill);
    }

    public void ClearData() => ShowParts(false);

    void ShowParts(bool hasSkill)
    {
        _marqueeText.SetActive(hasSkill);
        _iconContainer.Active = hasSkill;
        _valueTextContainer.Active = hasSkill;
        _hint.SetActive(!hasSkill);
    }

    /// <summary>What it costs anybody; beside it stands what it costs a specialist.</summary>
    public void UpdateText(ISkillData skill)
    {
        if (skill.SkillType == SkillType.CHARGE)
            _valueText.Text = $"{I18nHelper.Get("CT")} {skill.CooldownTime}";
        else if (skill.SkillType == SkillType.CHAIN)
            _valueText.Text = $"{I18nHelper.Get("KP")} {skill.Kp}";
    }

    public void UpdateIcon(ISkillData skill)
    {
        if (skill.SkillType == SkillType.CHARGE)
            UpdateChargeSkillIcon(skill);
        else if (skill.SkillType == SkillType.CHAIN)
            UpdateChainSkillIcon(skill);
    }

    public void UpdateChargeSkillIcon(ISkillData skill)
    {
        if (_chargeSkillIcon.Live is { } icon)
            icon.UpdateIcon(skill.Attribute, skill.Category);
        else
            _chargeSkillIcon = Factory.CreateChargeSkillIcon(skill.Category, skill.Attribute, ChargeSkillIcon.Size.SIZE_72, _iconContainer);
    }

    public void UpdateChainSkillIcon(ISkillData skill)
    {
        if (_chainSkillIcon.Live is { } icon)
            icon.UpdateIcon(skill.Attribute, skill.Category);
        else
            _chainSkillIcon = Factory.CreateChainSkillIcon(skill.Category, skill.Attribute, ChainSkillIcon.Size.SIZE_72, _iconContainer);
    }
}
