namespace Velto;

/// <summary>Explains a skill while a finger rests on it.</summary>
public class ActiveSkillDescriptionPopup : Component
{
    [Scene]
    Label _skillName,
        _skillDesc;

    [Scene]
    SceneObject _skillIconContainer;

    [Scene]
    ActiveSkillValueLabel _chainSkillValueLabel,
        _chargeSkillValueLabel;

    [Scene]
    Label _valueCaption;
    ChargeSkillIcon? _chargeIcon;
    ChainSkillIcon? _chainIcon;

    public void Setup(ChargeSkillIcon.Size chargeSize, ChainSkillIcon.Size chainSize)
    {
        if (_chargeIcon.Live is null)
            _chargeIcon = CommonUIFactory.Instance.CreateChargeSkillIcon(
                SkillCategory.NONE,
                Attribute.ALL,
                chargeSize,
                _skillIconContainer
            );
        if (_chainIcon.Live is null)
            _chainIcon = CommonUIFactory.Instance.CreateChainSkillIcon(SkillCategory.NONE, Attribute.ALL, chainSize, _skillIconContainer);
        _chargeIcon!.Object.Active = _chainIcon!.Object.Active = false;
        Hide();
    }

    public void Show() => Object.Active = true;

    public void Hide() => Object.Active = false;

    public void UpdateData(IUserDeckActiveSkillSetData? data)
    {
        if (data is not null)
            UpdateData(data.Skill, data.SpecialtySkillCutValue);
    }

    public void UpdateData(IUserWeaponSkillData? skill, int cut)
    {
        if (skill is null)
            return;
        _skillName.Text = skill.NameWithLevel;
        _skillDesc.Text = skill.Description;
        if (skill.SkillType is not (SkillType.CHAIN or SkillType.CHARGE))
            return;
        var isChain = skill.SkillType == SkillType.CHAIN;
        _chainSkillValueLabel.Object.Active = isChain;
        _chargeSkillValueLabel.Object.Active = !isChain;
        _chainIcon.Live?.Object.Active = isChain;
        _chargeIcon.Live?.Object.Active = !isChain;
        SkillIcon? icon = isChain ? _chainIcon : _chargeIcon;
        icon.Live?.UpdateIcon(skill.Attribute, skill.Category);
        _valueCaption.Text = I18nHelper.Get(isChain ? "KP" : "CT");
        (isChain ? _chainSkillValueLabel : _chargeSkillValueLabel).UpdateData(skill, cut);
    }
}
