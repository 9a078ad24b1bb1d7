using SkiaSharp;

namespace Velto.Content;

using static Ink;
using static Numbers;

/// <summary>Hair made of tapered locks over a cap. Places on the head are given by degrees: around (0 in front, 90 left) and up.</summary>
/// <remarks>Roots lie inside the cap: an open end above it would show as a black jagged rim.</remarks>
sealed class Hair(Figure figure, uint chance = 7)
{
    static readonly Vector3 Middle = new(0, 0.146f, -0.015f), Radius = new(0.141f, 0.157f, 0.139f);

    // Cross-section of a lock: a lens with sharp sides.
    static readonly float[] Wide = [-1, -0.55f, 0, 0.55f, 1, 0.5f, 0, -0.5f, -1], Thick = [0, 0.72f, 1, 0.72f, 0, -0.3f, -0.4f, -0.3f, 0];

    // Where locks cut into each other, their outlines would come through as dots.
    const float OUTLINE_BEHIND = -0.12f;

    static readonly Table TailCore = Table.Of(0, 0.55f, 0.1f, 0.62f, 0.3f, 1, 0.6f, 0.8f, 0.85f, 0.02f, 1, 0.02f);

    uint _chance = chance;

    /// <summary>How one lock grows: width and thickness, steps, width at the root, where it is widest, and how it runs out.</summary>
    public readonly record struct Shape(float Width, float Thick, int Steps = 10, float Root = 0.55f, float Widest = 0.35f, float Soft = 0.55f, float Curve = 1, float Tip = 0, float Sharp = 1.45f);

    public Weighing WithBack => figure.Bones.Chain(0.07f, "Skl_Head", "Skl_Hair1", "Skl_Hair2", "Skl_Hair3");
    public Weighing WithTail(int side) => figure.Bones.Chain(0.06f, "Skl_Head", $"Skl_Hair{Figure.Letter(side)}1", $"Skl_Hair{Figure.Letter(side)}2");

    /// <summary>A place over the scalp, in the head's measures; distance 1 is the hair's own surface.</summary>
    public static Vector3 On(float around, float up, float distance = 1)
    {
        var (sinA, cosA) = MathF.SinCos(Radians(around));
        var (sinU, cosU) = MathF.SinCos(Radians(up));
        return Middle + new Vector3(sinA * cosU, sinU, cosA * cosU) * Radius * distance;
    }

    float Chance(float spread)
    {
        _chance = _chance * 1103515245 + 12345 & 0x7fffffff;
        return ((_chance >> 8 & 0xffff) / 65535f - 0.5f) * spread;
    }

    // Half of the light is that of a round head: all of it would look like a helmet, none of it like straw.
    (Func<Vector3, Vector3>, float) Softened(float share) => (place =>
    {
        var p = figure.FromHead(place) - Middle;
        if (p.Y < 0) p.Y *= 0.25f;
        return Vector3.Normalize(p / (Radius * Radius));
    }, share);

    // Down the picture by height on the head, not by length: so the shine of all locks joins into one ring.
    static float Down(Vector3 p)
    {
        var below = MathF.Max(0.012f, 0.292f - p.Y);
        return below < 0.20f ? 2.5f * below : 0.5f + 0.5f * Math.Clamp((below - 0.20f) / 0.55f, 0, 1);
    }

    /// <summary>Covers the scalp down to the hairline in front, at the sides and behind (degrees up).</summary>
    public void Cap(float front, float side, float back)
    {
        var cap = figure.New(Softened(0.8f)).Grid(28, 12, (u, v) => figure.OnHead(At(u, v)), (u, v) => new(u * 28 % 4 * 0.9f / 4, Down(At(u, v)))).FacingOut();
        figure.Mesh.Add(cap, Figure.HAIR, figure.WithHead, new(0, 0.6f, 0, 0.6f));

        Vector3 At(float u, float v)
        {
            float around = (u - 0.5f) * 360, aside = MathF.Abs(around);
            var up = Mix(90, aside < 75 ? Mix(front, side, Smooth(25, 75, aside)) : Mix(side, back, Smooth(80, 150, aside)), v);
            return On(around, up, 1.01f + 0.022f * Smooth(45, 85, up) - 0.05f * Smooth(0.8f, 1, v));
        }
    }

