using System.Globalization;
using System.Text;
using Letter = Velto.TextLayout.Letter;

namespace Velto;

/// <summary>Hebrew and Arabic: which way their words run, and how Arabic letters join.</summary>
static class RightToLeft
{
    const int Lam = 0x644,
        Tatweel = 0x640,
        Joiner = 0x200D;
    const string Brackets = "()[]{}<>«»";

    // Forms alone, at the end, at the beginning and within a word: two for letters that don't join what follows.
    // By what they stand for, so lam with an alef is among them.
    static readonly Lazy<Dictionary<string, List<int>>> Forms = new(static () =>
    {
        var forms = new Dictionary<string, List<int>>();
        foreach (
            var shape in Enumerable.Range(0xFB50, 0x62).Concat([0xFBFC, 0xFBFD, 0xFBFE, 0xFBFF]).Concat(Enumerable.Range(0xFE80, 0x7D))
        )
        {
            var letter = ((char)shape).ToString().Normalize(NormalizationForm.FormKC);
            if (!forms.TryGetValue(letter, out var known))
                forms[letter] = known = [];
            known.Add(shape);
        }
        return forms;
    });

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

    // ---- shapes

    /// <summary>Where the font has them.</summary>
    public static void Join(Span<Letter> text)
    {
        var last = -1; // marks above and below letters don't part them
        for (var i = 0; i < text.Length; i++)
        {
            if (IsMark(text[i].Rune))
                continue;
            var next = i + 1;
            while (next < text.Length && IsMark(text[next].Rune))
                next++;
            var isEnd = last >= 0 && JoinsNext(text[last].Rune) && JoinsLast(text[i].Rune);
            var isBeginning = next < text.Length && JoinsNext(text[i].Rune) && JoinsLast(text[next].Rune);
            last = i;
            if (text[i].Rune == Lam && isBeginning && FormsOf($"{(char)Lam}{(char)text[next].Rune}") is { } both)
            {
                Shape(ref text[i], both[isEnd ? 1 : 0]);
                Shape(ref text[next], Joiner);
                last = i = next;
            }
            else if (FormsOf($"{(char)text[i].Rune}") is { } forms)
                Shape(ref text[i], forms[Math.Min((isEnd ? 1 : 0) + (isBeginning ? 2 : 0), forms.Count - 1)]);
        }
    }

    static bool IsMark(int rune) => CharUnicodeInfo.GetUnicodeCategory(rune) == UnicodeCategory.NonSpacingMark;

    static List<int>? FormsOf(string letters) => Forms.Value.GetValueOrDefault(letters);

    static bool JoinsNext(int rune) => rune is Tatweel or Joiner || FormsOf($"{(char)rune}") is { Count: 4 };

    static bool JoinsLast(int rune) => rune is Tatweel or Joiner || FormsOf($"{(char)rune}") is { Count: > 1 };

    static void Shape(ref Letter letter, int rune)
    {
        var (glyph, advance) = letter.Face.Letter(rune);
        if (glyph != 0)
            letter = letter with { Glyph = glyph, Advance = advance * letter.Size };
    }

    // ---- order

    /// <summary>Moves the letters of a line to where they are read. In the list they stay as they were typed.</summary>
    public static void Order(Span<Letter> line)
    {
        var isAll = true;
        foreach (var letter in line)
            isAll &= !IsLeftToRight(letter.Rune);
        for (var first = 0; first < line.Length; first++)
        {
            if (!isAll && !Has(line[first].Rune))
                continue;
            var end = first + 1;
            for (var i = end; i < line.Length && !IsLeftToRight(line[i].Rune); i++)
                if (isAll || Has(line[i].Rune))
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
            // Numbers run from the left, and marks stay with their letter.
            var end = i + 1;
            while (end < words.Length && (IsMark(words[end].Rune) || IsDigit(words[end].Rune) && IsDigit(words[end - 1].Rune)))
                end++;
            var from = words[i].X;
            var to = words[end - 1].X + words[end - 1].Advance;
            for (; i < end; i++)
            {
                words[i].X += left + right - to - from;
                if (Brackets.IndexOf((char)words[i].Rune) is >= 0 and var bracket)
                    Shape(ref words[i], Brackets[bracket ^ 1]);
            }
        }
    }

    static bool IsDigit(int rune) => rune is '.' or ',' or ':' || Rune.IsDigit(new(rune));
}
