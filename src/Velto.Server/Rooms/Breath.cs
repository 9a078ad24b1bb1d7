using System.Diagnostics;

namespace Velto.Server;

/// <summary>How much somebody may still say at once. It comes back with time.</summary>
sealed class Breath(int mostAtOnce, double aSecond)
{
    double _left = mostAtOnce;
    long _spoke = Stopwatch.GetTimestamp();

    /// <summary>False for who talks without end.</summary>
    public bool Suffices()
    {
        _left = Math.Min(mostAtOnce, _left + Stopwatch.GetElapsedTime(_spoke).TotalSeconds * aSecond);
        _spoke = Stopwatch.GetTimestamp();
        if (_left < 1)
            return false;
        _left--;
        return true;
    }
}
