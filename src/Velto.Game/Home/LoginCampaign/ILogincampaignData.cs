namespace Velto;

/// <summary>A calendar of daily gifts.</summary>
public interface ILogincampaignData
{
    string LogincampaignId { get; }
    string TitleText { get; }
    string BannerAssetId { get; }
    string DescriptionText { get; }
    int Order { get; }
    List<ILoginCampaignDailyReward> DailyRewardList { get; }
    ICharacterData? CharacterData { get; }
    bool IsDisplayFinalReward { get; }
    DateTime ReceiptTerm { get; }
}
