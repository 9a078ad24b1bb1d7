using Velto.Content;
using Velto.Server;

namespace Velto.Desktop;

/// <summary>The game in its window, played by a person or by a script.</summary>
static class Play
{
    static string UsualPlayer =>
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), "Velto", "player");

    public static int Run(string[] args)
    {
        string? script = null;
        var (shots, isOffscreen, isFirstDay, size) = ("shots", false, false, default(Vector2));
        string? player = null;
        var isVeteran = false;
        for (var i = 0; i < args.Length; i++)
            switch (args[i])
            {
                case "--offscreen": isOffscreen = true; break;
                case "--first-day": isFirstDay = true; break;
                case "--veteran": isVeteran = true; break;
                case "--script" when i + 1 < args.Length: script = args[++i]; break;
                case "--shots" when i + 1 < args.Length: shots = args[++i]; break;
                case "--size" when i + 1 < args.Length && args[i + 1].Split('x') is [var width, var height]: size = new(int.Parse(width), int.Parse(height)); i++; break;
                case "--player" when i + 1 < args.Length: player = Path.GetFullPath(args[++i]); break;
                default: Console.Error.WriteLine($"play: '{args[i]}' is not known: --script FILE, --shots DIR, --player DIR, --first-day, --veteran, --offscreen, --size WxH"); return 2;
            }
        if (isOffscreen && script is null) { Console.Error.WriteLine("play: --offscreen needs a --script: nobody could play it"); return 2; }

        // Like its services, the player of a script is new each time.
        var own = player is null && script is not null ? Directory.CreateTempSubdirectory("velto-player-") : null;
        try
        {
            // A player that is kept for the next script needs the services to remember him too.
            var services = new GameServerSettings { ContentFolder = ContentStore.Folder, FirstDay = isFirstDay, Veteran = isVeteran, DataFolder = player is null ? null : Path.Combine(player, "services") };
            return Run(script, shots, services, new()
            {
                Window = !isOffscreen, Offscreen = isOffscreen, WindowSize = size, Sound = !isOffscreen, Title = "Velto",
                Content = ContentStore.Folder, Storage = player ?? own?.FullName ?? UsualPlayer, Seed = script is null ? Environment.TickCount : 1,
            });
        }
        finally { own?.Delete(recursive: true); }
    }

    static int Run(string? script, string shots, GameServerSettings ownServices, EngineSettings settings)
    {
        var errors = 0;
        Log.Written += (level, text) =>
        {
            if (level == LogLevel.Error) Interlocked.Increment(ref errors);
            if (level != LogLevel.Info) Console.Error.WriteLine($"{level}: {text}");
        };
        // The title and its buttons are heard before anything can be delivered, and nobody gets past them without the home screen's sounds.
        string[] sounds = [BGMAudioDefine.BGM_TITLE, .. VeltoAudioManager.DefaultSounds, OutGameAudioManager.OUTGAME_COMMON_BGM, .. OutGameAudioManager.HOME_SE];
        ContentStore.Make([.. sounds.Select(static id => Catalogue.All[id]), Catalogue.All[$"property/{OutGameAudioManager.OUTGAME_COMMON_BGM}_property"]]);
        using var engine = new Engine(settings);
        using var services = Join(script is null ? null : ownServices);
        new SceneObject(nameof(VeltoLogger), engine.Root).Add<VeltoLogger>();
        VeltoProjectKernelScene.Start();
        if (script is null) { engine.Run(); return 0; }

        var fault = new Journey(engine, shots, Console.WriteLine).Play(script);
        if (fault is null && errors > 0) fault = $"{script}: error: {errors} errors in the log";
        Console.WriteLine(fault ?? $"{script}: played to its end");
        return fault is null ? 0 : 1;
    }

    /// <summary>A person's progress lies with the services that all games here share; a script begins anew with its own.</summary>
    static IDisposable? Join(GameServerSettings? ownServices)
    {
        if (DeploymentSettings.Get("BASE_URL", "").Length > 0) return null;             // a setting names other services
        if (ownServices is not null)
        {
            var own = GameServer.Start(ownServices);
            own.Use();
            return own;
        }
        var shared = LocalServices.Join();
        shared.Use();
        return shared;
    }
}
