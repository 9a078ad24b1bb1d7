namespace Velto;

/// <summary>Turns its object round and round while it is on.</summary>
[Spare]
public class RozozoRirodudez : Component
{
    /// <summary>Degrees per frame.</summary>
    public float delta;

    protected override void OnFrame() => Object.Angle += delta;
}
