namespace Velto;

/// <summary>An offer on the popup where the player chooses how often.</summary>
public class ExchangeConfirmData : IExchangeCellData
{
    public IUserExchangeData ExchangeData { get; set; } = null!;
    public int GoldPossessionNum { get; set; }
    public IUserConsumptionSetData? ConsumptionSet { get; set; }
    public int StonePossessionNum { get; set; }
    public int PaidStoneNum { get; set; }
}
