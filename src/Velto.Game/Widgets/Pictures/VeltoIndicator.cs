namespace Velto;

/// <summary>The turning mark of something that is loading.</summary>
public class VeltoIndicator : Component
{
    /// <summary>Degrees a frame.</summary>
    public float delta = -6;

    protected override void OnFrame() => Object.Angle += delta;
}