    public void Lock(IReadOnlyList<Vector3> points, Shape shape, Weighing? weighing = null)
    {
        var way = new Way(points);
        var strip = (int)((Chance(1) + 0.5f) * 3.99f);
        var surface = figure.New(Softened(shape.Soft), static at => Smooth(0.14f, 0.40f, at.Y), static _ => OUTLINE_BEHIND).Grid(8, shape.Steps, (u, v) =>
        {
            var k = (int)MathF.Round(u * 8);
            Vector3 c = way.At(v), along = way.Direction(v);
            var away = c.Y > Middle.Y ? (c - Middle) / (Radius * Radius) : c - new Vector3(Middle.X, c.Y, Middle.Z);
            away = Across(away, along);
            var full = v < shape.Widest ? Mix(shape.Root, 1, Smooth(0, shape.Widest, v))
                : Mix(shape.Tip, 1, MathF.Pow(1 - MathF.Pow((v - shape.Widest) / (1 - shape.Widest), shape.Sharp), 0.95f));
            var x = Wide[k] * shape.Width * full;
            return figure.OnHead(c + Vector3.Cross(away, along) * x + away * (Thick[k] * shape.Thick * MathF.Pow(full, 0.7f) - shape.Curve * x * x / 0.26f));
        }, (u, v) => new((strip + 0.04f + 0.46f * (1 + Wide[(int)MathF.Round(u * 8)])) / 4, Down(way.At(v)))).FacingOut();
        figure.Mesh.Add(surface, Figure.HAIR, weighing ?? figure.WithHead, new(0, 1, 0, 0.6f));
    }

    /// <summary>A lock of the fringe, from the parting down to the brow; neighbours should differ in their distance.</summary>
    public void Fringe(float from, float to, float tip, float width, float distance = 1.02f, float tipDistance = 1.065f, float root = 76, float sway = 0)
    {
        var points = new Vector3[5];
        for (var i = 0; i < 5; i++)
        {
            var t = i / 4f;
            points[i] = On(Mix(from, to, t) + sway * Sin(t * Pi), Mix(root, tip - 11, t), Mix(distance - 0.11f, tipDistance, Sin(MathF.Min(1, t * 1.25f) * Pi / 2)));
        }
        Lock(points, new(width * 1.12f, 0.013f, 9, 0.5f, 0.5f));
    }

    /// <summary>The same on both sides of the parting.</summary>
    public void FringePair(float from, float to, float tip, float width, float distance = 1.02f, float tipDistance = 1.065f)
    {
        Fringe(-from, -to, tip, width, distance, tipDistance);
        Fringe(from, to, tip + Chance(2), width, distance, tipDistance);
    }

    /// <summary>Down over the temple to a height in the head's measures; below 0 it reaches the chest.</summary>
    public void Side(int side, float around, float low, float width, float thick, float outwards, float forward, float distance = 1.04f)
    {
        var a = On(side * around, -4, distance + 0.02f);
        Lock([On(side * around * 0.45f, 74, 0.88f), On(side * around * 0.9f, 36, distance + 0.02f), a,
            new(a.X + side * outwards * 0.6f, Mix(a.Y, low, 0.4f), a.Z + forward * 0.4f), new(a.X + side * outwards, Mix(a.Y, low, 0.75f), a.Z + forward),
            new(a.X + side * outwards * 0.3f, low, a.Z + forward * 1.1f)], new(width, thick, 12, 0.5f, 0.5f));
    }

    /// <summary>A long lock from the crown over the back, hanging free below the neck.</summary>
    public void Back(float around, float low, float width, float thick, float sway = 0, float distance = 1.05f, float fan = 1.12f, float root = 68)
    {
        var a = On(around, -14, distance + 0.03f);
        Lock([On(180 + (around - 180) * 0.5f, root, 0.84f), On(180 + (around - 180) * 0.8f, 52, distance - 0.01f), On(around, 34, distance + 0.015f), On(around, 6, distance + 0.04f),
            new(a.X * 1.05f, Mix(0.11f, low, 0.16f), a.Z - 0.012f), new(a.X * fan + sway * 0.8f, Mix(0.11f, low, 0.42f), a.Z - 0.030f),
            new(a.X * (fan + 0.06f) - sway * 0.7f, Mix(0.11f, low, 0.70f), a.Z - 0.022f), new(a.X * fan * 0.95f + sway * 1.6f, low, a.Z - 0.012f)],
            new(width, thick, 20, 0.6f, 0.5f, 0.42f, 0.8f, 0, 1.7f), WithBack);
    }

