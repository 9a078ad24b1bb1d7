namespace Velto;

/// <summary>What was exchanged, and how often.</summary>
public class ExchangeResultData
{
    public IUserExchangeData ExchangeData { get; set; } = null!;
    public int Count { get; set; }

    /// <summary>The player carried too much for all of its weapons.</summary>
    public bool IsPartlyAmongPresents { get; set; }
}
