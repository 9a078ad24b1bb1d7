using Velto.Workshop;

namespace Velto.Tests;

public class SteadyFrameTests : EngineTest
{
    protected override EngineSettings Settings => new() { Offscreen = true, WindowSize = new(270, 480) };

    /// <summary>Blinking marks, gauges and about a hundred other graphics: once they rest, frames cost no memory.</summary>
    [Theory, InlineData("Widgets"), InlineData("WidgetDetails"), InlineData("Title")]
    public void AScreenAtRestAllocatesNothing(string name)
    {
        ScreenStage.Open(name, null);
        Engine.TurnSeconds(3);
        Assert.Equal(0, Allocated(() =>
        {
            Engine.Turn();
            Engine.Draw();
        }));
    }
}
