namespace Velto;

/// <summary>Slides between the list of events, the top page of one, and its quests.</summary>
public class EventContentView : Component, IEventCellDelegate
{
    const float FadeSeconds = 0.2f;

    [Scene]
    SceneObject _container;

    [Scene]
    Template<EventListView> _eventListViewTemplate;

    [Scene]
    Template<EventTopView> _eventTopViewTemplate;

    [Scene]
    Template<HuntTopView> _huntTopViewTemplate;

    [Scene]
    Template<CollectiveTopView> _collectiveTopViewTemplate;

    [Scene]
    Template<EventQuestListView> _questContentViewTemplate;

    [Scene]
    HorizontalSlider _router;

    [Scene]
    VeltoButtonBase _backButton;

    List<EventTopData> _eventTopDataList = [];
    IEventContentViewDelegate _target = null!;
    Action? _closeAction;
    EventTopData? _currentEventTopData;
    QuestSubContentBase? _page;
    MapEventContentType _type;
    bool _isSliding;

    public void Setup(List<EventTopData> eventTopDataList, Action closeAction, IEventContentViewDelegate target)
    {
        (_eventTopDataList, _closeAction, _target) = (eventTopDataList, closeAction, target);
        _backButton.OnClickHandler = Back;
    }

    public void Show(TargetMapEventData target) => Show(target.MapEventContentType, GetEventTopData(target.EventScheduleId));

    public void Show(MapEventContentType type, EventTopData? eventTopData)
    {
        if (!_isSliding)
            Run(Change(ValidateMapEventContentType(type, eventTopData), eventTopData));
    }

    /// <summary>Also in the middle of a slide, which would otherwise keep taps away for good.</summary>
    public void Remove()
    {
        if (_isSliding)
        {
            _target.OnSliding(false);
            _target.OnLoading(false);
        }
        Object.Active = false;
        Object.Destroy();
    }

    public EventTopData? GetEventTopData(string? eventScheduleId) =>
        _eventTopDataList.Find(each => each.EventScheduleId == eventScheduleId);

    /// <summary>The list stands in for a page that does not exist.</summary>
    public static MapEventContentType ValidateMapEventContentType(MapEventContentType type, EventTopData? eventTopData) =>
        (type, eventTopData) is (MapEventContentType.EVENT_TOP, { HasEventTop: true }) or (MapEventContentType.EVENT_QUEST_LIST, not null)
            ? type
            : MapEventContentType.EVENT_LIST;

    public void OnTapCell(IEventScheduleData eventSchedule)
    {
        if (GetEventTopData(eventSchedule.EventScheduleId) is { } data)
            OnBeforeContentChange(data.HasEventTop ? MapEventContentType.EVENT_TOP : MapEventContentType.EVENT_QUEST_LIST, data);
    }

    public void OnBeforeContentChange(MapEventContentType type, EventTopData data)
    {
        if (_target.OnBeforeContentChange(type, data))
            Show(type, data);
        else
            _target.OnContentReload(data);
    }

    public void Back()
    {
        if (_isSliding || _page.Live is EventQuestListView quests && !quests.CanBack())
            return;
        if (_type == MapEventContentType.EVENT_LIST)
            Run(Close());
        else if (_type == MapEventContentType.EVENT_QUEST_LIST && _currentEventTopData is { HasEventTop: true })
            Show(MapEventContentType.EVENT_TOP, _currentEventTopData);
        else
            _target.OnBackEventList();
    }

    async Routine Close()
    {
        _isSliding = true;
        await Object.FadeTo(0, FadeSeconds, Ease.Linear);
        _closeAction.SafeInvoke();
    }

    async Routine Change(MapEventContentType type, EventTopData? data)
    {
        _isSliding = true;
        _target.OnSliding(true);
        _target.OnLoading(true);
        var (old, isForward) = (_page, type > _type);
        (_type, _currentEventTopData) = (type, type == MapEventContentType.EVENT_LIST ? null : data);
        var page = _page = Create(type, data!);
        page.Object.Alpha = 0;
        page.Preload(null);
        await page.WaitForPreload();
        _target.OnLoading(false);

        old.Live?.Hide();
        page.Show();
        var fade = page.Object.FadeTo(1, FadeSeconds, Ease.Linear);
        if (old == null)
            await fade;
        else
            await _router.ChangeSlideContent(
                old.Object,
                page.Object,
                _router.GetDisplayWidth(),
                isForward,
                old.Object.Destroy,
                isMute: true
            );

        _isSliding = false;
        _target.OnSliding(false);
        _backButton.Object.Active = true;
        // What the host has to say about the event comes before the page's own words.
        _target.OnAfterContentChange(type, _currentEventTopData);
        page.ShowAfter();
    }

    QuestSubContentBase Create(MapEventContentType type, EventTopData data) =>
        type switch
        {
            MapEventContentType.EVENT_TOP when data.Type == EventType.COLLECTIVE => _collectiveTopViewTemplate
                .Create(_container)
                .Setup(data, _target),
            MapEventContentType.EVENT_TOP when data.Type == EventType.HUNT => _huntTopViewTemplate.Create(_container).Setup(data, _target),
            MapEventContentType.EVENT_TOP => _eventTopViewTemplate.Create(_container).Setup(data, _target),
            MapEventContentType.EVENT_QUEST_LIST => _questContentViewTemplate.Create(_container).Setup(data, _target),
            _ => _eventListViewTemplate.Create(_container).Setup(_eventTopDataList, this),
        };
}
