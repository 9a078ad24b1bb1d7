namespace Velto;

/// <summary>The pages about a hunt. That of past battles will come.</summary>
public class HuntTopInfoMenu : Component
{
    [Scene]
    SubButton _rewardButton,
        _rankingButton,
        _historyButton;

    [Scene]
    Image _commingSoon;
    EventTopUIMotion _motion = null!;

    public void Setup(EventTopData data, IHuntTopViewDelegate target)
    {
        _rewardButton.OnClickHandler = () => target.OnShowHuntRewards(data);
        _rankingButton.OnClickHandler = () => target.OnShowHuntRanking(data);
        _historyButton.OnClickHandler = () => target.OnShowHuntHistory(data);
        _historyButton.DisableTap();
        _motion = Object.GetOrAdd<EventTopUIMotion>();
        _motion.Setup();
    }

    public void Show() => _motion.Show();
}
