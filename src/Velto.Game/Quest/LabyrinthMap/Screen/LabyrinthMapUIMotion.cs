namespace Velto.OutGame.LabyrinthMap;

/// <summary>Lets a block of the map's screen slide into its place. Until then it takes no taps.</summary>
public class LabyrinthMapUIMotion : Component
{
    public LabyrinthMapUIMotionDirection _direction;
    public float _duration = 0.25f;

    Vector2 _defaultPosition;

    Vector2 Way =>
        _direction switch
        {
            LabyrinthMapUIMotionDirection.TOP => new(0, 50),
            LabyrinthMapUIMotionDirection.RIGHT => new(200, 0),
            LabyrinthMapUIMotionDirection.BOTTOM => new(0, -50),
            _ => new(-200, 0),
        };

    public void Setup() => (_defaultPosition, Object.Alpha, Object.Touchable) = (Object.Offset, 0, false);

    public void Show()
    {
        Object.Offset = _defaultPosition + Way;
        Object.MoveTo(_defaultPosition, _duration).OnDone(() => Object.Touchable = true);
        Object.FadeTo(1, _duration, Ease.Linear);
    }
}
