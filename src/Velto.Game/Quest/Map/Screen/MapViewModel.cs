namespace Velto;

/// <summary>The map on which the player chooses where the story goes on: a world, a region, or a town's quests over it.</summary>
[Family(Loader = "Map", Order = 1)]
public partial class MapViewModel : ContentViewModel
{
    public partial MapWorldDisplayData? WorldDisplayData { get; set; }
    public partial MapRegionDisplayData? RegionDisplayData { get; set; }

    /// <summary>Assigning one moves the map; changing the one that is there does not.</summary>
    [Bound]
    public partial ITargetMapData? TargetMapData { get; set; }
    public partial MapDisplayData? MapDisplayData { get; set; }

    [Bound]
    public partial Texture? BgTexture { get; set; }
    public partial bool IsMapAnimationPlaying { get; set; }
    public partial ObservableList<string> Cities { get; }
    public partial ObservableList<string> Collections { get; }

    [Command]
    public partial void ExecuteShowCityQuest(string arg);

    [Command]
    public partial void ExecuteChangeTargetMap(ITargetMapData arg);

    [Command]
    public partial void ExecuteShowEventList();

    [Command]
    public partial void ExecuteShowRecommend();

    [Command]
    public partial void ExecuteShowCharacterQuest();

    [Command]
    public partial void ExecuteOpenedRegionCity(OpenedRegionCityData arg);

    [Command]
    public partial void ExecuteOpenedWorldRegion(OpenedWorldRegionData arg);

    [Command]
    public partial void ExecuteCompleteInitializeMapAnimation();

    [Command]
    public partial void ExecuteVisibleLoading(bool arg);

    [Command]
    public partial void ExecuteEnableInteraction(bool arg);

    [Command]
    public partial void ExecuteMapAnimationPlaying(bool arg);

    [Command]
    public partial void ExecuteChangeWorld(ITargetMapData arg);
}
