using Velto.Server;

namespace Velto.Workshop;

/// <summary>Reads all game data with the game's own loaders and names every fault, in one run.</summary>
sealed class CheckCommand : Command
{
    public override string Name => "check";
    public override string Help => "check all game data with the game's own loaders";

    public override int Run(string[] args)
    {
        var data = GameData.Load(args.Length > 0 ? args[0] : GameDataFolder.Of(""));
        List<Finding> findings = [.. Faults(data), .. new Inventory(data).Unused];
        foreach (var finding in findings)
            Console.WriteLine(finding);
        Console.WriteLine(findings.Count == 0 ? "all is well" : $"faults: {findings.Count}");
        return findings.Count == 0 ? 0 : 1;
    }

    public static List<Finding> Faults(GameData data) =>
        [
            .. data.Faults,
            .. typeof(ICheck)
                .Assembly.GetTypes()
                .Where(type => type.IsAssignableTo(typeof(ICheck)) && !type.IsAbstract)
                .OrderBy(type => type.Name, StringComparer.Ordinal)
                .SelectMany(type => ((ICheck)Activator.CreateInstance(type)!).Run(data)),
        ];
}
