namespace Velto;

/// <summary>Lets a block of an event's page rise into its place, and on out of it. Until it is shown it takes no taps.</summary>
public class EventTopUIMotion : Component
{
    const float Rise = 25;

    public float duration = 0.25f,
        moveScale = 1;

    Vector2 _defaultPosition,
        _showPosition,
        _hidePosition;
    Sequence? _sequence;

    public void Setup()
    {
        _defaultPosition = Object.Offset;
        _showPosition = _defaultPosition - new Vector2(0, Rise * moveScale);
        _hidePosition = _defaultPosition + new Vector2(0, Rise * moveScale);
        Object.Offset = _showPosition;
        Object.Alpha = 0;
        Object.Touchable = false;
    }

    public void Show(Action? callback = null)
    {
        Object.Offset = _showPosition;
        Object.Alpha = 0;
        Object.Touchable = true;
        Play(_defaultPosition, 1, callback);
    }

    public void Hide(Action? callback = null)
    {
        Object.Touchable = false;
        Play(_hidePosition, 0, callback);
    }

    void Play(Vector2 position, float alpha, Action? callback)
    {
        _sequence?.Stop();
        _sequence = new Sequence()
            .For(Object)
            .Then(Object.MoveTo(position, duration))
            .With(Object.FadeTo(alpha, duration, Ease.Linear))
            .Pause(duration)
            .Then(() => callback.SafeInvoke());
    }
}
