namespace Velto;

/// <summary>Lets a part of the home screen slide in and out. Until it has arrived it can't be tapped.</summary>
public class HomeUIMotion : Component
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
    Vector2 _defaultPosition,
        _showPosition,
        _hidePosition;
    Button? _button;
    Sequence? _sequence;

    public void Setup()
    {
        _defaultPosition = Object.Offset;
        var way =
            _moveScale
            * _direction switch
            {
                Direction.LEFT => new Vector2(200, 0),
                Direction.TOP => new(0, 50),
                Direction.RIGHT => new(-200, 0),
                _ => new(0, -50),
            };
        _showPosition = _defaultPosition + way;
        _hidePosition = _defaultPosition - way;
        Object.Offset = _showPosition;
        Object.Alpha = 0;
        _button = Object.Get<Button>();
        _button?.Enabled = false;
    }

    public void Show(Action? callback = null, float callbackDelay = 0)
    {
        Stop();
        Object.Offset = _showPosition;
        _sequence = new Sequence()
            .Pause(0.01f)
            .Then(Object.MoveTo(_defaultPosition, _duration))
            .With(Object.FadeTo(1, _duration, Ease.Linear))
            .Pause(callbackDelay)
            .Then(() =>
            {
                _button.Live?.Enabled = true;
                callback.SafeInvoke();
            });
    }

    public void Hide(Action? callback = null)
    {
        Stop();
        _sequence = new Sequence()
            .Then(Object.MoveTo(_hidePosition, _duration))
            .With(Object.FadeTo(0, _duration, Ease.Linear))
            .Then(() => callback.SafeInvoke());
    }

    void Stop() => _sequence?.Stop();

    protected override void OnDestroyed() => Stop();
}
