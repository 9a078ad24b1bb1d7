namespace Velto;

/// <inheritdoc cref="IUserLogincampaignData"/>
public class UserLogincampaignData : LogincampaignData, IUserLogincampaignData
{
    public int CurrentDay { get; set; }
    public bool IsDisplayReceiptTerm { get; set; }

    public UserLogincampaignData(ILogincampaignData source)
        : base(source) { }
}
