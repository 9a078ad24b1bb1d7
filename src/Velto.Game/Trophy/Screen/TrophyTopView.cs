namespace Velto;

/// <summary>The notice board: what there is to do today, for good and during events, and what it brings.</summary>
public class TrophyTopView : TrophyTopViewBase, ITrophyListCellAction, ITrophyTermCellAction
{
    [Scene]
    PageTitle _title;

    [Scene]
    HorizontalSlider _slider;

    [Scene]
    TrophyMainContent _mainContent;

    [Scene]
    SceneObject _termContentAnchor;

    [Scene]
    Template<TermTrophyView> _termTrophyViewTemplate;

    [Scene]
    TrophyClear _clearEffect;

    TermTrophyView? _termContent;
    TrophyContentType _currentType;
    bool _isPlaced;

    /// <summary>Set while the first steps lead the player over this screen.</summary>
    public Action? OnLoadTutorial,
        OnStartTutorial,
        OnEndTutorial;

    protected override async Routine OnLoadContentView()
    {
        _mainContent.Init(TrophyTabType.DAILY);
        OnLoadTutorial?.Invoke();
        CreateTermTrophyView();
        _mainContent.Achievement.Init(this);
        _mainContent.Daily.Init(this);
        _mainContent.Terms.Init(this);
        _title.SetTitle(I18nHelper.Get("MISSION"));
        SetInitialContent();
        await Wait.Frame;
    }

    protected override void OnStartContentView() => OnStartTutorial?.Invoke();

    // ---- the board, and the missions of one event

    void CreateTermTrophyView()
    {
        if (_termContent.Live is not null)
            return;
        _termContent = Instantiate<TermTrophyView>(_termTrophyViewTemplate, TrophyTop!.TermTrophyVM!, _termContentAnchor);
        _termContent.Object.Active = false;
    }

    void SetInitialContent()
    {
        _currentType = TrophyTop!.ContentType;
        _isPlaced = true;
        foreach (var type in Enum.GetValues<TrophyContentType>())
            GetContentObj(type).Active = type == _currentType;
    }

    SceneObject GetContentObj(TrophyContentType type) => type == TrophyContentType.EVENT ? _termContent!.Object : _mainContent.Object;

    // Until the screen is built there is nothing to slide.
    protected override void ContentTypeChanged(TrophyContentType type)
    {
        if (_isPlaced && type != _currentType)
            Run(SlideContent(type));
    }

    async Routine SlideContent(TrophyContentType nextType)
    {
        var from = GetContentObj(_currentType);
        var isToLeft = _currentType < nextType;
        _currentType = nextType;
        await _slider.ChangeSlideContent(from, GetContentObj(nextType), isToLeft);
    }

    public void TransitionEvent(TrophyTermListCellData data)
    {
        ExecuteSelectTermList(data);
        TrophyTop!.ContentType = TrophyContentType.EVENT;
    }

    // ---- the lists

    protected override void DailyTrophyCellListChanged(List<TrophyCellData>? cellList) =>
        Show(_mainContent.Daily, TrophyTabType.DAILY, cellList);

    protected override void NormalTrophyCellListChanged(List<TrophyCellData>? cellList) =>
        Show(_mainContent.Achievement, TrophyTabType.ACHIEVEMENT, cellList);

    void Show(TrophyListContent list, TrophyTabType tab, List<TrophyCellData>? cellList)
    {
        list.ChangeContent(cellList);
        if (cellList is not { Count: > 0 })
            return;
        _mainContent.UpdateNotiNumber(tab, cellList.Count(static cell => cell.HasOpenableReward));
        _clearEffect.Hide();
    }

    protected override void EventTermCellListChanged(List<TrophyTermListCellData>? termCellList)
    {
        _mainContent.Terms.ChangeContent(termCellList);
        if (termCellList is { Count: > 0 })
            _mainContent.UpdateNotiNumber(TrophyTabType.TERM, termCellList.Sum(static term => term.NotiCount));
    }

    protected override void IsTutorialEndChanged(bool value)
    {
        if (value)
            OnEndTutorial?.Invoke();
    }

    protected override void IsEnableScrollChanged(bool isEnableScroll)
    {
        if (!isEnableScroll)
            return;
        EnableScroll(true);
        SetActiveScrollList(true); // the guide holds it still until something has been received
        TrophyTop!.IsEnableScroll = false;
    }

    void EnableScroll(bool isEnabled)
    {
        foreach (var area in Object.AllBelow<ScrollArea>(inactive: true))
            area.Enabled = isEnabled;
    }

    // ---- what a row asks for

    public void Accept(TrophyCellData data, Vector3 effectPosition)
    {
        ExecuteBlockTap();
        EnableScroll(false);
        ExecuteAcceptTrophy(new() { Data = data, CallBack = () => _clearEffect.Show(effectPosition) });
    }

    public void OnClickThumb(IReward reward) => ExecuteShowRewardDetail(reward);

    public void OnLongClickThumb(IReward reward) => ExecuteShowRewardDetail(reward);

    // ---- for the guide

    public void ChangeTab(TrophyTabType type) => _mainContent.SetInitialTab(type);

    public void SetActiveFlick(bool isActive) => _mainContent.SetActiveFlick(isActive);

    public void SetActiveScrollList(bool isActive) => _mainContent.Achievement.SetActiveScrollList(isActive);

    public VeltoButtonBase? GetTutorialCellButton() => _mainContent.Achievement.GetTutorialCellButton();
}
