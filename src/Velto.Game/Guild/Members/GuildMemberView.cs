namespace Velto;

/// <summary>Two lists behind their tabs: the members, and those who ask to join.</summary>
public class GuildMemberView : GuildMemberViewBase, IGuildTabDelegate, IGuildMemberCellDelegate, IGuildCellDelegate
{
    [Scene]
    SceneObject _tabContainer,
        _listContainer;

    [Scene]
    VeltoButtonBase _backButton;

    [Scene]
    Image _memberCountContainer;

    [Scene]
    Label _memberCount;

    [Scene]
    Template<GuildTabView> _tabViewTemplate;

    [Scene]
    Template<GuildListViewBase> _listViewTemplate;

    [Scene]
    Template<GuildMemberCell> _listCellTemplate;

    GuildTabView? _tabView;
    GuildListViewBase? _memberView,
        _pendingView;

    protected override async Routine OnLoadContentView(IGuildContentData? data) => Setup(data as GuildMemberListData);

    protected override void OnUpdateContentData(IGuildContentData? data) => UpdateData(data as GuildMemberListData);

    void Setup(GuildMemberListData? data)
    {
        if (_tabView == null)
            CreateTab(data);
        else
            UpdateData(data);
        _backButton.OnClickHandler = Back;
    }

    void CreateTab(GuildMemberListData? data)
    {
        var tab = _tabViewTemplate.Create(_tabContainer);
        _tabView = tab;
        _memberView = CreateListView(data?.memberList, tab);
        _pendingView = CreateListView(data?.pendingList, tab);
        tab.Setup([new(I18nHelper.Get("GUILD_LIST"), _memberView), new(I18nHelper.Get("GUILD_UNAPPROVED"), _pendingView)], this);
        ShowMemberCount(data);
    }

    GuildListViewBase CreateListView(List<GuildMemberCellData>? members, GuildTabView tab)
    {
        var list = _listViewTemplate.Create(_listContainer);
        list.Setup(members, _listCellTemplate, this);
        list.SetEmptyMessage(I18nHelper.Get("GUILD_USER_NOT_FOUND"));
        list.SetFlickAction(tab.Flick);
        return list;
    }

    void UpdateData(GuildMemberListData? data)
    {
        if (data is null)
            return;
        _memberView.Live?.UpdateData(data.memberList);
        _memberView.Live?.ReloadData();
        _pendingView.Live?.UpdateData(data.pendingList);
        _pendingView.Live?.ReloadData();
        ShowMemberCount(data);
    }

    void ShowMemberCount(GuildMemberListData? data)
    {
        if (data?.memberList is { } members)
            _memberCount.Text = I18nHelper.Get("GUILD_COUNT", members.Count, VeltoCommonSetting.guild.MAX_GROUP_MEMBER);
    }

    void Back() => ExecuteChangeGuildContent(typeof(GuildTopViewModel));

    public void OnChangeTabStart(int index, GuildSubContentBase target)
    {
        if (target != _memberView)
            _memberCountContainer.Object.Active = false;
    }

    public void OnChangeTabEnd(int index, GuildSubContentBase target) => _memberCountContainer.Object.Active = target == _memberView;

    public void OnTap(IGuildCellData data) { }

    public void OnTapMember(GuildMemberCellData data) => ExecuteShowMemberProfile(data);

    public void OnLongTapMember(GuildMemberCellData data) => ExecuteShowMemberProfile(data);

    public void OnEditRole(GuildMemberCellData data) => ExecuteGuildEditRole(data);

    public void OnFire(GuildMemberCellData data) => ExecuteGuildDismiss(data);

    public void OnApprove(GuildMemberCellData data) => ExecuteGuildApprove(data);

    public void OnReject(GuildMemberCellData data) => ExecuteGuildReject(data);
}
