namespace Velto.Tests;

public class LayoutSweepTests : EngineTest
{
    /// <summary>Stands for the whole program: whoever adds a component class is checked here, and needs no test for that of his own.</summary>
    [Fact]
    public void EveryComponentClassCanBeShownAndUsed()
    {
        var faults = Layouts.Check("Velto.Engine", "Velto.Game", "Velto.Desktop", "Velto.Workshop").ToList();
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }
}
