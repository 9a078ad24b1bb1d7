namespace Velto;

/// <summary>A hexagon in one colour, as wide as its rectangle, flat at the top and the bottom.</summary>
public class Hexagon : Graphic
{
    static readonly float R = MathF.Sqrt(3) / 2;
    public Color graphicColor = Color.Black;

    protected override void Build(ShapeBuilder shape)
    {
        var h = Object.Size.X / 2;
        shape.Quad(At(-h / 2, -h * R), At(-h, 0), At(-h / 2, h * R), At(0, 0));
        shape.Quad(At(0, 0), At(-h / 2, h * R), At(h / 2, h * R), At(h, 0));
        shape.Quad(At(-h / 2, -h * R), At(0, 0), At(h, 0), At(h / 2, -h * R));
        ShapeBuilder.Corner At(float x, float y) => new(new(x, y), default, graphicColor);
    }
}
