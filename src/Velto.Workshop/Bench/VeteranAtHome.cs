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

    /// <summary>Goes there and returns when the screen is there. Frames follow each other at once, so that curtain and fades take no time.</summary>
    public static void Visit(ScriptedGame game, OutGameContentsType content)
    {
        var screen = OutGameUtils.ConvertOutGameContentType(content);
        Go(game.Engine, content);
        game.Journey.Player.Await(
            () =>
                game.Engine.Kernel.Container.Manager<ContentViewModel>().First is { OnStartContentView: true } now
                && now.GetType() == screen,
            $"see {content}"
        );
    }
}
