namespace Velto;

/// <summary>Keeps a picture inside the frame of its parent, whose upper left and lower right corners are cut.</summary>
public sealed class CutCorners : Component, IShapeEffect
{
    [ThreadStatic]
    static List<ShapeBuilder.Corner>? _kept,
        _rest;

    /// <summary>How much of the two corners is missing.</summary>
    public float Cut
    {
        get;
        set
        {
            field = value;
            Redraw();
        }
    } = 24;

    /// <summary>From the parent's edge to the picture.</summary>
    public float Edge
    {
        get;
        set
        {
            field = value;
            Redraw();
        }
    }

    void Redraw()
    {
        if (IsAwake)
            Object.Get<Graphic>()?.Redraw();
    }

    public void Change(ShapeBuilder shape)
    {
        if (shape.Corners.Length != 4 || Object.Parent is not { } parent)
            return;
        var low = -parent.Pivot * parent.Size + new Vector2(Edge);
        var high = low + parent.Size - new Vector2(Edge * 2);
        var slope = new Vector2(1, -1) / MathF.Sqrt(2);
        var kept = _kept ??= [];
        var rest = _rest ??= [];
        kept.Clear();
        foreach (var corner in shape.Corners)
            kept.Add(corner);

        Keep(new(1, 0), low);
        Keep(new(-1, 0), high);
        Keep(new(0, 1), low);
        Keep(new(0, -1), high);
        Keep(slope, new(low.X, high.Y - Cut));
        Keep(-slope, new(high.X, low.Y + Cut));
        shape.Reduce(0);
        for (var i = 2; i < kept.Count; i++)
            shape.Triangle(kept[0], kept[i - 1], kept[i]);

        // What lies on that side of a line through the point.
        void Keep(Vector2 side, Vector2 point)
        {
            point -= new Vector2(Object.Position.X, Object.Position.Y);
            rest.Clear();
            for (var i = 0; i < kept.Count; i++)
            {
                var a = kept[i];
                var b = kept[(i + 1) % kept.Count];
                var from = Vector2.Dot(a.At - point, side);
                var to = Vector2.Dot(b.At - point, side);
                if (from >= 0)
                    rest.Add(a);
                if (from >= 0 == to >= 0)
                    continue;
                var t = from / (from - to);
                rest.Add(new(Vector2.Lerp(a.At, b.At, t), Vector2.Lerp(a.Uv, b.Uv, t), Color.Mix(a.Color, b.Color, t)));
            }
            (kept, rest) = (rest, kept);
        }
    }
}
