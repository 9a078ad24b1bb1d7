namespace Velto;

/// <summary>Three tabs: guilds to join, those already asked, and the search.</summary>
public class GuildSearchView
    : GuildSearchViewBase,
        IGuildTabDelegate,
        IGuildCellDelegate,
        IGuildSearchCellDelegate,
        IGuildSearchContainerDelegate
{
    [Scene]
    SceneObject _tabContainer,
        _listContainer,
        _reloadButtonContainer;

    [Scene]
    Image _guildCountContainer;

    [Scene]
    Label _guildCount;

    [Scene]
    VeltoButtonBase _backButton;

    [Scene]
    Template<GuildTabView> _tabViewTemplate;

    [Scene]
    Template<GuildListViewBase> _listViewTemplate;

    [Scene]
    Template<GuildSearchCell> _listCellTemplate;

    [Scene]
    GuildSearchTab _searchView;

    VeltoButtonBase? _reloadButton;
    GuildTabView? _tabView;
    GuildListViewBase? _randomView,
        _unapprovedView;

    protected override async Routine OnLoadContentView(IGuildContentData? data) => Setup(data as GuildSearchData);

    protected override void OnUpdateContentData(IGuildContentData? data) => UpdateData(data as GuildSearchData);

    void Setup(GuildSearchData? data)
    {
        _reloadButton =
            _reloadButton.Live
            ?? CommonUIFactory.Instance.CreateMiniSubButton(
                MiniSubButton.ButtonType.GRAY,
                _reloadButtonContainer,
                MiniSubButton.ButtonWidth.WIDTH_210,
                I18nHelper.Get("RELOAD")
            );
        _reloadButton.OnClickHandler = Reload;
        _backButton.OnClickHandler = Back;
        if (_tabView == null)
            CreateTab(data);
        else
            UpdateData(data);
    }

    void CreateTab(GuildSearchData? data)
    {
        if (data is null)
            return;
        var tab = _tabViewTemplate.Create(_tabContainer);
        _tabView = tab;
        _randomView = CreateListView(data.randomList, tab);
        _unapprovedView = CreateListView(data.unapprovedList, tab);
        UpdatePendingCount(data.unapprovedList.Count);
        _searchView.Setup(this);
        _searchView.SetFlickAction(tab.Flick);
        tab.Setup(
            [
                new(I18nHelper.Get("GUILD_LIST"), _randomView),
                new(I18nHelper.Get("GUILD_PENDING"), _unapprovedView),
                new(I18nHelper.Get("GUILD_SEARCH"), _searchView),
            ],
            this
        );
        OnChangeTabStart(0, _randomView);
    }

    GuildListViewBase CreateListView(List<GuildSearchCellData> guilds, GuildTabView tab)
    {
        var list = _listViewTemplate.Create(_listContainer);
        list.Setup(guilds, _listCellTemplate, this);
        list.SetEmptyMessage(I18nHelper.Get("GUILD_LIST_NOT_FOUND"));
        list.SetFlickAction(tab.Flick);
        return list;
    }

    void UpdateData(GuildSearchData? data)
    {
        if (data is null)
            return;
        _randomView.Live?.UpdateData(data.randomList);
        _randomView.Live?.ReloadData();
        _unapprovedView.Live?.UpdateData(data.unapprovedList);
        _unapprovedView.Live?.ReloadData();
        UpdatePendingCount(data.unapprovedList.Count);
    }

    void UpdatePendingCount(int count) =>
        _guildCount.Text = I18nHelper.Get("GUILD_COUNT", count, VeltoCommonSetting.guild.MAX_PENDING_COUNT);

    void Reload() => ExecuteReloadRandomList();

    void Back() => ExecuteChangeGuildContent(typeof(GuildMenuViewModel));

    void SetActiveReloadButton(bool active) => _reloadButton.Live?.Object.Active = active;

    // What belongs to the old page goes first; what belongs to the new one comes when it stands.
    public void OnChangeTabStart(int index, GuildSubContentBase target)
    {
        if (target != _randomView)
            SetActiveReloadButton(false);
        if (target != _unapprovedView)
            _guildCountContainer.Object.Active = false;
    }

    public void OnChangeTabEnd(int index, GuildSubContentBase target)
    {
        SetActiveReloadButton(target == _randomView);
        _guildCountContainer.Object.Active = target == _unapprovedView;
    }

    public void OnTap(IGuildCellData data)
    {
        if (data is GuildSearchCellData guild)
            ExecuteShowGuildDetail(guild);
    }

    public void OnPending(GuildSearchCellData data) => ExecuteGuildPending(data);

    public void OnCancel(GuildSearchCellData data) => ExecuteGuildCancel(data);

    public void OnSearch(GuildSearchType type, string searchString)
    {
        if (type == GuildSearchType.ID)
            ExecuteGuildIdSearch(searchString);
        else if (type == GuildSearchType.NAME)
            ExecuteGuildNameSearch(searchString);
    }
}
