namespace Velto.OutGame.LabyrinthMap;

/// <summary>Lets a block of the map's screen slide into its place, and out on the other side. Until it is there it takes no taps.</summary>
public class LabyrinthMapUIMotion : Component
{
    const float SETTLE = 0.01f;

    public LabyrinthMapUIMotionDirection _direction = LabyrinthMapUIMotionDirection.LEFT;
    public float _duration = 0.25f,
        _moveScale = 1;

    Vector2 _defaultPosition,
        _showPosition,
        _hidePosition;
    Tween? _sequence;

    static Vector2 OffsetOf(LabyrinthMapUIMotionDirection direction) =>
        direction switch
        {
            LabyrinthMapUIMotionDirection.TOP => new(0, 50),
            LabyrinthMapUIMotionDirection.RIGHT => new(-200, 0),
            LabyrinthMapUIMotionDirection.BOTTOM => new(0, -50),
            _ => new(200, 0),
        };

    public void Setup()
    {
        var offset = OffsetOf(_direction) * _moveScale;
        _defaultPosition = Object.Offset;
        _showPosition = _defaultPosition + offset;
        _hidePosition = _defaultPosition - offset;
        Object.Offset = _showPosition;
        Object.Alpha = 0;
        Object.Touchable = false;
    }

    public void Show(Action? callback, float callbackDelay)
    {
        _sequence?.Stop();
        Object.Offset = _showPosition;
        _sequence = Slide(SETTLE, _defaultPosition, 1)
            .Pause(callbackDelay)
            .Then(() => Object.Touchable = true)
            .OnDone(() => callback.SafeInvoke());
    }

    public void Hide(Action? callback)
    {
        _sequence?.Stop();
        _sequence = Slide(0, _hidePosition, 0).OnDone(() => callback.SafeInvoke());
    }

    Sequence Slide(float at, Vector2 to, float alpha) =>
        new Sequence().For(this).At(at, Object.MoveTo(to, _duration)).At(at, Object.FadeTo(alpha, _duration, Ease.Linear));
}
