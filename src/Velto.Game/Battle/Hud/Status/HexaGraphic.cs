namespace Velto;

/// <summary>A hexagon that fills its rectangle, flat at the top. It is white whatever its colour; a gradient beside it colours it.</summary>
[Spare]
public class HexaGraphic : Graphic
{
    static readonly Matrix4x4 L0MATRIX = Matrix4x4.CreateScale(-0.38f, -0.5f, 1),
        L1MATRIX = Matrix4x4.CreateScale(0.38f, 0.5f, 1),
        L2MATRIX = Matrix4x4.CreateScale(-0.38f, 0.5f, 1),
        L3MATRIX = Matrix4x4.CreateScale(-0.5f, 0, 1);

    protected override void Build(ShapeBuilder shape)
    {
        AddHalf(shape, Object.Size);
        AddHalf(shape, -Object.Size);
    }

    static void AddHalf(ShapeBuilder shape, Vector2 size) =>
        shape.Quad(Corner(size, L0MATRIX), Corner(size, L1MATRIX), Corner(size, L2MATRIX), Corner(size, L3MATRIX));

    static ShapeBuilder.Corner Corner(Vector2 size, Matrix4x4 scale) => new(Vector2.Transform(size, scale), default, Color.White);
}
