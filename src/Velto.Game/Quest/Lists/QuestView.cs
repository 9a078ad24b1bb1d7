namespace Velto;

/// <summary>Slides the list for each target in over whatever lies behind, and out again.</summary>
public class QuestView : QuestViewBase, IQuestListViewDelegate
{
    /// <summary>A list has arrived.</summary>
    public Action? OnStartTutorial;

    [Scene]
    MapRoutingSlider _routingSlider;

    [Scene]
    SceneObject _dummy;

    [Scene]
    Template<QuestContentView> _questContentViewTemplate;

    [Scene]
    Template<RecommendQuestContentView> _recommendContentViewTemplate;

    QuestContentView? _questContentView;
    RecommendQuestContentView? _recommendContentView;
    MapContentType _currentType;
    Routine? _slide;

    protected override void TargetMapEventDataChanged(ITargetMapData? target)
    {
        if (target is null)
            return;
        // A list that is still sliding, perhaps out, is no use for the next target.
        if (_slide is { IsEnded: false })
            RemoveContents();
        _slide = Run(Setup(target));
    }

    async Routine Setup(ITargetMapData target)
    {
        ContentBlockView.Instance?.ExecuteBlock();
        try
        {
            _currentType = target.MapContentType;
            QuestSubContentBase content = _currentType == MapContentType.RECOMMEND ? SetupRecommend() : SetupQuest();
            await Preload(content);
            content.Show();
            await _routingSlider.ChangeSlideContent(_dummy, content.Object, MoveToLeft: true, null, isFirst: true);
            content.ShowAfter();
            OnStartTutorial?.Invoke();
        }
        finally
        {
            ContentBlockView.Instance?.ExecuteUnBlock();
        }
    }

    async Routine Preload(QuestSubContentBase content)
    {
        content.Object.Alpha = 0;
        content.Preload(null);
        ExecuteQuestContentLoading(true);
        try
        {
            await content.WaitForPreload();
        }
        finally
        {
            ExecuteQuestContentLoading(false);
        }
    }

    QuestContentView SetupQuest()
    {
        _recommendContentView.Live?.Object.Active = false;
        _questContentView = _questContentView.Live ?? _questContentViewTemplate.Create(Object);
        _questContentView.Setup(Quest!.QuestDataList, Quest.CityData, Quest.LastOpenQuestId, OnClose, this);
        return _questContentView;
    }

    RecommendQuestContentView SetupRecommend()
    {
        _questContentView.Live?.Object.Active = false;
        _recommendContentView = _recommendContentView.Live ?? _recommendContentViewTemplate.Create(Object);
        _recommendContentView.Setup(Quest!.RecommendNormalQuestList, Quest.RecommendEventQuestList, OnClose, OnReload, this);
        return _recommendContentView;
    }

    SceneObject? GetContentByType(MapContentType type) =>
        type switch
        {
            MapContentType.QUEST or MapContentType.CHARACTER or MapContentType.DAY_OF_WEEK => _questContentView.Live?.Object,
            MapContentType.RECOMMEND => _recommendContentView.Live?.Object,
            _ => _dummy,
        };

    void OnClose()
    {
        if (_slide is { IsEnded: false })
            return;
        var leaving = GetContentByType(_currentType);
        leaving?.Touchable = false;
        _slide = Run(_routingSlider.ChangeSlideContent(leaving, _dummy, MoveToLeft: false, Closed, isFirst: true));

        void Closed()
        {
            DestroyContents();
            ExecuteClickQuestBackButton();
        }
    }

    void DestroyContents()
    {
        _questContentView.Live?.Object.Destroy();
        _recommendContentView.Live?.Object.Destroy();
        _questContentView = null;
        _recommendContentView = null;
    }

    protected override void RemoveContentViewChanged(bool remove)
    {
        if (remove)
            RemoveContents();
    }

    void RemoveContents()
    {
        _slide?.Stop();
        DestroyContents();
    }

    protected override void ContentBackChanged(bool back)
    {
        if (!back)
            return;
        if (_currentType == MapContentType.RECOMMEND)
            _recommendContentView.Live?.Back();
        else
            _questContentView.Live?.Back();
    }

    protected override void ReloadDataChanged(bool reload)
    {
        if (reload && _currentType == MapContentType.RECOMMEND)
            _recommendContentView.Live?.UpdateData(Quest!.RecommendNormalQuestList, Quest.RecommendEventQuestList);
    }

    void OnReload() => ExecuteReloadRecommendQuest();

    public virtual void OnTapQuestListItem(IQuestListCellData data) => ExecuteStartQuest(data);

    public virtual void OnLongTapQuestListItem(IQuestListCellData data) => ExecuteShowQuestConditionInfoPopup(data);

    public virtual void OnGotoEventGachaView(EventTopData data) => ExecuteMoveToEventGachaView(data);

    public QuestListCell? GetCellFromQuestId(string questId) =>
        _questContentView
            .Live?.GetAllVisibleQuestListItems()
            .OfType<QuestListCell>()
            .FirstOrDefault(cell => cell.QuestData?.QuestId == questId);

    public void SetActiveQuestListViewScroll(bool active) => _questContentView.Live?.SetActiveScroll(active);
}
