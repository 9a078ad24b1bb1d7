namespace Velto;

/// <summary>Lets a part of the home screen slide in and out.</summary>
public class HomeUIMotion : SlidingPart
{
    public enum Direction
    {
        LEFT,
        TOP,
        RIGHT,
        BOTTOM,
    }

    Direction _direction;
    float _duration = 0.25f,
        _moveScale = 1;

    protected override Vector2 Start => ComingFrom[(int)_direction] * _moveScale;
    protected override float Seconds => _duration;
}
