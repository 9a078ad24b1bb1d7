namespace Velto;

/// <summary>Values that differ between installations: secrets, keys and addresses.</summary>
/// <remarks>What <see cref="Use"/> set holds first, then the environment (VELTO_NAME), then the nearest velto.settings: beside the program or in a folder above, as beside the script "velto".</remarks>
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
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        while (folder is not null && !System.IO.File.Exists(Path.Combine(folder.FullName, "velto.settings")))
            folder = folder.Parent;
        if (folder is null)
            return values;
        foreach (var line in System.IO.File.ReadLines(Path.Combine(folder.FullName, "velto.settings")))
            if (line.Split('=', 2) is [var name, var value] && !line.StartsWith('#'))
                values[name.Trim()] = value.Trim();
        return values;
    }
}
