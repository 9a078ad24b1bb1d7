namespace Velto;

public readonly record struct Rect(float Left, float Bottom, float Width, float Height)
{
    public float Right => Left + Width;
    public float Top => Bottom + Height;

    public bool Contains(Vector2 p) => p.X >= Left && p.X <= Right && p.Y >= Bottom && p.Y <= Top;
}

/// <summary>Space inside the edges: left, top, right, bottom.</summary>
public readonly record struct Edges(float Left, float Top, float Right, float Bottom)
{
    public static implicit operator Edges(float all) => new(all, all, all, all);
}
