namespace Velto;

/// <summary>Four free corners in one colour.</summary>
public class CustomQuad : Graphic
{
    public Vector3 ltPos;
    public Vector3 rtPos;
    public Vector3 rbPos;
    public Vector3 lbPos;
    Color _color = Color.Black;

    public Color QuadColor
    {
        get => _color;
        set
        {
            _color = value;
            Redraw();
        }
    }

    public float LDistanceY => Math.Abs(ltPos.Y - lbPos.Y);
    public float RDistanceY => Math.Abs(rtPos.Y - rbPos.Y);

    protected override void Build(ShapeBuilder shape)
    {
        shape.Quad(At(lbPos), At(ltPos), At(rtPos), At(rbPos));
        ShapeBuilder.Corner At(Vector3 corner) => new(new(corner.X, corner.Y), default, _color);
    }
}
