namespace Velto.Tests;

public class StartUpTests : GameTest
{
    readonly List<SceneEvent> _scenes;

    public StartUpTests() => _scenes = Heard<SceneEvent>();

    string Loaded => string.Join(" ", _scenes.Where(e => e.State == SceneState.Loaded).Select(e => e.Name));

    [Fact]
    public void TheGameLeadsFromItsFirstSceneToTheTitleAndOnToTheHomeScreen()
    {
        var entered = Heard<OutGameEnterEvent>();
        Engine.TurnSeconds(1);
        Assert.Equal("InitScene CommonScene TitleScene", Loaded);
        Only<TitleViewModel>();

        VeltoSceneManager.LoadOutGameScene();
        VeltoSceneManager.LoadOutGameScene();                      // a second tap
        Engine.TurnSeconds(3);
        Assert.Equal("InitScene CommonScene TitleScene OutGameScene", Loaded);
        Assert.Single(entered);
        Assert.Empty(Engine.Kernel.Container.Manager<TitleViewModel>());
        Assert.Equal(OutGameContentsType.Home, Only<OutGameViewModel>().CurrentContentsType);
        Assert.True(Only<HomeViewModel>().OnStartContentView);
        Assert.Null(Only<LoadingViewModel>().LoadingDisplayData);
    }
}
