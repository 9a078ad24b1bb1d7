namespace Velto;

/// <summary>A chain skill in its gear: icon, name, level and cost.</summary>
[Spare]
public class ChainSkillCell : Component
{
    [Scene(Optional = true)]
    Label? _gearNameTxt;

    [Scene]
    SceneObject _iconAnchor;

    [Scene]
    Image _normalAttackIcon;

    [Scene]
    Label _kpTxt,
        _nameTxt,
        _plusTxt;
    readonly Sprite _physicalAttackSprite = Sprite.Named("skill_physical_attack"),
        _magicAttackSprite = Sprite.Named("skill_magic_attack");
    ChainSkillIcon? _icon;

    public ChainSkillIcon Icon =>
        _icon.Live
        ?? (
            _icon = CommonUIFactory.Instance.CreateChainSkillIcon(
                SkillCategory.NONE,
                Attribute.ALL,
                ChainSkillIcon.Size.SIZE_108,
                _iconAnchor
            )
        );

    public void SetGear(int gear) => _gearNameTxt.Live?.Text = I18nHelper.Get($"GEAR_{gear}");

    public virtual void UpdateChainSetGearData(IUserDeckChainSetGearData? data)
    {
        UpdateWeaponSkillData(data?.Skill);
        if (data?.Skill is not { } skill)
            return;
        _kpTxt.Text =
            data.SpecialtySkillCutValue < 1
                ? I18nHelper.Get("KP_NORMAL_LABEL", skill.Kp)
                : I18nHelper.Get("KP_RECOMMEND_LABEL", skill.Kp - data.SpecialtySkillCutValue);
    }

    public void UpdateWeaponSkillData(IUserWeaponSkillData? data)
    {
        if (data is null)
        {
            _normalAttackIcon.Object.Active = Icon.Object.Active = false;
            _kpTxt.Text = _nameTxt.Text = I18nHelper.Get("EMPTY_LABEL");
            SetLevel(0);
            return;
        }
        var normal =
            data.SkillId == VeltoCommonSetting.skill.DEFAULT_PHYSICAL_SKILL_ID ? _physicalAttackSprite
            : data.SkillId == VeltoCommonSetting.skill.DEFAULT_MAGIC_SKILL_ID ? _magicAttackSprite
            : null;
        _normalAttackIcon.Object.Active = normal != null;
        Icon.Object.Active = normal == null;
        if (normal != null)
            _normalAttackIcon.Sprite = normal;
        else
            Icon.UpdateIcon(data.Attribute, data.Category);
        _nameTxt.Text = data.Name;
        SetLevel(data.Level);
    }

    public void SetLevel(int lv) => _plusTxt.Text = lv == 0 ? "" : $"+{lv}";
}
