namespace Velto;

/// <summary>Lets a part of the growth menu slide in from the right.</summary>
public class CultivationMenuMotion : Component
{
    const float DURATION = 0.25f;
    static readonly Vector3 START_POSITION_DIFF = new(200, 0, 0);

    Vector3 defaultPosition;

    public void Setup()
    {
        defaultPosition = Object.Position;
        Object.Position = defaultPosition + START_POSITION_DIFF;
        Object.Alpha = 0;
    }

    public void Play()
    {
        Object.MoveTo(defaultPosition, DURATION);
        Object.FadeTo(1, DURATION, Ease.Linear);
    }
}
