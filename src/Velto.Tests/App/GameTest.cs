namespace Velto.Tests;

/// <summary>Base of tests that need the game and not only its engine: started as a player starts it, without a window, on a storage of its own.</summary>
public abstract class GameTest : EngineTest
{
    readonly DirectoryInfo _storage = Directory.CreateTempSubdirectory("velto-test-"); // made before the engine asks for it

    protected GameTest() => VeltoProjectKernelScene.Start(); // the first scene comes with the first frame

    protected override EngineSettings Settings => new() { Storage = _storage.FullName };

    /// <summary>The one living view model of that kind.</summary>
    protected T Only<T>()
        where T : ViewModel => Assert.Single(Engine.Kernel.Container.Manager<T>());

    /// <summary>Everything of that kind that is published from now on.</summary>
    protected List<T> Heard<T>()
    {
        var heard = new List<T>();
        Engine.Kernel.Events.OnEvent<T>().Subscribe(heard.Add);
        return heard;
    }

    public override void Dispose()
    {
        try
        {
            base.Dispose();
        }
        finally
        {
            Files.Clear(_storage.FullName);
        }
    }
}
