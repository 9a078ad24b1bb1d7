namespace Velto;

/// <summary>What was exchanged, and how often.</summary>
public class ExchangeResultData
{
    public IUserExchangeData ExchangeData { get; set; } = null!;
    public int Count { get; set; }
}
