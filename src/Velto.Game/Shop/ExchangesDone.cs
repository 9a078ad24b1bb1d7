namespace Velto;

/// <summary>How often the player has done an exchange. Unlike a limit, it begins anew with the next day and month.</summary>
public class ExchangesDone(int total, int daily, int monthly) : IExchangeCount
{
    readonly CountOfDay _daily = new(daily);
    readonly long _since = DateUtils.Now();

    public int Total => total;
    public int Daily => _daily.Now;
    public int Monthly => DateUtils.IsServerMonthEquals(_since, DateUtils.Now()) ? monthly : 0;
}
