namespace Velto.Content;

using static Numbers;

/// <summary>What people wear on top of their clothes: hats, spectacles, furs, and all that comes with a limit break.</summary>
sealed class Finery(Tailor tailor, Figure figure)
{
    static readonly Finish Shiny = new(0.1f, 0.7f, 0.5f);

    Look Look => figure.Look;
    Cloth Cloth => tailor.Cloth;
    Weighing WithChest => figure.Bones.One("Skl_Chest");

    public void Rod(uint color, Weighing with, float[] widths, float flat, params Vector3[] points) =>
        tailor.Add(figure.New().Tube(new(points), t => new Vector2(1, flat) * Solid.Spread(widths, t), 6, Math.Max(widths.Length - 1, points.Length * 3 - 5), new(0.02f, 0.01f, 1), Cloth.Plain(color).At), with, new(0, 0.8f));

    public void Ball(uint color, Weighing with, Vector3 at, Vector3 radius) =>
        tailor.Add(figure.New().Grid(10, 8, (u, v) => at + new Vector3(Sin(u * Whole) * Sin(v * Pi), Cos(v * Pi), Cos(u * Whole) * Sin(v * Pi)) * radius, Cloth.Plain(color)), with);

    void Hoop(uint color, Weighing with, Vector3 at, Quaternion turn, float radius, float thick, int steps = 30) =>
        tailor.Add(figure.New().Grid(steps, 4, (u, v) => at + Vector3.Transform(new Vector3(Sin(u * Whole), Cos(u * Whole), 0) * (radius + thick * Cos(v * Whole)) + new Vector3(0, 0, thick * Sin(v * Whole)), turn), Cloth.Plain(color)), with, new(0.2f, 0.4f, 0.3f));

    // ---- on the head

    /// <summary>A hat by its outline from the top down, as height and radius in turn; it sits that high and leans back by degrees.</summary>
    public void Hat(uint color, uint band, float sits, float back, params float[] outline)
    {
        var rings = outline.Chunk(2).ToArray();
        var tilt = Turned(-back, 0, -5);
        var cloth = Cloth.Of(16, 64, color, 0, canvas => canvas.Bar(Ink.Of(band), 0, 64 * 0.44f, 16, 64 * 0.13f));
        float[] heights = [.. rings.Select(static ring => ring[0])], radii = [.. rings.Select(static ring => ring[1])];
        tailor.Add(new Surface().Grid(22, rings.Length - 1, (u, v) => figure.OnHead(new Vector3(0, 0.146f, -0.015f)
            + Vector3.Transform(new Vector3(Sin(u * Whole) * Solid.Spread(radii, v), sits + Solid.Spread(heights, v), Cos(u * Whole) * Solid.Spread(radii, v)), tilt)), (_, v) => cloth.At(0.5f, 0.04f + 0.92f * v)), figure.WithHead);
    }

    /// <summary>The peak of a cap.</summary>
    public void Peak(uint color) => Ball(color, figure.WithHead, figure.OnHead(new(0.008f, 0.245f, 0.125f)), new Vector3(0.105f, 0.012f, 0.075f) * Look.Head);

    /// <summary>Round ones, on the nose or pushed up that far.</summary>
    public void Spectacles(uint rim, float up = 0, float thick = 0.0028f)
    {
        var front = up > 0 ? 0.148f : 0.113f;
        foreach (var side in (float[])[1, -1]) Hoop(rim, figure.WithHead, figure.OnHead(new(side * 0.054f, 0.103f + up, front - 0.004f)), Turned(up * -200, side * 12, 0), (up > 0 ? 0.030f : 0.039f) * Look.Head, thick, 20);
        Rod(rim, figure.WithHead, [thick], 1, figure.OnHead(new(-0.02f, 0.11f + up, front + 0.004f)), figure.OnHead(new(0.02f, 0.11f + up, front + 0.004f)));
    }

    public void Moustache(float wide, float droop)
    {
        foreach (var s in (float[])[1, -1])
            Rod(Look.Hair, figure.WithHead, [0.005f, 0.012f, 0.011f, 0.001f], 0.7f, figure.OnHead(new(0, 0.053f, 0.112f)), figure.OnHead(new(s * wide * 0.55f, 0.050f, 0.110f)), figure.OnHead(new(s * wide, 0.046f - droop, 0.102f)));
    }

    /// <summary>A ring of points on top of the hair.</summary>
    public void Crown(int points, float high)
    {
        tailor.Add(new Surface().Shell(points * 2, 1, (u, v) => figure.OnHead(new(Sin(u * Whole) * Mix(0.115f, 0.095f, v), 0.285f + (1 - v) * high * (0.7f + 0.3f * Cos(u * Whole * points)), -0.02f + Cos(u * Whole) * Mix(0.115f, 0.095f, v))),
            0.006f, Cloth.Plain(Look.Trim), Cloth.Plain(Look.Trim), Cloth.Plain(Look.Trim), closed: true), figure.WithHead, Shiny);
        tailor.Ornament(new(0, 0.315f, 0.086f), Vector3.UnitZ, 0.014f);
    }

