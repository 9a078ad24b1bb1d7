/*
 * Draws the mission screen with two pages: the main one with tabs for daily missions, achievements
 * and events, and the page of a single event. The methods ending in Changed redraw a part when the
 * view model's value changes; taps in the cells come in through ITrophyListCellAction and leave as
 * commands. OnLoadContentView has to prepare the tabs and lists before the screen starts, and from
 * OnStartContentView on a change of page slides. The remaining public methods let the guide steer
 * the screen.
 */
namespace Velto;

/// <summary>The notice board: what there is to do today, for good and during events, and what it brings.</summary>
public class TrophyTopView : TrophyTopViewBase, ITrophyListCellAction
{
    [Scene]
    PageTitle _title;

    [Scene]
    HorizontalSlider _slider;

    [Scene]
    TrophyMainContent _mainContent;

    [Scene]
    SceneObject _termContent;

    [Scene]
    TrophyListContent _termList;

    [Scene]
    EventTermFrame _termFrame;

    [Scene]
    TrophyClear _clearEffect;

    /// <summary>
    /// Until this is set, a change of page happens at once, without a slide.
    /// </summary>
    bool _isStarted;

    /// <summary>Set while the first steps lead the player over this screen.</summary>
    public Action? OnLoadTutorial,
        OnStartTutorial,
        OnEndTutorial;

    protected override async Routine OnLoadContentView()
    {
        _title.SetTitle(I18nHelper.Get("MISSION"));
        _mainContent.Init(TrophyTop!.ContentType == TrophyContentType.EVENT ? TrophyTabType.TERM : TrophyTabType.DAILY);
        // All three lists report their taps to this view, which passes them on as commands.
        foreach (var list in (TrophyListContent[])[_mainContent.Daily, _mainContent.Achievement, _termList])
            list.Init(this);
        _mainContent.Terms.Init(ExecuteSelectTermList);
        OnLoadTutorial.SafeInvoke();
        // Gives the lists and the guide's changes one frame before loading counts as done.
        await Wait.Frame;
    }

    protected override void OnStartContentView()
    {
        _isStarted = true;
        OnStartTutorial.SafeInvoke();
    }

    protected override void DailyTrophyCellListChanged(List<TrophyCellData>? value) => Show(_mainContent.Daily, TrophyTabType.DAILY, value);

    protected override void NormalTrophyCellListChanged(List<TrophyCellData>? value) =>
        Show(_mainContent.Achievement, TrophyTabType.ACHIEVEMENT, value);

    void Show(TrophyListContent list, TrophyTabType tab, List<TrophyCellData>? cells)
    {
        // Null means that nothing has been loaded yet; an empty list does go through and clears
        // the tab and its number.
        if (cells is null)
            return;
        // The stamp lies at the place of a cell in the old list, so it must go before the cells
        // change.
        _clearEffect.Hide();
        list.ChangeContent(cells);
        _mainContent.UpdateNotiNumber(tab, cells.Count(static cell => cell.HasOpenableReward));
    }

    protected override void EventTermCellListChanged(List<TrophyTermListCellData>? value)
    {
        if (value is null)
            return;
        _mainContent.Terms.ChangeContent(value);
        // The tab's number is the sum over the events: blocks with 2, 0 and 1 rewards to claim
        // show 3.
        _mainContent.UpdateNotiNumber(TrophyTabType.TERM, value.Sum(static term => term.NotiCount));
    }

    /// <summary>
    /// Fills the event's frame and list only. Which page is in front is decided by
    /// ContentTypeChanged.
    /// </summary>
    protected override void TrophyTermCellDataChanged(TrophyTermListCellData? term)
    {
        if (term is null)
            return;
        _termFrame.Show(term.EventData, ExecuteBackToTrophyTop, ExecuteTransitionToEventTopFromTrophy);
        // An event with a receipt term gets padding above its list.
        _termList.SetTopPadding(term.EventData.ReceiptTerm is not null);
        _termList.ChangeContent(term.TrophyCellList);
    }

    protected override void ContentTypeChanged(TrophyContentType type)
    {
        // Types other than EVENT lead to the main page; the type also gives the slide its
        // direction.
        var (from, to) = type == TrophyContentType.EVENT ? (_mainContent.Object, _termContent) : (_termContent, _mainContent.Object);
        if (_isStarted)
            Run(_slider.ChangeSlideContent(from, to, _slider.GetDisplayWidth(), type == TrophyContentType.EVENT, null, isMute: false));
        else
            (from.Active, to.Active) = (false, true);
    }

    protected override void IsTutorialEndChanged(bool value)
    {
        if (value)
            OnEndTutorial.SafeInvoke();
    }

    protected override void IsEnableScrollChanged(bool value)
    {
        if (!value)
            return;
        EnableScroll(true);
        // Taken back at once, so that setting it to true after the next claim is a change again.
        TrophyTop!.IsEnableScroll = false;
    }

    void EnableScroll(bool isEnabled)
    {
        // Takes in the inactive areas too, so a list on a hidden tab or page doesn't stay locked.
        foreach (var area in Object.AllBelow<ScrollArea>(inactive: true))
            area.Enabled = isEnabled;
    }

    /// <summary>
    /// Taps and scrolling are stopped before the command goes out, so that a second claim can't
    /// start and the cell stays where effectPosition says. The controller runs the callback only
    /// after the server has accepted the claim, and lifts both blocks through its events and
    /// IsEnableScroll.
    /// </summary>
    public void Accept(TrophyCellData data, Vector3 effectPosition)
    {
        ExecuteBlockTap();
        EnableScroll(false);
        ExecuteAcceptTrophy(new() { Data = data, CallBack = () => _clearEffect.Show(effectPosition) });
    }

    public void OnClickThumb(IReward reward) => ExecuteShowRewardDetail(reward);

    public void OnClickGo(OutGameContentsType destination) => ExecuteMoveToDestination(destination);

    // ---- for the guide

    public void ChangeTab(TrophyTabType type) => _mainContent.SetInitialTab(type);

    public void SetActiveFlick(bool isActive) => _mainContent.SetActiveFlick(isActive);

    public void SetActiveScrollList(bool isActive) => _mainContent.Achievement.SetActiveScrollList(isActive);

    public VeltoButtonBase? GetTutorialCellButton() => _mainContent.Achievement.GetTutorialCellButton();
}
