using static Velto.GameState;

namespace Velto;

/// <summary>Rewards for each day on which the player comes back.</summary>
public class LogincampaignDataManager : AbsCachedDictionaryDataManager<string, ILogincampaignData>
{
    public LogincampaignDtoConverter Converter { get; } = new();

    /// <summary>The player's running campaigns, the most important first.</summary>
    public List<IUserLogincampaignData> ConvertUserLogincampaignData(LogincampaignOpenResponseDto? responce) =>
        Converter.ConvertUserLogincampaignData(responce);

    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user) =>
        master.OnLoginCampaignMasterChanged += ClearCachedData;

    protected override Dictionary<string, ILogincampaignData> LoadData() => GetLogincampaignMap();

    public Dictionary<string, ILogincampaignData> GetLogincampaignMap() =>
        ById<LoginCampaignMasterResponseData, ILogincampaignData>(
            Master.login_campaign?.data,
            Converter.ConvertLoginCampaignMasterResponse,
            static campaign => campaign.LogincampaignId
        );
}
