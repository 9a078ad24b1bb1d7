namespace Velto;

/// <summary>Leads from the list to the details of one reward.</summary>
public class RewardListPopupController : RewardListPopupControllerBase
{
    protected override void ShowRewardDetailPopup(RewardListPopupViewModel viewModel, IReward arg) => this.ShowRewardDetailPopup(arg);
}
