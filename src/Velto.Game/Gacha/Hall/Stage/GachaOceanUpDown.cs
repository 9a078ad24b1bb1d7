namespace Velto;

/// <summary>Lets the sea rise and fall.</summary>
public class GachaOceanUpDown : Component
{
    const float FRAMES = 60;

    public float _up = 0.16f,
        _down = -0.16f,
        _current;

    /// <summary>Of height, in a sixtieth of a second.</summary>
    public float _speed = 0.0016f;
    public float _dir = 1;

    protected override void OnFrame()
    {
        if (_current > _up)
        {
            _current = _up;
            _dir = -_dir;
        }
        else if (_current < _down)
        {
            _current = _down;
            _dir = -_dir;
        }
        _current += _speed * _dir * Clock.Delta * FRAMES;
        Object.Position = new(0, _current, 0);
    }
}
