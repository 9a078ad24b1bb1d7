/*
 * Checks the sums and rules that price, reward and exchange data work out from their own fields,
 * without an engine or services. Cost builds one line of a price, and each test sets up plain data
 * and reads one computed property.
 */
namespace Velto.Tests;

public class PriceTests
{
    /// <summary>
    /// The same amount is held as points, stones and item, so the type alone decides which of them
    /// counts. Of the stones 120 are paid ones, however many are held.
    /// </summary>
    static UserConsumptionData Cost(ConsumptionType type, int quantity, int held) =>
        new()
        {
            ConsumptionType = type,
            PointType = PointType.GOLD,
            Quantity = quantity,
            IsSatisfied = held >= quantity,
            UserPoint = new UserPointData { Current = held },
            UserStone = new UserStoneData { Current = held, Paid = 120 },
            UserItem = new UserItemData { Quantity = held },
        };

    [Fact]
    public void APriceIsPaidAsOftenAsItsScarcestCost()
    {
        var price = new UserConsumptionSetData
        {
            IsSatisfied = true,
            UserConsumptions =
            [
                Cost(ConsumptionType.POINT, 300, 1000),
                Cost(ConsumptionType.ITEM, 2, 5),
                Cost(ConsumptionType.STONE, 50, 500),
            ],
        };
        // 1000 / 300 gives 3, 5 / 2 gives 2 and 500 / 50 gives 10, each rounded down; the smallest
        // is the limit.
        Assert.Equal(2, price.ConsumeLimit);
        // RequireGold and RequireItem are read after this list is filled; the limit above came out
        // without it.
        price.Consumptions = price.UserConsumptions;
        Assert.Equal(300, price.RequireGold);
        Assert.Equal([price.UserConsumptions[1]], price.RequireItem);

        var paid = Cost(ConsumptionType.STONE, 50, 500);
        // Now only the 120 paid stones count: 120 / 50 gives 2, where all 500 would give 10.
        paid.StonePaymentType = StonePaymentType.PAID_ONLY;
        Assert.Equal(2, paid.ConsumeLimit);
        // An unsatisfied price can be paid no times, whatever its single costs would allow.
        price.IsSatisfied = false;
        Assert.Equal(0, price.ConsumeLimit);
    }

    /// <summary>
    /// Rarity matters for EVOLVE, which has a silver box at SR and none at N, while a KEY gets gold
    /// even at N.
    /// </summary>
    [Theory]
    [InlineData(ItemType.ENHANCE, Rarity.SR, RewardBoxType.GOLD)]
    [InlineData(ItemType.EVOLVE, Rarity.SR, RewardBoxType.SILVER)]
    [InlineData(ItemType.EVOLVE, Rarity.N, RewardBoxType.NONE)]
    [InlineData(ItemType.KEY, Rarity.N, RewardBoxType.GOLD)]
    [InlineData(ItemType.FRAGMENT, Rarity.SSR, RewardBoxType.NONE)]
    public void DropsComeInBoxes(ItemType type, Rarity rarity, RewardBoxType box) =>
        Assert.Equal(
            box,
            new Reward
            {
                RewardType = RewardType.ITEM,
                Item = new ItemData { Type = type, Rarity = rarity },
            }.RewardBoxType
        );

    /// <summary>
    /// A limit of 0 means no limit, as the third row shows with 9 exchanged. Reaching either the
    /// daily or the total limit ends the offer: with 10 in total, 9 leaves one and 10 none.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 0, 1, 1, false)]
    [InlineData(0, 0, 5, 0, 5, false)]
    [InlineData(0, 0, 0, 9, 9, true)]
    [InlineData(3, 0, 10, 2, 10, false)]
    [InlineData(3, 0, 10, 2, 9, true)]
    public void AnOfferEndsAtItsLimits(int daily, int monthly, int total, int exchangedToday, int exchanged, bool left) =>
        Assert.Equal(
            left,
            new UserExchangeData
            {
                MaxExchangeCount = new ExchangeCount
                {
                    Daily = daily,
                    Monthly = monthly,
                    Total = total,
                },
                UserExchangeCount = new ExchangeCount { Daily = exchangedToday, Total = exchanged },
            }.IsInStock
        );
}
