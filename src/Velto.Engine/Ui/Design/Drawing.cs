namespace Velto;

/// <summary>How code draws a sprite. It is drawn when it is first shown, in the pixels of the window.</summary>
public sealed class Drawing
{
    public required string Name { get; init; }

    /// <summary>The size that it is made for.</summary>
    public required Vector2 Size { get; init; }

    /// <summary>Draws it in a size; what lies outside, up to <see cref="Margin"/>, is kept as well.</summary>
    public required Action<Pen, Vector2> Draw { get; init; }

    /// <summary>For shadows and thick rims around the shape.</summary>
    public float Margin { get; init; } = 2;

    /// <summary>Parts that stay unstretched when it becomes wider or higher.</summary>
    public Edges Border { get; init; }

    /// <summary>Such a part at both sides that grows with the height.</summary>
    public float BorderOfHeight { get; init; }

    /// <summary>Drawn anew for each height, because the height decides the look: buttons, gauges, icons. Only the width is stretched, or nothing.</summary>
    public bool FollowsHeight { get; init; }

    /// <summary>Colours laid over the whole height; the drawing itself is white where they show.</summary>
    public Ink? Tint { get; init; }

    /// <summary>Drawn over it in its own colours: rims and corners.</summary>
    public Drawing? Over { get; init; }

    internal bool IsSliced => Border != default || BorderOfHeight > 0;

    internal Edges BorderAt(float height) =>
        Border with
        {
            Left = Border.Left + BorderOfHeight * height,
            Right = Border.Right + BorderOfHeight * height,
        };
}
