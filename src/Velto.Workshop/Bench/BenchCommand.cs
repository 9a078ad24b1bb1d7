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
        var all = typeof(Benchmark).Assembly.GetTypes()
            .Where(type => type.IsSubclassOf(typeof(Benchmark)) && !type.IsAbstract && (args.Length == 0 || type.Name.Contains(args[0], StringComparison.OrdinalIgnoreCase)))
            .OrderBy(type => type.Name).ToList();
        if (all.Count == 0)
        {
            Console.Error.WriteLine($"bench: nothing is named '{args.FirstOrDefault()}'");
            return 2;
        }
        var enough = true;
        foreach (var type in all)
            foreach (var figure in ((Benchmark)Activator.CreateInstance(type)!).Measure())
            {
                enough &= figure.Ok;
                Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{figure.Name,-60} {figure.Value,10:0.###} {(figure.AtLeast ? ">=" : "<=")} {figure.Limit,-8:0.###} {(figure.Ok ? "ok" : "short")}"));
            }
        return enough ? 0 : 1;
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
