namespace Velto;

/// <summary>Pictures that cameras draw into, and their blur.</summary>
public static class TextureUtils
{
    /// <summary>In place; each time a little wider.</summary>
    public static void ApplyBlur(Texture renderTexture, int blurSize, int blurIterations)
    {
        for (var i = 0; i < blurIterations; i++)
            renderTexture.Blur(blurSize + i);
    }

    /// <summary>It belongs to the caller.</summary>
    public static Texture GetRenderTextureTemporary(int width, int height) => Texture.Canvas(width, height);
}
