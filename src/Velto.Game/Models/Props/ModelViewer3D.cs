namespace Velto;

/// <summary>Lets the player turn a model with one finger and zoom it with two.</summary>
public class ModelViewer3D : ZoomViewer
{
    public bool HorizontalAxis = true,
        VerticalAxis = true;

    public ModelViewer3D() => maxScale = 2;

    /// <summary>What is turned and zoomed: put the model below it.</summary>
    public SceneObject Target => _target;

    public void Reset()
    {
        _target.Rotation = Quaternion.Identity;
        Scale = 1;
    }

    // A degree for each pixel, about the axes of the screen, however the model is turned by now.
    protected override void Drag(Vector2 by) =>
        _target.Rotation = Quaternion.Normalize(Turn.Degrees(VerticalAxis ? by.Y : 0, HorizontalAxis ? -by.X : 0, 0) * _target.Rotation);
}
