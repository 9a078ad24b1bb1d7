namespace Velto;

/// <summary>Builds the animated map, keeps it at the view model's target, and passes on what the player taps there.</summary>
public class MapView : MapViewBase
{
    [Scene]
    Template<MapAnimation> _MapAnimationTemplate;

    [Scene]
    SceneObject _mapContainer;

    [Scene]
    Image _blurImage;

    MapAnimation? _mapAnimation;
    ITargetMapData? _lastTargetMapData;
    Texture? _blurred;
    bool isAnimationInitizlized;

    /// <summary>On the first day: the world has come to rest.</summary>
    public Action? OnStartRegionTutorial { get; set; }

    /// <summary>On the first day: the region has come to rest.</summary>
    public Action? OnStartCityTutorial { get; set; }

    static bool IsTutorial => TutorialView.Instance?.Tutorial?.Progress == TutorialProgress.QUEST_SELECT;

    protected override async Routine OnLoadContentView()
    {
        // The largest picture of the game: it is unpacked while the rest of the map is built.
        var pictures = VeltoAssetManager.Instance!.Pictures;
        var land = pictures.Take(ABInfoResolver.GetMapBackgroundInfo(LandOf(Map!)).assetBundleName);
        var map = _mapAnimation = _MapAnimationTemplate.Create(_mapContainer);
        map.OnGoto = (world, region, city) => ExecuteChangeTargetMap(new TargetMapData(world, region, city, MapContentType.QUEST));
        map.OnGotoWorld = world => ExecuteChangeWorld(new TargetMapData(world, "", "", MapContentType.QUEST));
        map.OnShowLoading = ExecuteVisibleLoading;
        map.OnOpenEvent = ExecuteShowEventList;
        map.OnOpenRecommend = ExecuteShowRecommend;
        map.OnOpenCharacterQuest = ExecuteShowCharacterQuest;
        map.OnOpenQuest = ExecuteShowCityQuest;
        map.OnUnloackRegion = (region, closed) =>
            ExecuteOpenedWorldRegion(new OpenedWorldRegionData { MapConditionalRegionData = region, Callback = closed });
        map.OnUnlockCity = (city, closed) =>
            ExecuteOpenedRegionCity(new OpenedRegionCityData { MapConditionalCityData = city, Callback = closed });
        await Answer.To(ready => map.Setup(Map!.MapDisplayData!, ready));
        await Answer.To(done => Route(Map!.TargetMapData!, RoutingType.LOAD_ONLY, done));
        pictures.GiveBack(land);
    }

    static string LandOf(MapViewModel map) =>
        map.TargetMapData!.TargetRegion is null ? map.WorldDisplayData!.WorldData.AssetId : map.RegionDisplayData!.RegionData.AssetId;

    protected override void OnStartContentView() => Goto(RoutingType.FIRST_ANIMATION, CompleteInitializeMapAnimation);

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        _blurred?.Destroy();
    }

    void CompleteInitializeMapAnimation()
    {
        isAnimationInitizlized = true;
        ExecuteCompleteInitializeMapAnimation();
    }

    protected override void TargetMapDataChanged(ITargetMapData? target)
    {
        if (isAnimationInitizlized)
            Goto(RoutingType.ANIMATION, null);
    }

    public void Goto(RoutingType routingType, Action? callback)
    {
        ExecuteMapAnimationPlaying(true);
        var isTutorial = IsTutorial;
        if (isTutorial)
            ContentBlockView.Instance?.ExecuteBlock();
        var target = Map!.TargetMapData!;
        if (_lastTargetMapData is { } last && IsSamePlace(last, target))
        {
            Finish();
            return;
        }
        Route(target, routingType, Arrive);
        _lastTargetMapData = target;

        void Arrive()
        {
            if (isTutorial && target.TargetRegion is not null && routingType == RoutingType.ANIMATION)
                OnStartCityTutorial?.Invoke();
            if (isTutorial && target.TargetRegion is null && routingType == RoutingType.FIRST_ANIMATION)
                OnStartRegionTutorial?.Invoke();
            Finish();
        }

        void Finish()
        {
            ContentBlockView.Instance?.ExecuteUnBlock();
            ExecuteMapAnimationPlaying(false);
            callback?.Invoke();
        }
    }

    static bool IsSamePlace(ITargetMapData a, ITargetMapData b) =>
        a.TargetWorld == b.TargetWorld && a.TargetRegion == b.TargetRegion && a.TargetCity == b.TargetCity;

    void Route(ITargetMapData target, RoutingType routingType, Action done)
    {
        if (target.TargetRegion is not null)
            _mapAnimation!.Goto(target, Map!.WorldDisplayData!, Map.RegionDisplayData!, routingType, done);
        else
            _mapAnimation!.Goto(target, Map!.WorldDisplayData!, routingType, done);
    }

    protected override void BgTextureChanged(Texture? texture)
    {
        if (_blurred != texture)
            _blurred?.Destroy();
        _blurred = texture;
        _blurImage.Sprite = texture;
        _blurImage.Object.Active = texture is not null;
        _mapAnimation?.Object.Active = texture is null;
        if (texture is null)
            _mapAnimation?.HideQuestList();
        else
            _mapAnimation?.ShowQuestList();
    }

    public VeltoButtonBase? GetRegionIcon() => _mapAnimation?.GetRegionIcon();

    public VeltoButtonBase? GetCityIcon() => _mapAnimation?.GetCityIcon();
}
