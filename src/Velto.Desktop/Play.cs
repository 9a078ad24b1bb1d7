using System.Runtime;
using Velto.Content;
using Velto.Server;

namespace Velto.Desktop;

/// <summary>The game in its window, played by a person or by a script.</summary>
static class Play
{
    static string UsualPlayer =>
        Path.Combine(
            Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create),
            "Velto",
            "player"
        );

    public static int Run(string[] args)
    {
        string? script = null;
        var (shots, isOffscreen, isUnseen, services, size) = ("shots", false, false, new GameServerSettings(), default(Vector2));
        string? player = null;
        for (var i = 0; i < args.Length; i++)
            switch (args[i])
            {
                case "--offscreen":
                    isOffscreen = true;
                    break;
                case "--unseen":
                    isUnseen = true;
                    break;
                case "--first-day":
                    services = services with { FirstDay = true };
                    break;
                case "--veteran":
                    services = services with { Veteran = true };
                    break;
                case "--script" when i + 1 < args.Length:
                    script = args[++i];
                    break;
                case "--shots" when i + 1 < args.Length:
                    shots = args[++i];
                    break;
                case "--size" when i + 1 < args.Length && args[i + 1].Split('x') is [var width, var height]:
                    size = new(int.Parse(width), int.Parse(height));
                    i++;
                    break;
                case "--player" when i + 1 < args.Length:
                    player = Path.GetFullPath(args[++i]);
                    break;
                default:
                    return Refuse(
                        $"'{args[i]}' is not known: --script FILE, --shots DIR, --player DIR, --first-day, --veteran, --offscreen, --unseen, --size WxH"
                    );
            }
        if ((isOffscreen || isUnseen) && script is null)
            return Refuse("without a window it needs a --script: nobody could play it");
        if (script is not null && !File.Exists(script))
            return Refuse($"there is no script '{script}'");
        if (script is not null && Journey.HasStep(script, "disk", "full") && !TinyDisk.Holds(Path.GetTempPath()))
            return TinyDisk.Run(
                [
                    Environment.ProcessPath!,
                    .. Path.GetFileNameWithoutExtension(Environment.ProcessPath) == "dotnet"
                        ? [typeof(Play).Assembly.Location]
                        : (string[])[],
                    "play",
                    .. args,
                ],
                Console.WriteLine
            );

        Log.Written += static (level, text) =>
        {
            if (level != LogLevel.Info)
                Console.Error.WriteLine($"{level}: {text}");
        };
        if (!isUnseen)
            MakeFirstSounds();
        var settings = isUnseen
            ? new() { Storage = player }
            : new EngineSettings
            {
                Window = !isOffscreen,
                Offscreen = isOffscreen,
                WindowSize = size,
                Sound = !isOffscreen,
                Title = "Velto",
                Content = ContentStore.Folder,
                Storage = player,
            };
        if (script is null)
        {
            ByHand(settings with { Storage = player ?? UsualPlayer, Seed = Environment.TickCount });
            return 0;
        }
        using var game = new ScriptedGame(settings, services, shots, Console.WriteLine, isAlone: true);
        var fault = game.Play(script);
        Console.WriteLine(fault ?? $"{script}: played to its end");
        return fault is null ? 0 : 1;
    }

    static int Refuse(string why)
    {
        Console.Error.WriteLine($"play: {why}");
        return 2;
    }

    // The title and its buttons are heard before anything can be delivered, and nobody gets past them without the home screen's sounds.
    static void MakeFirstSounds()
    {
        string[] sounds =
        [
            BGMAudioDefine.BGM_TITLE,
            .. VeltoAudioManager.DefaultSounds,
            OutGameAudioManager.OUTGAME_COMMON_BGM,
            .. OutGameAudioManager.HOME_SE,
        ];
        try
        {
            ContentStore.Make([
                .. sounds.Select(static id => Catalogue.All[id]),
                Catalogue.All[$"property/{OutGameAudioManager.OUTGAME_COMMON_BGM}_property"],
            ]);
        }
        catch (AggregateException fault) when (fault.InnerException is IOException cause)
        {
            Log.Warn($"The game begins without its sounds: {cause.Message}");
        }
    }

    static void ByHand(EngineSettings settings)
    {
        using var engine = Open(settings, LocalServices.DefaultFolder);
        engine.Run();
    }

    /// <summary>The game as a person starts it. His progress lies with the services that all games here share, unless a setting names others.</summary>
    public static Engine Open(EngineSettings settings, string services, string? program = null)
    {
        // Most of a start is spent compiling. Other cores do ahead of time what the last start needed.
        ProfileOptimization.SetProfileRoot(settings.Storage!);
        ProfileOptimization.StartProfile("start.profile");
        var engine = new Engine(settings);
        engine.Root.AddChild<VeltoLogger>();
        if (DeploymentSettings.Get("BASE_URL", "").Length == 0)
            engine.Root.AddChild<LocalKeeper>().Begin(services, program);
        VeltoProjectKernelScene.Start();
        return engine;
    }
}
