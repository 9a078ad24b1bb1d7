namespace Velto;

/// <summary>Base of the buttons at the map's edge.</summary>
public class MapGlobalMenuIconBase : MapSlidingPart
{
    public VeltoButtonBase Button => Object.Get<VeltoButtonBase>()!;

    public void Setup() => Park(-200);

    public void Hide()
    {
        Vanish();
        Object.Offset = _hidePosition;
    }
}
