namespace Velto;

/// <summary>Takes the pointer over its whole rectangle, and draws one triangle or nothing.</summary>
public class DefenseTouchArea : Graphic
{
    public Vector2 rtPos;
    public Vector2 rbPos;
    public Vector2 lbPos;
    public bool isDarw = true;

    protected override void Build(ShapeBuilder shape)
    {
        if (isDarw)
            shape.Triangle(new(lbPos, default, Color), new(rbPos, default, Color), new(rtPos, default, Color));
    }
}
