namespace Velto;

/// <summary>The five ways in which UI graphics are coloured in. They share one shader, so they don't break a batch.</summary>
public readonly record struct Look
{
    internal enum Kind
    {
        Plain,
        Grey,
        Glow,
        Masked,
        Duotone,
    }

    internal Kind How { get; private init; }
    internal Texture? MaskTexture { get; private init; }
    internal Color Dark { get; private init; }

    public static Look Plain => default;
    public static Look Grey => new() { How = Kind.Grey };

    /// <summary>Adds light to what lies behind.</summary>
    public static Look Glow => new() { How = Kind.Glow };

    /// <summary>Shown only where the mask's alpha allows it.</summary>
    public static Look Masked(Texture mask) => new() { How = Kind.Masked, MaskTexture = mask };

    /// <summary>White parts take the graphic's colour, black parts this one.</summary>
    public static Look Duotone(Color dark) => new() { How = Kind.Duotone, Dark = dark };
}
