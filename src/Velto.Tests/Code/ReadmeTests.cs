using System.Text.RegularExpressions;

namespace Velto.Tests;

public partial class ReadmeTests
{
    /// <summary>Whoever renames a class that a README names is told to rename it there too.</summary>
    [Fact]
    public void ReadmesNameWhatIsThere()
    {
        var root = GameDataFolder.Of("..");
        var sources = Directory
            .EnumerateDirectories(Path.Combine(root, "src"))
            .SelectMany(static project => Directory.EnumerateDirectories(project))
            .Where(static folder => Path.GetFileName(folder) is not ("bin" or "obj"))
            .ToArray();
        var known = sources
            .SelectMany(static folder => Directory.EnumerateFiles(folder, "*.cs", SearchOption.AllDirectories))
            .SelectMany(static file => Names().Matches(File.ReadAllText(file)))
            .Select(static name => name.Value)
            .Concat(sources.Select(Path.GetFileName))
            .ToHashSet();
        var gone =
            from file in (string[])["docs/README.md", "journeys/README.md", "gamedata/README.md", "gamedata/stories/README.md"]
            from code in Code().Matches(File.ReadAllText(Path.Combine(root, file)))
            from name in Names().Matches(code.Value)
            where !known.Contains(name.Value) && !known.Any(other => other!.StartsWith(name.Value, StringComparison.Ordinal)) // a test's filter
            select $"{file}: {name.Value}";
        Assert.Empty(gone);
    }

    [GeneratedRegex("`[^`\n]+`")]
    private static partial Regex Code();

    [GeneratedRegex(@"\b[A-Z][a-z]\w{2,}")]
    private static partial Regex Names();
}
