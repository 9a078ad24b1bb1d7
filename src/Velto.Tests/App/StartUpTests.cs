using Velto.Server;

namespace Velto.Tests;

/// <summary>The whole road from the first frame to the home screen, against the real services.</summary>
public class StartUpTests : GameTest
{
    readonly Services _services = new(); // the game asks for them as soon as it starts
    readonly List<SceneEvent> _scenes;

    public StartUpTests() => _scenes = Heard<SceneEvent>();

    // No pictures were made for the screens to show: they must come all the same.
    protected override bool IsExpected(string error) => ScantWorld.IsLacking(error);

    sealed class Services : IDisposable
    {
        readonly DirectoryInfo _content = Directory.CreateTempSubdirectory("velto-content-");
        readonly GameServer _server;

        public Services()
        {
            ScantWorld.Write(_content.FullName);
            _server = SteadyServer.Start(new() { ContentFolder = _content.FullName });
            DeploymentSettings.Use("BASE_URL", _server.BaseUrl);
            DeploymentSettings.Use("SHARED_SECRET", _server.SharedSecret);
        }

        public void Dispose()
        {
            _server.Dispose();
            Files.Clear(_content.FullName);
        }
    }

    public override void Dispose()
    {
        try
        {
            base.Dispose();
        }
        finally
        {
            _services.Dispose();
        }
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
        Assert.True(VeltoAudioManager.Instance.IsPlayingBGM(OutGameAudioManager.OUTGAME_COMMON_BGM));
        Assert.Equal(0.25f, VeltoAudioManager.Instance.GetLoopStartTime(OutGameAudioManager.OUTGAME_COMMON_BGM));

        var works = ServiceContainer.WorkManager;
        var controller = Engine.Kernel.Container.Controller<OutGameController>()!;
        var answers = "";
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
        for (var i = 0; i < 2; i++)
            Assert.Contains("maintenance.get", TakeError());
        Assert.Equal("InitScene CommonScene TitleScene", Loaded);
    }
}
