namespace Velto;

/// <summary>A skill's icon, framed when the character uses the skill.</summary>
public abstract class ResultCurrentSkillBase : Component
{
    [Scene]
    protected SceneObject _iconAnchor;

    [Scene]
    Image _frame;
    SkillIcon? _icon;

    public void Setup(IUserWeaponSkillData skillData, bool isEquipped)
    {
        _icon = _icon.Live ?? CreateIcon(skillData);
        _frame.Enabled = isEquipped;
    }

    protected abstract SkillIcon CreateIcon(IUserWeaponSkillData skill);
}
