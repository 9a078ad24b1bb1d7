namespace Velto;

/// <summary>The skill category that somebody is best at.</summary>
public class SpecialityIcon : CommonUIBase
{
    [Scene]
    protected Image _icon;

    [Scene(Optional = true)]
    protected Image? _bg;
    readonly SkillCategoryIconReference _iconRef = SkillCategoryIconReference.Default;
    SkillCategory _category;

    public virtual void UpdateIcon(SkillCategory category)
    {
        _category = category;
        _bg.Live?.Enabled = category != SkillCategory.NONE;
        _icon.Sprite = _iconRef.ResolveContentIcon(category);
    }
}
