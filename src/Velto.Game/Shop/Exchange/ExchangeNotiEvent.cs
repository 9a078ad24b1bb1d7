namespace Velto;

/// <summary>Whether the header marks that something can be exchanged.</summary>
public class ExchangeNotiEvent
{
    public bool IsExchangeable { get; set; }
}
