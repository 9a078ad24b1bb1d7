using System.Globalization;
using System.Text;
using SkiaSharp;

namespace Velto;

/// <summary>One weight of the text face: which glyph a letter is, and how wide.</summary>
public sealed class FontFace
{
    public const float Em = 1000;
    static readonly string[] Files =
    [
        "Mplus1-Medium.otf",
        "Mplus1-Bold.otf",
        "Mplus1-ExtraBold.otf",
        "Mplus1-Black.otf",
        "EBGaramond12-Bold.otf",
    ];
    static readonly Lazy<(SKTypeface Type, Kerning Kerning)>[] Types = Array.ConvertAll(
        Files,
        static file => new Lazy<(SKTypeface, Kerning)>(() => Load(file))
    );

    [ThreadStatic]
    static FontFace?[]? _faces; // the library's fonts belong to one thread

    [ThreadStatic]
    static Dictionary<(SKTypeface Type, bool IsBold), FontFace>? _borrowed;

    [ThreadStatic]
    static Dictionary<(int Rune, bool IsBold), FontFace?>? _lenders;

    readonly SKTypeface _type;
    readonly SKFont _font;
    readonly Kerning _kerning;
    readonly Dictionary<int, (ushort Glyph, float Advance)> _letters = [];

    FontFace(int number, (SKTypeface, Kerning) font)
    {
        Number = number;
        (_type, _kerning) = font;
        _font = new(_type)
        {
            Hinting = SKFontHinting.None,
            LinearMetrics = true,
            Subpixel = true,
        };
    }

    public int Number { get; }

    public static FontFace Of(TextFace face) => At((int)face);

    /// <summary>For the logo and nothing else.</summary>
    public static FontFace Logo => At(4);

    internal static FontFace Emoji => Borrow(OtherFonts.Emoji.Value, isBold: false);

    bool IsBold => _font.Embolden || Number is >= (int)TextFace.Bold and <= (int)TextFace.Black;

    static FontFace At(int number) => (_faces ??= new FontFace?[Files.Length])[number] ??= new(number, Types[number].Value);

    static (SKTypeface, Kerning) Load(string file)
    {
        var type = Open(file);
        return (type, new Kerning(type.TryGetTableData(Kerning.Table, out var table) ? table : []));
    }

    /// <summary>A font that comes with the game.</summary>
    internal static SKTypeface Open(string file)
    {
        using var stream =
            typeof(FontFace).Assembly.GetManifestResourceStream(file)
            ?? throw new FileNotFoundException($"The font {file} isn't built in.");
        return SKTypeface.FromStream(stream) ?? throw new InvalidDataException($"{file} is no font.");
    }

    /// <summary>Knows how the letters of its scripts join. None for a font of the system that it keeps to itself.</summary>
    internal HarfBuzzSharp.Font? Shaper => field ??= OpenShaper();

    HarfBuzzSharp.Font? OpenShaper()
    {
        using var stream = _type.OpenStream(out var index);
        if (stream is null)
            return null;
        var data = SKData.Create(stream);
        using var blob = new HarfBuzzSharp.Blob(data.Data, (int)data.Size, HarfBuzzSharp.MemoryMode.ReadOnly, data.Dispose);
        using var face = new HarfBuzzSharp.Face(blob, index);
        var font = new HarfBuzzSharp.Font(face);
        font.SetScale((int)Em, (int)Em);
        font.SetFunctionsOpenType();
        return font;
    }

    /// <summary>This face when it has the letter, or else another font that has it.</summary>
    public FontFace For(int rune)
    {
        if (Letter(rune).Glyph != 0)
            return this;
        if (!(_lenders ??= []).TryGetValue((rune, IsBold), out var lender))
            _lenders[(rune, IsBold)] = lender = OtherFonts.With(rune) is { } type ? Borrow(type, IsBold) : null;
        return lender ?? this;
    }

    static FontFace Borrow(SKTypeface type, bool isBold)
    {
        isBold &= type != OtherFonts.Emoji.Value; // pictures are as they are
        if ((_borrowed ??= []).TryGetValue((type, isBold), out var face))
            return face;
        face = new(Files.Length + _borrowed.Count, (type, new Kerning([])));
        face._font.Embolden = isBold;
        return _borrowed[(type, isBold)] = face;
    }

    /// <summary>The width is a part of the letters' size.</summary>
    public (ushort Glyph, float Advance) Letter(int rune)
    {
        if (_letters.TryGetValue(rune, out var letter))
            return letter;
        var font = At(Em);
        if (IsUnseen(rune))
            return _letters[rune] = (font.GetGlyph(' '), 0);
        var glyph = font.GetGlyph(rune);
        if (glyph == 0)
            glyph = font.GetGlyph(Plain(rune));
        return _letters[rune] = (glyph, font.GetGlyphWidths([glyph])[0] / Em);
    }

    static int Plain(int wide) =>
        wide switch
        {
            >= '！' and <= '～' => wide - '！' + '!',
            '【' => '[',
            '】' => ']',
            _ => Rune.GetUnicodeCategory(new(wide)) == UnicodeCategory.SpaceSeparator ? ' ' : wide,
        };

    // They steer other letters and have no shape: joiners and marks of direction, and selectors of variants.
    static bool IsUnseen(int rune) =>
        Rune.GetUnicodeCategory(new(rune)) is UnicodeCategory.Format || rune is >= 0xFE00 and <= 0xFE0F or >= 0xE0100 and <= 0xE01EF;

    /// <summary>How much closer two letters stand, as a part of their size; below 0 is closer.</summary>
    public float Between(ushort left, ushort right) => _kerning.Of(left, right) / Em;

    /// <summary>The outlines of a line of text that begins at (0, 0), y down.</summary>
    public SKPath Shape(string text, float size, float gap)
    {
        using var line = new SKPathBuilder();
        var x = 0f;
        var last = (ushort)0;
        foreach (var rune in text.EnumerateRunes())
        {
            var (glyph, advance) = Letter(rune.Value);
            if (x > 0)
                x += gap + Between(last, glyph) * size;
            using var shape = At(size).GetGlyphPath(glyph);
            if (shape is not null)
                line.AddPath(shape, x, 0);
            x += advance * size;
            last = glyph;
        }
        return line.Detach();
    }

    /// <summary>For drawing letters of a size.</summary>
    public SKFont At(float size)
    {
        _font.Size = size;
        return _font;
    }
}
