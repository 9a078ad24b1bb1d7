namespace Velto;

/// <summary>A charge skill in its gear: icon, name, level and how long it rests.</summary>
[Spare]
public class ChargeSkillCell : Component
{
    [Scene]
    Image _empty;

    [Scene]
    SceneObject _iconAnchor;

    [Scene]
    Label _ctTxt,
        _skillNameTxt,
        _plusTxt;
    ChargeSkillIcon? _icon;

    public ChargeSkillIcon Icon =>
        _icon.Live
        ?? (
            _icon = CommonUIFactory.Instance.CreateChargeSkillIcon(
                SkillCategory.NONE,
                Attribute.ALL,
                ChargeSkillIcon.Size.SIZE_102,
                _iconAnchor
            )
        );

    public virtual void UpdateChargeSetGearData(IUserDeckChargeSetGearData? data)
    {
        UpdateWeaponSkillData(data?.Skill);
        if (data?.Skill is not { } skill)
            return;
        _ctTxt.Text =
            data.SpecialtySkillCutValue < 1
                ? I18nHelper.Get("CT_NORMAL_LABEL", skill.CooldownTime)
                : I18nHelper.Get("CT_RECOMMEND_LABEL", skill.CooldownTime - data.SpecialtySkillCutValue);
    }

    public void UpdateWeaponSkillData(IUserWeaponSkillData? data)
    {
        _empty.Object.Active = data is null;
        Icon.Object.Active = data is not null;
        _skillNameTxt.Text = data?.Name ?? I18nHelper.Get("EMPTY_LABEL");
        SetLevel(data?.Level ?? 0);
        if (data is null)
            _ctTxt.Text = I18nHelper.Get("CT_EMPTY_LABEL");
        else
            Icon.UpdateIcon(data.Attribute, data.Category);
    }

    public void SetLevel(int lv) => _plusTxt.Text = lv <= 1 ? "" : $"+{lv}";
}
