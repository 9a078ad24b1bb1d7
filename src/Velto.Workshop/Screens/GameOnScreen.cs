using Velto.Content;
using Velto.Server;

namespace Velto.Workshop;

/// <summary>The whole game with services of its own and a player who has logged in on the title.</summary>
class GameOnScreen : IDisposable
{
    const float Patience = 600;

    /// <param name="content">The made world, where it is not the usual one.</param>
    /// <param name="opensAllDoors">Whether quests and events can be entered in any order and season.</param>
    public GameOnScreen(Engine engine, string? content = null, bool opensAllDoors = false)
    {
        Server = GameServer.Start(new() { ContentFolder = content ?? ContentStore.Folder, Seed = 1 });
        if (opensAllDoors)
            BattleStart.OpenAllDoors(Server.Api.Data);
        Player = new(engine) { Patience = Patience };
        Server.Use();
        VeltoProjectKernelScene.Start();
        Player.Await(static () => VeltoSceneManager.IsLoadedScene(VeltoSceneManager.TITLE_SCENE_NAME), "see the title");
        Player.Wait(1);
        BattleStart.LogIn(Player);
    }

    public GameServer Server { get; }
    public ScriptedPlayer Player { get; }

    public void Dispose() => Server.Dispose();
}
