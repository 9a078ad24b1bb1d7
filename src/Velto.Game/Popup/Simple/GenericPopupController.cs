namespace Velto;

/// <summary>Base of the controllers of popups with the common frame.</summary>
public class GenericPopupController : GenericPopupControllerBase
{
    protected override void InitializeGenericPopup(GenericPopupViewModel viewModel)
    {
        base.InitializeGenericPopup(viewModel);
        viewModel.Id = "GenericPopup";
    }

    /// <summary>Leaves a list of rewards for the details of one; from those of a weapon the player comes back to it.</summary>
    protected void ShowRewardDetails(GenericPopupViewModel list, IReward? reward)
    {
        if (reward is { RewardType: RewardType.ITEM, Item.ItemId: { Length: > 0 } itemId })
        {
            Leave();
            this.ShowItemDetailPopup(itemId, ItemDetailPopupType.REWARD);
        }
        else if (reward is { RewardType: RewardType.WEAPON, Weapon: { } weapon })
        {
            Leave();
            this.ShowInitialWeaponDetailPopup(weapon, () => ShowStashedPopup(true), true);
        }

        void Leave()
        {
            list.IsCanceled = false;
            ClosePopup(list);
        }
    }
}
