using System.Runtime.InteropServices;
using System.Text;

namespace Velto;

/// <summary>Finds the place of each letter of a text, in canvas pixels from the upper left corner, y down.</summary>
public sealed class TextLayout
{
    /// <summary>Height of a line, and its baseline below the line's middle, as parts of the letters' size.</summary>
    const float LineHeight = 1.3f,
        Baseline = 0.36f;

    const float Tolerance = 0.5f; // a line that was shrunk to fit may miss by a hair

    /// <summary>No tag makes letters larger.</summary>
    const float LargestSize = 300;

    /// <summary>Stands for a "&lt;" that begins no tag. It is no character, so no text has it by chance.</summary>
    public const char EscapedBracket = '\uFDD0';

    /// <summary>One glyph. As a rule it stands for one sign of the text, which begins at <paramref name="At"/>.</summary>
    public record struct Letter(int At, int Rune, ushort Glyph, FontFace Face, float Size, Color? Color, float X, float Advance)
    {
        /// <summary>Where it is drawn, from its place; y up.</summary>
        public Vector2 Shift { get; init; }

        /// <summary>Readers see one letter together with the one before.</summary>
        public bool IsPart { get; init; }

        /// <summary>What follows it stands at its left.</summary>
        public bool RunsLeft { get; set; }
    }

    readonly record struct Line(int First, int End, float Width, float Size);

    readonly List<Line> _lines = [];
    List<Letter> _letters = [],
        _typed = [];
    bool _isPlain,
        _isToJoin,
        _isToOrder;

    public Vector2 Size { get; private set; }

    /// <summary>A word was longer than a line.</summary>
    public bool CutsWord { get; private set; }
    public ReadOnlySpan<Letter> Letters => CollectionsMarshal.AsSpan(_letters);
    public int LineCount => _lines.Count;

    /// <summary>The letters of a line with its width and its baseline.</summary>
    public ReadOnlySpan<Letter> LineAt(int index, float gap, out float width, out float baseline)
    {
        Order();
        var y = 0f;
        for (var i = 0; i < index; i++)
            y += _lines[i].Size * LineHeight + gap;
        var line = _lines[index];
        width = line.Width;
        baseline = y + line.Size * (LineHeight / 2 + Baseline);
        return Letters[line.First..line.End];
    }

    /// <summary>Where a caret before that place in the text stands: its upper end.</summary>
    public Vector2 CaretAt(int at, float gap)
    {
        Order();
        var letter = _letters.FindIndex(letter => letter.At >= at);
        if (letter < 0)
            letter = _letters.Count;
        var y = 0f;
        var line = 0;
        for (; line < _lines.Count - 1 && letter >= _lines[line + 1].First; line++)
            y += _lines[line].Size * LineHeight + gap;
        var (first, end) = (_lines[line].First, _lines[line].End);
        if (letter > first)
            return new(EdgeOf(letter - 1, isEnd: true), y);
        return new(first < end ? EdgeOf(first, isEnd: false) : 0, y);
    }

    // Where it begins or ends for who reads it.
    float EdgeOf(int letter, bool isEnd)
    {
        var last = letter;
        while (_letters[letter].IsPart)
            letter--;
        while (last + 1 < _letters.Count && _letters[last + 1].IsPart)
            last++;
        return _letters[letter].RunsLeft == isEnd ? _letters[letter].X : _letters[last].X + _letters[last].Advance;
    }

    // Not before the lines have been broken and shortened, which goes by the order in which they are written.
    void Order()
    {
        if (!_isToOrder)
            return;
        _isToOrder = false;
        var letters = CollectionsMarshal.AsSpan(_letters);
        var isRight = false;
        foreach (var line in _lines)
        {
            if (line.First == 0 || letters[line.First - 1].Rune == '\n')
                isRight = _isPlain && RightToLeft.Leads(letters[line.First..]);
            RightToLeft.Order(letters[line.First..line.End], isRight);
        }
    }

    /// <param name="width">Lines are broken at this width; without one only at line ends.</param>
    /// <param name="scale">All letters are made smaller by it.</param>
    public void Arrange(ReadOnlySpan<char> text, bool isPlain, TextStyle style, float width = float.MaxValue, float scale = 1)
    {
        _letters.Clear();
        _lines.Clear();
        CutsWord = false;
        _isToJoin = _isToOrder = false;
        _isPlain = isPlain; // the game's own texts begin at the left, also with a name from the right
        Read(text, isPlain, style, scale);
        if (_isToJoin)
            Join();
        Break(style, width, scale);
        Measure(style, scale);
    }

