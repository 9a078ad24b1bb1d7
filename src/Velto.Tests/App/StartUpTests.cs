using Velto.Server;

namespace Velto.Tests;

/// <summary>The whole road from the first frame to the home screen, against the real services.</summary>
public class StartUpTests : GameTest
{
    readonly GameServer _server = Open();
    readonly List<SceneEvent> _scenes;

    public StartUpTests() => _scenes = Heard<SceneEvent>();

    // Nothing was made for the screens to show: they must come all the same.
    protected override bool IsExpected(string error) => error.Contains(".dat") || error.Contains("【AB】");

    static GameServer Open()
    {
        var server = GameServer.Start();
        DeploymentSettings.Use("BASE_URL", server.BaseUrl);
        DeploymentSettings.Use("SHARED_SECRET", server.SharedSecret);
        return server;
    }

    public override void Dispose()
    {
        try { base.Dispose(); }
        finally { _server.Dispose(); }
    }

    string Loaded => string.Join(" ", _scenes.Where(e => e.State == SceneState.Loaded).Select(e => e.Name));

    [Fact]
    public void ATapOnTheTitleLeadsToTheHomeScreen()
    {
        var player = new ScriptedPlayer(Engine);
        var entered = Heard<OutGameEnterEvent>();
        player.Tap("TITLE_TAP_TO_START");
        Assert.Equal("InitScene CommonScene TitleScene", Loaded);

        Engine.TurnUntil(() => Engine.Kernel.Container.Manager<HomeViewModel>().First is { OnStartContentView: true }, "the home screen");
        Assert.Equal("InitScene CommonScene TitleScene OutGameScene", Loaded);
        Assert.Single(entered);
        Assert.Empty(Engine.Kernel.Container.Manager<TitleViewModel>());
        Assert.Equal(OutGameContentsType.Home, Only<OutGameViewModel>().CurrentContentsType);
        Assert.Null(Only<LoadingViewModel>().LoadingDisplayData);
        Assert.NotEmpty(ServiceContainer.WorkManager.UserCharacterDataManager.GetAllDataList());

        var (works, controller, answers) = (ServiceContainer.WorkManager, Engine.Kernel.Container.Controller<OutGameController>()!, "");
        controller.ShowWeaponDetailPopup(works.UserWeaponDataManager.GetAllDataList()[0], hasLockIcon: true, () => answers += "seen ");
        Engine.TurnSeconds(1);
        Assert.True(Only<WeaponDetailPopupViewModel>() is { CanEnhance: true, IsUserWeapon: true, CanLiberate: false });
        Pointer.PressBack();
        Engine.TurnSeconds(1);
        controller.CheckMaxStamina(1, () => answers += "given", () => answers += "full");
        Assert.Equal("seen given", answers);
        Assert.Equal("//nowhere", controller.GetQuestPath("nowhere"));
    }

    [Fact]
    public void WithoutTheServicesTheTitleSaysSoAndCanBeTappedAgain()
    {
        DeploymentSettings.Use("BASE_URL", "http://127.0.0.1:9");
        var player = new ScriptedPlayer(Engine);
        player.Tap("TITLE_TAP_TO_START");
        player.Tap("CLOSE");
        player.Tap("TITLE_TAP_TO_START");
        player.See("CLOSE");
        for (var i = 0; i < 2; i++) Assert.Contains("maintenance.get", TakeError());
        Assert.Equal("InitScene CommonScene TitleScene", Loaded);
    }
}
