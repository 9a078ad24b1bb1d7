namespace Velto;

/// <summary>What the map's guide needs of the map. The real view carries <see cref="MapTutorialView"/> in its layout.</summary>
public abstract class MapView : Component
{
    public Action? OnStartRegionTutorial { get; set; }
    public Action? OnStartCityTutorial { get; set; }

    public abstract VeltoButtonBase? GetRegionIcon();

    public abstract VeltoButtonBase? GetCityIcon();
}
