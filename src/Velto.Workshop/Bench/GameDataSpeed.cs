using System.Diagnostics;
using System.Globalization;

namespace Velto.Workshop;

/// <summary>From the stored tables to the first look-up by id, in a running process and in a fresh one.</summary>
sealed class GameDataSpeed : Benchmark
{
    const string Storage = "VELTO_BENCH_STORAGE";

    public override IEnumerable<Figure> Measure()
    {
        if (Environment.GetEnvironmentVariable(Storage) is { } prepared)
        {
            yield return new("game data: stored to ready in a fresh process, ms", Start(prepared), 300);
            yield break;
        }

        var folder = Directory.CreateTempSubdirectory("velto").FullName;
        var data = RecordFiller.Fill<MasterResponseDto>(bytes: 5_000_000);
        using (new Engine(new() { Storage = folder }))
            ServiceContainer.VeltoMasterDataManager.SaveMasterData(data);
        yield return new("game data: 5 MB stored to ready, ms", Enumerable.Range(0, 20).Min(_ => Start(folder)), 150);
        yield return new("game data: stored to ready in a fresh process, ms", Enumerable.Range(0, 5).Min(_ => StartFresh(folder)), 300);
        Directory.Delete(folder, recursive: true);
    }

    static double Start(string folder)
    {
        using var engine = new Engine(new() { Storage = folder });
        var clock = Stopwatch.StartNew();
        var maps = ServiceContainer.VeltoMasterToDictionaryManager;
        foreach (var map in maps.GetType().GetProperties())
            if (map.GetValue(maps) is not System.Collections.ICollection { Count: > 0 })
                throw new InvalidOperationException($"{map.Name} is empty.");
        return clock.Elapsed.TotalMilliseconds;
    }

    static double StartFresh(string folder)
    {
        var start = new ProcessStartInfo(Environment.ProcessPath!, [Environment.GetCommandLineArgs()[0], "bench", nameof(GameDataSpeed)])
        {
            RedirectStandardOutput = true,
        };
        start.Environment[Storage] = folder;
        start.Environment["VELTO_SHARED_SECRET"] = VeltoConfig.SHARED_SECRET; // another benchmark may have set its own
        using var process = Process.Start(start)!;
        var figure = process.StandardOutput.ReadToEnd().Split(' ', StringSplitOptions.RemoveEmptyEntries)[^4];
        process.WaitForExit();
        return double.Parse(figure, CultureInfo.InvariantCulture);
    }
}