    void Measure(TextStyle style, float scale)
    {
        var size = new Vector2(0, style.LineGap * scale * Math.Max(0, _lines.Count - 1));
        foreach (var line in _lines)
            size = new(Math.Max(size.X, line.Width), size.Y + line.Size * LineHeight);
        Size = size;
    }

    /// <summary>Ends the only line in "…" so that it fits.</summary>
    public void Shorten(TextStyle style, float width, float scale)
    {
        if (_lines is not [var line] || line.Width <= width + Tolerance || line.End == 0)
            return;
        var last = _letters[line.First];
        var face = last.Face.For('…');
        var (glyph, advance) = face.Letter('…');
        advance *= last.Size;
        var end = line.End;
        while (end > line.First && _letters[end - 1].X + _letters[end - 1].Advance + advance > width)
            end--;
        while (end > line.First && char.IsWhiteSpace((char)_letters[end - 1].Rune))
            end--;
        while (_letters[end].IsPart)
            end--;
        var x = end > line.First ? _letters[end - 1].X + _letters[end - 1].Advance : 0;
        if (end > line.First)
            last = _letters[end - 1];
        _letters.RemoveRange(end, _letters.Count - end);
        _letters.Add(last with { Rune = '…', Face = face, Glyph = glyph, X = x, Advance = advance });
        _lines[0] = line with { End = end + 1, Width = x + advance };
        Measure(style, scale);
    }

    // ---- letters and tags

    void Read(ReadOnlySpan<char> text, bool isPlain, TextStyle style, float scale)
    {
        var face = style.Face;
        var size = style.Size;
        var color = (Color?)null;
        Span<(char Tag, TextFace Face, float Size, Color? Color)> open = stackalloc (char, TextFace, float, Color?)[8];
        var depth = 0;
        for (var i = 0; i < text.Length; )
        {
            if (!isPlain && text[i] == '<' && Tag(text, i, out var kind, out var end))
            {
                var value = text[(i + 1)..end];
                if (value[0] == '/')
                {
                    if (depth > 0 && open[depth - 1].Tag == kind)
                    {
                        depth--;
                        (_, face, size, color) = open[depth];
                        i = end + 1;
                        continue;
                    }
                }
                else if (depth < open.Length && Apply(kind, value, ref face, ref size, ref color, out var before))
                {
                    open[depth++] = (kind, before.Face, before.Size, before.Color);
                    i = end + 1;
                    continue;
                }
            }
            var at = i;
            Rune.DecodeFromUtf16(text[i..], out var rune, out var length);
            i += Math.Max(1, length);
            if (rune.Value != '\n' && Rune.IsControl(rune))
                continue;
            if (rune.Value == EscapedBracket)
                rune = new('<');
            var joins = Joining.Joins(rune.Value);
            _isToJoin |= joins;
            _isToOrder |= joins && RightToLeft.Has(rune.Value);
            var font = rune.Value == '\n' ? FontFace.Of(face) : FontOf(rune.Value, joins, FontFace.Of(face));
            var (glyph, advance) = rune.Value == '\n' ? default : font.Letter(rune.Value);
            _letters.Add(new(at, rune.Value, glyph, font, size * scale, color, 0, advance * size * scale));
        }
    }

    // Only letters of one font can join.
    FontFace FontOf(int rune, bool joins, FontFace own)
    {
        if (_letters.Count == 0)
            return own.For(rune);
        ref var last = ref CollectionsMarshal.AsSpan(_letters)[^1];
        if (Joining.MakesEmoji(rune) && FontFace.Emoji.Letter(last.Rune) is { Glyph: not 0 } emoji)
            last = last with { Face = FontFace.Emoji, Glyph = emoji.Glyph, Advance = emoji.Advance * last.Size };
        return (joins || last.Rune == Joining.Joiner) && last.Face.Letter(rune).Glyph != 0 ? last.Face : own.For(rune);
    }

    void Join()
    {
        (_letters, _typed) = (_typed, _letters);
        _letters.Clear();
        var typed = CollectionsMarshal.AsSpan(_typed);
        for (var first = 0; first < typed.Length; )
        {
            var joins = Joining.Joins(typed[first].Rune);
            var end = first + 1;
            for (; end < typed.Length && Joining.IsOneWord(typed[end - 1], typed[end]); end++)
                joins |= Joining.Joins(typed[end].Rune);
            if (joins)
                Joining.Join(typed[first..end], _letters);
            else
                _letters.AddRange(typed[first..end]);
            first = end;
        }
    }

