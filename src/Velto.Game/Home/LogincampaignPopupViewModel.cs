namespace Velto;

/// <summary>The gift of the day.</summary>
[Family(Loader = "Home", Order = 2)]
public partial class LogincampaignPopupViewModel : PopupViewModel
{
    public partial LogincampaignDisplayData? LogincampaignDisplayData { get; set; }
}
