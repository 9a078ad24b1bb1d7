namespace Velto;

/// <summary>The top page of an event: its picture, who and what it shows off, and the ways to its missions and rewards.</summary>
public class EventTopView : EventTopPage
{
    [Scene]
    EventTopHeaderView _header;

    [Scene]
    EventTopFeatureContainer _feature;

    [Scene]
    EventTopInfoView _infoView;

    public EventTopView Setup(EventTopData eventData, IEventTopViewDelegate target)
    {
        Setup(eventData, target, _header.Skip);
        _infoView.Setup(eventData, target);
        _header.Setup(eventData, target);
        _feature.Setup(eventData, target);
        return this;
    }

    public override void Preload(Action? callback) => _header.Preload(() => EndPreload(callback));

    protected override async Routine Enter()
    {
        await _header.Show();
        _skipButton.Object.Active = false;
        _feature.Show();
        await Wait.Seconds(PauseSeconds);
        _infoView.Show();
    }

    public override void Hide()
    {
        base.Hide();
        _feature.Hide();
    }
}
