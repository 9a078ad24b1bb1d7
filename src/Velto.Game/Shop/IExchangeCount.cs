namespace Velto;

/// <summary>How often something was or may be exchanged: ever, today, this month.</summary>
public interface IExchangeCount
{
    int Total { get; }
    int Daily { get; }
    int Monthly { get; }
}
