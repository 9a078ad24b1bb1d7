using System.Globalization;
using System.Text;

namespace Velto;

/// <summary>Letters as people count them: one that is made of several signs, as many emoji are, counts once.</summary>
public static class Letters
{
    const int MostSigns = 20; // on average: enough for a family, and nobody hides a book in the accents of one letter

    public static int Count(string text) => new StringInfo(text).LengthInTextElements;

    /// <summary>False for blanks alone, of all kinds that there are.</summary>
    public static bool AreSeen(string text) => text.EnumerateRunes().Any(IsSeen);

    static bool IsSeen(Rune rune) =>
        rune.Value is not (0x115F or 0x1160 or 0x2800 or 0x3164 or 0xFFA0) // blanks that count as letters and signs
        && Rune.GetUnicodeCategory(rune)
            is not (
                UnicodeCategory.SpaceSeparator
                or UnicodeCategory.LineSeparator
                or UnicodeCategory.ParagraphSeparator
                or UnicodeCategory.Control
                or UnicodeCategory.Format
                or UnicodeCategory.NonSpacingMark
            );

    /// <summary>The beginning of a text, so many letters at most.</summary>
    public static string Cut(string text, int letters)
    {
        if (text.Length <= letters)
            return text;
        var end = 0;
        for (var left = letters; left > 0 && end < text.Length; left--)
        {
            var next = end + StringInfo.GetNextTextElementLength(text, end);
            if (next > (long)letters * MostSigns)
                break;
            end = next;
        }
        return text[..end];
    }
}
