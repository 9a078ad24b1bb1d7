namespace Velto;

/// <summary>Lets a block of an event's page rise into its place, and on out of it.</summary>
public class EventTopUIMotion : SlidingPart
{
    const float Rise = 25;

    public float duration = 0.25f,
        moveScale = 1;

    protected override Vector2 Start => new(0, -Rise * moveScale);
    protected override float Seconds => duration;
    protected override bool IsReadyAtOnce => true;
}
