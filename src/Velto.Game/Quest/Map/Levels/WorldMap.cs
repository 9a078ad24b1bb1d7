namespace Velto;

/// <summary>A world from above, with an icon on each open region.</summary>
public class WorldMap : MapTemplate
{
    const float DIVE = 0.65f;

    static MapCameraTransformInfo Rest => MapDefine.WORLD_DEF_CAMERA_POSITION;

    [Scene]
    Template<RegionIcon> _regionIconTemplate;

    [Scene]
    MapBackground _background;

    IEnumerable<RegionIcon> Icons => iconList.Select(static icon => icon.Get<RegionIcon>()!);

    public override void Setup(MapAnimationContext _context, MapDisplayData _mapDisplayData)
    {
        base.Setup(_context, _mapDisplayData);
        _background.Setup();
    }

    public Routine PreloadBackground(string assetId) => Answer.To(done => _background.Preload(assetId, (_, _) => done()));

    // Whenever it will be seen: on the way to another world's region its picture would be missing otherwise.
    protected override async Routine OnBeforePassing(MapInfo info, MapGotoInfo mapGotoInfo, RoutingType routingType)
    {
        if (info.HasOpenRegion() || routingType == RoutingType.ANIMATION)
            await PreloadBackground(info.world!.WorldData.AssetId);
    }

    protected override Routine OnBeforeArrival(MapInfo info, RoutingType routingType) => PreloadBackground(info.world!.WorldData.AssetId);

    public async Routine UpdateData(MapInfo info)
    {
        var world = info.world!;
        if (_currentInfo?.world!.WorldData.MapWorldId == world.WorldData.MapWorldId)
            return;
        _currentInfo = info;
        // A route through two worlds has prepared both in the one spare picture.
        await PreloadBackground(world.WorldData.AssetId);
        _background.Swap();
        ResetIcon();
        foreach (var region in world.WorldRegions.Where(static region => region.IsConditionSatisfied))
            AddIcon(_regionIconTemplate, region.RegionData.Position).Setup(_context, region);
    }

    protected override async Routine OnPassing(MapInfo info, MapGotoInfo mapGotoInfo, RoutingType routingType)
    {
        if (!info.HasOpenRegion() && routingType == RoutingType.FIRST_ANIMATION)
            return;
        await UpdateData(info);
        _transitionEffect.PlayRoot2World();
        await MoveCamera(Before(info, mapGotoInfo.gotoInfo.region?.RegionData), DIVE);
        if (!info.HasOpenRegion())
            return;
        await OpenResion(info);
        HideIcon();
    }

    protected override async Routine OnArrival(MapInfo info, RoutingType routingType)
    {
        await UpdateData(info);
        _context.ui.UpdateData(info);
        var next = info.world!.NextWorldRegion?.RegionData;
        var isFirst = routingType == RoutingType.FIRST_ANIMATION;
        var dive = isFirst ? SnapCamera(MapDefine.ROOT_DEF_CAMERA_POSITION) : new Sequence().For(this);
        AddTweenToSequence(dive, Before(info, next), DIVE);
        if (isFirst)
            _transitionEffect.PlayRoot2World();
        await dive;
        if (info.HasOpenRegion())
            await OpenResion(info);
        ShowIcon();
        GetRegionIcon(next?.MapRegionId)?.ShowNextMark();
        _mapDrag.SetEnable(!_mapDisplayData.IsTutorial);
    }

    /// <summary>The camera before the first new region, or else before the one given.</summary>
    static MapCameraTransformInfo Before(MapInfo info, IMapRegionData? otherwise) =>
        Rest.AtX((info.GetNewOpenRegionDataList().FirstOrDefault()?.RegionData ?? otherwise)?.Position.X ?? 0);

    protected override async Routine OnDeparture(MapInfo info, RoutingType routingType) => HideIcon();

    public async Routine OpenResion(MapInfo info)
    {
        ShowIcon();
        foreach (var icon in Icons.Where(static icon => icon.Data.IsNewOpen))
        {
            await MoveCamera(Rest.AtX(icon.Data.RegionData.Position.X), 0.45f);
            icon.SetActive(true);
            await icon.Open();
            await Wait.Seconds(0.5f);
        }
    }

    public RegionIcon? GetRegionIcon(string? mapRegionId) => Icons.FirstOrDefault(icon => icon.GetMapRegionId() == mapRegionId);
}
