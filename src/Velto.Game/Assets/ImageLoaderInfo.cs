namespace Velto;

/// <summary>A loaded picture with its mask, when it has one.</summary>
public sealed class ImageLoaderInfo(Texture? mainImage, Texture? alphaImage)
{
    public readonly Texture? MainImage = mainImage,
        AlphaImage = alphaImage;
}
