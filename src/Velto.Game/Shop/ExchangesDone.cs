namespace Velto;

/// <summary>How often the player has done an exchange. Unlike a limit, it begins anew with the next day.</summary>
public class ExchangesDone(int total, int daily, int monthly) : IExchangeCount
{
    readonly CountOfDay _daily = new(daily);

    public int Total => total;
    public int Daily => _daily.Now;
    public int Monthly => monthly;
}
