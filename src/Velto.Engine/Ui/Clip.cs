namespace Velto;

/// <summary>Hides what lies below the object and outside its rectangle, or outside a shape.</summary>
public sealed class Clip : Component
{
    public Sprite? Shape { get; set; }

    /// <summary>The shape is whatever the graphic beside it draws.</summary>
    public bool FollowsGraphic { get; set; }

    /// <summary>Leaves a hole instead: shows only what lies outside. The pointer passes through the hole.</summary>
    public bool Inverted { get; set; }

    /// <summary>The next clip above, which holds as well. Kept by <see cref="DrawOrder"/>.</summary>
    public Clip? Outer { get; internal set; }

    internal FlatShape? Outline;
}
