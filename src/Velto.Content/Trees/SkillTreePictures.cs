using SkiaSharp;

namespace Velto.Content;

/// <summary>The sky and the crystals around a skill tree, and the trees themselves, which grow around the places of their nodes.</summary>
static class SkillTreePictures
{
    const int SKY = 1024,
        GEM = 256;

    public static IEnumerable<ContentItem> All() =>
        [
            Picture(SkillTreeViewManager.BG_TEXTURE, Sky),
            Picture(SkillTreeViewManager.CRYSTAL_TEXTURE, Gem),
            .. SkillTreeNodePositionData.All.Select(static shape =>
                Picture(shape.name, () => new PaintedTree(shape).Paint()) with
                {
                    Data = string.Join(' ', shape.nodePositions),
                }
            ),
        ];

    static ContentItem Picture(string id, Func<SKBitmap> paint) =>
        new(
            id,
            ["Trees", "Pictures"],
            () =>
            {
                using var picture = paint();
                return new BundleWriter().Texture(id, picture.Webp()).ToArray();
            }
        );

    // Grey and dark: the game gives it a colour, and up to eight times the light.
    static SKBitmap Sky()
    {
        var sky = new SKBitmap(new SKImageInfo(SKY, SKY, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(sky);
        canvas.Clear(SKColors.Black);
        Clouds(canvas, 0.004f, 6, 3.6f, -1.4f, SKBlendMode.Src);
        Clouds(canvas, 0.0016f, 3, 3f, -1f, SKBlendMode.Multiply);
        canvas.Glow(new SKColor(255, 255, 255, 26), SKY * 0.5f, SKY * 0.45f, SKY * 0.2f, SKY * 0.24f);
        var chance = new Chance(11);
        for (var i = 0; i < 900; i++)
        {
            var bright = chance.Next();
            canvas.Dot(
                SKColors.White.WithAlpha((byte)(40 + 150 * bright * bright)),
                chance.Next() * SKY,
                chance.Next() * SKY,
                0.4f + 0.7f * bright * bright
            );
        }
        return sky;
    }

    static void Clouds(SKCanvas canvas, float grain, int octaves, float contrast, float floor, SKBlendMode how)
    {
        float[] grey = [contrast, 0, 0, 0, floor, contrast, 0, 0, 0, floor, contrast, 0, 0, 0, floor, 0, 0, 0, 0, 1];
        using var noise = SKShader.CreatePerlinNoiseFractalNoise(grain, grain, octaves, 4);
        using var filter = SKColorFilter.CreateColorMatrix(grey);
        using var paint = new SKPaint
        {
            Shader = noise,
            ColorFilter = filter,
            BlendMode = how,
        };
        canvas.DrawRect(0, 0, SKY, SKY, paint);
    }

    static SKBitmap Gem()
    {
        var gem = new SKBitmap(new SKImageInfo(GEM, GEM, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(gem);
        canvas.Clear(SKColors.Transparent);
        using var body = Ink.Fade(
            new(0, 0),
            new(0, GEM),
            (0, Ink.Of(0xFFFFFF, 235)),
            (0.35f, Ink.Of(0x9FB4C8, 205)),
            (0.62f, Ink.Of(0xF4FBFF, 235)),
            (1, Ink.Of(0x50667A, 190))
        );
        canvas.DrawRect(0, 0, GEM, GEM, body);
        canvas.Line(
            SKColors.White.WithAlpha(150),
            9,
            $"M{GEM * 0.2f},{GEM} L{GEM * 0.55f},0 M{GEM * 0.62f},{GEM} L{GEM * 0.8f},{GEM * 0.3f}"
        );
        canvas.Line(SKColors.White, 7, $"M0,{GEM * 0.6f} H{GEM}");
        return gem;
    }
}
