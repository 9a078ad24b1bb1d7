using System.Text.RegularExpressions;
using Velto.Workshop;

namespace Velto.Tests;

public partial class ReadmeTests
{
    /// <summary>Whoever renames a class that a README names is told to rename it there too.</summary>
    [Fact]
    public void ReadmesNameWhatIsThere()
    {
        var root = GameDataFolder.Of("..");
        var known = SourceFile
            .Below("", ".cs")
            .SelectMany(static source => Names().Matches($"{source.Name} {source.Text}"))
            .Select(static name => name.Value)
            .ToHashSet();
        var gone =
            from file in (string[])["docs/README.md", "journeys/README.md", "gamedata/README.md", "gamedata/stories/README.md"]
            from code in Code().Matches(File.ReadAllText(Path.Combine(root, file)))
            from name in Names().Matches(code.Value)
            where !known.Contains(name.Value) && !known.Any(other => other.StartsWith(name.Value, StringComparison.Ordinal)) // a test's filter
            select $"{file}: {name.Value}";
        Assert.Empty(gone);
    }

    [GeneratedRegex("`[^`\n]+`")]
    private static partial Regex Code();

    [GeneratedRegex(@"\b[A-Z][a-z]\w{2,}")]
    private static partial Regex Names();
}
