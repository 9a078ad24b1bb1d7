using System.Globalization;

namespace Velto;

/// <summary>Where in a layout file something is wrong, in the form that editors jump to.</summary>
public sealed record LayoutFault(string File, int Line, string Text)
{
    public override string ToString() => $"{File}({Line}): error: {Text}";
}

/// <summary>One line of a layout file with those indented below it.</summary>
sealed class LayoutLine(int number, string name, string[] words)
{
    public readonly int Number = number;
    public readonly string Name = name;
    public readonly string[] Words = words;
    public readonly List<LayoutLine> Children = [];
}

/// <summary>Reads a layout file into lines; what the words mean is decided by <see cref="LayoutReader"/>.</summary>
static class LayoutText
{
    public static LayoutLine? Parse(string text, string file, List<LayoutFault> faults)
    {
        LayoutLine? root = null;
        var open = new Stack<(int Indent, LayoutLine Line)>();
        var number = 0;
        foreach (var raw in text.Split('\n'))
        {
            number++;
            var words = Split(raw, out var quoteOpen);
            if (quoteOpen)
                faults.Add(new(file, number, "the quoted text has no end"));
            if (words.Count == 0)
                continue;
            var indent = raw.Length - raw.TrimStart().Length;
            var line = new LayoutLine(number, words[0], [.. words.Skip(1)]);
            if (root is null)
            {
                if (line.Name != "view")
                {
                    faults.Add(new(file, number, "a layout begins with 'view Name WxH'"));
                    return null;
                }
                open.Push((indent, root = line));
                continue;
            }
            while (open.Count > 1 && open.Peek().Indent >= indent)
                open.Pop();
            if (indent <= open.Peek().Indent)
                faults.Add(new(file, number, $"'{line.Name}' must be indented below 'view'"));
            open.Peek().Line.Children.Add(line);
            open.Push((indent, line));
        }
        if (root is null)
            faults.Add(new(file, 1, "the file is empty"));
        return root;
    }

    // Blanks part words, but not inside quotes and brackets; "# " begins a comment, "#FFC000" doesn't.
    internal static List<string> Split(string line, out bool quoteOpen)
    {
        var words = new List<string>();
        var start = -1;
        var quoted = false;
        var depth = 0;
        for (var i = 0; i <= line.Length; i++)
        {
            var c = i < line.Length ? line[i] : '\n';
            if (c == '"')
                quoted = !quoted;
            if (quoted && i < line.Length)
            {
                if (start < 0)
                    start = i;
                continue;
            }
            if (c == '(')
                depth++;
            if (c == ')')
                depth--;
            if (char.IsWhiteSpace(c) && (depth <= 0 || i == line.Length))
            {
                if (start >= 0)
                    words.Add(line[start..Math.Min(i, line.Length)]);
                start = -1;
                continue;
            }
            if (start < 0 && c == '#' && (i + 1 >= line.Length || char.IsWhiteSpace(line[i + 1])))
                break;
            if (start < 0)
                start = i;
        }
        quoteOpen = quoted;
        return words;
    }

    public static float[]? Numbers(string text)
    {
        var parts = text.Split(',');
        var numbers = new float[parts.Length];
        for (var i = 0; i < parts.Length; i++)
            if (!float.TryParse(parts[i], NumberStyles.Float, CultureInfo.InvariantCulture, out numbers[i]))
                return null;
        return numbers;
    }

    /// <summary>The known name that was probably meant.</summary>
    public static string? Nearest(string word, IEnumerable<string> known) =>
        known
            .Select(name => (name, Distance(word.ToLowerInvariant(), name.ToLowerInvariant())))
            .Where(found => found.Item2 <= Math.Max(2, word.Length / 2))
            .OrderBy(found => found.Item2)
            .FirstOrDefault()
            .name;

    static int Distance(string a, string b)
    {
        var row = Enumerable.Range(0, b.Length + 1).ToArray();
        for (var i = 1; i <= a.Length; i++)
        {
            var corner = row[0]++;
            for (var j = 1; j <= b.Length; j++)
                (corner, row[j]) = (row[j], Math.Min(Math.Min(row[j], row[j - 1]) + 1, corner + (a[i - 1] == b[j - 1] ? 0 : 1)));
        }
        return row[^1];
    }
}
