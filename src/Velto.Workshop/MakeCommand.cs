using Velto.Content;
using Velto.Server;

namespace Velto.Workshop;

/// <summary>Makes the whole world that the game shows, and only what is missing or has changed.</summary>
sealed class MakeCommand : Command
{
    public override string Name => "make";
    public override string Help => "make all models, motions, stages and pictures that are missing or whose makers changed";

    public override int Run(string[] args)
    {
        var wanted = Wanted(GameData.Load(GameDataFolder.Of(""))).Where(item => args.Length == 0 || item.Path.Contains(args[0], StringComparison.OrdinalIgnoreCase)).ToArray();
        var (begun, isTerminal) = (System.Diagnostics.Stopwatch.StartNew(), !Console.IsErrorRedirected);
        ContentStore.Make(wanted, (done, all, name) =>
        {
            if (isTerminal) Console.Error.Write($"\r{done}/{all} {name,-60}");
            else if (done % 100 == 0) Console.Error.WriteLine($"{done}/{all} {name}");
        });
        if (isTerminal) Console.Error.Write($"\r{"",-80}\r");
        var size = new DirectoryInfo(ContentStore.Folder).EnumerateFiles("*.dat", SearchOption.AllDirectories).Sum(static file => file.Length);
        Console.WriteLine($"{wanted.Length} files are there, {size / 1e6:0} MB in all, after {begun.Elapsed.TotalSeconds:0} s");
        return 0;
    }

    /// <summary>What the game's code asks for by name, and what its data does.</summary>
    public static IEnumerable<ContentItem> Wanted(GameData data)
    {
        var named = data.All<WeaponMasterResponseData>().Select(static weapon => weapon.asset_id).Concat(data.All<EnemyMasterResponseData>().Select(static enemy => enemy.asset_id))
            .Concat(data.All<ItemMasterResponseData>().Select(static item => item.asset_id));
        return Catalogue.All.Values.Concat(named.Distinct().SelectMany(Catalogue.Of)).DistinctBy(static item => item.Path);
    }
}
