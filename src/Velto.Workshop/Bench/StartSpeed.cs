using System.Diagnostics;
using System.Text.Json;
using Velto.Content;

namespace Velto.Workshop;

/// <summary>A returning player's way from the window to the home screen, in a process that has done nothing else before. Needs the made world.</summary>
sealed class StartSpeed : Benchmark
{
    const string Start = "TITLE_TAP_TO_START";
    const double Megabyte = 1 << 20;

    static EngineSettings Settings(string player) =>
        new()
        {
            Offscreen = true,
            WindowSize = new(540, 960),
            Content = ContentStore.Folder,
            Storage = player,
        };

    public override IEnumerable<Figure> Measure()
    {
        var player = Directory.CreateTempSubdirectory("velto-bench-").FullName;
        try
        {
            using (var firstVisit = new ScriptedGame(Settings(player)))
                if (firstVisit.Play(GameDataFolder.Of("../journeys/home.txt")) is { } fault)
                    throw new InvalidOperationException(fault);
            return
            [
                .. Enumerable
                    .Range(0, 3)
                    .SelectMany(_ => Return(player))
                    .GroupBy(static figure => figure.Name, static (_, runs) => runs.MinBy(static run => run.Value)!),
            ];
        }
        finally
        {
            Directory.Delete(player, recursive: true);
        }
    }

    static Figure[] Return(string player)
    {
        using var game = Process.Start(
            new ProcessStartInfo("dotnet", [typeof(StartSpeed).Assembly.Location, Visit.Word, player]) { RedirectStandardOutput = true }
        )!;
        return JsonSerializer.Deserialize<Figure[]>(game.StandardOutput.ReadToEnd())!;
    }

    /// <summary>What the frames of a second allocate, turned and drawn. The least of several halves: now and then a clock ticks on.</summary>
    public static long BytesAtRest(Engine engine)
    {
        new ScriptedPlayer(engine).Wait(3);
        var least = long.MaxValue;
        for (var half = 0; half < 20 && least > 0; half++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            for (var frame = 0; frame < Clock.Rate / 2; frame++)
            {
                engine.Turn();
                engine.Draw();
            }
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }
        return 2 * least;
    }

    /// <summary>The measured process. It starts its services as a person's game does; frames follow each other at once, so that fades take no time.</summary>
    sealed class Visit : Command
    {
        public const string Word = "bench-visit";

        public override string Name => Word;
        public override string Help => "one run of 'bench Start': bench-visit PLAYER";

        public override int Run(string[] args)
        {
            var watch = Stopwatch.StartNew();
            using var engine = Play.Open(Settings(args[0]), Path.Combine(args[0], "services"), typeof(Play).Assembly.Location);
            var player = new ScriptedPlayer(engine)
            {
                Patience = 120,
                LongestAnswer = 1000 / Clock.Rate,
                FrameTurned = engine.Draw,
            };
            player.Await(() => engine.Kernel.Container.Manager<TitleViewModel>().First is { Loaded: true }, "see the title");
            List<Figure> figures = [new("start: from opening the window to the title, s", watch.Elapsed.TotalSeconds, 2)];

            var keeper = (LocalKeeper)ServiceKeeper.Instance;
            player.Await(() => keeper.Services is not null, "join the services");
            figures.Add(new("start: until its own services run, behind the title's opening, s", watch.Elapsed.TotalSeconds, 3));
            figures.Add(new("start: bytes in a second of the title", BytesAtRest(engine), 0));

            player.Tap(Start);
            watch.Restart();
            player.Await(() => engine.Kernel.Container.Manager<HomeViewModel>().First is { OnStartContentView: true }, "get home");
            figures.Add(new("start: from the tap to the home screen, s", watch.Elapsed.TotalSeconds, 3));
            figures.Add(new("start: bytes in a second at home", BytesAtRest(engine), 0));
            figures.Add(
                new(
                    "start: managed heap and pictures at home, MB",
                    (GC.GetTotalMemory(forceFullCollection: false) + Engine.PictureBytes) / Megabyte,
                    400
                )
            );
            player.Tap("_menuButton");
            figures.Add(new("start: bytes in a second of an open popup", BytesAtRest(engine), 0));

            Console.WriteLine(JsonSerializer.Serialize(figures));
            using var services = Process.GetProcessById(keeper.Services!.ProcessId);
            services.Kill(); // they would stay for a minute, and the next run must start them too
            services.WaitForExit();
            return 0;
        }
    }
}
