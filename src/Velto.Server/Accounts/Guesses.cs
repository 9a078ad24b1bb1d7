namespace Velto.Server;

/// <summary>After a few wrong passwords an account takes the next one only after a wait, which doubles each time.</summary>
sealed class Guesses(GameApi api)
{
    const int Free = 5;
    const long FirstWait = 2000,
        LongestWait = 3_600_000;

    readonly Dictionary<string, (int Count, long Next)> _wrong = [];

    /// <summary>Counts as wrong until <see cref="WasRight"/>, so that guesses sent side by side gain nothing.</summary>
    public bool MayTry(Account account)
    {
        lock (_wrong)
        {
            var (count, next) = _wrong.GetValueOrDefault(account.Id);
            if (api.Now < next)
                return false;
            count++;
            var wait = count < Free ? 0 : (long)Math.Min(LongestWait, FirstWait * Math.Pow(2, count - Free));
            _wrong[account.Id] = (count, api.Now + wait);
            return true;
        }
    }

    public void WasRight(Account account)
    {
        lock (_wrong)
            _wrong.Remove(account.Id);
    }
}
