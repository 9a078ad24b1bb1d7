namespace Velto;

/// <summary>Four pages below their tabs: friends, those who were asked, those who ask, and the search. A tab or a flick slides to another.</summary>
public class FriendContentView : Component, IFriendBaseListViewDelegate, IFriendCellDelegate, ISlideFlickDelegate, ISearchViewDelegate
{
    const string TAB_PREFIX_NAME = "FRIEND_";

    [Scene]
    PageTitle _pageTitle;

    [Scene]
    SceneObject _tabContainer;

    [Scene]
    Label _friendCount;

    [Scene(4)]
    FriendSlideContentView[] _slideContents;

    [Scene]
    HorizontalSlider _slider;

    readonly Dictionary<FriendTabType, FriendSlideContentView> _contentMap = [];
    VeltoTab _tab = null!;
    FriendTabType _currentTabType;
    IFriendDelegate? _target;

    public void Setup(IFriendDelegate target)
    {
        _target = target;
        _pageTitle.SetTitle(I18nHelper.Get("FRIEND"));
        CreateTabView();
        CreateContents();
    }

    void CreateTabView()
    {
        List<VeltoTabData> tabs =
        [
            .. Enum.GetValues<FriendTabType>()
                .Select(type => new VeltoTabData(I18nHelper.Get(TAB_PREFIX_NAME + type), () => ChangeFriendTabType(type))),
        ];
        _tab = CommonUIFactory.Instance.CreateTab(
            tabs,
            _tabContainer,
            VeltoTab.TabWidth.WIDTH_1080,
            VeltoTab.TabHeight.HEIGHT_110,
            VeltoTab.TabFontSize.FONTSIZE_NORMAL
        );
        _tab.SetSelected((int)FriendTabType.LIST);
    }

    void CreateContents()
    {
        foreach (var content in _slideContents)
        {
            _contentMap.Add(content.TabType, content);
            if (content is FriendBaseListView list)
                list.Setup(this, null);
            else if (content is FriendSearchView search)
                search.Setup(0, this);
        }
    }

    public void StartContent(FriendTabType type)
    {
        _currentTabType = type;
        foreach (var content in _slideContents)
            content.Object.Active = content.TabType == type;
        _tab.SetSelected((int)type);
    }

    // ---- sliding

    public void ChangeFriendTabType(FriendTabType type) => Run(SlideListContent(type));

    /// <summary>A second slide has to wait for the player to ask again.</summary>
    async Routine SlideListContent(FriendTabType type)
    {
        if (type == _currentTabType || _slider.IsMoving || !_contentMap.TryGetValue(type, out var target))
            return;
        var before = _currentTabType;
        _currentTabType = type;
        _tab.UpdateSelected((int)type);
        _target?.OnChangePage(type);
        await _slider.ChangeSlideContent(_contentMap[before].Object, target.Object, type > before);
    }

    public void OnFlick(FriendTabType type, VeltoFlick.FlickDirection direction)
    {
        var index = direction switch
        {
            VeltoFlick.FlickDirection.Left => (int)type - 1,
            VeltoFlick.FlickDirection.Right => (int)type + 1,
            _ => -1,
        };
        if (index >= 0 && index < _slideContents.Length)
            ChangeFriendTabType(_slideContents[index].TabType);
    }

    // ---- what the pages show

    public void UpdateFriendList(FriendTabType type, List<IFriendData>? list)
    {
        if (_contentMap[type] is FriendBaseListView page)
            page.UpdateList(list);
    }

    public void UpdateNotiCount(FriendTabType type, int notiCount) => _tab.UpdateNotiNumber((int)type, notiCount);

    public void UpdateSortKey(FriendSortKey sortKey)
    {
        if (_contentMap[FriendTabType.LIST] is FriendListView friends)
            friends.UpdateSortName(sortKey);
    }

    public void UpdateFriendCount(int friendCount, int friendMaxCount) =>
        _friendCount.Text = I18nHelper.Get("FRIEND_COUNT", friendCount, friendMaxCount);

    public void UpdateMySearchId(int userId)
    {
        if (_contentMap[FriendTabType.SEARCH] is FriendSearchView search)
            search.UpdateUserSearchId(userId);
    }

    // ---- what is tapped on them

    public void OnExecuteFunction()
    {
        switch (_currentTabType)
        {
            case FriendTabType.LIST:
                Sort();
                break;
            case FriendTabType.PENDING:
                CancelAll();
                break;
            case FriendTabType.UNAPPROVED:
                RejectAll();
                break;
        }
    }

    void Sort() => _target?.OnSort();

    void CancelAll() => _target?.OnCancelAll();

    void RejectAll() => _target?.OnRejectAll();

    public void OnApprove(IFriendData data) => _target?.OnApprove(data);

    public void OnReject(IFriendData data) => _target?.OnReject(data);

    public void OnCancel(IFriendData data) => _target?.OnCancel(data);

    public void OnShowDetail(IFriendData data) => _target?.OnShowDetail(data);

    public void OnSearch(int userId) => _target?.OnSearch(userId);

    public void OnCopy() => _target?.OnCopy();
}
