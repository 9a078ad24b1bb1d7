namespace Velto;

/// <summary>The board of a login campaign, with its picture and its guide.</summary>
public class Logincampaign : CalendarBoard
{
    [Scene]
    SceneObject _bannerWindow;

    [Scene]
    VeltoRawImage _banner;

    [Scene]
    Label _description;

    LogincampaignDelegate _logincampaignDelegate = null!;

    public void Setup(LogincampaignDisplayData data, LogincampaignDelegate logincampaignDelegate)
    {
        _logincampaignDelegate = logincampaignDelegate;
        var campaign = data.logincampaignData;
        (_title.Text, _description.Text) = (campaign.TitleText, campaign.DescriptionText);
        _term.Text = campaign.IsDisplayReceiptTerm
            ? I18nHelper.Get("LOGINCAMPAGIN_RECIVE_TERM", DateTimeStringUtils.GetDateTimeString(campaign.ReceiptTerm.ToLocalTime()))
            : I18nHelper.Get("CALENDAR_IN_GIFTS");
        _rewards.Setup(campaign.DailyRewardList.ConvertAll(static day => day.RewardList), campaign.CurrentDay - 1, isReceived: true);
        if (_bannerWindow.Active = !string.IsNullOrEmpty(campaign.BannerAssetId))
        {
            _calenderContainer.Size += new Vector2(0, _bannerWindow.Size.Y + 10);
            _banner.UpdateImage(ABInfoResolver.GetLogincampaignBannerInfo(campaign.BannerAssetId), null);
        }

        LogincampaignCharacterBase guide =
            data.characterDisplayType == LogincampaignCharacterDisplayType.IRVANTHE_TARDY
                ? _stage.AddChild<LogincampaignCharacterIrvantheTardy>()
                : _stage.AddChild<LogincampaignCharacterNormal>();
        (guide.OnShowNextReward, guide.OnShowFinalReward) = (() => _rewards.ShowNext(campaign.CurrentDay + 1), _rewards.ShowFinal);
        Run(Load(guide, guide.Run(guide.Setup(data)), logincampaignDelegate.OnLoadComplate));
    }

    protected override Sequence Entrance()
    {
        _calenderContainer.Scale = new(0.85f);
        return new Sequence().Then(_calenderContainer.ScaleTo(1, 0.3f, Ease.OutBack));
    }

    protected override void Close() => _logincampaignDelegate.OnClose.SafeInvoke();
}
