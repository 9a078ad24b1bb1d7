namespace Velto;

/// <inheritdoc cref="IExchangeCount"/>
public class ExchangeCount : IExchangeCount
{
    public int Total { get; set; }
    public int Daily { get; set; }
    public int Monthly { get; set; }

    public ExchangeCount() { }

    public ExchangeCount(IExchangeCount? source)
    {
        if (source is null)
            return;
        Total = source.Total;
        Daily = source.Daily;
        Monthly = source.Monthly;
    }

    public override string ToString() => $"[ExchangeCount: Total={Total}, Daily={Daily}, Monthly={Monthly}]";
}
