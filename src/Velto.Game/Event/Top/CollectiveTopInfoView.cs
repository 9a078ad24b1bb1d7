namespace Velto;

/// <summary>What the guild has done together so far.</summary>
public class CollectiveTopInfoView : Component
{
    [Scene]
    Label _description,
        _totalPointText,
        _totalKillText;

    [Scene]
    SubButton _rewardButton,
        _lobbyButton;

    [Scene]
    VeltoRawImage _thumbnail;

    public void Setup(EventTopData eventData, ICollectiveTopViewDelegate target)
    {
        _rewardButton.OnClickHandler = () => target.OnShowCollectiveRewards(eventData);
        _lobbyButton.OnClickHandler = () => target.OnGotoGuildView(eventData);
        _description.Text = eventData.EventScheduleData.Description;
        (_totalPointText.Text, _totalKillText.Text) = (
            $"{eventData.UserAchievementData?.TotalEventPoint ?? 0:N0}",
            $"{eventData.UserAchievementData?.TotalKillCount ?? 0:N0}"
        );
        _thumbnail.UpdateImage(ABInfoResolver.GetCollectiveBoss(eventData.EventScheduleData.EventScheduleId), null);
    }
}
