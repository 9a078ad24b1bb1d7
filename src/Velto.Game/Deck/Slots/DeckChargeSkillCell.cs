namespace Velto;

/// <summary>The small icon of a charge skill.</summary>
public class DeckChargeSkillCell : Component
{
    [Scene]
    SceneObject _iconAnchor;

    [Scene]
    Image _frameIcon;

    ChargeSkillIcon? _icon;

    public void Setup(ChargeSkillIcon.Size iconSize)
    {
        if (_icon == null)
            _icon = CommonUIFactory.Instance.CreateChargeSkillIcon(SkillCategory.NONE, Attribute.ALL, iconSize, _iconAnchor);
    }

    public void UpdateData(IUserWeaponSkillData? skillData)
    {
        _icon.SetActive(skillData is not null);
        if (skillData is not null)
            _icon.Live?.UpdateIcon(skillData.Attribute, skillData.Category);
    }

    public void SetFrame(bool isVisible) => _frameIcon.SetActive(isVisible);
}
