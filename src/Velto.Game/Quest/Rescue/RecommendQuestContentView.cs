/*
 * Lets the player browse battles to join on two tabs, each with its own list. Setup picks the
 * first tab, then builds the tab bar, the lists and the buttons; UpdateData refills the lists
 * after a reload. Taps on the tabs and flicks on the lists both go through ChangeCategory, which
 * slides from one list to the other. _currentTabCategory is the shared state: it decides which
 * list is active, which way to slide and whether the info button is offered.
 */
namespace Velto;

/// <summary>The battles of others that can be joined: those of the story on one tab, those of events on the other.</summary>
public class RecommendQuestContentView : QuestSubContentBase
{
    [Scene]
    SceneObject _tabContainer,
        _tabContentContainer,
        _reloadButtonContainer;

    [Scene]
    HorizontalSlider _slider;

    [Scene]
    VeltoButtonBase _changeInfoTypeButton,
        _backButton;

    [Scene]
    Template<RecommendQuestListView> _recommendQuestListTemplate;

    VeltoTab? _tab;
    MiniSubButton? _reloadButton;
    RecommendQuestCategory _currentTabCategory = RecommendQuestCategory.NORMAL;
    RecommendQuestListView? _normalRecommendQuestList,
        _eventRecommendQuestList;
    Action? _closeAction;
    IQuestListViewDelegate? _target;

    public void Setup(
        List<RecommendQuestCellData>? normalQuestDataList,
        List<RecommendQuestCellData>? eventQuestDataList,
        Action? closeAction,
        Action? reloadAction,
        IQuestListViewDelegate? target
    )
    {
        _closeAction = closeAction;
        _target = target;
        // With entries on both tabs or on neither, the tab chosen earlier stays. Only one filled
        // side forces a choice: 0 normal and 4 event battles open EVENT.
        bool isAnyNormal = normalQuestDataList is { Count: > 0 },
            isAnyEvent = eventQuestDataList is { Count: > 0 };
        // Nobody who waits on one tab only is overlooked.
        if (isAnyNormal != isAnyEvent)
            _currentTabCategory = isAnyEvent ? RecommendQuestCategory.EVENT : RecommendQuestCategory.NORMAL;
        CreateTab();
        CreateTabContents(normalQuestDataList, eventQuestDataList, target);
        // Needs the lists just built, as it asks the current one whether it is empty.
        OfferDrops();
        if (_reloadButton == null)
            _reloadButton = CommonUIFactory.Instance.CreateMiniSubButton(
                MiniSubButton.ButtonType.GRAY,
                _reloadButtonContainer,
                MiniSubButton.ButtonWidth.WIDTH_210,
                I18nHelper.Get("RELOAD")
            );
        _reloadButton.EnableTap();
        _reloadButton.OnClickHandler = () =>
        {
            // The button stays locked from here until UpdateData has run and WaitReload has
            // waited, or until Setup runs again, so that one press gives one request.
            _reloadButton.DisableTap();
            reloadAction?.Invoke();
        };
        _backButton.OnClickHandler = Back;
        _changeInfoTypeButton.OnClickHandler = () =>
        {
            _normalRecommendQuestList?.ChangeInfoType();
            _eventRecommendQuestList?.ChangeInfoType();
        };
    }

    public override void Preload(Action? callback) => IsPreloaded = true;

    public override void Show() => _tab?.SetSelected((int)_currentTabCategory);

    public void Back() => _closeAction?.Invoke();

    public void CreateTab()
    {
        // The order here must match RecommendQuestCategory, whose values are used as tab indexes:
        // NORMAL is 0, EVENT is 1.
        List<VeltoTabData> tabs =
        [
            new(I18nHelper.Get("NORMAL_EXCHANGE"), () => ChangeCategory(RecommendQuestCategory.NORMAL)),
            new(I18nHelper.Get("LIMITED_EXCHANGE"), () => ChangeCategory(RecommendQuestCategory.EVENT)),
        ];
        if (_tab == null)
            _tab = CommonUIFactory.Instance.CreateTab(
                tabs,
                _tabContainer,
                VeltoTab.TabWidth.WIDTH_1080,
                VeltoTab.TabHeight.HEIGHT_110,
                VeltoTab.TabFontSize.FONTSIZE_NORMAL
            );
        _tab.SetSelected((int)_currentTabCategory);
    }

