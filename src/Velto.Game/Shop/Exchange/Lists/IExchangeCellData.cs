namespace Velto;

/// <summary>An offer beside what the player holds of its price.</summary>
public interface IExchangeCellData
{
    IUserExchangeData ExchangeData { get; }
    IUserConsumptionSetData? ConsumptionSet { get; }
    int GoldPossessionNum { get; }
    int StonePossessionNum { get; }
    int PaidStoneNum { get; }
}
