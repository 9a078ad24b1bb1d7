namespace Velto;

/// <summary>Two contents side by side: all offers, and those of one event.</summary>
public class ExchangeView : ExchangeViewBase
{
    [Scene]
    PageTitle _title;

    [Scene]
    HorizontalSlider _slider;

    [Scene]
    SceneObject _exchangeListContentViewContainer;

    [Scene]
    Template<MainExchangeListContentView> _mainExchangeListContentViewTemplate;

    [Scene]
    Template<EventExchangeListContentView> _eventExchangeListContentViewTemplate;

    MainExchangeListContentView _mainExchangeListContentView = null!;
    EventExchangeListContentView _eventExchangeListContentView = null!;
    ExchangeContentType _currentType;
    bool _isContentSetuped;

    protected override async Routine OnLoadContentView()
    {
        _title.SetTitle(I18nHelper.Get("EXCHANGE_PLACE"));
        _mainExchangeListContentView = Create<MainExchangeListContentView>(
            _mainExchangeListContentViewTemplate,
            Exchange!.MainExchangeListContent!
        );
        _eventExchangeListContentView = Create<EventExchangeListContentView>(
            _eventExchangeListContentViewTemplate,
            Exchange.EventExchangeListContent!
        );
        _currentType = Exchange.CurrentExchangeContentType;
        await SlideListContent(_currentType);
        // Who leaves an event's offers comes to the list of events.
        _mainExchangeListContentView.Init(_currentType == ExchangeContentType.EVENT ? ExchangeCategory.EVENT : ExchangeCategory.NORMAL);
        _isContentSetuped = true;
    }

    T Create<T>(Template template, ViewModel content)
        where T : View
    {
        var view = Instantiate<T>(template, content, _exchangeListContentViewContainer);
        view.Object.Active = false;
        return view;
    }

    protected override void OnStartContentView()
    {
        _mainExchangeListContentView.StartContent();
        _eventExchangeListContentView.StartContent();
        Run(StartTutorial());
    }

    async Routine StartTutorial()
    {
        if (TutorialView.Instance is { } guide && guide.IsFirstTime(TutorialProgress.EXCHANGE))
        {
            await guide.Say("TUTORIAL_EXCHANGE_0", "TUTORIAL_EXCHANGE_1", "TUTORIAL_EXCHANGE_2");
            guide.ExecuteFinishProgress(TutorialProgress.EXCHANGE);
        }
        ExecuteShowNewArrivalPopup();
    }

    protected override void CurrentExchangeContentTypeChanged(ExchangeContentType type)
    {
        if (!_isContentSetuped)
            return;
        Run(SlideListContent(type));
        if (type == ExchangeContentType.MAIN)
            _mainExchangeListContentView.StartContent();
    }

    async Routine SlideListContent(ExchangeContentType type)
    {
        if (_currentType == type && _isContentSetuped)
            return;
        var outgoing = _currentType == type ? null : GetTabContentByCategory(_currentType);
        var isToLeft = IsToLeft(type);
        _currentType = type;
        ExecuteDisableViewTouch();
        await _slider.ChangeSlideContent(outgoing, GetTabContentByCategory(type), isToLeft, null, ExecuteEnableViewTouch, isMute: true);
    }

    SceneObject GetTabContentByCategory(ExchangeContentType type) =>
        type == ExchangeContentType.EVENT ? _eventExchangeListContentView.Object : _mainExchangeListContentView.Object;

    bool IsToLeft(ExchangeContentType toType) => _currentType < toType;
}
