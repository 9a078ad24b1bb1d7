using System.Diagnostics;
using System.Globalization;

namespace Velto.Workshop;

/// <summary>Measures what must be fast, and says where it falls short.</summary>
sealed class BenchCommand : Command
{
    public override string Name => "bench";
    public override string Help => "measure what must be fast: bench [NAME]";

    public override int Run(string[] args)
    {
        var all = typeof(Benchmark)
            .Assembly.GetTypes()
            .Where(type =>
                type.IsSubclassOf(typeof(Benchmark))
                && !type.IsAbstract
                && (args.Length == 0 || type.Name.Contains(args[0], StringComparison.OrdinalIgnoreCase))
            )
            .OrderBy(type => type.Name)
            .ToList();
        if (all.Count == 0)
        {
            Console.Error.WriteLine($"bench: nothing is named '{args.FirstOrDefault()}'");
            return 2;
        }
        if (all.Find(type => type.Name == args.FirstOrDefault()) is { } exactly)
            all = [exactly];
        if (all.Count > 1)
            return all.Max(MeasureApart) == 0 ? 0 : 1;
        var enough = true;
        foreach (var figure in ((Benchmark)Activator.CreateInstance(all[0])!).Measure())
        {
            enough &= figure.Ok;
            Console.WriteLine(
                string.Create(
                    CultureInfo.InvariantCulture,
                    $"{figure.Name, -60} {figure.Value, 10:0.###} {(figure.AtLeast ? ">=" : "<=")} {figure.Limit, -8:0.###} {(figure.Ok ? "ok" : "short")}"
                )
            );
        }
        return enough ? 0 : 1;
    }

    // In a process of its own: what one leaves behind in the heap and in the graphics driver must not touch the next.
    int MeasureApart(Type benchmark)
    {
        using var apart = Process.Start("dotnet", [benchmark.Assembly.Location, Name, benchmark.Name]);
        apart.WaitForExit();
        return Math.Abs(apart.ExitCode);
    }
}

/// <summary>Something that must be fast. Every class derived from this is found and run by its name.</summary>
abstract class Benchmark
{
    public abstract IEnumerable<Figure> Measure();

    /// <summary>What each run takes when nothing disturbs it, in milliseconds. They take turns, so that a busy machine hits all alike.</summary>
    protected static double[] Milliseconds(params Action[] runs)
    {
        var best = Enumerable.Repeat(double.MaxValue, runs.Length).ToArray();
        for (var round = 0; round < 120; round++)
        for (var i = 0; i < runs.Length; i++)
        {
            var start = Stopwatch.GetTimestamp();
            runs[i]();
            best[i] = Math.Min(best[i], Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        return best;
    }
}

/// <summary>A measured value beside its limit, which it must not exceed (or, for rates, must reach).</summary>
sealed record Figure(string Name, double Value, double Limit, bool AtLeast = false)
{
    public bool Ok => AtLeast ? Value >= Limit : Value <= Limit;
}
