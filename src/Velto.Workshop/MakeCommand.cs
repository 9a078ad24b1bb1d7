using System.Diagnostics;
using Velto.Content;
using Velto.Server;

namespace Velto.Workshop;

/// <summary>Makes the whole world that the game shows, and only what is missing or has changed; what nobody wants any more goes.</summary>
sealed class MakeCommand : Command
{
    public override string Name => "make";
    public override string Help => "make all models, motions, stages and pictures that are missing or whose makers changed";

    public override int Run(string[] args)
    {
        var wanted = new Inventory(GameData.Load(GameDataFolder.Of("")))
            .Kept.Where(item => args.Length == 0 || item.Path.Contains(args[0], StringComparison.OrdinalIgnoreCase))
            .ToArray();
        if (args.Length == 0 && !Directory.Exists(ContentStore.Folder))
            Console.Error.WriteLine($"Making the world, once. On this machine that takes about {MinutesFromNothing} minutes.");
        using var sweeper = new MemorySweeper();
        var watch = Stopwatch.StartNew();
        var made = 0;
        var failed = ContentStore.TryMake(
            wanted,
            (done, all, name) =>
            {
                made = all;
                Tell(done, all, name);
            }
        );
        if (!Console.IsErrorRedirected && made > 0)
            Console.Error.Write($"\r{"", -80}\r");
        if (args.Length == 0)
            ContentStore.KeepOnly(wanted);
        if (made > 0)
            Console.WriteLine(
                $"{made - failed.Count} files were made in {watch.Elapsed.TotalSeconds:0} s; the world has {Megabytes:0} MB."
            );
        // The machine's own messages name a file each.
        foreach (var alike in failed.GroupBy(static one => IsOfMachine(one.Fault) ? $"{one.Fault.HResult}" : one.Fault.Message))
        {
            var others = alike.Count() > 1 ? $" and {alike.Count() - 1} more" : "";
            // A fault of the machine is one sentence; a maker's own needs its trace.
            var fault = alike.First().Fault;
            var reason = fault is DisplayException || IsOfMachine(fault) ? fault.Message : fault.ToString();
            Console.Error.WriteLine($"'{alike.First().Path}'{others} could not be made. {reason}");
        }
        return failed.Count == 0 ? 0 : 1;
    }

    static bool IsOfMachine(Exception fault) => fault is IOException or UnauthorizedAccessException;

    // Measured on two and on eight cores; the pictures are taken one after the other.
    static int MinutesFromNothing => (int)Math.Ceiling(1.3 + 8.0 / Environment.ProcessorCount);

    static double Megabytes =>
        new DirectoryInfo(ContentStore.Folder).EnumerateFiles("*", SearchOption.AllDirectories).Sum(static file => file.Length) / 1e6;

    static void Tell(int done, int all, string name)
    {
        if (!Console.IsErrorRedirected)
            Console.Error.Write($"\r{done}/{all} {name, -60}");
        else if (done % 100 == 0)
            Console.Error.WriteLine($"{done}/{all} {name}");
    }
}
