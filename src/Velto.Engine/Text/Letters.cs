using System.Globalization;

namespace Velto;

/// <summary>Letters as people count them: one that is made of several signs, as many emoji are, counts once.</summary>
public static class Letters
{
    const int MostSigns = 20; // on average: enough for a family, and nobody hides a book in the accents of one letter

    public static int Count(string text) => new StringInfo(text).LengthInTextElements;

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
