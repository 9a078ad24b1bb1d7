namespace Velto;

/// <summary>Changes the finished shape of the graphics on the same object: gradients, waves.</summary>
public interface IShapeEffect
{
    void Change(ShapeBuilder shape);
}
