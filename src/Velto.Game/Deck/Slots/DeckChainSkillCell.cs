namespace Velto;

/// <summary>The small icon of a chain skill, or the picture of a plain attack.</summary>
public class DeckChainSkillCell : Component
{
    [Scene]
    SceneObject _iconAnchor;

    [Scene]
    Sprite _physicalAttackSprite,
        _magicAttackSprite;

    [Scene]
    Image _normalAttackIcon,
        _frameIcon;

    ChainSkillIcon? _icon;

    public void Setup(ChainSkillIcon.Size iconSize)
    {
        if (_icon == null)
            _icon = CommonUIFactory.Instance.CreateChainSkillIcon(SkillCategory.NONE, Attribute.ALL, iconSize, _iconAnchor);
    }

    public void UpdateData(IUserWeaponSkillData? skillData)
    {
        _icon.SetActive(skillData is not null);
        if (skillData is not null)
            _icon.Live?.UpdateIcon(skillData.Attribute, skillData.Category);
    }

    /// <summary>Covers the icon only for the two plain attacks.</summary>
    public void SetDefaultIcon(string? skillId)
    {
        _normalAttackIcon.SetActive(DefaultAttacks.Contains(skillId));
        _normalAttackIcon.Sprite = DefaultAttacks.IsMagic(skillId) ? _magicAttackSprite : _physicalAttackSprite;
    }

    /// <summary>A plain attack comes from no weapon, so it isn't shown at all.</summary>
    public void UpdateDataWeaponSkillSlot(IUserWeaponSkillData? skillData)
    {
        Object.Active = skillData is not null && !DefaultAttacks.Contains(skillData.SkillId);
        if (Object.Active)
            UpdateData(skillData);
    }

    public void SetFrame(bool isVisible) => _frameIcon.SetActive(isVisible);
}
