using System.Diagnostics;

namespace Velto;

/// <summary>Turns frames as fast as the clock on the wall asks for them, and draws after each.</summary>
sealed class MainLoop(Engine engine, Display display)
{
    const int MostSteps = 4; // after a longer stall the game goes on slower, rather than racing after the time it lost
    double _owed;

    public void Run()
    {
        var events = new WindowEvents(engine, display);
        var last = Stopwatch.GetTimestamp();
        var isPaused = false;
        while (!events.IsClosed && !engine.IsStopping)
        {
            if (events.IsMinimised != isPaused)
                Screen.ChangePause(isPaused = !isPaused);
            if (isPaused)
            {
                events.Take(patience: 200);
                last = Stopwatch.GetTimestamp();
                continue;
            }
            events.Take();
            var now = Stopwatch.GetTimestamp();
            var steps = StepsFor(Stopwatch.GetElapsedTime(last, now).TotalSeconds * Clock.Rate);
            last = now;
            if (steps == 0)
            {
                events.Take(patience: 1);
                continue;
            }
            engine.Turn(steps);
            engine.Draw();
            display.Present();
        }
        engine.FinishUp();
    }

    /// <summary>Whole frames for the time that has passed, in frames.</summary>
    internal int StepsFor(double passed)
    {
        // A display of the same rate trembles a little; counting that would sometimes give no frame and then two.
        var whole = Math.Round(passed);
        if (whole >= 1 && Math.Abs(passed - whole) < 0.1)
            passed = whole;
        _owed = Math.Min(_owed + passed, MostSteps);
        var steps = (int)(_owed + 1e-6);
        _owed -= steps;
        return steps;
    }
}
