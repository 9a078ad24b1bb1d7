namespace Velto;

/// <summary>The quests of one town or event below its picture; a group of them slides in as a second list.</summary>
public class QuestContentView : QuestSubContentBase, IQuestListViewDelegate
{
    public enum QuestContentType
    {
        MAIN,
        EVENT,
    }

    [Scene]
    SceneObject _listContainer,
        _titleContainer,
        _gotoEventGachaTopBtnAnchor;

    [Scene]
    HorizontalSlider _slider;

    [Scene]
    Label _title;

    [Scene]
    VeltoButtonBase _backButton,
        _infoTypeChangeButton;

    [Scene]
    QuestHeaderImage _header;

    [Scene]
    QuestEventInfo _eventQuestInfo;

    [Scene]
    Template<QuestListView> _questListViewTemplate;

    [Scene]
    Template<EventQuestListView> _eventQuestListViewTemplate;

    QuestListView? _questListView;
    EventQuestListView? _eventQuestListView;
    string? _lastOpenQuestId;
    Action? _closeAction;
    QuestContentType _currentType = QuestContentType.MAIN;
    IQuestListViewDelegate? _target;

    public void Setup(
        List<IQuestListCellData>? questDataList,
        IMapCityData? cityData,
        string? lastOpenQuestId,
        Action? closeAction,
        IQuestListViewDelegate? target
    )
    {
        _lastOpenQuestId = lastOpenQuestId;
        _closeAction = closeAction;
        _target = target;
        _backButton.OnClickHandler = Back;
        _infoTypeChangeButton.OnClickHandler = () => _questListView.Live?.ChangeInfoType();
        // Without a town the page still comes, empty: its host waits for it, and the player needs its way back.
        LoadHeader(cityData?.AssetId);
        SetTitle(cityData?.Name);
        SetActiveTitle(!string.IsNullOrEmpty(cityData?.Name));
        _eventQuestInfo.Object.Active = false;
        CreateQuestList(questDataList, this);
        Object.Alpha = 0;
    }

    public void Setup(EventTopData? data, IQuestListViewDelegate? target)
    {
        LoadHeader(data?.QuestGroupData?.AssetId);
        if (data is null)
            return;
        _target = target;
        _backButton.Object.Active = false;
        _infoTypeChangeButton.OnClickHandler = () =>
        {
            _questListView.Live?.ChangeInfoType();
            _eventQuestListView.Live?.ChangeInfoType();
        };
        CreateQuestList(data.QuestCellDataList, this);
        if (data.HasEventTop)
            SetQuestInfo(data);
        else
        {
            SetTitle("");
            SetActiveTitle(false);
            _eventQuestInfo.Object.Active = false;
        }
        Object.Alpha = 0;
    }

    void LoadHeader(string? assetId)
    {
        IsPreloaded = string.IsNullOrEmpty(assetId);
        if (!IsPreloaded)
            SetHeader(assetId!, () => IsPreloaded = true);
    }

    /// <summary>The header, which is asked for by the set-up, tells when all is there.</summary>
    public override void Preload(Action? callback) { }

    public override void Show()
    {
        base.Show();
        _questListView.Live?.ShowQuestListCell(_lastOpenQuestId);
    }

    public void SetHeader(string assetId, Action? callback) =>
        _header.UpdateImage(ABInfoResolver.GetQuestHeaderInfo(assetId), (_, _) => callback?.Invoke());

    public void SetTitle(string? title) => _title.Text = title ?? "";

    public void SetActiveTitle(bool active) => _titleContainer.Active = active;

    public void SetQuestInfo(EventTopData data)
    {
        if (!string.IsNullOrEmpty(data.EventGachaSetGroupId))
        {
            var button = CommonUIFactory.Instance.CreateMiniSubButton(
                MiniSubButton.ButtonType.GRAY,
                _gotoEventGachaTopBtnAnchor,
                MiniSubButton.ButtonWidth.WIDTH_288,
                I18nHelper.Get("EVENT_GOTO_GACHA")
            );
            button.OnClickHandler = () => OnGotoEventGachaView(data);
        }
        _eventQuestInfo.Setup(data);
        _eventQuestInfo.Object.Active = true;
        SetActiveTitle(false);
    }

    public void CreateQuestList(List<IQuestListCellData>? dataList, IQuestListViewDelegate? target)
    {
        CreateList(ref _questListView, _questListViewTemplate, dataList, target);
        OfferDrops(_questListView);
    }

    void OfferDrops(QuestListView? shown) => _infoTypeChangeButton.Object.Active = shown is { HasDrops: true };

    public void CreateEventQuestList(List<IQuestListCellData>? dataList, IQuestListViewDelegate? target) =>
        CreateList(ref _eventQuestListView, _eventQuestListViewTemplate, dataList, target);

    void CreateList<T>(ref T? list, Template<T> template, List<IQuestListCellData>? dataList, IQuestListViewDelegate? target)
        where T : QuestListView
    {
        list.Live?.Object.Destroy();
        list = template.Create(_listContainer);
        list.Setup(dataList, target);
    }

    public List<QuestListItemBase> GetAllVisibleQuestListItems() => _questListView.Live?.GetAllVisibleQuestListItems() ?? [];

    public void SetActiveScroll(bool active) => _questListView.Live?.SetActiveScroll(active);

    public void OnTapQuestListItem(IQuestListCellData data)
    {
        if (data.CellType != QuestListCellType.Group)
            _target?.OnTapQuestListItem(data);
        else if (!_slider.IsMoving && data is QuestListGroupCellData { QuestDataList.Count: > 0 } group)
        {
            CreateEventQuestList(group.QuestDataList, this);
            _eventQuestListView!.ChangeInfoType(_questListView!.InfoType); // one button turns both over
            Run(SlideListContent(QuestContentType.EVENT));
        }
    }

    public void OnLongTapQuestListItem(IQuestListCellData data) => _target?.OnLongTapQuestListItem(data);

    public void OnGotoEventGachaView(EventTopData data) => _target?.OnGotoEventGachaView(data);

    /// <summary>False when a group is open: the way back then ends at the main list.</summary>
    public bool CanBack()
    {
        if (_slider.IsMoving)
            return false;
        if (_currentType == QuestContentType.MAIN)
            return true;
        Run(SlideListContent(QuestContentType.MAIN));
        return false;
    }

    public void Back()
    {
        if (CanBack())
            _closeAction?.Invoke();
    }

    public async Routine SlideListContent(QuestContentType type)
    {
        if (_slider.IsMoving || GetTabContentByType(type) is not { } to)
            return;
        var from = _currentType == type ? null : GetTabContentByType(_currentType);
        var isToLeft = IsToLeft(type);
        _currentType = type;
        OfferDrops(type == QuestContentType.MAIN ? _questListView : _eventQuestListView);
        await _slider.ChangeSlideContent(from, to, isToLeft);
    }

    public bool IsToLeft(QuestContentType toType) => _currentType < toType;

    public SceneObject? GetTabContentByType(QuestContentType type) =>
        type == QuestContentType.MAIN ? _questListView.Live?.Object : _eventQuestListView.Live?.Object;
}
