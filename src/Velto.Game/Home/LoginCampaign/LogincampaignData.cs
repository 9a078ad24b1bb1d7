namespace Velto;

/// <inheritdoc cref="ILogincampaignData"/>
public class LogincampaignData : ILogincampaignData
{
    public string LogincampaignId { get; set; } = "";
    public string TitleText { get; set; } = "";
    public string BannerAssetId { get; set; } = "";
    public string DescriptionText { get; set; } = "";
    public int Order { get; set; }
    public List<ILoginCampaignDailyReward> DailyRewardList { get; set; } = [];
    public ICharacterData? CharacterData { get; set; }
    public bool IsDisplayFinalReward { get; set; }
    public DateTime ReceiptTerm { get; set; }

    public LogincampaignData() { }

    public LogincampaignData(ILogincampaignData? source)
    {
        if (source is null)
            return;
        LogincampaignId = source.LogincampaignId;
        TitleText = source.TitleText;
        BannerAssetId = source.BannerAssetId;
        DescriptionText = source.DescriptionText;
        Order = source.Order;
        DailyRewardList = source.DailyRewardList;
        CharacterData = source.CharacterData;
        IsDisplayFinalReward = source.IsDisplayFinalReward;
        ReceiptTerm = source.ReceiptTerm;
    }
}
