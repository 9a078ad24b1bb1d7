namespace Velto;

/// <summary>Takes the map from where it is to a target, level by level: once to load all that is needed, then again with the camera.</summary>
public class Router : Component
{
    // With this lens a unit of a region is a pixel of the canvas, which the pictures of its land and its towns rely on.
    const float FIELD_OF_VIEW = 45;
    static readonly Color OpenSea = Color.Parse("3A9FD6");

    public MapInfo? current;

    [Scene]
    RootMap _rootMap;

    [Scene]
    WorldMap _worldMap;

    [Scene]
    RegionMap _regionMap;

    [Scene]
    MapWhite _white;

    [Scene]
    MapSwitcher _mapSwitcher;

    [Scene]
    MapTransitionEffect _transitionEffect;

    [Scene]
    SceneObject _eye;

    MapAnimationContext _context = null!;

    protected override void OnWake()
    {
        var camera = ShellCameras.Film(Object, _eye, FIELD_OF_VIEW);
        camera.Near = 10;
        camera.Far = 20000;
        camera.Background = OpenSea;
        camera.PicturesInOrder = true;
        foreach (var level in (MapTemplate[])[_rootMap, _worldMap, _regionMap])
            level.Join(this, camera, _transitionEffect);
        _white.Watch(camera, _rootMap, _worldMap, _regionMap);
        _mapSwitcher.Watch(camera, _rootMap, _worldMap, _regionMap);
    }

    public void Setup(MapAnimationContext context, MapDisplayData _data)
    {
        _context = context;
        _worldMap.Object.Active = true;
        _regionMap.Object.Active = true;
        _worldMap.Setup(context, _data);
        _regionMap.Setup(context, _data);
        _white.SetMonitorEnable(true);
    }

    public void Goto(MapInfo gotoTarget, Action? callback, RoutingType routingType) =>
        Goto(new MapGotoInfo(current ??= new(), gotoTarget), callback, routingType);

    public void Goto(MapGotoInfo gotoTarget, Action? callback, RoutingType routingType) =>
        Run(routingType == RoutingType.LOAD_ONLY ? _loadOnlyGoto(gotoTarget, callback) : _goto(gotoTarget, callback, routingType));

    async Routine _goto(MapGotoInfo move, Action? callback, RoutingType routingType)
    {
        var flow = CreateRoutingFlow(move);
        var ui = _context.ui;
        _mapSwitcher.VisibleAll(true);
        ui.HideCurrentName();
        ui.HideMenu();
        _mapSwitcher.SetMonitorEnable(false);
        _white.SetMonitorEnable(true);
        _context.root.OnShowLoading?.Invoke(true);
        ui.EnableInteraction(false);
        await Routing(flow, move, routingType, routingBefore: true);

        _context.root.OnShowLoading?.Invoke(false);
        _mapSwitcher.VisibleAll(false);
        _mapSwitcher.SetMonitorEnable(true);
        await Routing(flow, move, routingType, routingBefore: false);

        _mapSwitcher.SetMonitorEnable(false);
        _white.SetMonitorEnable(false);
        await Wait.Seconds(0.25f);
        ui.ShowIcon();
        ui.ShowMenu();
        ui.ShowCurrentName();
        current = move.gotoInfo;
        await Wait.Seconds(0.1f);
        ui.EnableInteraction(true);
        callback?.Invoke();
    }

    async Routine _loadOnlyGoto(MapGotoInfo move, Action? callback)
    {
        var flow = CreateRoutingFlow(move);
        _mapSwitcher.VisibleAll(true);
        await Routing(flow, move, RoutingType.LOAD_ONLY, routingBefore: true);
        await Wait.Seconds(0.05f);
        callback?.Invoke();
    }

    /// <summary>Up to the lowest level that start and target share, then down to the target.</summary>
    public static List<MapGotoInfo> CreateRoutingFlow(MapGotoInfo gotoInfo)
    {
        var flow = new List<MapGotoInfo>();
        _CreateRoutingFlow(flow, gotoInfo.gotoInfo, gotoInfo.currentInfo);
        if (flow is [.., var last])
            last.gotoInfo.city = gotoInfo.gotoInfo.city;
        return flow;
    }

    static void _CreateRoutingFlow(List<MapGotoInfo> list, MapInfo targetInfo, MapInfo currentInfo)
    {
        while (currentInfo.GetPath() != targetInfo.GetPath())
        {
            var next = currentInfo.Clone();
            if (currentInfo.world is not { } world)
                next.world = targetInfo.world;
            else if (currentInfo.region is not null || world.WorldData.MapWorldId != targetInfo.world?.WorldData.MapWorldId)
                next = currentInfo.CloneParent();
            else
                next.region = targetInfo.region;
            // What is new is told by the target's records; those of the start were made for an earlier move.
            if (next.world?.WorldData.MapWorldId == targetInfo.world?.WorldData.MapWorldId)
                next.world = targetInfo.world;
            list.Add(new(currentInfo, next));
            currentInfo = next;
        }
    }

    async Routine Routing(List<MapGotoInfo> list, MapGotoInfo info, RoutingType routingType, bool routingBefore)
    {
        if (list.Count == 0)
            return;
        await Deperture(list[0].currentInfo, routingType, routingBefore);
        foreach (var hop in list.Skip(1))
            await Passing(hop.currentInfo, info, routingType, routingBefore);
        await Arrival(list[^1].gotoInfo, routingType, routingBefore);
    }

    MapTemplate LevelOf(MapInfo info) => info.region is null ? _worldMap : _regionMap;

    public Routine Deperture(MapInfo nextInfo, RoutingType routingType, bool routingBefore) =>
        LevelOf(nextInfo).Departure(nextInfo, routingType, routingBefore);

    public Routine Passing(MapInfo nextInfo, MapGotoInfo mapGotoInfo, RoutingType routingType, bool routingBefore)
    {
        MapTemplate level = nextInfo.world is null ? _rootMap : _worldMap;
        return level.Passing(nextInfo, mapGotoInfo, routingType, routingBefore);
    }

    public Routine Arrival(MapInfo nextInfo, RoutingType routingType, bool routingBefore) =>
        LevelOf(nextInfo).Arrival(nextInfo, routingType, routingBefore);

    public Routine FirstBebeforeArrival(MapInfo nextInfo, RoutingType routingType, bool routingBefore) =>
        LevelOf(nextInfo).FirstBebeforeArrival(nextInfo, routingType, routingBefore);

    public void ShowQuestList()
    {
        _worldMap.ShowQuestList();
        _regionMap.ShowQuestList();
    }

    public void HideQuestList()
    {
        _worldMap.HideQuestList();
        _regionMap.HideQuestList();
    }
}
