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

    public override void Preload(Action? callback)
    {
        var left = 2;
        _header.Preload(Loaded);
        _feature.Preload(Loaded);

        void Loaded()
        {
            if (--left == 0)
                EndPreload(callback);
        }
    }

    protected override async Routine Enter()
    {
        await Wait.Seconds(PauseSeconds);
        await Answer.To(_header.Show);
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
