using System.Text.RegularExpressions;

namespace Velto.Desktop;

/// <summary>Finds pictures and texts that no player should see, be it for a single frame.</summary>
/// <remarks>
/// Made to be stretched are shapes that code draws, pictures with borders, patterns that scroll, what cameras have drawn, and all in a world with depth.
/// </remarks>
/// <param name="tell">Hears of each as often as it is there.</param>
sealed partial class PictureWatch(Action<string> tell)
{
    const float Faintest = 0.05f,
        Opaque = 0.99f,
        MostStretched = 1.08f;

    readonly HashSet<Image> _stretched = [];
    HashSet<Image> _blank = []; // in the last frame

    /// <summary>After each frame.</summary>
    public void Look(Engine engine)
    {
        HashSet<Image> blank = [];
        foreach (var (graphic, _, alpha, inSpace) in Sight.Of(engine).Everything)
        {
            if (alpha < Faintest)
                continue;
            if (graphic is Label { Plain: false } label && RawText.IsMatch(label.Text))
                tell($"'{label.Text}' isn't made for reading: {label.Object}");
            if (graphic is not Image image)
                continue;
            if (image.Sprite is not { } sprite)
            {
                if (alpha > Opaque && IsWholeScreen(image.Object))
                    blank.Clear(); // it covers them
                blank.Add(image);
            }
            else if (sprite.IsDestroyed || sprite.Texture.IsDestroyed || IsStandIn(image, sprite))
                tell($"a picture is missing: {image.Object}");
            // A layout may need a frame to settle.
            else if (!inSpace && IsStretched(image, sprite) && !_stretched.Add(image))
                tell($"'{sprite.Texture.Name}' of {sprite.Size} is stretched to {image.Object.Size}: {image.Object}");
        }
        foreach (var image in _blank)
            if (image is { IsDestroyed: false, Sprite: { } late })
                tell($"a plain rectangle was there before '{late.Texture.Name}': {image.Object}");
        _blank = blank;
    }

    // The empty one waits for the player's choice.
    static bool IsStandIn(Image image, Sprite sprite) => sprite.Name.StartsWith("missing") && image.Object.Name != "_emptyImage";

    static bool IsWholeScreen(SceneObject at) => at.Size.X >= Screen.Size.X && at.Size.Y >= Screen.Size.Y;

    static bool IsStretched(Image image, Sprite sprite)
    {
        if (sprite.Texture is { Width: 0 } or { IsCanvas: true } || image.Sliced && sprite.Border != default || image.Scroll != default)
            return false;
        var (width, height) = (image.Object.Size.X * sprite.Size.Y, image.Object.Size.Y * sprite.Size.X);
        return MathF.Max(width, height) > MathF.Min(width, height) * MostStretched;
    }

    [GeneratedRegex(@"^[A-Z][A-Z0-9]*(_[A-Z0-9]+)+$|\{\d")]
    private static partial Regex RawText { get; }
}
