namespace Velto;

/// <summary>Takes the upper left and the lower right corner off a picture, so that it fits behind a frame with cut corners.</summary>
public sealed class CutCorners : Component, IShapeEffect
{
    public float Cut { get; set; } = 18;

    public void Change(ShapeBuilder shape)
    {
        if (shape.Corners.Length != 4) return;
        var (low, high) = (shape.Corners[0], shape.Corners[2]);
        var size = high.At - low.At;
        var cut = Math.Min(Cut, Math.Min(size.X, size.Y) / 2);
        shape.Reduce(0);
        shape.Quad(At(0, 0), At(0, size.Y - cut), At(cut, size.Y), At(size.X - cut, 0));
        shape.Quad(At(size.X - cut, 0), At(cut, size.Y), At(size.X, size.Y), At(size.X, cut));

        ShapeBuilder.Corner At(float x, float y)
        {
            var at = low.At + new Vector2(x, y);
            return new(at, low.Uv + (high.Uv - low.Uv) * (new Vector2(x, y) / Vector2.Max(size, Vector2.One)), low.Color);
        }
    }
}
