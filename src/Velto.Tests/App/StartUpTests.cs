namespace Velto.Tests;

public class StartUpTests : EngineTest
{
    readonly List<string> _loaded = [];

    public StartUpTests()
    {
        Engine.Kernel.Events.OnEvent<SceneEvent>().Subscribe(e => { if (e.State == SceneState.Loaded) _loaded.Add(e.Name); });
        VeltoProjectKernelScene.Start();
    }

    T Only<T>() where T : ViewModel => Assert.Single(Engine.Kernel.Container.Manager<T>());

    [Fact]
    public void TheGameLeadsFromItsFirstSceneToTheTitleAndOnToTheHomeScreen()
    {
        Engine.TurnSeconds(1);
        Assert.Equal(["InitScene", "CommonScene", "TitleScene"], _loaded);
        Only<TitleViewModel>();

        var entered = 0;
        Engine.Kernel.Events.OnEvent<OutGameEnterEvent>().Subscribe(_ => entered++);
        VeltoSceneManager.LoadOutGameScene();
        VeltoSceneManager.LoadOutGameScene();                  // a second tap
        Engine.TurnSeconds(3);
        Assert.Equal(["InitScene", "CommonScene", "TitleScene", "OutGameScene"], _loaded);
        Assert.Equal(1, entered);
        Assert.Empty(Engine.Kernel.Container.Manager<TitleViewModel>());
        Assert.Equal(OutGameContentsType.Home, Only<OutGameViewModel>().CurrentContentsType);
        Assert.True(Only<HomeViewModel>().OnStartContentView);
        Assert.Null(Only<LoadingViewModel>().LoadingDisplayData);
    }
}
