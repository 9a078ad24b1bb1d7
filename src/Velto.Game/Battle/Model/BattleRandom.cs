namespace Velto;

/// <summary>Random numbers of a battle command. Every member draws the same ones from the command's seed, so this generator must never change.</summary>
public class BattleRandom : IRandom
{
    const int MBIG = int.MaxValue,
        MSEED = 161803398;
    readonly int[] _state = new int[56]; // the first is never read
    int _inext,
        _inextp = 31;

    /// <summary>A seed of -1 gives numbers that nobody else can repeat.</summary>
    public BattleRandom(int seed)
    {
        if (seed == -1)
            seed = Environment.TickCount;
        var mj = MSEED - (seed < 0 ? unchecked(-seed) : seed);
        var mk = 1;
        _state[55] = mj;
        for (var i = 1; i < 55; i++)
        {
            var at = 21 * i % 55;
            _state[at] = mk;
            mk = mj - mk;
            if (mk < 0)
                mk += MBIG;
            mj = _state[at];
        }
        for (var round = 0; round < 4; round++)
        for (var i = 1; i < 56; i++)
        {
            _state[i] -= _state[1 + (i + 30) % 55];
            if (_state[i] < 0)
                _state[i] += MBIG;
        }
    }

    /// <summary>Numbers asked for so far, for comparing members.</summary>
    public int CallCount { get; private set; }

    /// <summary>Stays empty: a place to note a command's draws while two members disagree.</summary>
    [Spare]
    public void PrintLog() { }

    public int Next(int maxValue)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(maxValue);
        CallCount++;
        return (int)(Sample() * maxValue);
    }

    /// <summary>A range of one number is given without a draw.</summary>
    public int Next(int minValue, int maxValue)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThan(minValue, maxValue);
        CallCount++;
        var range = (uint)(maxValue - minValue);
        return range <= 1 ? minValue : (int)(minValue + (uint)(range * Sample()));
    }

    double Sample()
    {
        if (++_inext >= 56)
            _inext = 1;
        if (++_inextp >= 56)
            _inextp = 1;
        var number = _state[_inext] - _state[_inextp];
        if (number < 0)
            number += MBIG;
        _state[_inext] = number;
        return number * (1.0 / MBIG);
    }
}