    /// <summary>A whole mane: locks side by side behind the ears, longest in the middle.</summary>
    public void Mane(int count, float aside, float low, float lowAside, float width, float thick, float distance = 1.02f, float fan = 1.14f)
    {
        for (var i = 0; i < count; i++)
        {
            float t = (float)i / (count - 1), edge = MathF.Abs(t - 0.5f) * 2, odd = i % 2;
            Back(Mix(aside, 360 - aside, t), Mix(low, lowAside, edge) + 0.05f * odd, width, thick, (i % 3 - 1) * 0.018f - (t - 0.5f) * 0.03f, distance + 0.035f * odd, fan + 0.10f * odd + 0.10f * edge);
        }
    }

    /// <summary>Short locks that lie over the back and the sides, flicked at their ends.</summary>
    public void Row(float from, float to, float step, float width, float distance, float tipDistance, float aside, float chance = 8)
    {
        for (var around = aside; around <= 360.1f - aside; around += step)
        {
            float j = Chance(chance), k = Chance(chance), end = to + Chance(12);
            Lock([On(around + j * 0.3f, from, distance - 0.12f), On(around + j, Mix(from, end, 0.45f), Mix(distance, tipDistance, 0.35f) + 0.045f),
                On(around + j + k, Mix(from, end, 0.8f), Mix(distance, tipDistance, 0.7f) + 0.02f), On(around + j + k * 2, end, tipDistance)],
                new(width, 0.018f, 7, 0.55f, 0.4f, 0.5f));
        }
    }

    /// <summary>Spikes that run from the whorl along the scalp and then leave it.</summary>
    public void Spikes(float from, float to, float step, float width, float reach, float aside, float chance = 8)
    {
        for (var around = aside; around <= 360.1f - aside; around += step)
        {
            float j = Chance(chance), end = to + Chance(12), tip = reach + Chance(0.07f);
            Lock([On(180 + (around - 180) * 0.8f, MathF.Min(82, from + 44), 0.90f), On(180 + (around - 180) * 0.94f, from + 24, 1.015f), On(around + j * 0.4f, from + 2, 1.06f),
                On(around + j, Mix(from, end, 0.5f), Mix(1.08f, tip, 0.40f)), On(around + j * 1.8f, end, tip)],
                new(width, 0.026f, 10, 0.35f, 0.48f, 0.42f, 0.8f, 0, 1.3f));
        }
    }

    /// <summary>Five spikes that stand up from the whorl itself and make the crown.</summary>
    public void Crown()
    {
        foreach (var (around, up, x, y, z, width) in ((float, float, float, float, float, float)[])
            [(140, 52, 0.125f, 0.170f, -0.110f, 0.050f), (-140, 52, -0.125f, 0.175f, -0.105f, 0.050f), (172, 46, 0.045f, 0.190f, -0.150f, 0.054f), (-168, 60, -0.050f, 0.222f, -0.070f, 0.050f), (150, 66, 0.055f, 0.228f, -0.020f, 0.044f)])
        {
            Vector3 middle = On(around * 0.9f, up + 14, 1.03f), tip = Middle + new Vector3(x, y, z);
            Lock([On(around, up, 0.84f), middle, Mix(middle, tip, 0.55f) + new Vector3(0, 0.014f, 0), tip], new(width, 0.030f, 10, 0.3f, 0.34f, 0.4f, 0.6f, 0, 1.02f));
        }
    }

    /// <summary>Combed from the forehead over the crown to the back.</summary>
    public void SweptBack()
    {
        foreach (var (from, to, width) in ((float, float, float)[])[(-52, -128, 0.034f), (52, 128, 0.034f), (-34, -150, 0.040f), (36, 152, 0.040f), (-14, -170, 0.042f), (16, 172, 0.042f), (1, 176, 0.040f)])
        {
            var aside = MathF.Abs(from) / 52;
            Lock([On(from, Mix(27, 17, aside), 0.95f), On(from * 1.05f, Mix(45, 34, aside), 1.07f), On(Mix(from, to, 0.35f), Mix(74, 46, aside), 1.14f),
                On(to, Mix(62, 30, aside), 1.13f), On(to, Mix(34, 6, aside), 1.20f)], new(width * 1.12f, 0.020f, 12, 0.5f, 0.4f, 0.5f));
        }
    }

