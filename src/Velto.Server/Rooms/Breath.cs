using System.Diagnostics;

namespace Velto.Server;

/// <summary>How much somebody may still say at once. It comes back with time.</summary>
sealed class Breath(int mostAtOnce, double aSecond)
{
    double _left = mostAtOnce;
    long _spoke = Stopwatch.GetTimestamp();

    /// <summary>He could say as much at once as at first.</summary>
    public bool IsFull => Left == mostAtOnce;

    double Left => Math.Min(mostAtOnce, _left + Stopwatch.GetElapsedTime(_spoke).TotalSeconds * aSecond);

    /// <summary>False for who talks without end.</summary>
    public bool Suffices(int amount = 1)
    {
        _left = Left;
        _spoke = Stopwatch.GetTimestamp();
        if (_left < amount)
            return false;
        _left -= amount;
        return true;
    }
}
