namespace Velto;

/// <summary>Base of the buttons at the map's edge.</summary>
public class MapGlobalMenuIconBase : MapSlidingPart
{
    public VeltoButtonBase Button => Object.Get<VeltoButtonBase>()!;
    protected override Vector2 Start => new(-200, 0);
}
