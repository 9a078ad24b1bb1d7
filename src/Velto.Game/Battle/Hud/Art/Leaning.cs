namespace Velto;

/// <summary>Makes the graphic beside it lean to the right, like the large words of a battle.</summary>
public class Leaning : Component, IShapeEffect
{
    const float Slope = 0.17f;

    public void Change(ShapeBuilder shape) => shape.Lean(Slope);
}
