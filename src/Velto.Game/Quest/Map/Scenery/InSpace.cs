namespace Velto;

/// <summary>Lets a layout, which thinks in two dimensions, put something into the depth.</summary>
public class InSpace : Component
{
    public Vector3 At
    {
        get => Object.Position;
        set => Object.Position = value;
    }

    /// <summary>In degrees.</summary>
    public Vector3 Turned
    {
        set => Object.Rotation = Turn.Degrees(value);
    }
}
