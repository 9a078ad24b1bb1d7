namespace Velto;

/// <summary>Spins its object.</summary>
public class SpriteRotation : Component
{
    /// <summary>Degrees in each frame.</summary>
    public Vector3 RotationSpeed { get; set; }

    protected override void OnFrame() => Object.Rotation = Quaternion.Normalize(Object.Rotation * Turn.Degrees(RotationSpeed));
}
