namespace Velto;

/// <summary>Water that swells and sinks.</summary>
public class TitleWave2 : Component
{
    float _speed,
        _scale;
    Vector3 _defaultScale;

    protected override void OnWake() => _defaultScale = Object.Scale;

    protected override void OnFrame() => Object.Scale = _defaultScale + _defaultScale * (float)Math.Sin(Clock.Now * _speed) * _scale;
}
