namespace Velto.Tests;

public class DoorTests
{
    [Fact]
    public void AnEngineTurnsWithoutAWindow()
    {
        using var engine = new Engine();
        engine.TurnSeconds(0.5f);
        Assert.Equal(30, Clock.Frame);
    }
}
