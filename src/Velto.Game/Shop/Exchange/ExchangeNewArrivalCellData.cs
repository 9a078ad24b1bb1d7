namespace Velto;

/// <summary>An offer that has come in.</summary>
public class ExchangeNewArrivalCellData
{
    public IUserExchangeData ExchangeData { get; set; } = null!;
}
