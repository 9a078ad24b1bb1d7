namespace Velto;

/// <summary>Shows what an offer brings and what it takes.</summary>
public class ExchangeListController : ExchangeListControllerBase
{
    protected override void ShowExchangeDetailPopup(ExchangeListViewModel viewModel, List<IReward> rewards)
    {
        if (rewards is [var only])
            this.ShowRewardDetailPopup(only);
        else
            PopupRequests.PublishPopup<RewardListPopupViewModel>(
                Kernel,
                (popup, data) =>
                    (popup.Rewards, data.Title, data.ButtonType) = (
                        rewards,
                        I18nHelper.Get("EXCHANGE_REWARD_LIST"),
                        PopupFooterButtonType.OK
                    ),
                false,
                null
            );
    }

    protected override void ShowConsumptionDetailPopup(ExchangeListViewModel viewModel, IItemData item) =>
        this.ShowItemDetailPopup(item.ItemId, ItemDetailPopupType.MATERIAL);
}
