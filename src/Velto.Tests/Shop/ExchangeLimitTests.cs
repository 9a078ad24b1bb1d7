namespace Velto.Tests;

public class ExchangeLimitTests
{
    /// <param name="receipts">Each exchange takes one.</param>
    [Theory]
    [InlineData(ExchangeType.SINGLE, 7, 0, 0, 0, 1)]
    [InlineData(ExchangeType.MULTIPLE, 7, 0, 0, 0, 7)]
    [InlineData(ExchangeType.MULTIPLE, 7, 3, 0, 0, 2)]
    [InlineData(ExchangeType.MULTIPLE, 70, 0, 10, 0, 6)]
    [InlineData(ExchangeType.MULTIPLE, 70, 8, 5, 0, 1)] // the month ends before the day
    [InlineData(ExchangeType.MULTIPLE, 70, 8, 10, 5, 0)]
    [InlineData(ExchangeType.MULTIPLE, 5000, 0, 0, 0, 999)]
    public void TheNarrowestLimitHolds(ExchangeType type, int receipts, int daily, int monthly, int total, int most)
    {
        var cost = new UserConsumptionData
        {
            ConsumptionType = ConsumptionType.ITEM,
            Quantity = 1,
            IsSatisfied = true,
            UserItem = new UserItemData { Quantity = receipts },
        };
        var offer = new ExchangeConfirmData
        {
            ConsumptionSet = new UserConsumptionSetData { IsSatisfied = true, UserConsumptions = [cost] },
            ExchangeData = new UserExchangeData
            {
                Type = type,
                MaxExchangeCount = new ExchangeCount
                {
                    Daily = daily,
                    Monthly = monthly,
                    Total = total,
                },
                UserExchangeCount = new ExchangeCount
                {
                    Daily = 1,
                    Monthly = 4,
                    Total = 5,
                },
            },
        };
        Assert.Equal(most, ExchangeConfirmPopupView.LimitCount(offer));
    }
}
