namespace Velto;

/// <summary>Shows what an event offers, one after the other on two pages that take turns; a flick turns to the next at once.</summary>
public class EventTopFeatureContainer : Component
{
    const float StaySeconds = 8;

    [Scene]
    SceneObject _container;

    [Scene]
    Template<EventTopFeature> _featureTemplate;

    [Scene]
    HorizontalSlider _horizontalSlider;

    [Scene]
    VeltoDots _dots;

    [Scene]
    VeltoFlick _flick;

    [Scene]
    VeltoButtonBase _zoomButton;

    EventTopFeature _feature1 = null!,
        _feature2 = null!,
        _currentFeature = null!;
    IEventTopViewDelegate _target = null!;
    EventTopData _eventData = null!;
    Routine? _waitNext;
    bool isMoving;
    int _index;

    List<EventTopFeaturedData> Features => _eventData.FeaturedDataList;

    /// <summary>The one that is shown; it goes round.</summary>
    public int Index
    {
        get => _index;
        set =>
            _index =
                value < 0 ? Features.Count - 1
                : value >= Features.Count ? 0
                : value;
    }

    public void Setup(EventTopData eventData, IEventTopViewDelegate target)
    {
        _eventData = eventData;
        _target = target;
        _feature1 = CreatePage();
        _feature2 = CreatePage();
        _currentFeature = _feature1;
        Object.Active = Features.Count > 0;
        if (Features.Count > 0)
            _dots.Setup(Features.Count);
        _horizontalSlider.SetSlideContentOutOfDisplay(_feature2.Object, isLeftSide: false);
        _zoomButton.OnClickHandler = OnShowFeatureDetail;
        _zoomButton.Object.Active = false;
        if (Features.Count > 1)
            _flick.onFlick += OnFlick;
    }

    EventTopFeature CreatePage()
    {
        var page = _featureTemplate.Create(_container);
        page.Setup();
        return page;
    }

    public void Preload(Action? callback)
    {
        _currentFeature.UpdateData(Features.GetSafeValue(0));
        _currentFeature.PreLoad(callback);
    }

    public void Show()
    {
        if (Features.Count == 0)
            return;
        Index = 0;
        SwitchFeature(isLeft: true, isFlick: false, isSkipSlide: true);
        _waitNext = Run(WaitNext());
    }

    public void Hide()
    {
        StopRoutines();
        _currentFeature.Hide();
    }

    public void SwitchFeature(bool isLeft, bool isFlick, bool isSkipSlide)
    {
        isMoving = true;
        _waitNext?.Stop();
        _waitNext = null;
        _dots.SwitchDot(Index + 1);
        _zoomButton.Object.Active = false;
        if (isSkipSlide)
        {
            _currentFeature.UpdateData(Features[Index]);
            _currentFeature.PreLoad(Present);
            return;
        }
        var old = _currentFeature;
        _currentFeature = old == _feature1 ? _feature2 : _feature1;
        old.Hide();
        _currentFeature.UpdateData(Features[Index]);
        Run(
            _horizontalSlider.ChangeSlideContent(
                old.Object,
                _currentFeature.Object,
                isLeft,
                null,
                () =>
                    _currentFeature.PreLoad(() =>
                    {
                        Present();
                        _waitNext = Run(WaitNext());
                    }),
                isMute: !isFlick
            )
        );
    }

    void Present()
    {
        _currentFeature.Run(_currentFeature.Show(() => _zoomButton.Object.Active = true));
        isMoving = false;
    }

    public async Routine WaitNext()
    {
        await Wait.Seconds(StaySeconds);
        _waitNext = null;
        Index++;
        SwitchFeature(isLeft: true, isFlick: false, isSkipSlide: false);
    }

    public void OnFlick(VeltoFlick.FlickDirection direction)
    {
        if (isMoving || direction is not (VeltoFlick.FlickDirection.Right or VeltoFlick.FlickDirection.Left))
            return;
        var isNext = direction == VeltoFlick.FlickDirection.Right;
        Index += isNext ? 1 : -1;
        SwitchFeature(isNext, isFlick: true, isSkipSlide: false);
    }

    public void OnShowFeatureDetail() => _target.OnShowFeatureDetail(Features[Index]);
}
