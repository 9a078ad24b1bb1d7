namespace Velto.OutGame.Event;

/// <summary>Slides between the list of events, the top page of one, and its quests.</summary>
public class EventContentView : Component, IEventCellDelegate, ICollectiveTopViewDelegate, IHuntTopViewDelegate, IQuestListViewDelegate
{
    [Scene]
    SceneObject _container;

    [Scene]
    Template<EventListView> _eventListViewTemplate;

    [Scene]
    Template<EventTopView> _eventTopViewTemplate;

    [Scene]
    Template<QuestContentView> _questContentViewTemplate;

    [Scene]
    Template<HuntTopView> _huntTopViewTemplate;

    [Scene]
    Template<CollectiveTopView> _collectiveTopViewTemplate;

    [Scene]
    VeltoButtonBase _backButton;

    [Scene]
    EventListRouter _router;

    EventListView? _eventListView;
    QuestContentView? _questContentView;
    List<EventTopData> _eventTopDataList = [];
    string _nextEventText = "";
    Action? _closeAction,
        _backAction;
    EventTopData? _currentEventTopData;
    MapContentType _kind = MapContentType.EVENT;
    IEventContentViewDelegate _target = null!;
    bool _isSliding;

    protected override void OnWake() => _router.Setup();

    /// <param name="nextEventText">For an empty list.</param>
    public void Setup(List<EventTopData> eventTopDataList, string nextEventText, Action closeAction, IEventContentViewDelegate target)
    {
        _eventTopDataList = eventTopDataList;
        _nextEventText = nextEventText;
        _closeAction = closeAction;
        _target = target;
        _backButton.OnClickHandler = Back;
    }

    public void Show(TargetMapEventData? targetMapEventData)
    {
        if (targetMapEventData is not { } target)
            return;
        _kind = target.MapContentType;
        Show(target.MapEventContentType, GetEventTopData(target.EventScheduleId));
    }

    public void Show(MapEventContentType type, EventTopData? eventTopData) => Run(ChangeContent(type, eventTopData));

    /// <summary>Also in the middle of a slide, which would otherwise keep taps away for good.</summary>
    public void Remove()
    {
        if (_isSliding)
        {
            OnSliding(false);
            OnLoading(false);
        }
        Object.Active = false;
        Object.Destroy();
    }

    public EventTopData? GetEventTopData(string? eventScheduleId) =>
        _eventTopDataList.Find(each => each.EventScheduleId == eventScheduleId);

    /// <summary>The list stands in for a page that does not exist.</summary>
    public static MapEventContentType ValidateMapEventContentType(MapEventContentType type, EventTopData? eventTopData) =>
        (type, eventTopData) is (MapEventContentType.EVENT_TOP, not { HasEventTop: true }) or (MapEventContentType.EVENT_QUEST_LIST, null)
            ? MapEventContentType.EVENT_LIST
            : type;

    // ---- from level to level

    public void OnBeforeContentChange(MapEventContentType type, EventTopData data)
    {
        if (_target.OnBeforeContentChange(type, data))
            Show(type, data);
        else
            _target.OnContentReload(data);
    }

    async Routine ChangeContent(MapEventContentType type, EventTopData? data)
    {
        if (_isSliding)
            return;
        type = ValidateMapEventContentType(type, data);
        _isSliding = true;
        OnSliding(true);
        OnLoading(true);
        var page = CreatePage(type, data);
        _router.GetCurrentContent().Live?.Get<QuestSubContentBase>()?.Hide();
        SetWayBack(type);
        if (page is not null)
            await Prepare(page);
        await _router.Routing(type);
        page?.ShowAfter();
        _backButton.Object.Active = type != MapEventContentType.NONE;
        _isSliding = false;
        OnSliding(false);
        OnLoading(false);
        // Last: it may put up a sign or a question of its own.
        _target.OnAfterContentChange(type, _currentEventTopData);
    }

    static async Routine Prepare(QuestSubContentBase page)
    {
        page.Object.Alpha = 0;
        page.Preload(null);
        await page.WaitForPreload();
        page.Show();
    }

    /// <summary>The router destroys the page that stood at that level before.</summary>
    QuestSubContentBase? CreatePage(MapEventContentType type, EventTopData? data)
    {
        _currentEventTopData = type is MapEventContentType.EVENT_TOP or MapEventContentType.EVENT_QUEST_LIST ? data : null;
        switch (type)
        {
            case MapEventContentType.NONE:
                return null;
            case MapEventContentType.EVENT_TOP:
                var top = CreateTop(data!);
                _router.EventTopView = top.Object;
                return top;
            case MapEventContentType.EVENT_QUEST_LIST:
                _questContentView = _questContentViewTemplate.Create(_container);
                _questContentView.Setup(data, this);
                _router.EventQuestListView = _questContentView.Object;
                return _questContentView;
            default:
                _eventListView = _eventListViewTemplate.Create(_container).Setup(_eventTopDataList, this, _kind, _nextEventText);
                _eventListView.SetActivePageTitle(true);
                _router.EventListView = _eventListView.Object;
                return _eventListView;
        }
    }

