namespace Velto;

/// <summary>A triangle in one colour with its point up.</summary>
[Spare]
public class Triangle : Graphic
{
    static readonly float R = MathF.Sqrt(3) / 2;
    public Color graphicColor = Color.Black;

    protected override void Build(ShapeBuilder shape)
    {
        var w = Object.Size.X;
        var h = Object.Size.Y / 2;
        shape.Triangle(At(-w / 2, -h * R), At(0, h * R), At(w / 2, -h * R));
        ShapeBuilder.Corner At(float x, float y) => new(new(x, y), default, graphicColor);
    }
}
