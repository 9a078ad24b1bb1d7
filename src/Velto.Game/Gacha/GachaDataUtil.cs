namespace Velto;

/// <summary>Reads the price of a draw.</summary>
public static class GachaDataUtil
{
    public static GachaUseType GetGachaUseType(GachaDisplayData displayData)
    {
        switch (displayData.UserConsumption)
        {
            case { ConsumptionType: ConsumptionType.ITEM }:
                return GachaUseType.ITEM;
            case { ConsumptionType: ConsumptionType.POINT, PointType: PointType.GOLD }:
                return GachaUseType.GOLD;
            case { ConsumptionType: ConsumptionType.STONE, StonePaymentType: StonePaymentType.PAID_ONLY }:
                return GachaUseType.PAID_STONE;
            case { ConsumptionType: ConsumptionType.STONE }:
                return GachaUseType.STONE;
            case { ConsumptionType: ConsumptionType.POINT, PointType: PointType.GACHA_TICKET }:
                return GachaUseType.TICKET;
            default:
                Log.Error("Incorrect Use Type");
                return GachaUseType.NONE;
        }
    }

    /// <summary>Who lacks stones is led to the shop.</summary>
    public static bool CanTapDrawButton(GachaDisplayData displayData) =>
        displayData.IsGachaLimitClear || GetGachaUseType(displayData) is GachaUseType.STONE or GachaUseType.PAID_STONE;
}
