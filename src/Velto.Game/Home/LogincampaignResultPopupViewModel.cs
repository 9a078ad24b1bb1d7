namespace Velto;

/// <summary>What the gift of the day was, and what comes next.</summary>
[Family(Loader = "Home", Order = 3)]
public partial class LogincampaignResultPopupViewModel : GenericPopupViewModel
{
    public partial IUserLogincampaignData? UserLogincampaignData { get; set; }
}
