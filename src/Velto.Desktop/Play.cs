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
        if (args.Contains("--help"))
        {
            Console.WriteLine(PlayOptions.Help);
            return 0;
        }
        var options = new PlayOptions();
        if (options.Read(args) is { } wrong)
        {
            Console.Error.WriteLine($"play: {wrong}");
            return 2;
        }
        var journey = options.Script is null ? null : new JourneyFile(options.Script);
        if (journey is { FillsDisk: true } && !TinyDisk.Holds(Path.GetTempPath()))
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

        LargeBlocks.KeepApart();
        Log.Written += (level, text) =>
        {
            // A person reads of a refused call in the game itself.
            if (level != LogLevel.Info && (journey is not null || !text.Contains("[API]")))
                Console.Error.WriteLine($"{level}: {text}");
        };
        DebugTools.IsOn = options.IsDebug || journey is { IsDebug: true };
        if (!options.IsUnseen)
            MakeFirstSounds();
        var settings = options.IsUnseen
            ? new()
            {
                Storage = options.Player,
                Content = ContentStore.FolderIfMade,
                Lateness = options.Lateness,
            }
            : new EngineSettings
            {
                Window = !options.IsOffscreen,
                Offscreen = options.IsOffscreen,
                WindowSize = options.Size,
                Sound = !options.IsOffscreen,
                Title = "Velto",
                Content = ContentStore.Folder,
                Storage = options.Player,
                Lateness = options.Lateness,
            };
        if (journey is null)
        {
            CodeWarmup.Start();
            ByHand(settings with { Storage = options.Player ?? UsualPlayer, Seed = Environment.TickCount }, options.Start);
            return 0;
        }
        using var game = new ScriptedGame(
            settings,
            new() { Start = options.Start ?? journey.Start, Clock = options.Clock },
            options.Shots,
            Console.WriteLine,
            isAlone: true
        );
        var fault = game.Play(journey.Path);
        Console.WriteLine(fault ?? $"{journey.Path}: played to its end, {game.Journey.Length:h\\:mm\\:ss} of a player's time");
        return fault is null ? 0 : 1;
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
        string[] files = [.. sounds, $"property/{OutGameAudioManager.OUTGAME_COMMON_BGM}_property"];
        // Merely asking the catalogue takes a second.
        if (files.All(static file => File.Exists(Path.Combine(ContentStore.Folder, file + ".dat"))))
            return;
        var failed = ContentStore.TryMake(files.Select(static file => Catalogue.All[file]));
        foreach (var (path, fault) in failed)
            Log.Warn($"The game begins without '{path}': {fault.Message}");
    }

    static void ByHand(EngineSettings settings, PlayerStart? start)
    {
        using var claim = Claim(settings.Storage!);
        using var signals = new ClosingSignals();
        // Who was given a start, by hand or by a script, lives with services of his own and stays with them.
        var own = ScriptedGame.ServicesOf(settings.Storage!);
        using var server =
            start is not null || Directory.Exists(own)
                ? GameServer.Start(
                    new()
                    {
                        DataFolder = own,
                        ContentFolder = settings.Content,
                        Start = start ?? PlayerStart.FirstDay,
                    }
                )
                : null;
        using var engine = Open(settings, LocalServices.DefaultFolder, own: server);
        using (var icon = WindowIcon.Draw())
            engine.Display!.ShowIcon(icon);
        signals.Follow(engine);
        engine.Run();
    }

    // A second window of the same player would log the first one out, and both would write the same files.
    static FileStream? Claim(string player)
    {
        try
        {
            Directory.CreateDirectory(player);
            return new(Path.Combine(player, "lock"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException fault) when (Files.IsDiskFull(fault))
        {
            return null; // the title tells him
        }
        catch (IOException fault) when (Files.IsTaken(fault))
        {
            throw new IOException(
                "This player has the game open already. A second window needs a player of its own: play --player DIR",
                fault
            );
        }
    }

    /// <summary>The game as a person starts it. His progress lies with the services that all games here share, unless a setting names others.</summary>
    public static Engine Open(EngineSettings settings, string services, string? program = null, GameServer? own = null)
    {
        // Most of a start is spent compiling. Other cores do ahead of time what the last start needed.
        ProfileOptimization.SetProfileRoot(settings.Storage!);
        ProfileOptimization.StartProfile("start.profile");
        var engine = new Engine(settings);
        engine.Root.AddChild<VeltoLogger>();
        own?.Use();
        if (DeploymentSettings.Get("BASE_URL", "").Length == 0)
            engine.Root.AddChild<LocalKeeper>().Begin(services, program);
        VeltoProjectKernelScene.Start();
        return engine;
    }
}
