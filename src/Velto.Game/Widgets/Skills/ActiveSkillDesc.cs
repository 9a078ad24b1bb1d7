namespace Velto;

/// <summary>One active skill of a weapon: its icon and its name.</summary>
public class ActiveSkillDesc : Component, IPress, IHover
{
    [Scene]
    SceneObject _iconAnchor;

    [Scene]
    Label _name;
    ChainSkillIcon? _chainIcon;
    ChargeSkillIcon? _chargeIcon;
    IUserWeaponSkillData? _data;
    IActiveSkillDescDelegate? _target;

    public void Setup(IUserWeaponSkillData? skill, IActiveSkillDescDelegate? owner, bool hasName = true)
    {
        _name.SetActive(hasName);
        if (skill is null)
            return;
        _data = skill;
        _target = owner;
        Setup(skill.SkillType, skill.Category, skill.Attribute, skill.NameWithLevel);
    }

    public void Setup(SkillType type, SkillCategory category, Attribute attribute, string name)
    {
        _name.Text = name;
        if (type is not (SkillType.CHARGE or SkillType.CHAIN))
            return;
        if (type == SkillType.CHARGE)
        {
            if (_chargeIcon.Live is { } known)
                known.UpdateIcon(attribute, category);
            else
                _chargeIcon = CommonUIFactory.Instance.CreateChargeSkillIcon(
                    category,
                    attribute,
                    ChargeSkillIcon.Size.SIZE_72,
                    _iconAnchor
                );
        }
        else
        {
            if (_chainIcon.Live is { } known)
                known.UpdateIcon(attribute, category);
            else
                _chainIcon = CommonUIFactory.Instance.CreateChainSkillIcon(category, attribute, ChainSkillIcon.Size.SIZE_72, _iconAnchor);
        }
        _chargeIcon.Live?.Object.Active = type == SkillType.CHARGE;
        _chainIcon.Live?.Object.Active = type == SkillType.CHAIN;
    }

    void Enter()
    {
        if (_data is { } data)
            _target?.OnTapEnter(data);
    }

    public void OnPointerDown(PointerEvent e) => Enter();

    public void OnPointerUp(PointerEvent e) => _target?.OnTapExit();

    public void OnPointerEnter(PointerEvent e) => Enter();

    public void OnPointerExit(PointerEvent e) => _target?.OnTapExit();
}
