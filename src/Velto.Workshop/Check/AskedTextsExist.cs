using System.Text.RegularExpressions;
using Velto.Server;

namespace Velto.Workshop;

/// <summary>Every text that the client's sources and layouts ask for by name is written.</summary>
sealed partial class AskedTextsExist : ICheck
{
    public IEnumerable<Finding> Run(GameData data)
    {
        var written = Directory
            .EnumerateFiles(Path.Combine(data.Folder, "text"), "*.txt")
            .SelectMany(File.ReadLines)
            .Select(static line => line.Split('=')[0].Trim())
            .ToHashSet();
        foreach (var source in SourceFile.Below("Velto.Game", ".cs", ".ui"))
        foreach (var (key, index) in AskedBy(source).Where(asked => !written.Contains(asked.Key)))
            yield return new(source.PlaceOf(index), $"the text {key} is missing; {RowBinder.Nearest(key, written)}");
    }

    static IEnumerable<(string Key, int Index)> AskedBy(SourceFile source) =>
        source.Name.EndsWith(".ui", StringComparison.Ordinal)
            ? Key.Matches(source.Text).Select(static key => (key.Groups[1].Value, key.Index))
            : from call in Asking.Matches(source.Text)
            from key in Key.Matches(call.Value)
            select (key.Groups[1].Value, call.Index + key.Index);

    /// <summary>A whole call, to the parenthesis that ends it.</summary>
    [GeneratedRegex(@"I18nHelper\.Get\((?>[^()]+|\((?<open>)|\)(?<-open>))*(?(open)(?!))\)")]
    static partial Regex Asking { get; }

    /// <summary>What ends in an underscore is only the beginning of a key.</summary>
    [GeneratedRegex("(?<![$@])\"([A-Z](?:[A-Z0-9_]*[A-Z0-9])?)\"")]
    static partial Regex Key { get; }
}
