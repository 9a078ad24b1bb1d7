using Velto.Server;

namespace Velto.Workshop;

/// <summary>Shows a row of the game's data as it travels, with everything that its kinds gave it.</summary>
sealed class RowsCommand : Command
{
    public override string Name => "row";
    public override string Help => "row TABLE [ID]: a row of the game's data, kinds and phrases written out";

    public override int Run(string[] args)
    {
        var data = GameData.Load(GameDataFolder.Of(""));
        if (args.Length == 0 || typeof(MasterResponseDto).GetField(args[0])?.GetValue(data.Master) is not { } table)
            return 2;
        var rows = (Array)table.GetType().GetField("data")!.GetValue(table)!;
        if (args.Length == 1)
            Console.WriteLine($"{rows.Length} rows");
        foreach (var row in rows)
            if (args.Length > 1 && row.GetType().GetFields().Any(field => field.GetValue(row) as string == args[1]))
                Console.WriteLine(
                    System.Text.Json.JsonSerializer.Serialize(
                        row,
                        row.GetType(),
                        new System.Text.Json.JsonSerializerOptions
                        {
                            IncludeFields = true,
                            WriteIndented = true,
                            DefaultIgnoreCondition = System.Text.Json.Serialization.JsonIgnoreCondition.WhenWritingDefault,
                            Encoder = System.Text.Encodings.Web.JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
                        }
                    )
                );
        return 0;
    }
}
