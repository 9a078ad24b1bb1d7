namespace Velto;

/// <summary>Opens the exchange shop at some offers.</summary>
public class ExchangeContentData : ISubContentChangeData
{
    public ExchangeContentChangeEvent contentChange = null!;
}
