namespace Velto;

/// <summary>Shows what an offer brings and what it takes, and asks how often the player wants it.</summary>
public class ExchangeListController : ExchangeListControllerBase
{
    protected override void ClickExchangeCell(ExchangeListViewModel viewModel, ExchangeCellData cell) =>
        ShowExchangeConfirmPopup(cell, WorkManager.ExchangeListWork.GetCurrentGold());

    // What he holds may have changed since the list was built.
    void ShowExchangeConfirmPopup(ExchangeCellData exchangeCellData, int goldPossessionNum)
    {
        var stones = WorkManager.UserStoneDataManager.GetUserStone();
        PopupRequests.PublishPopup<ExchangeConfirmPopupViewModel>(
            Kernel,
            (popup, data) =>
            {
                data.Title = I18nHelper.Get("EXCHANGE_CONFIRM_TITLE");
                popup.ExchangeConfirm = new()
                {
                    ExchangeData = exchangeCellData.ExchangeData,
                    ConsumptionSet = exchangeCellData.ConsumptionSet,
                    GoldPossessionNum = goldPossessionNum,
                    StonePossessionNum = stones.Current,
                    PaidStoneNum = stones.Paid,
                };
                popup.Id = "ExchangeConfirmPopup";
            }
        );
    }

    protected override void ShowExchangeDetailPopup(ExchangeListViewModel viewModel, List<IReward> rewards)
    {
        if (rewards is [var only])
            this.ShowRewardDetailPopup(only);
        else if (rewards is { Count: > 1 })
            ShowRewardListPopup(rewards);
    }

    void ShowRewardListPopup(List<IReward> rewards) =>
        PopupRequests.PublishPopup<ExchangeRewardListPopupViewModel>(
            Kernel,
            (popup, data) =>
            {
                data.Title = I18nHelper.Get("EXCHANGE_REWARD_LIST");
                data.ButtonType = PopupFooterButtonType.OK;
                popup.Type = ExchangeRewardListType.DETAIL;
                popup.RewardList = rewards;
            }
        );

    protected override void ShowConsumptionDetailPopup(ExchangeListViewModel viewModel, IItemData item) =>
        this.ShowItemDetailPopup(item.ItemId, ItemDetailPopupType.MATERIAL);
}
