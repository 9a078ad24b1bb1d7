namespace Velto;

/// <summary>The animated map as its screen sees it: told where to go, it reports what the player asks for.</summary>
public class MapAnimation : Component
{
    [Scene]
    Router _router;

    [Scene]
    MapUI _ui;

    MapAnimationContext? _context;

    /// <summary>World, region and town.</summary>
    public Action<string, string?, string?>? OnGoto;
    public Action<string>? OnGotoWorld;
    public Action<bool>? OnShowLoading;
    public Action? OnOpenEvent,
        OnOpenRecommend,
        OnOpenCharacterQuest;
    public Action<string>? OnOpenQuest;

    /// <summary>The map waits until the second argument has been called.</summary>
    public Action<MapConditionalRegionData, Action<string>>? OnUnloackRegion;
    public Action<MapConditionalCityData, Action<string>>? OnUnlockCity;

    public void Setup(MapDisplayData displayData, Action complete) => Run(_Setup(displayData, complete));

    async Routine _Setup(MapDisplayData displayData, Action complete)
    {
        await Load(null);
        _context = new() { root = this, ui = _ui };
        _router.Setup(_context, displayData);
        _ui.Setup(_context, displayData);
        complete();
    }

    public Routine Load(Action? complete) => LoadEffects(complete);

    public async Routine LoadEffects(Action? complete)
    {
        await EffectLoader.TryLoad(MapDefine.MAP_EFFECTS);
        complete?.Invoke();
    }

    public void Goto(ITargetMapData mapData, MapWorldDisplayData displayData, RoutingType routingType, Action? callback) =>
        _router.Goto(new MapInfo { world = displayData }, callback, routingType);

    public void Goto(
        ITargetMapData mapData,
        MapWorldDisplayData worldDisplayData,
        MapRegionDisplayData regionDisplayData,
        RoutingType routingType,
        Action? callback
    )
    {
        var info = new MapInfo { world = worldDisplayData, region = regionDisplayData };
        if (mapData.TargetRegion is not null)
            info.city = regionDisplayData.RegionCities.Find(city => city.CityData.MapCityId == mapData.TargetCity)?.CityData;
        _router.Goto(info, callback, routingType);
    }

    public void ShowQuestList() => _router.ShowQuestList();

    public void HideQuestList() => _router.HideQuestList();

    public VeltoButtonBase? GetRegionIcon() => Object.AllBelow<RegionIcon>().FirstOrDefault()?.Object.Get<VeltoButtonBase>();

    public VeltoButtonBase? GetCityIcon() =>
        Object.AllBelow<CityIcon>().FirstOrDefault(static icon => icon.Data.IsConditionSatisfied)?.Object.Get<VeltoButtonBase>();
}
