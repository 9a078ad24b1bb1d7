namespace Velto;

/// <summary>Lets a block of an event's page rise into its place. Until then it takes no taps.</summary>
public class EventTopUIMotion : Component
{
    const float Rise = 25;

    public float duration = 0.25f;

    Vector2 _defaultPosition;

    public void Setup() => (_defaultPosition, Object.Alpha, Object.Touchable) = (Object.Offset, 0, false);

    public void Show()
    {
        if (Object.Touchable)
            return;
        (Object.Offset, Object.Touchable) = (_defaultPosition - new Vector2(0, Rise), true);
        Object.MoveTo(_defaultPosition, duration);
        Object.FadeTo(1, duration, Ease.Linear);
    }
}
