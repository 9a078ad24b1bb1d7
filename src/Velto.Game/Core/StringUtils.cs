namespace Velto;

/// <summary>Measures and cuts texts by display width, where an ideograph takes twice the room of a letter.</summary>
public static class StringUtils
{
    public static string AppendString(params string?[] values) => string.Concat(values);

    /// <summary>Leaves out empty texts, but a leading empty one keeps its comma.</summary>
    public static string AppendStringCommaSeparated(params string?[] values) =>
        string.Concat(
            values.Select(
                (value, i) =>
                    string.IsNullOrEmpty(value) ? ""
                    : i == 0 ? value
                    : "," + value
            )
        );

    public static bool IsHiragana(char c) => c is >= '\u3041' and <= '\u30A0' or '\u30FC';

    public static bool IsKatakana(char c) =>
        c is >= '\u3099' and <= '\u309C' or >= '\u30A0' and <= '\u30FF' or >= '\u31F0' and <= '\u31FF' or >= '\uFF65' and <= '\uFF9F';

    public static bool IsKanji(char c) => c is >= '\u4E00' and <= '\u9FCF' or >= '\uF900' and <= '\uFAFF' or >= '\u3400' and <= '\u4DBF';

    public static bool IsASCII(char c) => c is >= '\u0021' and <= '\u007E';

    public static bool IsZenkakuASCII(char c) =>
        c is >= '\uFF10' and <= '\uFF19' or >= '\uFF21' and <= '\uFF3A' or >= '\uFF41' and <= '\uFF5A';

    public static bool IsEurope(char c) => c is >= '\u0410' and <= '\u044F' or >= '\u0391' and <= '\u03A9' or >= '\u03B1' and <= '\u03C9';

    public static bool IsWhiteSpace(char c) => c is ' ' or '\u3000';

    public static bool IsNewLine(char c) => c == '\n';

    /// <summary>Input filter of text fields of one line.</summary>
    public static char InputValidate(string text, int charIndex, char addedChar) => IsNewLine(addedChar) ? '\0' : addedChar;

    /// <summary>1 for each printable ASCII letter, 2 for everything else, blanks included.</summary>
    public static int ASCIICount(string? src) => src?.Sum(Width) ?? 0;

    /// <summary>Cuts into pieces of <paramref name="count"/> wide letters; a piece may end half a letter late.</summary>
    public static string[] SplitByASCIICount(string src, int count)
    {
        var pieces = new List<string>();
        int start = 0,
            width = 0;
        for (var i = 0; i < src.Length; i++)
        {
            width += Width(src[i]);
            if (width < 2 * count)
                continue;
            pieces.Add(src[start..(i + 1)]);
            start = i + 1;
            width = 0;
        }
        if (start < src.Length)
            pieces.Add(src[start..]);
        return [.. pieces];
    }

    /// <summary>The same, but a piece ends at its last blank where it has one; that blank is left out.</summary>
    public static string[] SplitAtBlanks(string src, int count)
    {
        var pieces = new List<string>();
        for (var rest = src; rest.Length > 0; )
        {
            var end = SplitByASCIICount(rest, count)[0].Length;
            if (end < rest.Length && rest.LastIndexOf(' ', end) is > 0 and var blank)
                end = blank;
            pieces.Add(rest[..end]);
            rest = rest[end..].TrimStart(' ');
        }
        return [.. pieces];
    }

    static int Width(char c) => IsASCII(c) ? 1 : 2;
}
