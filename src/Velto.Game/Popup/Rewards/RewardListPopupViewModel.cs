namespace Velto;

/// <summary>A list of rewards, each with its details.</summary>
[Family(Loader = "Popup", Order = 17)]
public partial class RewardListPopupViewModel : GenericPopupViewModel
{
    public partial List<IReward>? Rewards { get; set; }

    [Command]
    public partial void ExecuteShowRewardDetailPopup(IReward arg);
}
