namespace Velto;

/// <summary>Moves its object gently to and fro, as clouds and floating isles do.</summary>
public class Drifting : Component
{
    Vector2 _rest;

    /// <summary>How far it goes to each side.</summary>
    public float X { get; set; }
    public float Y { get; set; }
    public float Seconds { get; set; } = 10;

    protected override void OnWake() => _rest = Object.Offset;

    protected override void OnFrame() => Object.Offset = _rest + new Vector2(X, Y) * (float)Math.Sin(Clock.Now * Math.Tau / Seconds);
}
