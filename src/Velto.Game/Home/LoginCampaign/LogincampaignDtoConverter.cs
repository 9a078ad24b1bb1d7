using static Velto.GameState;

namespace Velto;

/// <summary>Makes login campaigns of the server's records, and joins them with the player's days.</summary>
public class LogincampaignDtoConverter
{
    public LogincampaignData? ConvertLoginCampaignMasterResponse(LoginCampaignMasterResponseData? row) =>
        row is null
            ? null
            : new()
            {
                LogincampaignId = row.login_campaign_id,
                TitleText = row.title,
                BannerAssetId = row.asset_id,
                DescriptionText = row.description,
                Order = row.order,
                CharacterData = Works.CharacterDataManager.GetData(row.character_id),
                DailyRewardList = ConvertLoginCampaignDailyReward(row.daily_rewards),
                IsDisplayFinalReward = row.display_final_day,
                ReceiptTerm = row.receipt_term is { } term ? DateUtils.ToDateTime(term.end, isLocalize: false) : default,
            };

    public List<ILoginCampaignDailyReward> ConvertLoginCampaignDailyReward(LoginCampaignDailyRewardsMasterResponseData[]? days) =>
        [
            .. (days ?? []).Select(daily => new LoginCampaignDailyReward
            {
                Day = daily.day,
                Message1 = daily.phrase_before,
                Message2 = daily.phrase_after,
                RewardList = ConvertLoginCampaignReward(daily.display_rewards),
            }),
        ];

    public List<IReward> ConvertLoginCampaignReward(LoginCampaignDisplayRewardsMasterResponseData[]? rewards) =>
        [.. (rewards ?? []).Select(Works.RewardDataManager.Converter.ConvertLogincampaginRewardResponse).OfType<IReward>()];

    /// <summary>The player's running campaigns, the most important first.</summary>
    public List<IUserLogincampaignData> ConvertUserLogincampaignData(LogincampaignOpenResponseDto? response)
    {
        var campaigns = new List<IUserLogincampaignData>();
        foreach (var row in response?.list ?? [])
            if (Works.LogincampaignDataManager.GetData(row.login_campaign_id) is { } campaign)
                campaigns.Add(new UserLogincampaignData(campaign) { CurrentDay = row.day, IsDisplayReceiptTerm = row.display_term });
            else
                Log.Error("[Logincampaign] login_campaign_id = " + row.login_campaign_id + "はありません");
        return [.. campaigns.OrderByDescending(static campaign => campaign.Order)];
    }
}
