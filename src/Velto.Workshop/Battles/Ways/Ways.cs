using Velto.Server;

namespace Velto.Workshop;

/// <summary>Measures how battles go, and prints each figure beside what it must come to.</summary>
static class Ways
{
    /// <summary>So many fights at once: others work on this machine too.</summary>
    static readonly int Hands = Math.Clamp(Environment.ProcessorCount / 2, 1, 4);

    static readonly IWay[] All =
    [
        .. typeof(IWay)
            .Assembly.GetTypes()
            .Where(static type => type.IsAssignableTo(typeof(IWay)) && !type.IsAbstract)
            .Select(static type => (IWay)Activator.CreateInstance(type)!)
            .OrderBy(static way => way.Name, StringComparer.Ordinal),
    ];

    public static string Names => string.Join(", ", All.Select(static way => way.Name));

    /// <returns>An exit code: 0 when every figure keeps within its limit.</returns>
    public static int Print(IReadOnlyCollection<string> names, int seed)
    {
        if (names.Except(All.Select(static way => way.Name)).FirstOrDefault() is { } unknown)
        {
            Console.WriteLine($"There is no way '{unknown}': {Names}");
            return 2;
        }
        var keeps = true;
        foreach (var way in All.Where(way => names.Count == 0 || names.Contains(way.Name)))
        {
            Console.WriteLine($"\n{way.Name}");
            foreach (var figure in way.Measure(seed))
            {
                Console.WriteLine(figure);
                keeps &= figure.Holds;
            }
        }
        return keeps ? 0 : 1;
    }

    /// <summary>Services whose battles are all open. Each measurement has its own, so that the same seed brings the same again.</summary>
    public static GameServer Open(int seed)
    {
        var server = GameServer.Start(new() { Seed = seed });
        BattleStart.OpenAllDoors(server.Api.Data);
        GameRandom.Seed(seed);
        return server;
    }

    /// <summary>Does it for all of them, several at a time, each on a thread of its own as a game needs.</summary>
    public static List<TResult> Each<T, TResult>(IEnumerable<T> subjects, Func<T, TResult> measure)
    {
        var left = new Queue<(T Subject, int Index)>(subjects.Select(static (subject, index) => (subject, index)));
        var found = new TResult[left.Count];
        var faults = new List<Exception>();
        var threads = Enumerable.Range(0, Hands).Select(_ => new Thread(Work)).ToList();
        threads.ForEach(static thread => thread.Start());
        threads.ForEach(static thread => thread.Join());
        return faults.Count == 0 ? [.. found] : throw new AggregateException(faults);

        void Work()
        {
            while (Next() is var (subject, index))
                try
                {
                    found[index] = measure(subject);
                }
                catch (Exception fault)
                {
                    lock (left)
                    {
                        faults.Add(fault);
                        left.Clear();
                    }
                }
        }

        (T, int)? Next()
        {
            lock (left)
                return left.TryDequeue(out var next) ? next : null;
        }
    }
}
