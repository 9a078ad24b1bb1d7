using System.Diagnostics;
using Velto.Desktop;

namespace Velto.Workshop;

/// <summary>Plays journeys as a player gets the game: with the made world, in a laptop's window, each in a process of its own.</summary>
sealed class JourneysCommand : Command
{
    const string SmallestWindow = "405x720";
    static readonly TimeSpan Longest = TimeSpan.FromMinutes(30);

    public override string Name => "journeys";
    public override string Help => "play every journey that stands alone, or those with WORD in their name; pictures go to shots/NAME";

    public override int Run(string[] args)
    {
        var journeys = JourneyFile
            .StandingAlone.Where(journey => args.Length == 0 ? !journey.TakesMinutes : args.Any(journey.Name.Contains))
            .ToList();
        if (!TinyDisk.IsPossible && journeys.RemoveAll(static journey => journey.FillsDisk) > 0)
            Console.WriteLine("Journeys that fill a disk are left out: this machine lets no process have a disk of its own.");
        var failed = 0;
        Parallel.ForEach(
            System.Collections.Concurrent.Partitioner.Create(journeys, loadBalance: true),
            new() { MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount / 2) },
            journey =>
            {
                var watch = Stopwatch.StartNew();
                var fault = FaultOf(journey, out var length);
                if (fault is not null)
                    Interlocked.Increment(ref failed);
                Console.WriteLine(
                    fault is null ? $"ok     {journey.Name}, {watch.Elapsed.TotalSeconds:0} s{length}" : $"FAILED {journey.Name}\n{fault}"
                );
            }
        );
        Console.WriteLine($"{journeys.Count - failed} passed, {failed} failed");
        return failed == 0 && journeys.Count > 0 ? 0 : 1;
    }

    /// <param name="length">How long a player would have taken, when it was played to its end.</param>
    static string? FaultOf(JourneyFile journey, out string length)
    {
        var shots = Path.Combine("shots", Path.ChangeExtension(journey.Name, null));
        if (Directory.Exists(shots))
            Directory.Delete(shots, recursive: true);
        string[] words =
        [
            typeof(Play).Assembly.Location,
            "play",
            "--offscreen",
            "--size",
            SmallestWindow,
            "--script",
            journey.Path,
            "--shots",
            shots,
        ];
        using var game = Process.Start(
            new ProcessStartInfo("dotnet", words) { RedirectStandardOutput = true, RedirectStandardError = true }
        )!;
        var steps = game.StandardOutput.ReadToEndAsync();
        var complaints = game.StandardError.ReadToEndAsync();
        var hasEnded = game.WaitForExit(Longest);
        length = "";
        if (hasEnded && game.ExitCode == 0)
        {
            var last = LastLines(steps.Result).Last();
            length = last[last.LastIndexOf(',')..];
            return null;
        }
        game.Kill(entireProcessTree: true);
        var reason = hasEnded ? $"exit code {game.ExitCode}" : $"stopped after {Longest.TotalMinutes} minutes";
        return string.Join("\n    ", ["    " + reason, .. LastLines(complaints.Result), .. LastLines(steps.Result)]);
    }

    static IEnumerable<string> LastLines(string text) => text.Split('\n', StringSplitOptions.RemoveEmptyEntries).TakeLast(8);
}
