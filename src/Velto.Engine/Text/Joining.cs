using System.Globalization;
using System.Text;
using HarfBuzzSharp;
using Buffer = HarfBuzzSharp.Buffer;
using Letter = Velto.TextLayout.Letter;

namespace Velto;

/// <summary>Signs that become one picture: marks with their letter, Arabic words, syllables of India, families of emoji.</summary>
static class Joining
{
    public const int Joiner = 0x200D;
    const int FirstMark = 0x300;

    /// <summary>How far a mark stands from where its font has drawn it, in sizes of its letter. Some heap up hundreds, to cover what others say.</summary>
    static readonly Vector2 Farthest = new(1, 0.5f);

    // Pairs of letters are brought together where lines are measured.
    static readonly Feature[] Features = [new(new Tag('k', 'e', 'r', 'n'), 0)];

    [ThreadStatic]
    static Buffer? _buffer;

    /// <summary>Whether it changes with its neighbours, or changes them.</summary>
    public static bool Joins(int rune) =>
        rune >= FirstMark
        && (
            RightToLeft.Has(rune)
            || IsTone(rune)
            || rune is >= 0x1F1E6 and <= 0x1F1FF // the letters of flags
            || CharUnicodeInfo.GetUnicodeCategory(rune)
                is UnicodeCategory.NonSpacingMark
                    or UnicodeCategory.SpacingCombiningMark
                    or UnicodeCategory.EnclosingMark
                    or UnicodeCategory.Format
        );

    /// <summary>It asks for the emoji of what stands before it: of a heart, a number, a hand.</summary>
    public static bool MakesEmoji(int rune) => rune is 0xFE0F or 0x20E3 || IsTone(rune);

    static bool IsTone(int rune) => rune is >= 0x1F3FB and <= 0x1F3FF;

    public static bool IsOneWord(in Letter left, in Letter right) =>
        ReferenceEquals(left.Face, right.Face)
        && left.Size == right.Size
        && (
            Joins(right.Rune)
            || !(Rune.IsWhiteSpace(new(right.Rune)) || Rune.IsPunctuation(new(right.Rune)) || Rune.IsDigit(new(right.Rune)))
        );

    /// <summary>Adds the glyphs of a word, letter by letter as it was typed.</summary>
    public static void Join(ReadOnlySpan<Letter> word, List<Letter> to)
    {
        if (word[0].Face.Shaper is not { } shaper)
        {
            to.AddRange(word);
            return;
        }
        var buffer = _buffer ??= new();
        buffer.ClearContents();
        buffer.ContentType = ContentType.Unicode;
        for (var i = 0; i < word.Length; i++)
            buffer.Add(word[i].Rune, i);
        buffer.GuessSegmentProperties();
        shaper.Shape(buffer, Features);
        if (buffer.Direction == Direction.RightToLeft)
            buffer.ReverseClusters();
        var glyphs = buffer.GetGlyphInfoSpan();
        var places = buffer.GetGlyphPositionSpan();
        for (var i = 0; i < glyphs.Length; i++)
        {
            ref readonly var letter = ref word[(int)glyphs[i].Cluster];
            var unit = letter.Size / FontFace.Em;
            var farthest = Farthest * letter.Size;
            to.Add(
                letter with
                {
                    Glyph = (ushort)glyphs[i].Codepoint,
                    Advance = places[i].XAdvance * unit,
                    Shift = Vector2.Clamp(new Vector2(places[i].XOffset, places[i].YOffset) * unit, -farthest, farthest),
                    IsPart = i > 0 && glyphs[i].Cluster == glyphs[i - 1].Cluster,
                }
            );
        }
    }
}