    /// <summary>A fan of feathers, leaves or flames at each temple.</summary>
    public void Plumes(uint color, float length, params int[] sides)
    {
        foreach (var s in sides)
            for (var i = 0; i < 3; i++)
            {
                var root = figure.OnHead(new(s * 0.145f, 0.21f, 0.01f));
                Rod(color, figure.WithHead, [0.006f, 0.02f, 0.016f, 0.001f], 0.4f, root, root + new Vector3(s * (0.35f + 0.3f * i), 1 - 0.36f * i, -0.35f) * length);
            }
    }

    // ---- behind

    /// <summary>A ring with rays that stands behind head and shoulders.</summary>
    public void Halo(uint color, float radius, int rays, float length)
    {
        var middle = new Vector3(0, 1.27f, -0.30f);
        Hoop(color, WithChest, middle, Quaternion.Identity, radius, 0.011f, 44);
        for (var i = 0; i < rays; i++)
        {
            var way = new Vector3(Sin(i * Whole / rays), Cos(i * Whole / rays), 0);
            Rod(i % 2 == 0 ? Look.Gem : color, WithChest, [0.002f, 0.02f, 0.001f], 0.5f, middle + way * (radius - 0.03f), middle + way * (radius + length * (i % 2 == 0 ? 1 : 0.55f)));
        }
    }

    public void Wings(uint color, uint tips, float span, float behind = 0.17f)
    {
        foreach (var s in (float[])[1, -1])
            for (var i = 0; i < 5; i++)
            {
                var root = new Vector3(s * 0.05f, 1.02f, -behind - i * 0.006f);
                var way = new Vector3(s * Cos(0.75f - i * 0.34f), Sin(0.75f - i * 0.34f), -0.25f) * span * (1 - i * 0.1f);
                Rod(i % 2 == 0 ? color : tips, WithChest, [0.012f, span * 0.07f, span * 0.1f, span * 0.075f, 0.001f], 0.2f, root, root + way * 0.55f + new Vector3(s * 0.03f, -0.025f, 0), root + way);
            }
    }

    /// <summary>A folding stool, for whoever has to wait.</summary>
    public void Stool()
    {
        foreach (var s in (float[])[1, -1]) Rod(0xA87850, WithChest, [0.011f], 1, new(s * 0.15f, 1.16f, -0.10f), new(s * -0.13f, 0.76f, -0.125f));
        Rod(Look.Cape, WithChest, [0.035f], 0.5f, new(-0.16f, 1.15f, -0.115f), new(0, 1.11f, -0.125f), new(0.16f, 1.15f, -0.115f));
    }

    // ---- on the body

    /// <summary>Thick fur or wool over the shoulders.</summary>
    public void Fur(uint color, float size = 1) => tailor.Add(figure.New().Grid(40, 8, (u, v) =>
    {
        float angle = Mix(0.4f, Whole - 0.4f, u), thick = size * 0.042f * (1 + 0.2f * Cos(u * Whole * 12)) * MathF.Sqrt(MathF.Max(0.01f, Sin(u * Pi)));
        return figure.Torso(1.082f, angle, 0.03f + thick * Cos(v * Whole)) + new Vector3(0, 0.02f + thick * Sin(v * Whole) - 0.03f * Smooth(0.4f, 1, Cos(angle)), 0);
    }, Cloth.Plain(color)), WithChest);

    /// <summary>Two loops and two ends: at the neck, in the hair or at the back of the waist.</summary>
    public void Ribbon(uint color, Weighing with, Vector3 at, float size)
    {
        foreach (var s in (float[])[1, -1])
        {
            Rod(color, with, [size * 0.1f, size * 0.3f, size * 0.42f, size * 0.1f], 0.4f, at, at + new Vector3(s, 0.3f, 0) * size);
            Rod(color, with, [size * 0.08f, size * 0.2f, size * 0.24f, 0.001f], 0.3f, at, at + new Vector3(s * 0.5f, -1.4f, MathF.Sign(at.Z) * 0.3f) * size);
        }
    }

    /// <summary>Wide trousers down to that place on the leg: 1 is the knee.</summary>
    public void Breeches(int side, Patch cloth, float to, float wide) => tailor.Add(figure.New().Grid(16, 12, (u, v) =>
        Figure.Around(figure.Leg(side), Mix(-0.2f, to, v), u, (0.5f + 0.5f * Look.Bulk) * (Mix(0.056f, 0.042f, v) + wide * MathF.Sqrt(MathF.Max(0, Sin(MathF.Pow(v, 1.5f) * Pi))))), cloth), figure.WithLeg(side));

    /// <summary>The round top of a sleeve.</summary>
    public void Puff(int side, uint color, float radius) => Ball(color, figure.WithArm(side), Figure.Inside(figure.Arm(side), 0.2f), new(radius, radius * 1.08f, radius));

    /// <summary>Plaited down the back.</summary>
    public void Braid(float length)
    {
        var with = figure.Bones.Chain(0.07f, "Skl_Head", "Skl_Hair1", "Skl_Hair2", "Skl_Hair3");
        for (var i = 0; i < 8; i++) Ball(i % 2 == 0 ? Look.Hair : Look.HairTip, with, new(i % 2 * 0.024f - 0.012f, 1.22f - i * length / 8, -0.15f - 0.012f * MathF.Min(i, 3)), new Vector3(0.042f, 0.052f, 0.036f) * (1 - i * 0.04f));
        Rod(Look.Hair, with, [0.015f, 0.04f, 0.001f], 0.8f, new(0, 1.25f - length, -0.186f), new(0, 1.10f - length, -0.186f));
    }
}
