namespace Velto;

/// <summary>Base of the map's levels: a plane under the one camera, flat icons that follow it, and a part in each phase of a move.</summary>
public class MapTemplate : Component
{
    const float ICON_FADE = 0.25f;

    /// <summary>Lies flat: its y runs away from the viewer, its z down.</summary>
    [Scene]
    protected SceneObject _plane;

    [Scene]
    protected SceneObject _iconContainer,
        _iconAnchorContainer;

    [Scene]
    protected MapDrag _mapDrag;

    [Scene]
    protected MapCameraMoveRange _cameraMoveRange;

    [Scene(Optional = true)]
    protected MapIconSync? _mapIconSync;

    protected Camera _camera3D = null!;
    protected Router _router = null!;
    protected MapTransitionEffect _transitionEffect = null!;
    protected MapAnimationContext _context = null!;
    protected MapDisplayData _mapDisplayData = null!;
    protected MapInfo? _currentInfo;
    protected List<SceneObject> iconList = [],
        iconAnchorList = [];
    protected bool _visible = true,
        _dragEnable,
        _syncEnable;
    bool _autoInvisibleEnable = true;

    public float Height => _plane.Position.Y;

    /// <summary>False keeps the level there, wherever the camera is.</summary>
    public bool autoInvisibleEnable
    {
        get => _autoInvisibleEnable;
        set
        {
            _autoInvisibleEnable = value;
            SetVisible(_visible);
        }
    }

    /// <summary>What all levels share.</summary>
    public void Join(Router router, Camera camera, MapTransitionEffect transitionEffect)
    {
        _router = router;
        _camera3D = camera;
        _transitionEffect = transitionEffect;
        _mapDrag.Setup(camera, _cameraMoveRange);
        _mapIconSync?._camera3D = camera;
    }

    public virtual void Setup(MapAnimationContext _context, MapDisplayData _mapDisplayData)
    {
        this._context = _context;
        this._mapDisplayData = _mapDisplayData;
        _camera3D.Object.Position = MapDefine.ROOT_DEF_CAMERA_POSITION.position;
        _camera3D.Object.Rotation = MapDefine.ROOT_DEF_CAMERA_POSITION.Facing;
        HideIcon();
    }

    protected override void OnFrame()
    {
        if (!_visible || _mapIconSync == null)
            return;
        if (_dragEnable)
            _mapDrag.UpdateScroll();
        if (_syncEnable)
            _mapIconSync.UpdateSync();
    }

    public virtual void SetVisible(bool visible)
    {
        _visible = visible;
        Object.Active = visible || !_autoInvisibleEnable;
    }

    public void DragEnable(bool _dragEnable) => this._dragEnable = _dragEnable;

    // ---- the phases of a move; each comes twice, first to prepare

    public async Routine Departure(MapInfo info, RoutingType routingType, bool beforeRouting)
    {
        DragEnable(false);
        autoInvisibleEnable = false;
        await (beforeRouting ? OnBeforeDeparture(info, routingType) : OnDeparture(info, routingType));
        autoInvisibleEnable = true;
    }

    public async Routine Passing(MapInfo info, MapGotoInfo mapGotoInfo, RoutingType routingType, bool beforeRouting)
    {
        autoInvisibleEnable = false;
        await (beforeRouting ? OnBeforePassing(info, mapGotoInfo, routingType) : OnPassing(info, mapGotoInfo, routingType));
        autoInvisibleEnable = true;
    }

    public async Routine Arrival(MapInfo info, RoutingType routingType, bool beforeRouting)
    {
        autoInvisibleEnable = false;
        await (beforeRouting ? OnBeforeArrival(info, routingType) : OnArrival(info, routingType));
        if (!beforeRouting)
            DragEnable(true);
    }

    public async Routine FirstBebeforeArrival(MapInfo info, RoutingType routingType, bool beforeRouting)
    {
        autoInvisibleEnable = false;
        await (beforeRouting ? OnBeforeFirstBebeforeArrival(info, routingType) : OnFirstBebeforeArrival(info, routingType));
    }

    protected virtual async Routine OnBeforePassing(MapInfo info, MapGotoInfo mapGotoInfo, RoutingType routingType) { }

    protected virtual async Routine OnBeforeFirstBebeforeArrival(MapInfo info, RoutingType routingType) { }

    protected virtual async Routine OnBeforeArrival(MapInfo info, RoutingType routingType) { }

    protected virtual async Routine OnBeforeDeparture(MapInfo info, RoutingType routingType) { }

    protected virtual async Routine OnPassing(MapInfo info, MapGotoInfo mapGotoInfo, RoutingType routingType) { }

    protected virtual async Routine OnFirstBebeforeArrival(MapInfo info, RoutingType routingType) { }

    protected virtual async Routine OnArrival(MapInfo info, RoutingType routingType) { }

    protected virtual async Routine OnDeparture(MapInfo info, RoutingType routingType) { }

    public void ShowQuestList() => OnOpenedQuestList();

    public void HideQuestList() => OnClosedQuestList();

    protected virtual void OnOpenedQuestList() { }

    protected virtual void OnClosedQuestList() { }

    // ---- icons

    protected T AddIcon<T>(Template<T> template, Vector2 place)
        where T : Component
    {
        var icon = template.Create(_iconContainer);
        var anchor = new SceneObject("Anchor", _iconAnchorContainer) { Position = new(place, 0) };
        iconList.Add(icon.Object);
        iconAnchorList.Add(anchor);
        _mapIconSync?.AddSync(new() { source3D = anchor, target2D = icon.Object });
        return icon;
    }

    public virtual void ResetIcon()
    {
        foreach (var made in iconList.Concat(iconAnchorList))
            made.Destroy();
        _mapIconSync?.Reset();
        iconList = [];
        iconAnchorList = [];
    }

    public virtual void ShowIcon()
    {
        _syncEnable = true;
        _iconAnchorContainer.Active = true;
        OnFrame();
        _iconContainer.Touchable = true;
        _iconContainer.FadeTo(1, ICON_FADE);
    }

    public virtual void HideIcon()
    {
        _syncEnable = false;
        _iconAnchorContainer.Active = false;
        Tween.Stop(_iconContainer);
        _iconContainer.Touchable = false;
        _iconContainer.Alpha = 0;
    }

    // ---- the camera

    public void AddTweenToSequence(Sequence seq, MapCameraTransformInfo info, float duration)
    {
        var eye = _camera3D.Object;
        var over = _cameraMoveRange.Clamp(info.position.X, info.position.Z);
        seq.Then(Along(0, over.X, info.xEase))
            .With(Along(1, info.position.Y, info.yEase))
            .With(Along(2, over.Y, info.zEase))
            .With(eye.TurnTo(info.Facing, duration, info.rotationEase));

        Tween Along(int axis, float to, Ease ease) =>
            Tween.Property(
                eye,
                o => o.Position[axis],
                (o, v) => o.Position = o.Position.WithElement(axis, v),
                to,
                duration,
                ease,
                float.Lerp
            );
    }

    protected Sequence MoveCamera(MapCameraTransformInfo pose, float duration)
    {
        var move = new Sequence().For(this);
        AddTweenToSequence(move, pose, duration);
        return move;
    }

    protected Sequence SnapCamera(MapCameraTransformInfo pose) => MoveCamera(pose, 0.01f).Pause(0.01f);
}
