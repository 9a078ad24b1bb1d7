namespace Velto;

/// <summary>One reward that was just received.</summary>
[Family(Loader = "Popup", Order = 12)]
public partial class RewardGetPopupViewModel : GenericPopupViewModel
{
    public partial IReward? RewardData { get; set; }
}
