namespace Velto;

/// <summary>Lays two or three colours over the graphic beside it.</summary>
public class Gradient : Component, IShapeEffect
{
    public enum DIRECTION
    {
        VERTICAL,
        HORIZONTAL,
        TILT,
    }

    DIRECTION _direction;
    Color[] _colorArray = [];

    public Color[] Colors => _colorArray;

    public static Gradient Get(SceneObject go) => go.GetOrAdd<Gradient>();

    public void UpdateGradient(DIRECTION dir, Color[] colors)
    {
        _direction = dir;
        _colorArray = colors;
        Object.Get<Graphic>()?.Redraw();
    }

    public void UpdateAlpha(float alpha) => UpdateGradient(_direction, Array.ConvertAll(_colorArray, color => color with { A = alpha }));

    public void Change(ShapeBuilder shape) => ModifyVertices(shape.Corners);

    public void ModifyVertices(Span<ShapeBuilder.Corner> corners)
    {
        if (_colorArray is not [var first, .., var last] || corners.Length == 0)
            return;
        // The box always contains the pivot.
        var low = Vector2.Zero;
        var high = Vector2.Zero;
        foreach (var corner in corners)
        {
            low = Vector2.Min(low, corner.At);
            high = Vector2.Max(high, corner.At);
        }
        var size = Vector2.Max(high - low, new(1e-6f));
        var middle = _colorArray.Length > 2 ? _colorArray[1] : Color.Mix(first, last, 0.5f);
        for (var i = 0; i < corners.Length; i++)
        {
            ref var corner = ref corners[i];
            var at = (corner.At - low) / size;
            corner.Color = _direction switch
            {
                DIRECTION.VERTICAL => corner.Color * Color.Mix(_colorArray[1], first, at.Y),
                DIRECTION.HORIZONTAL => corner.Color * Color.Mix(first, _colorArray[1], at.X),
                // From the upper left through the other two to the lower right corner; only the first picture.
                DIRECTION.TILT when i < 4 => i switch
                {
                    1 => first,
                    3 => last,
                    _ => middle,
                },
                _ => corner.Color,
            };
        }
    }
}
