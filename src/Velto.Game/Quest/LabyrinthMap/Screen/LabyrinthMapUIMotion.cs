namespace Velto.OutGame.LabyrinthMap;

/// <summary>Lets a block of the map's screen slide in and out.</summary>
public class LabyrinthMapUIMotion : SlidingPart
{
    public LabyrinthMapUIMotionDirection _direction = LabyrinthMapUIMotionDirection.LEFT;
    public float _duration = 0.25f,
        _moveScale = 1;

    protected override Vector2 Start => ComingFrom[(int)_direction] * _moveScale;
    protected override float Seconds => _duration;
}
