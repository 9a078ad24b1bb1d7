namespace Velto;

/// <summary>The six ways in which UI graphics are coloured in. They share one shader, so they don't break a batch.</summary>
public readonly record struct Look
{
    internal enum Kind
    {
        Plain,
        Grey,
        Glow,
        Masked,
        Duotone,
        Lit,
    }

    internal Kind How { get; private init; }
    internal Texture? MaskTexture { get; private init; }
    internal Color Dark { get; private init; }

    public static Look Plain => default;
    public static Look Grey => new() { How = Kind.Grey };

    /// <summary>Adds light to what lies behind.</summary>
    public static Look Glow => new() { How = Kind.Glow };

    /// <summary>The graphic's colour is added to the sprite's: black shows it as drawn, white as a white shape. Alpha fades it as ever.</summary>
    public static Look Lit => new() { How = Kind.Lit };

    /// <summary>Shown only where the mask's alpha allows it.</summary>
    public static Look Masked(Texture mask) => new() { How = Kind.Masked, MaskTexture = mask };

    /// <summary>White parts take the graphic's colour, black parts this one.</summary>
    public static Look Duotone(Color dark) => new() { How = Kind.Duotone, Dark = dark };
}
