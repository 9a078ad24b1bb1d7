namespace Velto;

/// <summary>A part of a texture, with the borders that stay unstretched. A texture serves as a sprite of its whole.</summary>
/// <remarks>The shapes of the design system have names, <c>Sprite.Named("btn_orange")</c>: they are drawn when they are first shown, in the pixels of the window.</remarks>
public sealed class Sprite : Asset
{
    public required Texture Texture { get; init; }

    /// <summary>In the texture's pixels, from its lower left corner.</summary>
    public Rect Area { get; init; }

    /// <summary>In canvas pixels.</summary>
    public Edges Border { get; init; }

    /// <summary>In canvas pixels.</summary>
    public Vector2 Size { get; init; }

    /// <summary>How code draws it; then the texture stays empty.</summary>
    internal Drawing? Drawing { get; init; }

    /// <summary>A shape of the design system; an unknown name is an error that lists the nearest ones.</summary>
    public static Sprite Named(string name) => Drawings.Find(name);

    /// <summary>The same, or none.</summary>
    public static Sprite? Known(string name) => Drawings.FindOrNone(name);

    public static implicit operator Sprite?(Texture? texture) => texture.Live?.Whole;

    // Shared by everything that shows it, for the whole run.
    public override void Destroy()
    {
        if (Drawing is null)
            base.Destroy();
    }
}
