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
        var wanted = Wanted(GameData.Load(GameData.FindFolder())).Where(item => args.Length == 0 || item.Path.Contains(args[0], StringComparison.OrdinalIgnoreCase)).ToArray();
        var (begun, isTerminal) = (System.Diagnostics.Stopwatch.StartNew(), !Console.IsErrorRedirected);
        ContentStore.Make(wanted, (done, all, name) =>
        {
            if (isTerminal) Console.Error.Write($"\r{done}/{all} {name,-60}");
            else if (done > 0 && done % 100 == 0) Console.Error.WriteLine($"{done}/{all} {name}");
        });
        if (isTerminal) Console.Error.Write($"\r{"",-80}\r");
        var size = new DirectoryInfo(ContentStore.Folder).EnumerateFiles("*.dat", SearchOption.AllDirectories).Sum(static file => file.Length);
        Console.WriteLine($"{wanted.Length} files are there, {size / 1e6:0} MB in all, after {begun.Elapsed.TotalSeconds:0} s");
        return 0;
    }

    /// <summary>What the game's code asks for by name, and what its data does.</summary>
    public static IEnumerable<ContentItem> Wanted(GameData data)
    {
        var named = Rows(data.Master).Concat(Rows(data.Own)).SelectMany(static row => row.GetType().GetFields()
            .Where(static field => field.Name.EndsWith("asset_id", StringComparison.Ordinal) || field.Name is "icon_id" or "image_id" or "feature_image_id").Select(field => field.GetValue(row) as string)).OfType<string>();
        return Catalogue.All.Values.Concat(named.Distinct().SelectMany(Catalogue.Of)).DistinctBy(static item => item.Path);
    }

    static IEnumerable<object> Rows(object tables) => tables.GetType().GetFields().Select(field => field.GetValue(tables)).OfType<object>()
        .SelectMany(static table => (table as System.Collections.IEnumerable ?? table.GetType().GetField("data")?.GetValue(table) as Array ?? Array.Empty<object>()).OfType<object>());
}
