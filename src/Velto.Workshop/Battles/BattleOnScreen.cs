using Velto.Content;
using Velto.Server;

namespace Velto.Workshop;

/// <summary>The whole game with services of its own, led from its title straight into a battle.</summary>
sealed class BattleOnScreen : IDisposable
{
    public const string Name = "Battle";
    const float Patience = 120;

    readonly GameServer _server = GameServer.Start(new() { ContentFolder = ContentStore.Folder, Seed = 1 });

    public BattleOnScreen(Engine engine)
    {
        Player = new(engine) { Patience = Patience };
        _server.Use();
        VeltoProjectKernelScene.Start();
        Player.Await(static () => VeltoSceneManager.IsLoadedScene(VeltoSceneManager.TITLE_SCENE_NAME), "see the title");
        Player.Wait(1);
        BattleStart.LogIn(Player);
    }

    public ScriptedPlayer Player { get; }

    /// <inheritdoc cref="BattleStart.Begin"/>
    public void Begin(params string[] words) => BattleStart.Begin(_server, Player, words);

    /// <inheritdoc cref="BattleStart.Change"/>
    public void Change(Action<Player, Call> change) => BattleStart.Change(_server, change);

    public void WaitForLoading()
    {
        var loading = Engine.Current.Kernel.Container.Manager<LoadingViewModel>().First!;
        Player.Await(() => loading.LoadingDisplayData is null, "see the battle begin");
    }

    public void Dispose() => _server.Dispose();
}
