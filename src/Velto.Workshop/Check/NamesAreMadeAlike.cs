using System.Text.RegularExpressions;
using Velto.Server;

namespace Velto.Workshop;

/// <summary>
/// The game and the lists of what is wanted both name an asset by handing an id to a rule of <see cref="ABInfoResolver"/>.
/// Where the game hands over another id of the same row than the list does, it asks for a file that nobody makes.
/// </summary>
sealed partial class NamesAreMadeAlike : ICheck
{
    readonly record struct Listed(string Rule, Type Row, string Member);

    public IEnumerable<Finding> Run(GameData data)
    {
        var listed = SourceFile
            .Below("Velto.Workshop/Wanted", ".cs")
            .SelectMany(static list => ListedIn(list.Text))
            .ToLookup(static use => use.Rule);
        return SourceFile.Below("Velto.Game", ".cs").SelectMany(source => Findings(source, listed));
    }

    static IEnumerable<Finding> Findings(SourceFile source, ILookup<string, Listed> listed)
    {
        foreach (Match call in Asked.Matches(source.Text))
        {
            var uses = listed[call.Groups["rule"].Value];
            var member = WordStart.Replace(call.Groups["member"].Value, "_$0").ToLowerInvariant();
            var isOfListedRow = uses.Any(use => use.Row.GetField(member) is not null);
            if (isOfListedRow && uses.All(use => use.Member != member))
                yield return new(
                    source.PlaceOf(call.Index),
                    $"{call.Groups["rule"]} is given the row's {member} here, but the files are made for its {uses.First().Member}"
                );
        }
    }

    static IEnumerable<Listed> ListedIn(string list) =>
        from rows in list.Split("Want.").Where(static rows => rows.StartsWith("ByRows<", StringComparison.Ordinal))
        let row = typeof(MasterResponseDto).Assembly.GetType($"Velto.{rows["ByRows<".Length..rows.IndexOf('>')]}")
        where row is not null
        from use in Wanted.Matches(rows)
        select new Listed(use.Groups["rule"].Value, row, use.Groups["member"].Value);

    [GeneratedRegex(@"ABInfoResolver\.(?<rule>Get\w+)\(\s*[\w.!?]+\.(?<member>\w+Id)\b")]
    static partial Regex Asked { get; }

    [GeneratedRegex(@"(?<rule>Get\w+)\(row\.(?<member>\w+)|If\(row\.(?<member>\w+), (?<rule>Get\w+)")]
    static partial Regex Wanted { get; }

    [GeneratedRegex("(?<=.)[A-Z]")]
    static partial Regex WordStart { get; }
}