    static bool Tag(ReadOnlySpan<char> text, int at, out char kind, out int end)
    {
        end = text[at..].IndexOf('>') is >= 0 and var found ? at + found : -1;
        kind = default;
        if (end < 0)
            return false;
        var name = text[(at + 1)..end];
        if (name.StartsWith("/"))
            name = name[1..];
        kind =
            name is "b" ? 'b'
            : name is "color" || name.StartsWith("color=") ? 'c'
            : name is "size" || name.StartsWith("size=") ? 's'
            : default;
        return kind != default;
    }

    static bool Apply(
        char kind,
        ReadOnlySpan<char> tag,
        ref TextFace face,
        ref float size,
        ref Color? color,
        out (TextFace Face, float Size, Color? Color) before
    )
    {
        before = (face, size, color);
        var value = tag[(tag.IndexOf('=') + 1)..].Trim('"');
        switch (kind)
        {
            case 'b':
                face = face switch
                {
                    TextFace.Medium => TextFace.Bold,
                    TextFace.Bold => TextFace.Heavy,
                    _ => TextFace.Black,
                };
                return true;
            case 's':
                if (!float.TryParse(value, System.Globalization.CultureInfo.InvariantCulture, out var wanted) || wanted is not > 0)
                    return false;
                size = Math.Min(wanted, LargestSize);
                return true;
            default:
                if (value.Length is not (7 or 9) || value[0] != '#')
                    return false;
                foreach (var digit in value[1..])
                    if (!char.IsAsciiHexDigit(digit))
                        return false;
                color = Velto.Color.Parse(value.ToString());
                return true;
        }
    }

    // ---- lines

    void Break(TextStyle style, float width, float scale)
    {
        var letters = CollectionsMarshal.AsSpan(_letters);
        var first = 0;
        var last = -1; // where the line may end
        var x = 0f;
        var gap = style.LetterGap * scale;
        for (var i = 0; i < letters.Length; i++)
        {
            ref var letter = ref letters[i];
            if (letter.Rune == '\n')
            {
                End(first, i, i + 1);
                continue;
            }
            if (i > first && !letter.IsPart)
            {
                var left = letters[i - 1];
                x += gap;
                if (ReferenceEquals(left.Face, letter.Face) && left.Size == letter.Size)
                    x += letter.Face.Between(left.Glyph, letter.Glyph) * letter.Size;
                if (MayPart(left.Rune, letter.Rune))
                    last = i;
            }
            letter.X = x;
            x += letter.Advance;
            if (x <= width + 0.01f || letter.Rune is ' ' or '\u3000')
                continue;
            var end = i;
            while (letters[end].IsPart)
                end--;
            if (end == first)
                continue;
            CutsWord |= last <= first;
            if (last > first)
                end = last;
            End(first, end, end);
            i = end - 1;
        }
        End(first, letters.Length, letters.Length);

        void End(int from, int to, int next)
        {
            var letters = CollectionsMarshal.AsSpan(_letters);
            var shown = to;
            while (shown > from && letters[shown - 1].Rune is ' ' or '\u3000' && width < float.MaxValue)
                shown--;
            var size = 0f;
            for (var i = from; i < shown; i++)
                size = Math.Max(size, letters[i].Size);
            if (size == 0)
                size = style.Size * scale;
            _lines.Add(new(from, shown, shown > from ? letters[shown - 1].X + letters[shown - 1].Advance : 0, size));
            first = next;
            last = -1;
            x = 0;
        }
    }

    // Between words. Where none are written, as in Japanese or Thai, between all letters but those that don't begin or end a line.
    static bool MayPart(int left, int right)
    {
        if (left is ' ' or '\u3000' or '-')
            return right != ' ';
        if (!HasNoBlanks(left) && !HasNoBlanks(right))
            return false;
        return !"、。，．・：；？！）」』】〕〉》ーぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ々…!?),.:;％%ะาำๅๆฯ".Contains((char)right)
            && !"（「『【〔〈《(￥เแโใไ".Contains((char)left)
            && right != ' ';
    }

    // Thai, Lao, Burmese and Khmer, then Chinese and Japanese.
    static bool HasNoBlanks(int rune) =>
        rune
            is >= 0xE00
                and < 0xF00
                or >= 0x1000
                and < 0x10A0
                or >= 0x1780
                and < 0x1800
                or >= 0x2E80
                and < 0xA000
                or >= 0xF900
                and < 0xFB00
                or >= 0xFF00
                and < 0xFFF0
                or >= 0x20000
                and < 0x30000;
}
