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
        var (begun, isTerminal) = (System.Diagnostics.Stopwatch.StartNew(), !Console.IsErrorRedirected);
        ContentStore.Make(
            wanted,
            (done, all, name) =>
            {
                if (isTerminal)
                    Console.Error.Write($"\r{done}/{all} {name, -60}");
                else if (done > 0 && done % 100 == 0)
                    Console.Error.WriteLine($"{done}/{all} {name}");
            }
        );
        if (isTerminal)
            Console.Error.Write($"\r{"", -80}\r");
        if (args.Length == 0)
            ContentStore.KeepOnly(wanted);
        var size = new DirectoryInfo(ContentStore.Folder).EnumerateFiles("*", SearchOption.AllDirectories).Sum(static file => file.Length);
        Console.WriteLine($"{wanted.Length} files are there, {size / 1e6:0} MB in all, after {begun.Elapsed.TotalSeconds:0} s");
        return 0;
    }
}
