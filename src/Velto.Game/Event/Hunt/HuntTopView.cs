namespace Velto;

/// <summary>The top page of a hunt. After its end the player gets the rewards of his grade here.</summary>
public class HuntTopView : EventTopPage
{
    [Scene]
    HuntTopHeaderView _headerView;

    [Scene]
    HuntTopInfoView _infoView;

    IHuntTopViewDelegate _target = null!;
    bool _isRewardPopupEnd;

    public HuntTopView Setup(EventTopData eventData, IHuntTopViewDelegate target)
    {
        _target = target;
        Setup(eventData, target, Skip);
        _infoView.Setup(eventData, target);
        _skipButton.Object.Active = false;
        _headerView.Setup(eventData, target);
        return this;
    }

    void Skip()
    {
        _skipButton.Object.Active = false;
        _headerView.Skip();
    }

    public override void Preload(Action? callback) => _headerView.Preload(() => EndPreload(callback));

    protected override void ShowHowToPlay() => _target.OnShowHowToPlayHunt(_eventData);

    protected override async Routine Enter()
    {
        ShowHuntRewardPopup();
        await Wait.Until(() => _isRewardPopupEnd);
        await Wait.Seconds(PauseSeconds);
        _skipButton.Object.Active = true;
        await Answer.To(_headerView.Show);
        _infoView.Show();
        _skipButton.Object.Active = false;
    }

    public void ShowHuntRewardPopup()
    {
        if (
            _eventData.UserHuntData is { IsRewardProvided: false, HuntRateThresholds.Length: > 0, HuntRewardMap.Count: > 0 }
            && EventTopHeaderView.IsOver(_eventData.EventScheduleData.Term)
        )
            _target.OnShowHuntRewardPopup(new() { EventTopData = _eventData, Callback = () => _isRewardPopupEnd = true });
        else
            _isRewardPopupEnd = true;
    }
}
