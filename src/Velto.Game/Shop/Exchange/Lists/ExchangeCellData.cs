namespace Velto;

/// <summary>An offer as the exchange list shows it.</summary>
public class ExchangeCellData : IExchangeCellData
{
    public IUserExchangeData ExchangeData { get; set; } = null!;
    public bool IsNew { get; set; }
    public IUserConsumptionSetData? ConsumptionSet { get; set; }
    public bool IsExchangeable { get; set; }
    public int GoldPossessionNum { get; set; }
    public int StonePossessionNum { get; set; }
    public int PaidStoneNum { get; set; }
}
