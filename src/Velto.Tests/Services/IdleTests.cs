using Marlo;
using Pallo;
using QVX;
using Vessa;
using Whisko;

namespace Velto.Tests;

public class IdleTests
{
    [Fact]
    public void ClientsWithoutWorkCostNothingInAFrame()
    {
        using var engine = new Engine();
        MarloClient.Init("1", null, 20);
        QVXBase.Init("app", "mine", QVX.Environment.Production);
        VessaManager.Setup(new() { url = "http://127.0.0.1:1/", cachingType = CachingType.VessaFullCache }, reset: true);
        new SceneObject("room").Add<PalloClientWrapper>();
        new SceneObject("chat").Add<WhiskoClient>();
        new SceneObject("sound").Add<AudioManager>();
        engine.Turn(100);
        var before = GC.GetAllocatedBytesForCurrentThread();
        engine.Turn(1000);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }
}
