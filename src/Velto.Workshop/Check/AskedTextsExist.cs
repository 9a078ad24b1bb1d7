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
        foreach (var source in SourceFile.Below("Velto.Game", ".cs"))
        foreach (Match call in Asking.Matches(source.Text))
        foreach (Match key in Key.Matches(call.Value).Where(key => !written.Contains(key.Groups[1].Value)))
            yield return new(source.PlaceOf(call.Index + key.Index), $"the text {key.Groups[1].Value} is missing");
    }

    /// <summary>A whole call, to the parenthesis that ends it.</summary>
    [GeneratedRegex(@"I18nHelper\.Get\((?>[^()]+|\((?<open>)|\)(?<-open>))*(?(open)(?!))\)")]
    static partial Regex Asking { get; }

    /// <summary>What ends in an underscore is only the beginning of a key.</summary>
    [GeneratedRegex("(?<![$@])\"([A-Z](?:[A-Z0-9_]*[A-Z0-9])?)\"")]
    static partial Regex Key { get; }
}