    public void CreateTabContents(
        List<RecommendQuestCellData>? normal,
        List<RecommendQuestCellData>? events,
        IQuestListViewDelegate? target
    )
    {
        // Old lists go first, so a second Setup does not stack new ones on top of them.
        _tabContentContainer.DestroyChildren();
        _normalRecommendQuestList = Create(
            RecommendQuestCategory.NORMAL,
            normal,
            VeltoFlick.FlickDirection.Right,
            RecommendQuestCategory.EVENT
        );
        _eventRecommendQuestList = Create(
            RecommendQuestCategory.EVENT,
            events,
            VeltoFlick.FlickDirection.Left,
            RecommendQuestCategory.NORMAL
        );

        RecommendQuestListView Create(
            RecommendQuestCategory own,
            List<RecommendQuestCellData>? entries,
            VeltoFlick.FlickDirection toOther,
            RecommendQuestCategory other
        )
        {
            var list = _recommendQuestListTemplate.Create(_tabContentContainer);
            list.Object.Active = own == _currentTabCategory;
            list.Setup(entries, target);
            list.SetFlickAction(direction =>
            {
                // The normal list answers a flick to the right and the event list one to the left;
                // other directions have no effect here.
                if (direction == toOther)
                    ChangeCategory(other);
            });
            return list;
        }
    }

    /// <summary>An empty list has no rows to turn over.</summary>
    void OfferDrops() => _changeInfoTypeButton.Object.Active = !ListOf(_currentTabCategory).IsEmpty;

    public void ChangeCategory(RecommendQuestCategory category)
    {
        // Checked before the tab is marked, so a call during a slide changes neither the mark nor
        // the content.
        if (_slider.IsMoving)
            return;
        _tab?.UpdateSelected((int)category);
        Run(SlideListContent(category));
    }

    public async Routine SlideListContent(RecommendQuestCategory category)
    {
        // Choosing the current tab again gives no list to slide out.
        var from = category == _currentTabCategory ? null : GetTabContentByCategory(_currentTabCategory);
        var to = GetTabContentByCategory(category);
        // Has to be worked out before _currentTabCategory is overwritten, or a category would be
        // compared with itself and give false. From NORMAL to EVENT, 0 is less than 1, so it is
        // true.
        var isToLeft = IsToLeft(category);
        _currentTabCategory = category;
        OfferDrops();
        await _slider.ChangeSlideContent(from, to, isToLeft);
    }

    public bool IsToLeft(RecommendQuestCategory to) => _currentTabCategory < to;

    public SceneObject GetTabContentByCategory(RecommendQuestCategory category) => ListOf(category).Object;

    /// <summary>
    /// Usable only after CreateTabContents has run; until then both lists are null.
    /// </summary>
    RecommendQuestListView ListOf(RecommendQuestCategory category) =>
        (category == RecommendQuestCategory.NORMAL ? _normalRecommendQuestList : _eventRecommendQuestList)!;

    public void UpdateData(List<RecommendQuestCellData>? normalQuestDataList, List<RecommendQuestCellData>? eventQuestDataList)
    {
        _normalRecommendQuestList?.Setup(normalQuestDataList, _target);
        _eventRecommendQuestList?.Setup(eventQuestDataList, _target);
        OfferDrops();
        Run(WaitReload());
    }

    public async Routine WaitReload()
    {
        // The setting is in milliseconds: 3000 would give a wait of 3 seconds.
        await Wait.Seconds(VeltoCommonSetting.quest.RECOMMEND_INTERVAL / 1000f);
        _reloadButton?.EnableTap();
    }
}
