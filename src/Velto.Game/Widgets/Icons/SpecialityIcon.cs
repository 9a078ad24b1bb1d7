namespace Velto;

/// <summary>The skill category that somebody is best at.</summary>
public class SpecialityIcon : CommonUIBase
{
    [Scene]
    protected Image _icon;

    [Scene(Optional = true)]
    protected Image? _bg;
    readonly SkillCategoryIconReference _iconRef = SkillCategoryIconReference.Default;

    public virtual void UpdateIcon(SkillCategory category)
    {
        _bg.Live?.Enabled = category != SkillCategory.NONE;
        _icon.Sprite = _iconRef.ResolveContentIcon(category);
    }
}
