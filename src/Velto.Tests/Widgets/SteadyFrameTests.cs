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
        new ScriptedPlayer(Engine).Wait(3); // and for pictures that are still on their way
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
