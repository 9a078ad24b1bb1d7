namespace Velto.Tests;

public class LaterTests : EngineTest
{
    class Owner : Component;

    class Manager : Singleton<Manager>;

    [Fact]
    public void ADelayedCallEndsWithItsOwner()
    {
        var calls = 0;
        var owner = Place<Owner>();
        Engine.Turn();
        Assert.Equal(-1, DelayedCall.Execute(0, () => calls++, owner));
        Assert.Equal(1, calls);

        DelayedCall.Execute(0.5f, () => calls++, owner);
        var cancelled = DelayedCall.Execute(0.5f, () => calls++, owner);
        DelayedCall.Cancel(cancelled);
        Engine.TurnSeconds(0.4f);
        Assert.Equal(1, calls);
        Engine.TurnSeconds(0.2f);
        Assert.Equal(2, calls);

        DelayedCall.ExecuteFrameDelay(3, () => calls++, owner);
        owner.Object.Destroy();
        Engine.Turn(10);
        Assert.Equal(2, calls);
        Assert.Equal(-1, DelayedCall.Execute(1, () => calls++, owner));
    }

    [Fact]
    public void TheFirstManagerStays()
    {
        var first = Place<Manager>();
        var second = Place<Manager>();
        Engine.Turn();
        Assert.Same(first, Manager.Instance);
        Assert.True(second.Object.IsDestroyed);
        first.Object.Destroy();
        Engine.Turn();
        Assert.True(Manager.Instance == null);
    }
}
