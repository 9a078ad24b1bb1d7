using System.Globalization;
using SkiaSharp;

namespace Velto;

/// <summary>Finds a font for a letter that the game's face lacks: players write in all scripts, and in emoji.</summary>
static class OtherFonts
{
    // Comes along: systems have coloured ones, which are pictures, and letters are drawn from outlines.
    public static readonly Lazy<SKTypeface> Emoji = new(static () => FontFace.Open("NotoEmoji-Medium.ttf"));

    static readonly string[] Folders =
    [
        "/usr/share/fonts",
        "/usr/local/share/fonts",
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData), "fonts"),
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.UserProfile), ".fonts"),
    ];

    // Linux can't be asked for a letter, so its files are tried: first those without serifs, and of each family the regular one.
    static readonly Lazy<SKTypeface[]> Installed = new(static () =>
        [
            .. Folders
                .Where(Directory.Exists)
                .SelectMany(static folder => Directory.EnumerateFiles(folder, "*", new EnumerationOptions { RecurseSubdirectories = true }))
                .Where(static file => Path.GetExtension(file) is ".ttf" or ".otf" or ".ttc")
                .OrderBy(static file => (!file.Contains("Sans"), Path.GetFileName(file).Replace("-Regular", "").Length, file))
                .Select(static file => SKTypeface.FromFile(file))
                .OfType<SKTypeface>(),
        ]
    );

    /// <summary>None when no font has an outline for it.</summary>
    public static SKTypeface? With(int rune) =>
        Draws(Emoji.Value, rune) ? Emoji.Value
        // No language has these, and to look through all fonts takes time.
        : CharUnicodeInfo.GetUnicodeCategory(rune) is UnicodeCategory.OtherNotAssigned or UnicodeCategory.PrivateUse ? null
        : SKFontManager.Default.MatchCharacter(rune) is { } named && Draws(named, rune) ? named
        : Array.Find(Installed.Value, type => Draws(type, rune));

    static bool Draws(SKTypeface type, int rune)
    {
        using var font = new SKFont(type);
        var glyph = font.GetGlyph(rune);
        using var outline = glyph == 0 ? null : font.GetGlyphPath(glyph);
        return outline is { IsEmpty: false };
    }
}
