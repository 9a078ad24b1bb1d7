using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;
using Velto.Server;

namespace Velto.Workshop;

/// <summary>Shows a row of the game's data as it travels, with everything that its kinds gave it.</summary>
sealed class RowsCommand : Command
{
    static readonly JsonSerializerOptions Written = new()
    {
        IncludeFields = true,
        WriteIndented = true,
        DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingDefault,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
    };

    public override string Name => "row";
    public override string Help =>
        "row TABLE [ID]: a row of the game's data, kinds and phrases written out; without ID: the ids of the table";

    public override int Run(string[] args)
    {
        var tables = GameRows.All(GameData.Load(GameDataFolder.Of(""))).ToLookup(static row => row.Table);
        var rows = tables[args.ElementAtOrDefault(0) ?? ""].ToList();
        if (rows.Count == 0)
        {
            Console.Error.WriteLine($"row: TABLE is one of {string.Join(", ", tables.Select(static table => table.Key))}");
            return 2;
        }
        if (args.Length == 1)
        {
            rows.ForEach(static row => Console.WriteLine(row.Key));
            return 0;
        }
        if (rows.Find(row => row.Key == args[1]) is not { Row: { } found })
        {
            Console.Error.WriteLine($"row: there is no '{args[1]}' in {args[0]}");
            return 2;
        }
        Console.WriteLine(JsonSerializer.Serialize(found, found.GetType(), Written));
        return 0;
    }
}
