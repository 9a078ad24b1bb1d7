using SkiaSharp;

namespace Velto.Content;

using static Numbers;

/// <summary>Skin of the head and the neck, with eyes and mouth as separate layers that change their expression by moving on the face's picture.</summary>
sealed class Head(Figure figure)
{
    const float CROWN = 0.276f, BIAS = -0.1f;

    // Height, half width, front, back, depth of the greatest width, squareness.
    static readonly Table Skull = new([0, 0.0001f, 0.0731f, 0.0729f, 0.073f, 2], [0.001f, 0.016f, 0.086f, 0.059f, 0.070f, 2], [0.004f, 0.027f, 0.092f, 0.044f, 0.064f, 2], [0.014f, 0.048f, 0.0975f, 0.010f, 0.047f, 2],
        [0.030f, 0.073f, 0.0995f, -0.028f, 0.026f, 2.05f], [0.052f, 0.097f, 0.1005f, -0.064f, 0.010f, 2.15f], [0.080f, 0.115f, 0.1015f, -0.098f, -0.002f, 2.3f],
        [0.115f, 0.125f, 0.102f, -0.124f, -0.008f, 2.4f], [0.155f, 0.129f, 0.106f, -0.137f, -0.010f, 2.35f], [0.195f, 0.123f, 0.101f, -0.134f, -0.012f, 2.2f],
        [0.232f, 0.100f, 0.082f, -0.112f, -0.014f, 2.1f], [0.258f, 0.064f, 0.047f, -0.076f, -0.015f, 2], [0.272f, 0.028f, 0.011f, -0.042f, -0.015f, 2],
        [CROWN, 0.001f, -0.014f, -0.016f, -0.015f, 2]);

    static readonly Table EarWidth = Table.Of(0, 0.012f, 0.35f, 0.021f, 1, 0.010f), PointedWidth = Table.Of(0, 0.012f, 0.35f, 0.021f, 1, 0.001f),
        EarDepth = Table.Of(0, 0.006f, 0.4f, 0.007f, 1, 0.002f);

    Weighing With => figure.WithHead;

    // A long one lies on the chest.
    Weighing WithBeard => (place, weights) =>
    {
        var lying = Smooth(1.07f, 0.90f, place.Y);
        weights[figure.Bones["Skl_Chest"]] = lying;
        weights[figure.Bones["Skl_Head"]] = 1 - lying;
    };

    // Lit as if it were flat and looked a little up: bright all over, with one narrow shadow along the far cheek.
    (Func<Vector3, Vector3>, float) Softened => (place =>
    {
        var p = figure.FromHead(place);
        return Vector3.Normalize(new(p.X, 0.05f, p.Z + 0.03f));
    }, 0.9f);

    public void Build()
    {
        figure.Mesh.Add(figure.New(Softened).Grid(32, 22, (u, v) => Placed(Skin(u, v)), (u, v) => OnPicture(Skin(u, v))).FacingOut(),
            Figure.FACE, With, new(BIAS, 0.9f, 0, 0));
        Neck();
        // Brows show through the fringe, and the mouth through a beard.
        Layer(0.118f, 0.057f, 0.175f, new(1, 1, 407, 203), 20, 8, place => Mix(0.04f, 1, Smooth(0.125f, 0.145f, figure.FromHead(place).Y)));
        Layer(0.039f, 0.0085f, 0.056f, new(1, 821, 169, 919), 6, 4, _ => figure.Look.IsBearded ? 0.3f : 0.06f);

        static Vector3 Skin(float u, float v) => Around(CROWN * (0.5f + 0.5f * Cos(Pi * v)), (u - 0.5f) * Whole);
    }

    Vector3 Placed(Vector3 inHead) => figure.OnHead(inHead with { X = inHead.X * (1 + figure.Look.Jaw * Smooth(0.095f, 0.01f, inHead.Y)) });

    void Neck()
    {
        var radius = 0.031f * (figure.Look.Woman ? 1 : 1.16f) * (0.6f + 0.4f * figure.Look.Bulk);
        var neck = figure.New().Grid(12, 5, (u, v) =>
        {
            var (sin, cos) = MathF.SinCos((u - 0.5f) * Whole);
            var wide = radius * (1 + 0.06f * Smooth(0.6f, 1, v));
            return new(sin * wide, Mix(1.20f, 1.092f, v), -0.010f + cos * wide);
        }, PlainSkin).FacingOut();
        figure.Mesh.Add(neck, Figure.FACE, figure.Bones.Chain(0.02f, "Skl_Chest", "Skl_Neck", "Skl_Head"), new(-0.75f, 1, 0, 0));
    }

    /// <summary>Ears beside the face; with a length they are pointed and stand out.</summary>
    public void Ears(float length = 0)
    {
        foreach (var side in (int[])[1, -1])
        {
            Way way = length > 0
                ? new(new(side * 0.104f, 0.098f, -0.010f), new(side * 0.128f, 0.118f, -0.028f), new(side * (0.135f + length), 0.150f, -0.055f))
                : new(new(side * 0.108f, 0.088f, -0.012f), new(side * 0.119f, 0.110f, -0.018f), new(side * 0.120f, 0.138f, -0.026f));
            var ear = figure.New().Tube(way.Moved(figure.OnHead),
                t => new Vector2((length > 0 ? PointedWidth : EarWidth).At(t), EarDepth.At(t)) * figure.Look.Head, 8, 6, new(side, 0, 0.5f), PlainSkin).FacingOut();
            figure.Mesh.Add(ear, Figure.FACE, With);
        }
    }