    /// <summary>Five locks round a core that grows out of the head at its first point.</summary>
    public void Tail(IReadOnlyList<Vector3> points, Weighing? weighing, float width = 0.036f)
    {
        var last = points.Count - 1;
        var way = new Way(points);
        var core = figure.New().Tube(way.Moved(figure.OnHead), t => new(TailCore.At(t) * width * figure.Look.Head), 8, 16, Vector3.UnitZ, (u, v) => new(0.05f + 0.15f * u, Down(way.At(v))));
        figure.Mesh.Add(core.FacingOut(), Figure.HAIR, weighing ?? figure.WithHead, new(0, 1, 0, 0.6f));
        for (var i = 0; i < 5; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 1.257f);
            Lock([.. points.Select((p, k) =>
            {
                var loose = k == 0 ? 0.004f : k >= last - 1 ? 0.030f : 0.022f;
                var uneven = k == last ? 0.032f * (i % 3) : k == last - 1 ? 0.018f * (i % 3) : 0;
                return (k == 0 ? Mix(p, points[1], 0.45f) : p) + new Vector3(cos * loose, uneven, sin * loose);
            })], new(width, 0.022f, 18, 0.4f, 0.30f, 0.15f, 0), weighing);
        }
    }

    // ---- the picture: four strips side by side, one of them for each lock

    public SKBitmap Paint()
    {
        const int SIZE = 512, WIDE = SIZE / 4;
        var look = figure.Look;
        var tip = look.HairTip == 0 ? look.Hair : look.HairTip;
        var dark = Dark(tip, 0.62f);
        var random = new Random(3);
        var picture = new SKBitmap(new SKImageInfo(SIZE, SIZE, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(picture);
        canvas.Clear(Of(look.Hair));
        using (var fade = Fade(new(0, SIZE * 0.36f), new(0, SIZE * 0.95f), (0, Of(tip, 0)), (1, Of(tip)))) canvas.DrawRect(0, 0, SIZE, SIZE, fade);
        using (var crown = Fade(new(0, 0), new(0, SIZE * 0.09f), (0, dark.WithAlpha(46)), (1, dark.WithAlpha(0)))) canvas.DrawRect(0, 0, SIZE, SIZE, crown);
        for (var i = 0; i < 4; i++)
        {
            float x = i * WIDE;
            canvas.Save();
            canvas.ClipRect(new(x, 0, x + WIDE, SIZE));
            canvas.Draw(dark.WithAlpha(120), $"M{x},{SIZE * 0.16f} Q{x + WIDE * 0.20f},{SIZE * 0.45f} {x + WIDE * 0.10f},{SIZE} L{x},{SIZE}Z M{x + WIDE},{SIZE * 0.10f} Q{x + WIDE * 0.74f},{SIZE * 0.42f} {x + WIDE * 0.86f},{SIZE} L{x + WIDE},{SIZE}Z");
            for (var j = 0; j < 4; j++)
            {
                float at = x + WIDE * (0.22f + 0.17f * j + 0.06f * random.NextSingle()), top = SIZE * (0.22f + 0.3f * random.NextSingle()),
                    length = SIZE * (0.25f + 0.4f * random.NextSingle()), width = 3 + 4 * random.NextSingle();
                canvas.Draw(j % 2 == 0 ? dark.WithAlpha(80) : Of(look.HairShine, 60),
                    $"M{at},{top} Q{at + width},{top + length * 0.4f} {at + 2},{top + length} Q{at - width},{top + length * 0.5f} {at},{top}Z");
            }
            for (var j = 0; j < 3; j++)
            {
                var at = x + WIDE * (0.24f + 0.25f * j);
                canvas.Draw(dark.WithAlpha(70), $"M{at - 1},0 L{at + 1},0 Q{at + 5},{SIZE * 0.07f} {at + 2},{SIZE * (0.13f + 0.03f * ((i + j) % 3))} Q{at - 2},{SIZE * 0.07f} {at - 1},0Z");
            }
            Shine(canvas, x, WIDE, SIZE * 0.205f, i);
            canvas.Restore();
        }
        return picture;
    }

    // Round above, saw-toothed below.
    void Shine(SKCanvas canvas, float x, float wide, float y, int strip)
    {
        float[] teeth = [0.92f, 0.80f, 0.68f, 0.56f, 0.42f, 0.30f, 0.18f, 0.08f];
        var shape = $"M{x + wide * 0.08f},{y + 6} Q{x + wide * 0.5f},{y - 26 - 6 * (strip % 2)} {x + wide * 0.92f},{y + 6}";
        for (var j = 0; j < teeth.Length; j++) shape += $" L{x + wide * teeth[j]},{y + (j % 2 == 1 ? 16 + 12 * ((strip * 3 + j * 5) % 4) : 2)}";
        canvas.Draw(Of(figure.Look.HairShine, 165), shape + "Z");
    }
}
