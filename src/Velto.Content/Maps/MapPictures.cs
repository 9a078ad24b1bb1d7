using SkiaSharp;

namespace Velto.Content;

/// <summary>The land of each map and the towns on it, seen from above at a slant and without a ground: the game lays them over its sea.</summary>
static class MapPictures
{
    /// <summary>How much of a metre is left in the picture: along the ground away from the viewer, and upwards.</summary>
    public const float SLANT = 0.8f,
        LEAN = 0.72f;

    const int TILES = 2,
        SIZE = TILES * Studio.SIZE,
        ICON = 384,
        STRIPS = 4;
    static readonly string[] From = ["Maps", "Geometry", "Stages/Scenery"];
    static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    static readonly Air Daylight = new()
    {
        Top = Vector3.One,
        Middle = Paint.Of(0x6FB9EA),
        Horizon = Vector3.One,
        Below = Vector3.One,
        Haze = Vector3.One,
        Shade = Paint.Of(0xA9ABDC),
        Depth = (1, 2, 0),
    };

    public static IEnumerable<ContentItem> All() =>
        [
            .. Atlas.Worlds.Concat(Atlas.Regions).Select(static chart => Picture($"{chart.Id}_map", () => Draw(chart), STRIPS)),
            .. Atlas
                .Regions.SelectMany(static chart => chart.Places)
                .Select(static place => Picture($"city_{place.Id}_icon", () => Icon(place.Town), 1)),
        ];

    /// <summary>Where a place of the picture lies in the scenery, whose viewer stands at +z.</summary>
    public static Vector2 Ground(Vector2 metres) => new(metres.X, -metres.Y / SLANT);

    static ContentItem Picture(string id, Func<SKBitmap> draw, int strips) =>
        new(
            id,
            From,
            () =>
            {
                using var picture = draw();
                return new BundleWriter().Texture(id, picture.WebpStrips(strips)).ToArray();
            }
        )
        {
            IsPicture = true,
        };

    // Towns are in the land as well, exactly under their icons, which the game hides while its camera flies.
    static SKBitmap Draw(Chart chart)
    {
        var scenery = new Scenery(17, Daylight);
        new Landscaper(scenery, chart).Build();
        var model = Flattened(scenery);
        var tile = chart.Side / TILES;
        var pixels = SIZE / chart.Side;
        var picture = Empty(SIZE);
        using var canvas = new SKCanvas(picture);
        using var onTheSea = SKImageFilter.CreateDropShadow(
            pixels * -0.5f,
            pixels * 1.3f,
            pixels * 0.3f,
            pixels * 0.3f,
            new SKColor(0x0E, 0x4C, 0x8C, 80)
        );
        using var shadowed = new SKPaint { ImageFilter = onTheSea };
        canvas.SaveLayer(shadowed);
        for (var i = 0; i < TILES * TILES; i++)
        {
            var column = i % TILES;
            var row = i / TILES;
            using var part = Take(model, tile, new Vector2(column + 0.5f - TILES / 2f, TILES / 2f - row - 0.5f) * tile);
            canvas.DrawBitmap(part, column * Studio.SIZE, row * Studio.SIZE, SKSamplingOptions.Default);
        }
        canvas.Restore();
        foreach (var place in chart.Places)
        {
            var at = chart.MetresOf(place) * pixels;
            var side = place.Town.Side * pixels;
            Put(canvas, place.Town, SKRect.Create(SIZE / 2f + at.X - side / 2, SIZE / 2f - at.Y - side / 2, side, side));
        }
        return picture;
    }

    static SKBitmap Icon(Town town)
    {
        var picture = Empty(ICON);
        using var canvas = new SKCanvas(picture);
        Put(canvas, town, SKRect.Create(ICON, ICON));
        return picture;
    }

    static void Put(SKCanvas canvas, Town town, SKRect where)
    {
        var scenery = new Scenery(5, Daylight);
        town.Build(new(scenery));
        using var picture = Take(Flattened(scenery), town.Side, new(0, town.Rise));
        using var image = SKImage.FromBitmap(picture);
        canvas.DrawImage(image, where, Smooth);
    }

    static SKBitmap Empty(int side)
    {
        var picture = new SKBitmap(new SKImageInfo(side, side, SKColorType.Rgba8888, SKAlphaType.Premul));
        picture.Erase(SKColors.Transparent);
        return picture;
    }

    // Only the points are turned to face the studio's camera: the light still falls as it does on upright things.
    static byte[] Flattened(Scenery scenery)
    {
        foreach (var mesh in (PaintedMesh[])[scenery.Things, scenery.Clouds, scenery.Shadows])
            mesh.Reshape(static (p, _) => new(-p.X, p.Y * LEAN - p.Z * SLANT, -p.Z * LEAN - p.Y * SLANT));
        var airy = scenery
            .Airy(scenery.Clouds.Build("clouds"), scenery.Shadows.Build("shadows"))
            .Where(static part => part.Name != "sky_round");
        return scenery.Bundle("map", [Scenery.Opaque("land", scenery.Things), .. airy]);
    }

    static SKBitmap Take(byte[] model, float side, Vector2 middle) =>
        Studio.Take(set => Studio.Open(model).Get<Template>()!.Create(set), side, middle);
}
