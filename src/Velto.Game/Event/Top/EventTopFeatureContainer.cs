namespace Velto;

/// <summary>Shows what an event offers, one after the other; a flick turns to the next at once.</summary>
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

    List<EventTopFeaturedData> _features = [];
    EventTopFeature? _currentFeature;
    Routine? _waitNext;
    bool isMoving = true;
    int _index;

    public void Setup(EventTopData eventData, IEventTopViewDelegate target)
    {
        _features = eventData.FeaturedDataList;
        _zoomButton.OnClickHandler = () => target.OnShowFeatureDetail(_features[_index]);
        if (_features.Count > 1)
            _flick.onFlick += OnFlick;
    }

    public void Show()
    {
        if (_features.Count > 1)
            _dots.Setup(_features.Count);
        if (_features.Count > 0)
            SwitchFeature(0, isFlick: false);
    }

    public void Hide()
    {
        StopRoutines();
        Object.Active = false;
    }

    void OnFlick(VeltoFlick.FlickDirection direction)
    {
        if (!isMoving && direction is VeltoFlick.FlickDirection.Right or VeltoFlick.FlickDirection.Left)
            SwitchFeature(direction == VeltoFlick.FlickDirection.Right ? 1 : -1, isFlick: true);
    }

    void SwitchFeature(int step, bool isFlick)
    {
        _waitNext?.Stop();
        _index = (_index + step + _features.Count) % _features.Count;
        Run(Turn(step > 0, isFlick));
    }

    async Routine Turn(bool isLeft, bool isFlick)
    {
        (isMoving, _zoomButton.Object.Active) = (true, false);
        _dots.SwitchDot(_index + 1);
        var (old, page) = (_currentFeature, _featureTemplate.Create(_container));
        _currentFeature = page;
        await page.PreLoad(_features[_index].Featured);
        if (old != null)
            await _horizontalSlider.ChangeSlideContent(
                old.Object,
                page.Object,
                _horizontalSlider.GetDisplayWidth(),
                isLeft,
                old.Object.Destroy,
                isMute: !isFlick
            );
        await page.Show();
        (isMoving, _zoomButton.Object.Active) = (false, true);
        if (_features.Count > 1)
            _waitNext = Run(WaitNext());
    }

    async Routine WaitNext()
    {
        await Wait.Seconds(StaySeconds);
        _waitNext = null;
        SwitchFeature(1, isFlick: false);
    }
}
