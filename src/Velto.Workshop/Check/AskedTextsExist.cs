using System.Text.RegularExpressions;
using Velto.Server;

namespace Velto.Workshop;

/// <summary>Every text that the client's sources ask for by name is written.</summary>
sealed partial class AskedTextsExist : ICheck
{
    public IEnumerable<Finding> Run(GameData data)
    {
        var written = Directory
            .EnumerateFiles(Path.Combine(data.Folder, "text"), "*.txt")
            .SelectMany(File.ReadLines)
            .Select(static line => line.Split('=')[0].Trim())
            .ToHashSet();
        // The data may be a copy elsewhere; the sources are those of this program.
        var top = Path.GetFullPath(GameDataFolder.Of(".."));
        foreach (
            var file in Directory
                .EnumerateFiles(Path.Combine(top, "src", "Velto.Game"), "*.cs", SearchOption.AllDirectories)
                .Order(StringComparer.Ordinal)
        )
        {
            var source = File.ReadAllText(file);
            foreach (Match call in Asking.Matches(source))
            foreach (Match key in Key.Matches(call.Value).Where(key => !written.Contains(key.Groups[1].Value)))
                yield return new(
                    new(Path.GetRelativePath(top, file).Replace('\\', '/'), 1 + source.AsSpan(0, call.Index + key.Index).Count('\n')),
                    $"the text {key.Groups[1].Value} is missing"
                );
        }
    }

    /// <summary>A whole call, to the parenthesis that ends it.</summary>
    [GeneratedRegex(@"I18nHelper\.Get\((?>[^()]+|\((?<open>)|\)(?<-open>))*(?(open)(?!))\)")]
    static partial Regex Asking { get; }

    /// <summary>What ends in an underscore is only the beginning of a key.</summary>
    [GeneratedRegex("(?<![$@])\"([A-Z](?:[A-Z0-9_]*[A-Z0-9])?)\"")]
    static partial Regex Key { get; }
}
