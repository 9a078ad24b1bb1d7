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

    protected override void OnWake()
    {
        var picture = _thumbnail.Thumbnail.Object.Add<CutCorners>();
        picture.Cut = 29;
        picture.Edge = 7;
    }

    public void Setup(EventTopData eventData, ICollectiveTopViewDelegate target)
    {
        _rewardButton.OnClickHandler = () => target.OnShowCollectiveRewards(eventData);
        _lobbyButton.OnClickHandler = () => target.OnGotoGuildView(eventData);
        _description.Text = eventData.EventScheduleData.Description;
        SetupAchievementData(eventData.UserAchievementData);
        _thumbnail.UpdateImage(ABInfoResolver.GetCollectiveBoss(eventData.EventScheduleData.EventScheduleId), null);
    }

    public void SetupAchievementData(IUserEventAchievementData? data)
    {
        _totalPointText.Text = $"{data?.TotalEventPoint ?? 0:N0}";
        _totalKillText.Text = $"{data?.TotalKillCount ?? 0:N0}";
    }
}
