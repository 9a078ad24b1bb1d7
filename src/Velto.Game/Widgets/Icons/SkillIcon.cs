namespace Velto;

/// <summary>A skill's category in the frame of its attribute.</summary>
public abstract class SkillIcon : CommonUIBase
{
    [Scene]
    protected Image _frame,
        _icon;

    public virtual void UpdateIcon(Attribute attr, SkillCategory category) { }

    internal static Sprite FrameOf(string kind, Attribute attr) => Sprite.Named($"{kind}_frame_{GameShapes.NameOf(attr)}");
}
