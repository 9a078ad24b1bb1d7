using SkiaSharp;

namespace Velto.Content;

using static Grain;
using static Numbers;

/// <summary>A ground seen from above, as a function of the place: flat tones with hard uneven borders, as a brush would leave them.</summary>
abstract class GroundPainter
{
    public const float NEAR = 9, FAR = 30;

    // Less than anybody sees.
    const float ALIKE = 0.0002f;

    public abstract Vector3 At(Vector2 p);

    /// <summary>A square of that many metres to each side, four samples a pixel where a border runs through it.</summary>
    public byte[] Paint(int size, float half)
    {
        using var picture = new SKBitmap(new SKImageInfo(size, size, SKColorType.Rgba8888, SKAlphaType.Opaque));
        var row = picture.RowBytes;
        var start = picture.GetPixels();
        Parallel.For(0, size, y =>
        {
            for (var x = 0; x < size; x++)
            {
                Vector3 first = Sample(x + 0.25f, y + 0.25f), last = Sample(x + 0.75f, y + 0.75f);
                var color = (first + last) / 2;
                if (Vector3.DistanceSquared(first, last) > ALIKE) color = (color + (Sample(x + 0.75f, y + 0.25f) + Sample(x + 0.25f, y + 0.75f)) / 2) / 2;
                unsafe { *(uint*)(start + y * row + x * 4) = MeshVertex.Unsigned(new(color, 1)); }
            }
        });
        return picture.Webp(88);

        Vector3 Sample(float x, float y) => At(new Vector2(x, y) / size * 2 * half - new Vector2(half));
    }

    public static float Step(float at, float x) => Smooth(at - 0.003f, at + 0.003f, x);

    protected static Vector3 Grass(Vector2 p, Vector3 dark, Vector3 middle, Vector3 light)
    {
        var n = Cloudy(p * 0.42f + new Vector2(3));
        var color = Mix(dark, middle, Step(0.44f, n + 0.05f * Soft(p * 5)));
        return Mix(color, light, Step(0.62f, n + 0.06f * Soft(p * 4 + new Vector2(8)))) * (0.965f + 0.07f * Soft(p * 2.3f));
    }

    /// <summary>Tufts of three strokes each, some light and some dark.</summary>
    protected static Vector3 Tufts(Vector2 p, Vector3 color, Vector3 light, Vector3 dark, float dense)
    {
        for (var layer = 0; layer < 2; layer++)
        {
            var size = layer == 0 ? 0.46f : 0.31f;
            var u = p / size + new Vector2(layer * 17.3f);
            var cell = Floor(u);
            var chance = Cell(cell + new Vector2(5.5f));
            if (chance >= dense) continue;
            var f = (Fract(u) - new Vector2(0.5f) - (Cell2(cell) - new Vector2(0.5f)) * 0.5f) * size;
            var y = f.Y + 0.05f;
            if (y is < -0.10f or > 0) continue;
            var lean = (chance / dense - 0.5f) * 0.6f;
            for (var blade = -1; blade <= 1; blade++)
            {
                var x = f.X - blade * 0.022f + y * (blade * 0.42f + lean * 0.5f);
                if (MathF.Abs(x) < 0.011f * (1 + y / 0.10f)) return Mix(color, chance / dense > 0.5f ? light : dark, 0.75f);
            }
        }
        return color;
    }

    /// <summary>A stone slab in one of four tones, with a lighter chamfer on one side and a darker one on the other.</summary>
    /// <param name="edge">Distance to the joint.</param>
    /// <param name="side">From its middle.</param>
    public static Vector3 Slab(Vector2 p, Vector2 id, float edge, Vector2 side, Vector3 light, Vector3 dark, Vector3 joint, float gap)
    {
        var color = Mix(light, dark, MathF.Floor(Cell(id + new Vector2(3.3f)) * 4) / 3) * (1 + 0.05f * side.Y + 0.03f * side.X);
        var worn = edge + (Soft(p * 7) - 0.5f) * 0.035f;
        color += new Vector3(Step(gap, worn) * (1 - Step(gap + 0.035f, worn)) * (side.X + side.Y > 0 ? 0.075f : -0.075f));
        color = Mix(color, color * 0.93f, Step(0.72f, Cloudy(p * 1.7f + id)));
        return Mix(joint, color, Step(gap, worn));
    }

    /// <summary>Above 0 inside a star with that many tips.</summary>
    public static float Star(Vector2 p, int tips, float reach, float waist)
    {
        var part = Whole / tips;
        var angle = MathF.Atan2(p.X, p.Y) + part / 2;
        angle = MathF.Abs(angle - MathF.Floor(angle / part) * part - part / 2);
        var q = p.Length() * new Vector2(Sin(angle), Cos(angle));
        Vector2 tip = new(0, reach), edge = waist * new Vector2(Sin(part / 2), Cos(part / 2)) - tip;
        return -(edge.X * (q.Y - tip.Y) - edge.Y * (q.X - tip.X)) / edge.Length();
    }
}