    EventTopPage CreateTop(EventTopData data) =>
        data.Type switch
        {
            EventType.COLLECTIVE => _collectiveTopViewTemplate.Create(_container).Setup(data, this),
            EventType.HUNT => _huntTopViewTemplate.Create(_container).Setup(data, this),
            _ => _eventTopViewTemplate.Create(_container).Setup(data, this),
        };

    public void OnSliding(bool sliding) => _target.OnSliding(sliding);

    public void OnLoading(bool loading) => _target.OnLoading(loading);

    // ---- the way back

    void SetWayBack(MapEventContentType type)
    {
        if (type == MapEventContentType.NONE)
            _backButton.Object.Active = false;
        else if (type == MapEventContentType.EVENT_LIST)
            SetBackButtonAction(Close);
        else if (type == MapEventContentType.EVENT_QUEST_LIST && _currentEventTopData is { HasEventTop: true })
            SetBackButtonAction(BackToEventTop);
        else
            SetBackButtonAction(BackToEventList);
    }

    public void SetBackButtonAction(Action? action) => _backAction = action;

    public void Back() => _backAction?.Invoke();

    public void Close()
    {
        if (!_isSliding)
            Run(SlideOut());
    }

    async Routine SlideOut()
    {
        await ChangeContent(MapEventContentType.NONE, null);
        _closeAction?.Invoke();
    }

    public void BackToEventList()
    {
        if (CanLeavePage())
            _target.OnBackEventList();
    }

    public void BackToEventTop()
    {
        if (CanLeavePage())
            Show(MapEventContentType.EVENT_TOP, _currentEventTopData);
    }

    // An open group of quests closes first.
    bool CanLeavePage() => !_isSliding && _questContentView.Live?.CanBack() != false;

    // ---- what the pages ask for

    public void OnTapCell(IEventScheduleData? eventSchedule)
    {
        if (eventSchedule is not null && GetEventTopData(eventSchedule.EventScheduleId) is { } data)
            OnBeforeContentChange(data.HasEventTop ? MapEventContentType.EVENT_TOP : MapEventContentType.EVENT_QUEST_LIST, data);
    }

    public void OnGotoQuestListView(EventTopData data) => OnBeforeContentChange(MapEventContentType.EVENT_QUEST_LIST, data);

    public void OnTapQuestListItem(IQuestListCellData data) => _target.OnTapQuestListItem(OfCurrentEvent(data));

    public void OnLongTapQuestListItem(IQuestListCellData data) => _target.OnLongTapQuestListItem(OfCurrentEvent(data));

    EventQuestData OfCurrentEvent(IQuestListCellData data) =>
        new() { QuestCellData = data, EventScheduleId = _currentEventTopData!.EventScheduleId };

    public void OnGotoTrophyView(EventTopData data) => _target.OnGotoTrophyView(data);

    public void OnGotoExchangeView(EventTopData data) => _target.OnGotoExchangeView(data);

    public void OnShowFeatureDetail(EventTopFeaturedData data) => _target.OnShowFeatureDetail(data);

    public void OnShowHowToPlay(EventTopData data) => _target.OnShowHowToPlay(data);

    public void OnShowHowToPlayHunt(EventTopData data) => _target.OnShowHowToPlay(data);

    public void OnGotoEventGachaView(EventTopData data) => _target.OnGotoEventGachaView(data);

    public void OnGotoHuntQuest(EventTopData data) => _target.OnGotoHuntQuest(data);

    public void OnShowHuntRewardPopup(EventHuntRewardPopupData data) => _target.OnShowHuntRewardPopup(data);

    public void OnShowHuntRanking(EventTopData data) => _target.OnShowHuntRanking(data);

    public void OnShowHuntRewards(EventTopData data) => _target.OnShowHuntRewards(data);

    public void OnShowHuntHistory(EventTopData data) => _target.OnShowHuntHistory(data);

    public void OnGotoGuildView(EventTopData data) => _target.OnGotoGuildView(data);

    public void OnShowCollectiveRewardPopup(EventTopData data) => _target.OnShowCollectiveRewardPopup(data);

    public void OnShowCollectiveRewards(EventTopData data) => _target.OnShowCollectiveRewards(data);
}
