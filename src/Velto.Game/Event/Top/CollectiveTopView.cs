namespace Velto;

/// <summary>The top page of an event that a guild plays together.</summary>
public class CollectiveTopView : EventTopPage
{
    [Scene]
    EventTopHeaderView _header;

    [Scene]
    EventTopUIMotion _guildInfoViewContainer;

    [Scene]
    CollectiveTopInfoView _guildInfoView;

    [Scene]
    XBoostAttention _xboost;

    [Scene]
    EventTopInfoView _infoView;

    public CollectiveTopView Setup(EventTopData eventData, ICollectiveTopViewDelegate target)
    {
        Setup(eventData, target, _header.Skip);
        SetupXBoost(eventData.CurrentXBoostTerm);
        SetupInfoView(eventData, target);
        _header.Setup(eventData, target);
        _guildInfoView.Setup(eventData, target);
        _guildInfoViewContainer.Setup();
        return this;
    }

    public void SetupXBoost(ITermData? term) => _xboost.Setup(term);

    public void SetupInfoView(EventTopData eventData, IEventTopViewDelegate target) => _infoView.Setup(eventData, target);

    public override void Preload(Action? callback) => _header.Preload(() => EndPreload(callback));

    protected override async Routine Enter()
    {
        await Wait.Seconds(PauseSeconds);
        await Answer.To(_header.Show);
        _skipButton.Object.Active = false;
        _infoView.Show();
        _guildInfoViewContainer.Show();
        _xboost.Object.Active = true;
        _xboost.Show();
    }
}
