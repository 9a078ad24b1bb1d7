using Velto.OutGame.Exchange;

namespace Velto.Workshop;

static class Offers
{
    public static UserExchangeData Of(params IReward[] rewards) =>
        new()
        {
            Name = "Something Useful",
            ExchangeSetAssetId = "item_box_02",
            RewardList = [.. rewards],
            MaxExchangeCount = new ExchangeCount { Daily = 3, Total = 10 },
            UserExchangeCount = new ExchangeCount { Daily = 1, Total = 4 },
        };

    public static UserConsumptionSetData For(params UserConsumptionData[] costs) =>
        new()
        {
            IsSatisfied = true,
            Consumptions = costs,
            UserConsumptions = costs,
        };

    public static UserConsumptionData Receipts =>
        new()
        {
            ConsumptionType = ConsumptionType.ITEM,
            Item = Examples.ItemOf("item-duns-receipt"),
            UserItem = Examples.ItemOf("item-duns-receipt"),
            Quantity = 5,
        };

    public static UserConsumptionData PaidStones =>
        new()
        {
            ConsumptionType = ConsumptionType.STONE,
            StonePaymentType = StonePaymentType.PAID_ONLY,
            UserStone = new UserStoneData { Current = 500, Paid = 120 },
            Quantity = 50,
        };

    public static UserConsumptionData Solka =>
        new()
        {
            ConsumptionType = ConsumptionType.POINT,
            PointType = PointType.GOLD,
            UserPoint = new UserPointData { Current = 54_300 },
            Quantity = 2_000,
        };
}

static class ExchangeListCellSamples
{
    [Sample]
    static void ForItems(ExchangeListCell cell) => Fill(cell, Offers.Of(Presents.Some[2]), Offers.For(Offers.Receipts, Offers.Solka));

    [Sample]
    static void SetForPaidStones(ExchangeListCell cell) => Fill(cell, Offers.Of([.. Presents.Some]), Offers.For(Offers.PaidStones));

    static void Fill(ExchangeListCell cell, IUserExchangeData offer, IUserConsumptionSetData price) =>
        cell.UpdateData(
            new ExchangeCellData
            {
                ExchangeData = offer,
                ConsumptionSet = price,
                IsExchangeable = true,
                GoldPossessionNum = 54_300,
                PaidStoneNum = 120,
            },
            null,
            null
        );
}

static class ExchangeConfirmPopupSamples
{
    [Sample]
    static void ForItems(ExchangeConfirmPopupViewModel popup)
    {
        popup.ExchangeConfirm = new()
        {
            ExchangeData = Offers.Of(Presents.Some[2]),
            ConsumptionSet = Offers.For(Offers.Receipts, Offers.Solka),
            GoldPossessionNum = 54_300,
        };
        popup.PopupData = new GenericPopupData { Title = I18nHelper.Get("EXCHANGE_CONFIRM_TITLE") };
    }
}

static class ExchangeRewardListPopupSamples
{
    [Sample]
    static void Brought(ExchangeRewardListPopupViewModel popup)
    {
        popup.Type = ExchangeRewardListType.EXCHANGE_RESULT;
        popup.ExchangeResult = new()
        {
            ExchangeData = Offers.Of([.. Presents.Some]),
            Count = 3,
            IsPartlyAmongPresents = true,
        };
        popup.PopupData = new GenericPopupData { Title = I18nHelper.Get("EXCHANGE_RESULT_TITLE"), ButtonType = PopupFooterButtonType.OK };
    }
}

static class ExchangeResultPopupSamples
{
    [Sample]
    static void NoRoom(ExchangeResultPopupViewModel popup)
    {
        popup.ExchangeResult = new()
        {
            ExchangeData = Offers.Of([Presents.Some[0]]),
            Count = 3,
            IsPartlyAmongPresents = true,
        };
        popup.PopupData = new GenericPopupData { Title = I18nHelper.Get("EXCHANGE_RESULT_TITLE"), ButtonType = PopupFooterButtonType.OK };
    }
}
