using Velto.Server;

namespace Velto.Desktop;

/// <summary>What a journey says of itself in the comment at its top.</summary>
sealed class JourneyFile(string path)
{
    static readonly Dictionary<string, PlayerStart> Starts = new()
    {
        ["--first-day"] = PlayerStart.FirstDay,
        ["--new"] = PlayerStart.New,
        ["--rank-5"] = PlayerStart.Rank5,
        ["--veteran"] = PlayerStart.Veteran,
    };

    readonly string _comment = string.Join(' ', File.ReadLines(path).TakeWhile(static line => line.StartsWith('#')));

    public const string DEBUG = "--debug";

    public static string Folder => System.IO.Path.GetFullPath(GameDataFolder.Of("../journeys"));
    public static string StartWords => string.Join(", ", Starts.Keys);

    /// <summary>All of the project but those that are only parts of others.</summary>
    public static IEnumerable<JourneyFile> StandingAlone =>
        Directory
            .EnumerateFiles(Folder, "*.txt", SearchOption.AllDirectories)
            .Order(StringComparer.Ordinal)
            .Select(static file => new JourneyFile(file))
            .Where(static journey => !journey._comment.Contains("Only a part"));

    public string Path => path;
    public string Name => System.IO.Path.GetRelativePath(Folder, path).Replace('\\', '/');
    public PlayerStart Start => Starts.FirstOrDefault(start => _comment.Contains(start.Key)).Value;
    public bool IsDebug => _comment.Contains(DEBUG);
    public bool NeedsWorld => _comment.Contains("Needs the made world");

    /// <summary>It is played when it is asked for, and not among all others.</summary>
    public bool TakesMinutes => _comment.Contains("Only by its name");
    public bool FillsDisk => Journey.HasStep(path, "disk", "full");

    public static PlayerStart? StartOf(string option) => Starts.TryGetValue(option, out var start) ? start : null;
}
