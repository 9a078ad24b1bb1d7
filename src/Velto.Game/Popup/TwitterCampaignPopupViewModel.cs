namespace Velto;

/// <summary>Offers a reward for telling others about the game.</summary>
[Family(Loader = "Popup", Order = 15)]
public partial class TwitterCampaignPopupViewModel : GenericPopupViewModel
{
    public partial string? Description { get; set; }
}
