using System.Diagnostics;

namespace Velto;

/// <summary>A stopwatch that runs from the moment it is made.</summary>
[Spare]
public sealed class ExStopWatch
{
    readonly Stopwatch _sw = Stopwatch.StartNew();

    /// <summary>Stops it and tells the seconds.</summary>
    public float Lap()
    {
        _sw.Stop();
        return (float)_sw.Elapsed.TotalSeconds;
    }

    public void Reset() => _sw.Restart();
}
