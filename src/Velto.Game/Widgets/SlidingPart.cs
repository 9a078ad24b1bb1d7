namespace Velto;

/// <summary>Base of a part of a screen that slides into its place as it fades in, and on out of it as it fades out.</summary>
public abstract class SlidingPart : Component
{
    const float SETTLE = 0.01f;

    /// <summary>Where a part waits that comes moving left, down, right or up.</summary>
    protected static readonly Vector2[] ComingFrom = [new(200, 0), new(0, 50), new(-200, 0), new(0, -50)];

    Vector2 _defaultPosition,
        _showPosition,
        _hidePosition;
    Sequence? _sequence;

    /// <summary>Where it waits, seen from its place. It leaves on the other side.</summary>
    protected abstract Vector2 Start { get; }
    protected abstract float Seconds { get; }

    /// <summary>Whether it can be tapped while it still comes in.</summary>
    protected virtual bool IsReadyAtOnce => false;

    public void Setup()
    {
        _defaultPosition = Object.Offset;
        _showPosition = _defaultPosition + Start;
        _hidePosition = _defaultPosition - Start;
        Vanish();
    }

    protected void Vanish()
    {
        _sequence?.Stop();
        Object.Offset = _showPosition;
        Object.Alpha = 0;
        Object.Touchable = false;
    }

    public void Show(Action? callback = null, float callbackDelay = 0)
    {
        _sequence?.Stop();
        if (Object.Alpha < 1) // who is there already stays
            Object.Offset = _showPosition;
        Object.Touchable = IsReadyAtOnce;
        _sequence = Slide(SETTLE, _defaultPosition, 1)
            .Pause(callbackDelay)
            .Then(() =>
            {
                Object.Touchable = true;
                callback?.Invoke();
            });
    }

    public virtual void Hide(Action? callback = null)
    {
        _sequence?.Stop();
        Object.Touchable = false;
        _sequence = Slide(0, _hidePosition, 0).Then(() => callback?.Invoke());
    }

    Sequence Slide(float at, Vector2 to, float alpha) =>
        new Sequence().For(this).At(at, Object.MoveTo(to, Seconds)).At(at, Object.FadeTo(alpha, Seconds, Ease.Linear));
}
