namespace Velto;

/// <summary>The calendar of a login campaign, with its picture and its guide.</summary>
public class LogincampaignCalendar : CalendarBoard
{
    [Scene]
    LogincampaignRewards _rewards;

    [Scene]
    SceneObject _bannerWindow;

    [Scene]
    VeltoRawImage _banner;

    [Scene]
    Label _description;

    LogincampaignCharacter _character = null!;
    LogincampaignDelegate _logincampaignDelegate = null!;

    protected override PresentingHost Presenters => _character;

    /// <param name="callback">Whether the guide has come.</param>
    public void Setup(LogincampaignDisplayData data, Action<bool> callback, LogincampaignDelegate logincampaignDelegate)
    {
        _logincampaignDelegate = logincampaignDelegate;
        var campaign = data.logincampaignData;
        _title.Text = campaign.TitleText;
        _description.Text = campaign.DescriptionText;
        var hasTerm = campaign.IsDisplayReceiptTerm && !DateTimeStringUtils.IsFarOff(campaign.ReceiptTerm);
        _term.Object.Active = hasTerm;
        if (hasTerm)
            _term.Text = I18nHelper.Get(
                "LOGINCAMPAGIN_RECIVE_TERM",
                DateTimeStringUtils.GetDateTimeString(DateUtils.ToLocal(campaign.ReceiptTerm))
            );
        else
            CloseTermGap();
        var height = _rewards.Object.Size.Y;
        _rewards.Setup(data);
        _calenderContainer.Size += new Vector2(0, _rewards.Object.Size.Y - height);
        if (_bannerWindow.Active = !string.IsNullOrEmpty(campaign.BannerAssetId))
        {
            _calenderContainer.Size += new Vector2(0, _bannerWindow.Size.Y + 10);
            _banner.UpdateImage(ABInfoResolver.GetLogincampaignBannerInfo(campaign.BannerAssetId), null);
        }
        _character = _stage.AddChild<LogincampaignCharacter>();
        _character.OnShowNextReward = _rewards.ShowNext;
        _character.OnShowFinalReward = _rewards.ShowFinal;
        _character.Setup(data, callback);
    }

    void CloseTermGap()
    {
        _calenderContainer.Size -= new Vector2(0, _rewards.Object.Offset.Y - _term.Object.Offset.Y);
        _rewards.Object.Offset = _term.Object.Offset;
    }

    protected override Routine Enter() => Routine.Done;

    protected override Routine ShowRewards() => _rewards.Show();

    protected override void Close() => _logincampaignDelegate.OnClose?.Invoke();
}
