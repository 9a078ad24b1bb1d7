namespace Velto;

/// <summary>Lets the sea breathe.</summary>
public class MapSea : Component
{
    public float _scale = 1,
        _scaleSpeed;

    protected override void OnFrame() => Object.Scale = new(1 + _scale * ((float)Math.Sin(Clock.Now * _scaleSpeed) + 1) / 2);
}
