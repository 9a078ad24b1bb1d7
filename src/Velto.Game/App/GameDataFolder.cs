namespace Velto;

/// <summary>Finds the game's data folder: beside the program, or in the repository when the game runs from there.</summary>
public static class GameDataFolder
{
    static readonly Lazy<string> Root = new(() =>
    {
        for (var at = AppContext.BaseDirectory; at is not null; at = Path.GetDirectoryName(at))
            if (Directory.Exists(Path.Combine(at, "gamedata")))
                return Path.Combine(at, "gamedata");
        throw new DirectoryNotFoundException($"No folder 'gamedata' beside {AppContext.BaseDirectory} or above it.");
    });

    public static string Of(string name) => Path.Combine(Root.Value, name);
}
