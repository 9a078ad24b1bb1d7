namespace Velto;

/// <summary>A floating text that is put together from one picture for each of its signs.</summary>
public class InGameEffectTextBase : InGamePoolableObject
{
    protected readonly List<InGameEffectCharImage> _charImages = [];

    [Scene]
    protected SceneObject _textContainer;

    public float Kerning { get; set; }

    public virtual InGameEffectCharImage CreateImage(string str) =>
        Keep(new SceneObject($"num_{str}", _textContainer).Add<InGameEffectCharImage>());

    /// <param name="align">On which side of its place the text lies.</param>
    public void ResolveAlign(Alignment align, float scale)
    {
        _textContainer.Pivot = align switch
        {
            Alignment.Left => new(1, 0.5f),
            Alignment.Centre => new(0.5f),
            Alignment.Right => new(0, 0.5f),
            _ => _textContainer.Pivot,
        };
        _textContainer.Offset = default;
    }

    /// <returns>The width of the line.</returns>
    public float Align()
    {
        var width = 0f;
        foreach (var image in _charImages)
        {
            if (!image.Img.Enabled)
                continue;
            image.Object.Offset = new(width + image.Object.Size.X / 2, 0);
            width += image.Object.Size.X + Kerning;
        }
        return width == 0 ? 0 : width + Kerning / 2;
    }

    protected InGameEffectCharImage Keep(InGameEffectCharImage image)
    {
        image.Object.Anchor = Anchor.Left;
        _charImages.Add(image);
        return image;
    }
}
