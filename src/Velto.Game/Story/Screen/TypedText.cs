using System.Text;
using System.Text.RegularExpressions;

namespace Velto;

/// <summary>A text with tags as it looks after each of its letters.</summary>
public static partial class TypedText
{
    /// <summary>What is to be seen after each letter or closing tag, with all tags closed.</summary>
    /// <param name="heightOf">Measures a text: a word that won't fit begins on the next line, and doesn't jump there half written.</param>
    public static IEnumerable<(string Shown, string Unit)> Stages(string text, Func<string, float> heightOf)
    {
        var written = new StringBuilder();
        var closers = new List<string>();
        foreach (Match match in Units.Matches(text))
        {
            var unit = match.Value;
            if (match.Groups["opens"] is { Success: true } opened)
            {
                written.Append(unit);
                closers.Add($"</{opened.Value}>");
                continue;
            }
            if (unit.StartsWith("</", StringComparison.Ordinal) && closers.Count > 0)
                closers.RemoveAt(closers.Count - 1);
            var breaks = unit == " " && heightOf(written + Word.Match(text, match.Index).Value) > heightOf(written.ToString());
            written.Append(breaks ? "\n" : unit);
            yield return (written + string.Concat(closers), unit);
        }
    }

    [GeneratedRegex("</[^>]*>|<(?<opens>[^=>]*)[^>]*>|.", RegexOptions.Singleline)]
    private static partial Regex Units { get; }

    [GeneratedRegex(@" \S*")]
    private static partial Regex Word { get; }
}
