namespace Velto;

/// <summary>A region from above: its towns, the routes between them, and the party's leader on his way.</summary>
public class RegionMap : MapTemplate
{
    const float PAN_SPEED = 1200;

    static MapCameraTransformInfo Rest => MapDefine.REGION_DEF_CAMERA_POSITION;
    static MapCameraTransformInfo High => MapDefine.REGION_ZOOM_OUT_CAMERA_POSITION;

    [Scene]
    Template<CityIcon> _cityIconTemplate;

    [Scene]
    Template<MapLine> _mapLineTemplate;

    [Scene]
    CurrentChara _currentCharacter;

    [Scene]
    MapBackButton _backButton;

    [Scene]
    SceneObject _lineContainer;

    [Scene]
    MapLineSync _mapLineSync;

    [Scene]
    MapRegionBackground _background;

    IEnumerable<CityIcon> Icons => iconList.Select(static icon => icon.Get<CityIcon>()!);

    protected override void OnWake() => VeltoAssetManager.HurryFor(this); // the leader alone is sixteen files

    public override void Setup(MapAnimationContext context, MapDisplayData displaData)
    {
        base.Setup(context, displaData);
        _background.Setup();
        _backButton.Setup(displaData);
        _backButton.Object.Get<VeltoButtonBase>()!.OnClickHandler = OnClickBackBtn;
        _backButton.Hide();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!_visible || !_syncEnable)
            return;
        _mapLineSync.UpdateSync();
        _currentCharacter.UpdateSync();
    }

    public void OnClickBackBtn() => _context.root.OnGoto?.Invoke(_currentInfo!.world!.WorldData.MapWorldId, null, null);

    // ---- building

    protected override async Routine OnBeforeArrival(MapInfo info, RoutingType routingType)
    {
        var assetId = info.region!.RegionData.AssetId;
        // The leader comes beside the land, which takes as long.
        var leader = Run(_currentCharacter.Load(_mapDisplayData.character));
        await PreloadBackground(assetId);
        await leader;
        if (info.HasOpenRegion())
            await _transitionEffect.LoadRegionTitle(assetId);
        await UpdateData(info);
        _context.ui.UpdateData(info);
        await LoadIcon(true);
    }

    public Routine PreloadBackground(string assetId) => Answer.To(done => _background.Preload(assetId, (_, _) => done()));

    public async Routine UpdateData(MapInfo info)
    {
        var region = info.region!;
        if (_currentInfo?.region!.RegionData.MapRegionId == region.RegionData.MapRegionId)
            return;
        _currentInfo = info;
        await _currentCharacter.Load(_mapDisplayData.character);
        _backButton.UpdateData(info);
        _background.Swap();
        _currentCharacter.hide();
        ResetIcon();
        foreach (var city in region.RegionCities)
            AddIcon(_cityIconTemplate, city.CityData.Position).Setup(_context, city, info);
        foreach (var icon in Icons)
            AddLineTo(icon);
        if (region is { HasNewOpenCity: true, NextRegionCity: { ParentCityData: { } parent } next })
            _currentCharacter.SyncCity(IconOf(next), GetCityIcon(parent.MapCityId));
        else
            _currentCharacter.SyncCity(IconOf(region.LastRegionCity), null);
    }

    void AddLineTo(CityIcon icon)
    {
        if (GetCityIcon(icon.Data.ParentCityData?.MapCityId) is not { } parent)
            return;
        var line = _mapLineTemplate.Create(_lineContainer);
        line.Setup(parent.Object, icon.Object, icon.Data is { IsNewOpen: false, IsConditionSatisfied: true });
        _mapLineSync.AddSync(line);
        icon.SetLine(line);
    }

    /// <param name="waitLoadComplete">Its name notwithstanding, true goes on while the pictures are on their way.</param>
    public async Routine LoadIcon(bool waitLoadComplete)
    {
        foreach (var icon in Icons)
            Run(icon.Load());
        for (var areThere = waitLoadComplete; !areThere; await Wait.Seconds(0.3f))
            areThere = Icons.All(static icon => icon.isLoaded);
    }

    public CityIcon? GetCityIcon(string? mapCityId) => Icons.FirstOrDefault(icon => icon.GetMapCityId() == mapCityId);

    CityIcon? IconOf(MapConditionalCityData? city) => GetCityIcon(city?.CityData.MapCityId);

    // ---- arriving and leaving

    protected override async Routine OnArrival(MapInfo info, RoutingType routingType)
    {
        var region = info.region!;
        var isNew = info.HasOpenRegion();
        if (routingType != RoutingType.FIRST_ANIMATION || isNew)
            await MoveCamera(High.Over(region.RegionData.Position), 0.65f);
        else
            await SnapCamera(High);
        _background.VisibleDummy = true;
        if (isNew)
            await OpenRegion(info);
        else
            _transitionEffect.PlayWorld2Region();
        await MoveCamera(Rest.Over(FirstSight(info)?.Position ?? default), isNew ? 1 : 0.5f);
        _background.VisibleDummy = false;
        ShowIcon();
        _currentCharacter.Show();
        if (info.HasOpenCity())
            await OpenCities(info);
        await PointAtNextCity(info);
        _mapDrag.SetEnable(!_mapDisplayData.IsTutorial);
        _backButton.Show();
    }

    IMapCityData? FirstSight(MapInfo info) =>
        info.GetNewOpenCityDataList() switch
        {
            [var only] => only.CityData,
            [var first, ..] => first.ParentCityData,
            _ when _mapDisplayData.IsTodayFirstLastestRegion && info.region!.NextRegionCity is { } next => next.CityData,
            _ => info.region!.LastRegionCity?.CityData,
        };

    /// <summary>The day's first visit begins at the next town, and goes from there to where the leader stands.</summary>
    async Routine PointAtNextCity(MapInfo info)
    {
        var isDaysFirst = _mapDisplayData.IsTodayFirstLastestRegion;
        if (IconOf(info.region!.NextRegionCity) is not { } next)
            return;
        if (isDaysFirst)
            await Wait.Seconds(0.05f);
        next.ShowNextMark();
        if (
            !isDaysFirst
            || info.HasOpenCity()
            || info.region.LastRegionCity?.CityData is not { } last
            || last.MapCityId == next.GetMapCityId()
        )
            return;
        var distance = Vector3.Distance(new(last.Position, 0), _camera3D.Object.WorldPosition);
        await Wait.Seconds(0.4f);
        await MoveCamera(Rest.Over(last.Position), distance / PAN_SPEED);
    }

    public async Routine OpenRegion(MapInfo info)
    {
        await Wait.Seconds(0.5f);
        _transitionEffect.PlayOpenRegion();
        MoveCamera(MapDefine.REGION_OPEN_TITLTE_BEFORE_CAMERA_POSITION, 0.01f);
        await Wait.Seconds(1);
        await MoveCamera(MapDefine.REGION_OPEN_TITLTE_CAMERA_POSITION, 4);
    }

    /// <summary>The town in which the story goes on comes last, so that the leader sets out for it next.</summary>
    public async Routine OpenCities(MapInfo info)
    {
        await Wait.Seconds(0.25f);
        var cities = Icons.Zip(iconAnchorList, static (icon, anchor) => new OpenCityInfo { cityIcon = icon, iconAnchor = anchor });
        foreach (
            var city in cities.Where(static city => city.cityIcon.Data.IsNewOpen).OrderBy(static city => city.cityIcon.Data.HasMainQuest)
        )
            await OpenCity(city);
        await _currentCharacter.WalkStart();
    }

    public async Routine OpenCity(OpenCityInfo info)
    {
        await MoveCamera(Rest.Over(info.iconAnchor.Position.AsVector2()), 0.5f);
        await info.cityIcon.Open();
        await Wait.Seconds(0.25f);
    }

    protected override async Routine OnDeparture(MapInfo info, RoutingType routingType)
    {
        _background.VisibleDummy = true;
        _currentCharacter.hide();
        _backButton.Hide();
        HideIcon();
        await Wait.Frame;
        _transitionEffect.PlayRegion2World();
        await MoveCamera(High, 0.25f);
        _background.VisibleDummy = false;
    }

    public override void ShowIcon()
    {
        base.ShowIcon();
        _lineContainer.Active = true;
    }

    public override void HideIcon()
    {
        base.HideIcon();
        _lineContainer.Active = false;
    }

    public override void ResetIcon()
    {
        _mapLineSync.Reset();
        base.ResetIcon();
    }
}
