namespace Velto;

/// <summary>Values that differ between installations: secrets, keys and addresses.</summary>
/// <remarks>What <see cref="Use"/> set holds first, then the environment (VELTO_NAME), then velto.settings beside the folder "gamedata": there lies the script "velto", or the program of a published game.</remarks>
public static class DeploymentSettings
{
    static readonly Lazy<Dictionary<string, string>> File = new(Read);

    // A game lives on one thread, so that several can speak to different servers.
    [ThreadStatic]
    static Dictionary<string, string>? _own;

    /// <summary>For the game of this thread alone.</summary>
    public static void Use(string name, string value) => (_own ??= [])[name] = value;

    public static string Get(string name, string fallback) =>
        _own?.GetValueOrDefault(name)
        ?? Environment.GetEnvironmentVariable("VELTO_" + name)
        ?? File.Value.GetValueOrDefault(name)
        ?? fallback;

    static Dictionary<string, string> Read()
    {
        var values = new Dictionary<string, string>();
        // In no other folder above: strangers may write there.
        var path = GameDataFolder.Of("../velto.settings");
        if (!System.IO.File.Exists(path))
            return values;
        foreach (var line in System.IO.File.ReadLines(path))
            if (line.Split('=', 2) is [var name, var value] && !line.StartsWith('#'))
                values[name.Trim()] = value.Trim();
        return values;
    }
}
