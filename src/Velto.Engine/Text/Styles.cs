using System.Collections.Concurrent;
using System.Globalization;

namespace Velto;

/// <summary>The names for colours and text styles that layouts and code share. They stand in <c>Styles.txt</c> beside this file.</summary>
public static class Styles
{
    static readonly ConcurrentDictionary<string, TextStyle> Texts = [];
    static readonly ConcurrentDictionary<string, Color> Colors = [];

    static Styles()
    {
        using var stream = typeof(Styles).Assembly.GetManifestResourceStream("Styles.txt")!;
        Read(new StreamReader(stream).ReadToEnd(), "Styles.txt");
    }

    public static readonly TextStyle Body = new();

    public static Color Color(string name) =>
        Colors.TryGetValue(name, out var color)
            ? color
            : throw new ArgumentException($"No colour '{name}' in the style file{Near(name, Colors.Keys)}.");

    public static TextStyle Text(string name)
    {
        if (Texts.TryGetValue(name, out var style))
            return style;
        var letters = name.TrimEnd("0123456789".ToCharArray());
        if (letters.Length == name.Length || !Enum.TryParse<TextFace>(letters, true, out var face))
            throw new ArgumentException($"No text style '{name}' in the style file{Near(name, Texts.Keys)}.");
        return Texts[name] = new() { Face = face, Size = float.Parse(name[letters.Length..], CultureInfo.InvariantCulture) };
    }

    static string Near(string name, IEnumerable<string> known) =>
        LayoutText.Nearest(name, known) is { } nearest ? $"; nearest: '{nearest}'" : "";

    /// <summary>Adds names, or changes what they mean for everything that is built from now on.</summary>
    public static void Read(string text, string file)
    {
        var number = 0;
        foreach (var line in text.Split('\n'))
        {
            number++;
            var words = line.Split((char[])[' ', '\t', '\r'], StringSplitOptions.RemoveEmptyEntries);
            if (words.Length == 0 || words[0][0] == '#')
                continue;
            try
            {
                if (words is ["color", var name, var hex])
                    Colors[name] = Velto.Color.Parse(hex);
                else if (words is ["text", var key, var face, var size, .. var rest])
                    Texts[key] = Of(face, size, rest);
                else
                    throw new FormatException(
                        "'color name RRGGBB' or 'text name face size [outline=...] [edge=...] [gap=...] [lines=...]'"
                    );
            }
            catch (Exception e) when (e is FormatException or ArgumentException)
            {
                throw new FormatException($"{file}({number}): error: {e.Message}");
            }
        }
    }

    static TextStyle Of(string face, string size, string[] rest)
    {
        var style = new TextStyle { Face = Enum.Parse<TextFace>(face, true), Size = Number(size) };
        foreach (var word in rest)
            style = word.Split('=') switch
            {
                ["outline", var width] => style with { Outline = Number(width) },
                ["edge", var color] => style with
                {
                    OutlineColor = Colors.TryGetValue(color, out var known) ? known : Velto.Color.Parse(color),
                },
                ["gap", var gap] => style with { LetterGap = Number(gap) },
                ["lines", var gap] => style with { LineGap = Number(gap) },
                _ => throw new FormatException($"'{word}' is not known"),
            };
        return style;
    }

    static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}

public static class NamedColors
{
    extension(Color)
    {
        /// <summary>A colour of the style file, such as "accent".</summary>
        public static Color Named(string name) => Styles.Color(name);
    }
}
