namespace Velto;

/// <summary>The three lists of missions side by side; a tab or a flick slides to another.</summary>
public class TrophyMainContent : Component
{
    static readonly string[] Captions = ["TROPHY_TAB_DAILY", "TROPHY_TAB_ACIEVEMENT", "TROPHY_TAB_TERM"];

    [Scene]
    SceneObject _tabAnchor;

    [Scene]
    TrophyListContent _dailyContent,
        _achievementContent;

    [Scene]
    TrophyTermListContent _termContent;

    [Scene]
    HorizontalSlider _slider;

    VeltoTab? _tab;
    TrophyTabType _currentTabType;
    bool _canFlick = true;

    public TrophyListContent Daily => _dailyContent;
    public TrophyListContent Achievement => _achievementContent;
    public TrophyTermListContent Terms => _termContent;

    VeltoTab Tab =>
        _tab =
            _tab.Live
            ?? CommonUIFactory.Instance.CreateTab(
                [.. Captions.Select((key, i) => new VeltoTabData(I18nHelper.Get(key), () => ChangeTab((TrophyTabType)i)))],
                _tabAnchor,
                VeltoTab.TabWidth.WIDTH_1080,
                VeltoTab.TabHeight.HEIGHT_110,
                VeltoTab.TabFontSize.FONTSIZE_NORMAL
            );

    public void Init(TrophyTabType tabType)
    {
        Tab.Object.Offset = default;
        foreach (var list in Object.AllBelow<VeltoVerticalList>(inactive: true))
            list.SetEvent(OnFlick);
        SetInitialTab(tabType);
    }

    public void SetInitialTab(TrophyTabType tabType)
    {
        _currentTabType = tabType;
        Tab.SetSelected((int)tabType);
        foreach (var type in Enum.GetValues<TrophyTabType>())
            GetContentObj(type).Active = type == tabType;
        GetContentObj(tabType).Offset = GetContentObj(tabType).Offset with { X = 0 };
    }

    public void ChangeTab(TrophyTabType nextType)
    {
        if (_slider.IsMoving || nextType == _currentTabType)
            return;
        Run(
            _slider.ChangeSlideContent(
                GetContentObj(_currentTabType),
                GetContentObj(nextType),
                _slider.GetDisplayWidth(),
                _currentTabType < nextType,
                callback: null,
                isMute: false
            )
        );
        Tab.UpdateSelected((int)nextType);
        _currentTabType = nextType;
    }

    void OnFlick(VeltoFlick.FlickDirection direction)
    {
        var next =
            _currentTabType
            + direction switch
            {
                VeltoFlick.FlickDirection.Left => -1,
                VeltoFlick.FlickDirection.Right => 1,
                _ => 0,
            };
        if (_canFlick && Enum.IsDefined(next))
            ChangeTab(next);
    }

    public void SetActiveFlick(bool isActive) => _canFlick = isActive;

    public void UpdateNotiNumber(TrophyTabType tab, int notiNumber) => Tab.UpdateNotiNumber((int)tab, notiNumber);

    SceneObject GetContentObj(TrophyTabType type) =>
        type switch
        {
            TrophyTabType.DAILY => _dailyContent.Object,
            TrophyTabType.ACHIEVEMENT => _achievementContent.Object,
            _ => _termContent.Object,
        };
}
