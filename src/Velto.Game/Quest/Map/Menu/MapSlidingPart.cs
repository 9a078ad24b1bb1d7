namespace Velto;

/// <summary>Base of what slides in over the map when it has come to rest.</summary>
public abstract class MapSlidingPart : Component
{
    protected const float SLIDE = 0.15f;

    protected Vector2 _defaultPosition,
        _hidePosition;

    /// <param name="away">How far to the right of its place it waits.</param>
    protected void Park(float away)
    {
        _defaultPosition = Object.Offset;
        _hidePosition = _defaultPosition + new Vector2(away, 0);
        Vanish();
        Object.Offset = _hidePosition;
    }

    public void Show()
    {
        Tween.Stop(Object);
        Object.Touchable = true;
        Object.MoveXTo(_defaultPosition.X, SLIDE);
        Object.FadeTo(1, SLIDE, Ease.Linear);
    }

    protected void Vanish()
    {
        Tween.Stop(Object);
        Object.Touchable = false;
        Object.Alpha = 0;
    }
}
