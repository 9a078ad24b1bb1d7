using Velto.Content;
using Velto.Server;

namespace Velto.Workshop;

/// <summary>Where the menus are measured from: the whole game with the made world, on the home screen of a player to whom all is open.</summary>
static class VeteranAtHome
{
    public static ScriptedGame Start()
    {
        var settings = new EngineSettings
        {
            Offscreen = true,
            WindowSize = new(540, 960),
            Content = ContentStore.Folder,
        };
        var game = new ScriptedGame(settings, new() { Start = PlayerStart.Veteran, Seed = 1 });
        if (game.Play(GameDataFolder.Of("../journeys/home.txt")) is not { } fault)
            return game;
        game.Dispose();
        throw new InvalidOperationException(fault);
    }

    public static void Go(Engine engine, OutGameContentsType content) =>
        engine.Kernel.Events.Publish(new ContentChangeEvent { content = content });
}
