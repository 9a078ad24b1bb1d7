namespace Velto;

/// <summary>The top page of a hunt. After its end the player gets the rewards of his grade here.</summary>
public class HuntTopView : EventTopPage
{
    [Scene]
    HuntTopHeaderView _headerView;

    [Scene]
    HuntTopInfoView _infoView;

    IHuntTopViewDelegate _target = null!;

    public HuntTopView Setup(EventTopData eventData, IHuntTopViewDelegate target)
    {
        _target = target;
        Setup(eventData, target, _headerView.Skip);
        _infoView.Setup(eventData, target);
        return this;
    }

    public override void Preload(Action? callback) => _headerView.Preload(_eventData.EventScheduleData, () => EndPreload(callback));

    protected override void ShowHowToPlay() => _target.OnShowHowToPlayHunt(_eventData);

    protected override async Routine Enter()
    {
        await ShowHuntRewardPopup();
        await _headerView.Show();
        _infoView.Show();
        _skipButton.Object.Active = false;
    }

    async Routine ShowHuntRewardPopup()
    {
        if (
            _eventData.UserHuntData is not { IsRewardProvided: false, HuntRateThresholds.Length: > 0, HuntRewardMap.Count: > 0 }
            || !EventTopHeaderView.IsOver(_eventData.EventScheduleData.Term)
        )
            return;
        var isRewardPopupEnd = false;
        _target.OnShowHuntRewardPopup(new() { EventTopData = _eventData, Callback = () => isRewardPopupEnd = true });
        await Wait.Until(() => isRewardPopupEnd);
    }
}
