namespace Velto;

/// <summary>Two lists below their tabs. Each tab tells how much in it can be exchanged now.</summary>
public class MainExchangeListContentView : MainExchangeListContentViewBase
{
    [Scene]
    SceneObject _tabAnchor,
        _tabContentContainer;

    [Scene]
    HorizontalSlider _slider;

    [Scene]
    Template<ExchangeListView> _normalExchangeListTemplate;

    [Scene]
    Template<ExchangeEventListView> _exchangeEventListTemplate;

    VeltoTab? _tab;
    SceneObject _normalExchangeList = null!,
        _exchangeEventList = null!;
    ExchangeCategory _currentTabCategory;
    bool _isContentStarted,
        _canSlide = true;

    public void Init(ExchangeCategory category)
    {
        _currentTabCategory = category;
        SetupTab();
        SetupLists();
    }

    void SetupTab()
    {
        _tab = CommonUIFactory.Instance.CreateTab(
            [
                new(I18nHelper.Get("NORMAL_EXCHANGE"), () => ChangeExchangeCategoryTypeCommand(ExchangeCategory.NORMAL)),
                new(I18nHelper.Get("LIMITED_EXCHANGE"), () => ChangeExchangeCategoryTypeCommand(ExchangeCategory.EVENT)),
            ],
            _tabAnchor,
            VeltoTab.TabWidth.WIDTH_1080,
            VeltoTab.TabHeight.HEIGHT_110,
            VeltoTab.TabFontSize.FONTSIZE_NORMAL
        );
        NormalExchangeableCountChanged(MainExchangeListContent!.NormalExchangeableCount);
        EventExchangeableCountChanged(MainExchangeListContent.EventExchangeableCount);
    }

    void SetupLists()
    {
        var normal = Instantiate<ExchangeListView>(
            _normalExchangeListTemplate,
            MainExchangeListContent!.NormalExchangeList!,
            _tabContentContainer
        );
        var ofEvents = Instantiate<ExchangeEventListView>(
            _exchangeEventListTemplate,
            MainExchangeListContent.ExchangeEventList!,
            _tabContentContainer
        );
        normal.Flick.onFlick += OnFlick;
        ofEvents.Flick.onFlick += OnFlick;
        _normalExchangeList = normal.Object;
        _exchangeEventList = ofEvents.Object;
        _normalExchangeList.Active = _exchangeEventList.Active = false;
    }

    public void StartContent()
    {
        _isContentStarted = true;
        GetTabContentByCategory(_currentTabCategory).Active = true;
        ChangeExchangeCategoryTypeCommand(_currentTabCategory);
    }

    void ChangeExchangeCategoryTypeCommand(ExchangeCategory category)
    {
        if (!_canSlide)
            return;
        _canSlide = false;
        ExecuteChangeExchangeCategoryType(category);
    }

    void OnFlick(VeltoFlick.FlickDirection direction)
    {
        if (direction == VeltoFlick.FlickDirection.Right && _currentTabCategory == ExchangeCategory.NORMAL)
            ChangeExchangeCategoryTypeCommand(ExchangeCategory.EVENT);
        else if (direction == VeltoFlick.FlickDirection.Left && _currentTabCategory == ExchangeCategory.EVENT)
            ChangeExchangeCategoryTypeCommand(ExchangeCategory.NORMAL);
    }

    protected override void CurrentExchangeCategoryTypeChanged(ExchangeCategory category)
    {
        if (!_isContentStarted)
            return;
        // Nothing runs on an object that is switched off, as this one is behind an event's offers.
        var wasActive = Object.Active;
        Object.Active = true;
        _tab!.UpdateSelected((int)category);
        Run(SlideListContent(category));
        Object.Active = wasActive;
    }

    async Routine SlideListContent(ExchangeCategory category)
    {
        if (category == _currentTabCategory)
        {
            _canSlide = true;
            return;
        }
        await _slider.ChangeSlideContent(
            GetTabContentByCategory(_currentTabCategory),
            GetTabContentByCategory(category),
            _slider.GetDisplayWidth(),
            IsToLeft(category),
            () =>
            {
                _currentTabCategory = category;
                _canSlide = true;
            },
            isMute: false
        );
    }

    bool IsToLeft(ExchangeCategory to) => _currentTabCategory < to;

    SceneObject GetTabContentByCategory(ExchangeCategory category) =>
        category == ExchangeCategory.NORMAL ? _normalExchangeList : _exchangeEventList;

    protected override void NormalExchangeableCountChanged(int count) => _tab?.UpdateNotiNumber((int)ExchangeCategory.NORMAL, count);

    protected override void EventExchangeableCountChanged(int count) => _tab?.UpdateNotiNumber((int)ExchangeCategory.EVENT, count);
}
