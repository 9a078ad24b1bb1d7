namespace Velto;

/// <summary>The four weights of the one text face.</summary>
public enum TextFace
{
    Medium,
    Bold,
    Heavy,
    Black,
}

/// <summary>How texts look. Named styles come from the style file; change one with <c>with</c>.</summary>
public sealed record TextStyle
{
    public TextFace Face { get; init; } = TextFace.Medium;
    public float Size { get; init; } = 36;

    /// <summary>Added between letters, in canvas pixels.</summary>
    public float LetterGap { get; init; }
    public float LineGap { get; init; }
    public Color OutlineColor { get; init; } = Color.Bytes(6, 24, 33);

    /// <summary>Part of the letters' size; 0 is none. It lies behind the letters, so half of it shows.</summary>
    public float Outline { get; init; }

    /// <summary>From the style file, or a face with a size such as "heavy42".</summary>
    public static TextStyle Named(string name) => Styles.Text(name);
}
