using Velto.Content;
using Velto.Server;

namespace Velto.Workshop;

/// <summary>The whole game with services of its own and a player who has logged in on the title.</summary>
class GameOnScreen : IDisposable
{
    const float Patience = 600;

    public GameOnScreen(Engine engine)
    {
        Player = new(engine) { Patience = Patience };
        Server.Use();
        VeltoProjectKernelScene.Start();
        Player.Await(static () => VeltoSceneManager.IsLoadedScene(VeltoSceneManager.TITLE_SCENE_NAME), "see the title");
        Player.Wait(1);
        BattleStart.LogIn(Player);
    }

    public GameServer Server { get; } = GameServer.Start(new() { ContentFolder = ContentStore.Folder, Seed = 1 });
    public ScriptedPlayer Player { get; }

    public void Dispose() => Server.Dispose();
}
