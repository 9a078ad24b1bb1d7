namespace Velto;

/// <summary>The two lists side by side, with their tabs and the buttons for all presents.</summary>
public class PresentListContentView : PresentListContentViewBase
{
    static readonly PresentTab[] Tabs = [PresentTab.NONE, PresentTab.TERM];

    [Scene]
    SceneObject _tabContainer,
        _tabContentContainer,
        _historyButtonContainer;

    [Scene]
    PresentListFooter _footer;

    [Scene]
    HorizontalSlider _slider;

    [Scene]
    Template<PresentListView> _presentListViewTemplate;
    VeltoTab _tab = null!;
    PresentListView[] _tabContents = [];
    PresentTab _currentTabType;

    PresentListContentViewModel Vm => PresentListContent!;

    protected override void Bind()
    {
        _currentTabType = Vm.CurrentListType;
        _tab = CommonUIFactory.Instance.CreateTab(
            [Tab("TERM_LIMIT_NO_EXIST", PresentTab.NONE), Tab("TERM_LIMIT_EXIST", PresentTab.TERM)],
            _tabContainer,
            VeltoTab.TabWidth.WIDTH_1080,
            VeltoTab.TabHeight.HEIGHT_110,
            VeltoTab.TabFontSize.FONTSIZE_NORMAL
        );
        _tabContents = [.. Tabs.Select(CreateList)];
        CommonUIFactory
            .Instance.CreateMiniSubButton(
                MiniSubButton.ButtonType.GRAY,
                _historyButtonContainer,
                MiniSubButton.ButtonWidth.WIDTH_210,
                I18nHelper.Get("RECEIVE_HISTORY")
            )
            .OnClickHandler = ExecuteShowPresentHistory;
        _footer.Setup(ExecuteReceivePackagePresent, ExecuteShowPresentRefinePopup);
        IsRefreshChanged(true);
        base.Bind();
    }

    VeltoTabData Tab(string key, PresentTab tab) => new(I18nHelper.Get(key), () => ExecuteChangeListType(tab));

    PresentListView CreateList(PresentTab tab)
    {
        var list = Instantiate<PresentListView>(
            _presentListViewTemplate,
            tab == PresentTab.TERM ? Vm.TermPresents! : Vm.NoneTermPresent!,
            _tabContentContainer
        );
        list.Setup(direction => OnListFlicked(tab, direction), ExecuteShowPresentDetailPopup);
        list.Object.Active = tab == _currentTabType;
        return list;
    }

    static int GetTabIndex(PresentTab tab) => Math.Max(0, Array.IndexOf(Tabs, tab));

    void OnListFlicked(PresentTab flickedTab, VeltoFlick.FlickDirection direction)
    {
        var index =
            GetTabIndex(flickedTab)
            + direction switch
            {
                VeltoFlick.FlickDirection.Right => 1,
                VeltoFlick.FlickDirection.Left => -1,
                _ => Tabs.Length,
            };
        if (index >= 0 && index < Tabs.Length)
            ExecuteChangeListType(Tabs[index]);
    }

    protected override void CurrentListTypeChanged(PresentTab value)
    {
        _tab.UpdateSelected(GetTabIndex(value));
        if (value != _currentTabType)
            Run(Slide(value));
    }

    async Routine Slide(PresentTab to)
    {
        var old = GetTabIndex(_currentTabType);
        var next = GetTabIndex(to);
        _footer.DisableReceiveAllButton();
        ExecuteSwitchInteractive(false);
        await _slider.ChangeSlideContent(
            _tabContents[old].Object,
            _tabContents[next].Object,
            old < next,
            null,
            () =>
            {
                ExecuteSwitchInteractive(true);
                UpdateReceiveAllButton();
                _currentTabType = to;
            },
            false
        );
    }

    protected override void IsRefreshChanged(bool value)
    {
        if (!value)
            return;
        foreach (var list in _tabContents)
            _tab.UpdateNotiNumber(GetTabIndex(list.TabType), list.PresentList!.Presents.Count);
        UpdateReceiveAllButton();
    }

    void UpdateReceiveAllButton()
    {
        if (Vm.IsCurrentListTypePresentsEmpty())
            _footer.DisableReceiveAllButton();
        else
            _footer.EnableReceiveAllButton();
    }
}
