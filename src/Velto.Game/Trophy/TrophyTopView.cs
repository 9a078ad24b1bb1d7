namespace Velto;

/// <summary>The notice board: what there is to do today, for good and during events, and what it brings.</summary>
public class TrophyTopView : TrophyTopViewBase
{
    const float Gap = 14;

    [Scene] PageTitle _title;
    [Scene] SceneObject _tabContainer;
    [Scene] ScrollArea _scroll;
    [Scene] Label _empty;
    [Scene] Template<TrophyCell> _cellTemplate;
    VeltoTab? _tab;
    TrophyTabType _current;

    /// <summary>Set while the first steps lead the player over this screen.</summary>
    public Action? OnLoadTutorial, OnStartTutorial, OnEndTutorial;

    protected override async Routine OnLoadContentView()
    {
        _title.SetTitle(I18nHelper.Get("MISSION"));
        List<VeltoTabData> tabs =
        [
            new(I18nHelper.Get("TROPHY_TAB_DAILY"), () => ChangeTab(TrophyTabType.DAILY)), new(I18nHelper.Get("TROPHY_TAB_ACIEVEMENT"), () => ChangeTab(TrophyTabType.ACHIEVEMENT)),
            new(I18nHelper.Get("TROPHY_TAB_TERM"), () => ChangeTab(TrophyTabType.TERM)),
        ];
        _tab = CommonUIFactory.Instance.CreateTab(tabs, _tabContainer, VeltoTab.TabWidth.WIDTH_1080, VeltoTab.TabHeight.HEIGHT_80, VeltoTab.TabFontSize.FONTSIZE_MINI);
        _tab.Object.Offset = default;
        ShowCells();
        OnLoadTutorial.SafeInvoke();
        await Wait.Frame;
    }

    protected override void OnStartContentView() => OnStartTutorial.SafeInvoke();
    protected override void IsTutorialEndChanged(bool value) { if (value) OnEndTutorial.SafeInvoke(); }

    public void SetActiveScrollList(bool isActive) => _scroll.Enabled = isActive;
    public VeltoButtonBase? GetTutorialCellButton() => _scroll.Content.AllBelow<TrophyCell>().FirstOrDefault()?.AcceptButton;

    protected override void NormalTrophyCellListChanged(List<TrophyCellData>? value) => ShowCells();
    protected override void DailyTrophyCellListChanged(List<TrophyCellData>? value) => ShowCells();
    protected override void EventTermCellListChanged(List<TrophyTermListCellData>? value) => ShowCells();

    public void ChangeTab(TrophyTabType type)
    {
        _current = type;
        _tab?.UpdateSelected((int)type);
        ShowCells();
        _scroll.Position = default;
    }

    List<TrophyCellData> CellsOf(TrophyTabType type) => type switch
    {
        TrophyTabType.DAILY => TrophyTop?.DailyTrophyCellList,
        TrophyTabType.ACHIEVEMENT => TrophyTop?.NormalTrophyCellList,
        _ => TrophyTop?.EventTermCellList?.SelectMany(static term => term.TrophyCellList).ToList(),
    } ?? [];

    void ShowCells()
    {
        if (_tab == null) return;
        foreach (var type in Enum.GetValues<TrophyTabType>()) _tab.UpdateNotiNumber((int)type, CellsOf(type).Count(static cell => cell.HasOpenableReward));
        _scroll.Content.DestroyChildren();
        var (cells, y) = (CellsOf(_current), Gap);
        foreach (var data in cells)
        {
            var cell = _cellTemplate.Create(_scroll.Content);
            cell.Setup(data, () => ExecuteAcceptTrophy(new() { Data = data }));
            (cell.Object.Anchor, cell.Object.Pivot, cell.Object.Offset) = (Anchor.TopLeft, new(0, 1), new(20, -y));
            y += cell.Object.Size.Y + Gap;
        }
        _scroll.Content.Size = new(_scroll.Object.Size.X, y);
        _empty.Object.Active = cells.Count == 0;
    }
}
