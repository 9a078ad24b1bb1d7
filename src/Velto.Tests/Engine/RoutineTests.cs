namespace Velto.Tests;

public class RoutineTests : EngineTest
{
    readonly List<string> _seen = [];

    [Fact]
    public void ResultsErrorsAndBackgroundWorkReachWhoeverAwaits()
    {
        var sum = 0;
        Place<TracedPart>().Run(Work());
        Assert.True(
            SpinWait.SpinUntil(
                () =>
                {
                    Engine.Turn();
                    return sum != 0;
                },
                TimeSpan.FromMinutes(1)
            )
        );
        Assert.Equal(42, sum);

        async Routine Work()
        {
            try
            {
                await Failing();
            }
            catch (InvalidOperationException)
            {
                sum = await Workers.Run(() => 42);
            }
        }
        async Routine Failing()
        {
            await Wait.Frame;
            throw new InvalidOperationException();
        }
    }

    [Fact]
    public void AStoppedRoutineUnwindsFromTheInsideAndWhoeverWaitsGoesOn()
    {
        var host = Place<TracedPart>();
        var other = Place<TracedPart>();
        var outer = host.Run(Outside());
        other.Run(Watch());
        host.Object.Active = false;
        Assert.Equal(["inner", "outer", "released"], _seen);

        async Routine Outside()
        {
            try
            {
                await Inside();
            }
            finally
            {
                _seen.Add("outer");
            }
        }
        async Routine Inside()
        {
            try
            {
                await Wait.Seconds(9);
            }
            finally
            {
                _seen.Add("inner");
            }
        }
        async Routine Watch()
        {
            await outer;
            _seen.Add("released");
        }
    }

    [Fact]
    public void OneThatStopsItselfEndsAtItsNextAwait()
    {
        var host = Place<TracedPart>();
        host.Run(SwitchOff());
        Engine.Turn(2);
        Assert.Equal(["off", "cleaned"], _seen);

        async Routine SwitchOff()
        {
            try
            {
                host.Object.Active = false;
                _seen.Add("off");
                await Wait.Frame;
                _seen.Add("never");
            }
            finally
            {
                _seen.Add("cleaned");
            }
        }
    }

    [Fact]
    public void AForeignTaskAndAFailingConditionFailAtTheAwait()
    {
        var host = Place<TracedPart>();
        var asked = 0;
        host.Run(Foreign());
        host.Run(Asking());
        Engine.Turn(3);
        Assert.Contains("Workers.Of", _seen[0]);
        Assert.Equal("asked twice", _seen[1]);

        async Routine Foreign()
        {
            try
            {
                await Task.Delay(1);
            }
            catch (InvalidOperationException e)
            {
                _seen.Add(e.Message);
            }
        }
        async Routine Asking()
        {
            try
            {
                await Wait.Until(() => ++asked == 1 ? false : throw new InvalidOperationException("asked twice"));
            }
            catch (InvalidOperationException e)
            {
                _seen.Add(e.Message);
            }
        }
    }

    [Fact]
    public void TimersRunOnTheFrameClock()
    {
        var ticks = 0;
        Observable.Timer(TimeSpan.FromSeconds(0.5)).Subscribe(_ => ticks++);
        Engine.TurnSeconds(0.45f);
        Assert.Equal(0, ticks);
        Engine.TurnSeconds(0.1f);
        Assert.Equal(1, ticks);
    }
}
