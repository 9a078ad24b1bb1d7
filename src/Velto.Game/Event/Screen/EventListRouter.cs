namespace Velto;

/// <summary>Holds the page of each level of the events, and slides between them.</summary>
public class EventListRouter : Component
{
    SceneObject? _eventListView,
        _eventTopView,
        _eventQuestListView,
        _dummy;
    MapRoutingSlider _routingSlider = null!;
    MapEventContentType _currentType = MapEventContentType.NONE;

    public SceneObject? EventListView
    {
        get => _eventListView;
        set => Replace(ref _eventListView, value);
    }

    public SceneObject? EventTopView
    {
        get => _eventTopView;
        set => Replace(ref _eventTopView, value);
    }

    public SceneObject? EventQuestListView
    {
        get => _eventQuestListView;
        set => Replace(ref _eventQuestListView, value);
    }

    public void Setup()
    {
        _dummy = new("dummy", Object);
        _routingSlider = Object.GetOrAdd<MapRoutingSlider>();
    }

    public SceneObject? GetViewByMapEventContentType(MapEventContentType type) =>
        type switch
        {
            MapEventContentType.EVENT_QUEST_LIST => _eventQuestListView,
            MapEventContentType.EVENT_TOP => _eventTopView,
            MapEventContentType.EVENT_LIST => _eventListView,
            _ => _dummy,
        };

    public SceneObject? GetCurrentContent() => GetViewByMapEventContentType(_currentType);

    /// <summary>A deeper level comes in from the right.</summary>
    public async Routine Routing(MapEventContentType currentType)
    {
        if (currentType == _currentType)
            return;
        var isFirst = _currentType == MapEventContentType.NONE || currentType == MapEventContentType.NONE;
        await _routingSlider.ChangeSlideContent(
            GetCurrentContent(),
            GetViewByMapEventContentType(currentType),
            _currentType < currentType,
            null,
            isFirst
        );
        _currentType = currentType;
    }

    void Replace(ref SceneObject? held, SceneObject? page)
    {
        if (held != page)
            held.Live?.Destroy();
        held = page;
        page.Live?.Parent = Object;
    }
}
