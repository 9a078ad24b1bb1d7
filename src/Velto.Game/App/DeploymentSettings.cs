namespace Velto;

/// <summary>Values that differ between installations: secrets, keys and addresses. They come from the environment (VELTO_NAME) or from velto.settings beside the program.</summary>
public static class DeploymentSettings
{
    static readonly Lazy<Dictionary<string, string>> File = new(Read);

    public static string Get(string name, string fallback) =>
        Environment.GetEnvironmentVariable("VELTO_" + name) ?? File.Value.GetValueOrDefault(name) ?? fallback;

    static Dictionary<string, string> Read()
    {
        var path = Path.Combine(AppContext.BaseDirectory, "velto.settings");
        var values = new Dictionary<string, string>();
        if (!System.IO.File.Exists(path)) return values;
        foreach (var line in System.IO.File.ReadLines(path))
            if (line.Split('=', 2) is [var name, var value] && !line.StartsWith('#')) values[name.Trim()] = value.Trim();
        return values;
    }
}
