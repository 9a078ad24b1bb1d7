using Velto.Workshop;

namespace Velto.Tests;

public class SteadyFrameTests : EngineTest
{
    protected override EngineSettings Settings => new() { Offscreen = true, WindowSize = new(270, 480) };

    /// <summary>Blinking marks, gauges and about a hundred other graphics: once they rest, frames cost no memory.</summary>
    [Theory, InlineData("Widgets", "Buttons"), InlineData("Widgets", "WeaponBoxes"), InlineData("Title", null)]
    public void AScreenAtRestAllocatesNothing(string name, string? sample)
    {
        ScreenStage.Open(name, sample);
        Engine.TurnSeconds(3);
        Assert.Equal(
            0,
            Allocated(() =>
            {
                Engine.Turn();
                Engine.Draw();
            })
        );
    }
}