    /// <summary>A full beard from ear to ear that hangs some metres below the chin and ends in tufts.</summary>
    public void Beard(float length)
    {
        const float SIDE = 1.72f, JAW = 0.046f, TUFTS = 9;
        var beard = figure.New(Softened with { Item2 = 0.45f }, static at => Smooth(0, 0.3f, at.Y)).Grid(54, 9, (u, v) =>
        {
            float angle = Mix(-SIDE, SIDE, u), aside = MathF.Abs(angle) / SIDE, tuft = 1 - MathF.Abs(u * TUFTS % 1 - 0.5f) * 2;
            var top = Mix(0.040f, 0.125f, Smooth(0.3f, 1.05f, aside));
            var y = Mix(top, Mix(-length, 0.025f, MathF.Pow(aside, 1.6f)) + 0.020f * (1 - tuft), v);
            var below = MathF.Max(0, JAW - y) / (JAW + length);
            var ring = Around(MathF.Max(y, JAW), angle);
            var thick = 0.002f + (0.008f + 0.006f * tuft * v) * Smooth(0, 0.3f, v);
            ring += Vector3.Normalize(new(ring.X, 0, ring.Z)) * thick;
            return Placed(Mix(ring, new(0, 0, 0.09f + length * 0.15f), 0.62f * MathF.Pow(below, 1.4f)) with { Y = y });
        }, static (u, v) => new((0.1f + 0.8f * MathF.Abs(u * TUFTS % 2 - 1)) / 4, 0.30f + 0.40f * v)).FacingOut();
        figure.Mesh.Add(beard, Figure.HAIR, WithBeard, new(0.15f, 1, 0, 0.4f));
    }

    /// <summary>On the head by height and angle, 0 in front; in the head's measures.</summary>
    public static Vector3 Around(float height, float angle)
    {
        var (sin, cos) = MathF.SinCos(angle);
        var round = 2 / Skull.At(height, 5);
        var middle = Skull.At(height, 4);
        var x = Power(sin, round) * Skull.At(height);
        var z = middle + Power(cos, round) * (cos > 0 ? Skull.At(height, 2) - middle : middle - Skull.At(height, 3));
        return new(x, height, cos > 0 ? z + Features(x, height) * Smooth(0, 0.35f, cos) : z);
    }

    static float Features(float x, float y)
    {
        var nose = 0.010f * Bell(x, 0.0085f) * Bell(y - 0.058f, 0.010f) + 0.004f * Bell(x, 0.007f) * Bell(y - 0.074f, 0.016f);
        var eyes = 0.0060f * Bell(MathF.Abs(x) - 0.086f, 0.028f) * Bell(y - 0.112f, 0.026f);
        var cheeks = 0.0035f * Bell(MathF.Abs(x) - 0.066f, 0.030f) * Bell(y - 0.060f, 0.022f);
        var underLip = 0.0025f * Bell(x, 0.03f) * Bell(y - 0.024f, 0.008f);
        return nose - eyes + cheeks - underLip;
    }

    static Vector3 Front(float x, float y)
    {
        var square = Skull.At(y, 5);
        var depth = MathF.Pow(MathF.Max(0, 1 - MathF.Pow(MathF.Min(1, MathF.Abs(x) / Skull.At(y)), square)), 1 / square);
        return new(x, y, Skull.At(y, 4) + depth * (Skull.At(y, 2) - Skull.At(y, 4)) + Features(x, y) * Smooth(0, 0.35f, depth));
    }

    // Drawn after the skin of the same part; without an outline of its own.
    void Layer(float half, float low, float high, SKRect cell, int around, int along, Func<Vector3, float> ahead)
    {
        var layer = figure.New(Softened, ahead: ahead).Grid(around, along, (u, v) => Placed(Front(Mix(-half, half, u), Mix(high, low, v)) + new Vector3(0, 0, 0.001f)),
            (u, v) => new Vector2(Mix(cell.Left, cell.Right, u), Mix(cell.Top, cell.Bottom, v)) / FacePainter.SIZE).Facing(Vector3.UnitZ);
        figure.Mesh.Add(layer, Figure.FACE, With, new(BIAS, 0, 0, 0));
    }

    // The skin's patch shows the head rolled out from ear to ear; behind the ears it stands still.
    static Vector2 OnPicture(Vector3 p)
    {
        var x = p.X + MathF.Sign(p.X) * MathF.Max(0, 0.035f - p.Z) * 1.3f;
        return FacePainter.OnSkin(Math.Clamp(x / 0.27f, -0.49f, 0.49f), Math.Clamp(1 - (p.Y + 0.005f) / 0.285f, 0, 1));
    }

    static Vector2 PlainSkin(float u, float v) => new(0.52f, 700f / FacePainter.SIZE);
}
