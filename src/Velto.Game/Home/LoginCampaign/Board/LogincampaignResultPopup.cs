namespace Velto;

/// <summary>Lists today's gifts.</summary>
public class LogincampaignResultPopup : Component
{
    [Scene]
    Label _description;

    [Scene]
    Row _layout;

    [Scene]
    Template<RewardEntry> _rewardIconTemplate;

    public void Setup(IUserLogincampaignData? data)
    {
        if (data?.DailyRewardList.GetSafeValue(data.CurrentDay - 1) is not { } today)
        {
            Log.Error($"There is nothing to show of the calendar '{data?.LogincampaignId}'.");
            return;
        }
        _description.Text = I18nHelper.Get("LOGINCAMPAIGN_RESULT_DESCRIPTION", data.CurrentDay);
        foreach (var reward in today.RewardList)
            _rewardIconTemplate.Create(_layout.Object).Setup(reward, reward.Name, ItemThumbData.ThumbType.WITH_USEQUANTITY);
    }
}
