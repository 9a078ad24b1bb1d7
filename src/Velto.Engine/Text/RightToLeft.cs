using System.Text;
using Letter = Velto.TextLayout.Letter;

namespace Velto;

/// <summary>Hebrew and Arabic: which way their words run.</summary>
static class RightToLeft
{
    const string Brackets = "()[]{}<>«»";

    public static bool Has(int rune) =>
        rune
            is >= 0x590
                and < 0x900
                or >= 0xFB1D
                and < 0xFE00
                or >= 0xFE70
                and < 0xFF00
                or >= 0x10800
                and < 0x11000
                or >= 0x1E800
                and < 0x1F000;

    /// <summary>Whether a text that somebody wrote is read from the right: as its first word is.</summary>
    public static bool Leads(ReadOnlySpan<Letter> text)
    {
        foreach (var letter in text)
            if (Has(letter.Rune) || Rune.IsLetter(new(letter.Rune)))
                return Has(letter.Rune);
        return false;
    }

    /// <summary>Moves the letters of a line to where they are read. In the list they stay as they were typed.</summary>
    /// <param name="isAll">The line begins at the right. Else only its words that run from there are turned.</param>
    public static void Order(Span<Letter> line, bool isAll)
    {
        if (isAll && line.Length > 0)
        {
            Turn(line);
            return;
        }
        for (var first = 0; first < line.Length; first++)
        {
            if (!Has(line[first].Rune))
                continue;
            var end = first + 1;
            for (var i = end; i < line.Length && !IsLeftToRight(line[i].Rune); i++)
                if (Has(line[i].Rune))
                    end = i + 1;
            Turn(line[first..end]);
            first = end;
        }
    }

    static bool IsLeftToRight(int rune) => !Has(rune) && Rune.IsLetter(new(rune));

    static void Turn(Span<Letter> words)
    {
        var right = words[^1].X + words[^1].Advance;
        var left = words[0].X;
        for (var i = 0; i < words.Length; )
        {
            var runsLeft = !IsLeftToRight(words[i].Rune) && !IsDigit(words[i].Rune);
            var end = EndOfPiece(words, i);
            var from = words[i].X;
            var to = words[end - 1].X + words[end - 1].Advance;
            if (Brackets.IndexOf((char)words[i].Rune) is >= 0 and var bracket)
                words[i] = words[i] with { Glyph = words[i].Face.Letter(Brackets[bracket ^ 1]).Glyph };
            for (; i < end; i++)
            {
                words[i].X += left + right - to - from;
                words[i].RunsLeft = runsLeft;
            }
        }
    }

    // One letter; or what runs from the left there, too: a number, or some words with all that stands between them.
    static int EndOfPiece(ReadOnlySpan<Letter> words, int first)
    {
        var end = first + 1;
        while (end < words.Length && words[end].IsPart)
            end++;
        var isWord = IsLeftToRight(words[first].Rune);
        if (!isWord && !IsDigit(words[first].Rune))
            return end;
        for (var i = end; i < words.Length && !Has(words[i].Rune); i++)
        {
            var rune = words[i].Rune;
            isWord |= i == end && IsLeftToRight(rune);
            var goesOn = isWord
                ? Rune.IsLetterOrDigit(new(rune))
                : IsDigit(rune) && (i == end || i == end + 1 && IsWithinNumber(words[end].Rune));
            if (goesOn || words[i].IsPart && i == end)
                end = i + 1;
        }
        return end;
    }

    static bool IsDigit(int rune) => Rune.IsDigit(new(rune));

    static bool IsWithinNumber(int rune) => rune is '.' or ',' or ':';
}
