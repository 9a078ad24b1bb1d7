namespace Velto;

/// <summary>Base of what slides in over the map when it has come to rest, and is gone as soon as it moves.</summary>
public abstract class MapSlidingPart : SlidingPart
{
    protected override float Seconds => 0.15f;
    protected override bool IsReadyAtOnce => true;

    public override void Hide(Action? callback = null)
    {
        Vanish();
        callback?.Invoke();
    }
}
