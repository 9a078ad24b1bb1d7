using static Velto.GameState;

namespace Velto;

/// <summary>Rewards for each day on which the player comes back.</summary>
public class LogincampaignDataManager : AbsCachedDictionaryDataManager<string, ILogincampaignData>
{
    /// <summary>The player's running campaigns, the most important first.</summary>
    public List<IUserLogincampaignData> ConvertUserLogincampaignData(LogincampaignOpenResponseDto? response)
    {
        var campaigns = new List<IUserLogincampaignData>();
        foreach (var row in response?.list ?? [])
            if (GetData(row.login_campaign_id) is { } campaign)
                campaigns.Add(new UserLogincampaignData(campaign) { CurrentDay = row.day, IsDisplayReceiptTerm = row.display_term });
            else
                Log.Error($"[Logincampaign] login_campaign_id = {row.login_campaign_id} is unknown");
        return [.. campaigns.OrderByDescending(static campaign => campaign.Order)];
    }

    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user) =>
        master.OnLoginCampaignMasterChanged += ClearCachedData;

    protected override Dictionary<string, ILogincampaignData> LoadData() =>
        ById<LoginCampaignMasterResponseData, ILogincampaignData>(
            Master.login_campaign?.data,
            static row => new LogincampaignData
            {
                LogincampaignId = row.login_campaign_id,
                TitleText = row.title,
                BannerAssetId = row.asset_id,
                DescriptionText = row.description,
                Order = row.order,
                CharacterData = Works.CharacterDataManager.GetData(row.character_id),
                DailyRewardList =
                [
                    .. (row.daily_rewards ?? []).Select(static daily => new LoginCampaignDailyReward
                    {
                        Day = daily.day,
                        Message1 = daily.phrase_before,
                        Message2 = daily.phrase_after,
                        RewardList =
                        [
                            .. (daily.display_rewards ?? [])
                                .Select(Works.RewardDataManager.Converter.ConvertLogincampaginRewardResponse)
                                .OfType<IReward>(),
                        ],
                    }),
                ],
                IsDisplayFinalReward = row.display_final_day,
                ReceiptTerm = row.receipt_term is { } term ? DateUtils.ToDateTime(term.end, isLocalize: false) : default,
            },
            static campaign => campaign.LogincampaignId
        );
}
