namespace Velto.Content;

using static Forge;
using static Numbers;

/// <summary>The seven kinds of weapons in three grades.</summary>
static class Armoury
{
    public static readonly IReadOnlyDictionary<string, Action<Forge>> Kinds = new Dictionary<string, Action<Forge>>
    {
        ["sword"] = Sword, ["axe"] = Axe, ["lance"] = Lance, ["bow"] = Bow, ["sling"] = Sling, ["wand"] = Wand, ["glove"] = static f => Glove(f),
    };

    static void Sword(Forge f)
    {
        var (length, wide) = f.Grade switch { 0 => (0.80f, 0.047f), 1 => (0.90f, 0.056f), _ => (0.98f, 0.066f) };
        f.Blade(f.Grade switch
        {
            0 => Even((wide * 0.86f, 0.10f), (wide, 0.16f), (wide * 0.92f, length - 0.17f), (wide * 0.74f, length - 0.08f), (0, length)),
            1 => Even((wide * 0.70f, 0.10f), (wide * 1.05f, 0.17f), (wide * 0.80f, 0.30f), (wide * 0.86f, length - 0.22f), (wide, length - 0.16f), (0, length)),
            _ => Even((wide * 0.62f, 0.10f), (wide * 1.35f, 0.205f), (wide * 0.80f, 0.26f), (wide * 0.74f, 0.40f), (wide * 0.95f, length - 0.26f), (wide * 1.02f, length - 0.19f), (0, length)),
        }, 0.014f, wide * 0.52f);
        f.Inlay(Even((wide * 0.20f, 0.12f), (wide * 0.24f, f.Grade == 2 ? 0.30f : 0.16f), (wide * 0.14f, length - 0.30f), (0, length - 0.22f)), 0.017f);
        if (f.Grade == 0)
            f.Rod(f.Fitting, 0.5f, [0.010f, 0.020f, 0.024f, 0.020f, 0.010f], new(-0.135f, 0.105f, 0), new(-0.07f, 0.088f, 0), new(0, 0.088f, 0), new(0.07f, 0.088f, 0), new(0.135f, 0.105f, 0))
                .Knob(new(0, 0.088f, 0.022f), 0.018f, f.Metals.Accent, 0);
        else if (f.Grade == 1)
            f.GoldenPair(Joined(Curve(6, (0, 0.125f), (0.07f, 0.128f), (0.135f, 0.155f), (0.185f, 0.225f)), Curve(6, (0.185f, 0.225f), (0.165f, 0.120f), (0.09f, 0.065f), (0, 0.050f))), 0.020f, 0.013f, 0.010f);
        else
            f.GoldenPair(Joined(Curve(5, (0, 0.135f), (0.08f, 0.150f), (0.14f, 0.20f), (0.20f, 0.32f)), Curve(3, (0.20f, 0.32f), (0.205f, 0.235f), (0.185f, 0.190f)),
                Curve(3, (0.185f, 0.19f), (0.235f, 0.205f), (0.275f, 0.235f)), Curve(3, (0.275f, 0.235f), (0.250f, 0.165f), (0.185f, 0.120f)),
                Curve(2, (0.185f, 0.12f), (0.225f, 0.115f), (0.250f, 0.120f)), Curve(5, (0.250f, 0.120f), (0.18f, 0.050f), (0.09f, 0.035f), (0, 0.040f))), 0.020f, 0.013f, 0.010f);
        if (f.Grade > 0) f.Gem(0, 0.092f, 0.018f, f.Grade == 1 ? 0.028f : 0.038f);
        f.Wound(-0.11f, 0.065f, 0.0165f).Ring(0.060f, 0.023f, 0.010f);
        if (f.Grade < 2) f.Knob(new(0, -0.128f, 0), 0.026f); else f.Ring(-0.112f, 0.024f, 0.010f).Gem(0, -0.145f, 0.004f, 0.030f);
    }

    static void Axe(Forge f)
    {
        f.Shaft(-0.34f, 0.59f, 0.015f, 0.018f, new Paint(0x6A4430) { Shade = static (at, _, c) => c * (0.92f + 0.12f * Sin(at.Y * 60 + at.X * 90)) });
        f.Wound(-0.28f, -0.06f, 0.020f).Ring(-0.33f, 0.026f, 0.016f).Ring(-0.05f, 0.025f, 0.010f);
        var plain = Joined(Curve(5, (0, 0.46f), (0.09f, 0.455f), (0.16f, 0.40f), (0.20f, 0.33f)), Curve(9, (0.20f, 0.33f), (0.262f, 0.42f), (0.275f, 0.53f), (0.25f, 0.62f), (0.20f, 0.70f)),
            Curve(5, (0.20f, 0.70f), (0.14f, 0.62f), (0.08f, 0.585f), (0, 0.575f)));
        var crescent = Joined(Curve(4, (0, 0.44f), (0.07f, 0.435f), (0.12f, 0.37f), (0.125f, 0.27f)),
            Curve(10, (0.125f, 0.27f), (0.235f, 0.32f), (0.305f, 0.45f), (0.30f, 0.58f), (0.245f, 0.70f), (0.16f, 0.79f)), Curve(3, (0.16f, 0.79f), (0.165f, 0.70f), (0.13f, 0.645f)),
            Curve(3, (0.13f, 0.645f), (0.07f, 0.60f), (0, 0.585f)));
        var inlay = Joined(Curve(3, (0.045f, 0.49f), (0.10f, 0.47f), (0.15f, 0.42f)), Curve(4, (0.15f, 0.42f), (0.20f, 0.50f), (0.205f, 0.57f), (0.185f, 0.64f)), Curve(3, (0.185f, 0.64f), (0.12f, 0.575f), (0.045f, 0.55f)));
        f.Blade(f.Grade == 0 ? plain : crescent, 0.016f, 0.038f);
        if (f.Grade > 0) f.Inlay(inlay, 0.020f);
        if (f.Grade == 2) f.Blade(Mirrored(crescent), 0.016f, 0.038f).Inlay(Mirrored(inlay), 0.020f);
        else if (f.Grade == 1) f.Golden([.. Mirrored(plain).Select(static p => new Vector2(p.X * 0.55f, (p.Y - 0.51f) * 0.55f + 0.51f))], 0.016f, 0.022f);
        else f.Golden([new(0, 0.47f), new(-0.05f, 0.475f), new(-0.14f, 0.52f), new(-0.05f, 0.555f), new(0, 0.56f)], 0.016f, 0.012f);
        f.Mesh.Box(new(0, 0.515f, 0), new(0.062f, 0.16f, 0.052f), Paint.Metal(f.Fitting), 0.012f);
        f.Gem(0, 0.515f, 0.024f, f.Grade == 2 ? 0.036f : 0.026f, f.Grade == 0 ? f.Metals.Accent : null);
        if (f.Grade > 0) f.Golden(Even((0.024f, 0.58f), (0.036f, 0.64f), (0, f.Grade == 2 ? 0.84f : 0.76f)), 0.014f, 0.012f); else f.Ring(0.61f, 0.024f, 0.014f);
    }

    static void Lance(Forge f)
    {
        f.Shaft(-0.62f, 0.46f, 0.013f, 0.016f, new Paint(f.Metals.Grip * 1.1f)
        {
            Second = f.Fitting, Mask = (at, _) => f.Grade == 0 ? 0 : 0.5f + (MathF.Abs(Sin(at.Y * 14 + MathF.Atan2(at.Z, at.X) * 0.5f)) - 0.93f) * 6,
        });
        f.Wound(-0.16f, 0.06f, 0.020f, f.Metals.Accent).Ring(-0.17f, 0.023f, 0.009f).Ring(0.07f, 0.023f, 0.009f);
        f.Mesh.Add(Solid.Turned(8, (-0.62f, 0.022f), (-0.66f, 0.024f), (-0.74f, 0.001f)), Paint.Metal(f.Fitting));
        f.Blade(f.Grade switch
        {
            0 => Even((0.018f, 0.46f), (0.055f, 0.56f), (0.045f, 0.66f), (0, 0.84f)),
            1 => Even((0.018f, 0.47f), (0.072f, 0.585f), (0.040f, 0.66f), (0.046f, 0.74f), (0, 0.93f)),
            _ => Even((0.020f, 0.47f), (0.050f, 0.53f), (0.115f, 0.54f), (0.070f, 0.62f), (0.048f, 0.70f), (0.058f, 0.80f), (0, 1.03f)),
        }, 0.016f, 0.026f);
        if (f.Grade > 0) f.Inlay(Even((0.012f, 0.56f), (0.015f, 0.66f), (0, f.Grade == 1 ? 0.82f : 0.90f)), 0.019f);
        f.GoldenPair(f.Grade switch
        {
            0 => Joined(Curve(4, (0, 0.485f), (0.05f, 0.49f), (0.085f, 0.53f)), Curve(4, (0.085f, 0.53f), (0.075f, 0.455f), (0, 0.435f))),
            1 => Joined(Curve(5, (0, 0.50f), (0.07f, 0.50f), (0.115f, 0.55f), (0.120f, 0.63f)), Curve(5, (0.120f, 0.63f), (0.165f, 0.53f), (0.12f, 0.45f), (0, 0.425f))),
            _ => Joined(Curve(5, (0, 0.50f), (0.09f, 0.49f), (0.155f, 0.54f), (0.150f, 0.68f)), Curve(4, (0.150f, 0.68f), (0.215f, 0.58f), (0.19f, 0.48f), (0.13f, 0.435f)),
                Curve(3, (0.13f, 0.435f), (0.16f, 0.40f), (0.165f, 0.35f)), Curve(4, (0.165f, 0.35f), (0.10f, 0.40f), (0, 0.41f))),
        }, 0.019f, 0.011f);
        f.Gem(0, 0.468f, 0.017f, 0.020f + 0.003f * f.Grade, f.Grade == 0 ? f.Metals.Accent : null);
        for (var side = -1; f.Grade > 0 && side <= 1; side += 2)
        {
            var s = side;
            var hang = f.Grade == 2 ? 0.34f : 0.24f;
            f.Mesh.Add(Solid.Sheet((u, v) => new(0.012f + v * 0.05f * s + 0.018f * Sin(u * 5 + s) * (1 + u), 0.41f - u * hang, 0.012f * Sin(u * 7) + s * 0.012f + v * 0.016f), 12, 2, 0.0025f), new Paint(f.Metals.Accent * 1.1f));
        }
    }

    public static void Bow(Forge f)
    {
        var high = 0.44f + 0.045f * f.Grade;
        foreach (var s in (float[])[1, -1])
        {
            f.Mesh.Add(Solid.Swept([new(-0.02f, s * 0.03f, 0), new(-0.075f, s * high * 0.36f, 0), new(-0.045f, s * high * 0.68f, 0), new(0.04f, s * high * 0.90f, 0), new(0.135f, s * high, 0)],
                [0.021f, 0.024f, 0.022f, 0.016f, 0.004f], [0.016f, 0.018f, 0.016f, 0.012f, 0.003f], Vector3.UnitZ, 10, 22), new Paint(f.Metals.Wood)
                {
                    Finish = new(0, 1, 0.35f), Second = f.Fitting,
                    Mask = (at, _) => f.Grade == 0 ? 0 : 0.5f + MathF.Max(0.010f - MathF.Abs(MathF.Abs(at.Y) - high * 0.62f), 0.008f - MathF.Abs(MathF.Abs(at.Y) - high * 0.70f)) * 60,
                });
            if (f.Grade > 0)
            {
                var wing = f.Grade == 1
                    ? Joined(Curve(4, (-0.06f, high * 0.20f), (-0.13f, high * 0.40f), (-0.12f, high * 0.64f)), Curve(4, (-0.12f, high * 0.64f), (-0.085f, high * 0.50f), (-0.055f, high * 0.42f)))
                    : Joined(Curve(4, (-0.05f, high * 0.14f), (-0.15f, high * 0.34f), (-0.185f, high * 0.72f)), Curve(3, (-0.185f, high * 0.72f), (-0.135f, high * 0.58f), (-0.115f, high * 0.56f)),
                        Curve(3, (-0.115f, high * 0.56f), (-0.10f, high * 0.76f), (-0.045f, high * 0.96f)), Curve(4, (-0.045f, high * 0.96f), (-0.05f, high * 0.70f), (-0.06f, high * 0.5f)));
                f.Golden([.. wing.Select(p => p with { Y = p.Y * s })], 0.011f, 0.012f, 0.004f, f.Grade == 2 ? null : f.Metals.Accent);
            }
            f.Knob(new(-0.072f, s * high * 0.36f, 0), 0.024f).Knob(new(0.132f, s * high, 0), 0.013f);
            if (f.Grade == 2) f.Gem(-0.072f, s * high * 0.36f, 0.018f, 0.022f);
            f.Mesh.Add(Solid.Turned(12, (s * 0.070f, 0.024f), (s * 0.074f, 0.029f), (s * 0.086f, 0.029f), (s * 0.090f, 0.024f)).Moved(-0.030f, 0, 0), Paint.Metal(f.Fitting, 0.55f));
        }
        f.Rod(f.Grade == 2 ? Bright(f.Metals.Gem, 0.6f) : Vector3.One, 0, [0.0026f], new(0.128f, -high, 0), new(0.128f, high, 0));
        f.Mesh.Add(Solid.Turned(10, (-0.075f, 0.020f), (0, 0.024f), (0.075f, 0.020f)).Moved(-0.030f, 0, 0),
            new Paint(f.Metals.Grip) { Second = f.Metals.Grip * 1.6f + new Vector3(0.04f), Mask = static (at, _) => 0.5f + Sin(at.Y * 190) * 0.5f });
        if (f.Grade > 0) f.Gem(-0.030f, 0, 0.026f, 0.028f);
    }

    public static void Sling(Forge f)
    {
        var wood = new Paint(f.Metals.Wood) { Finish = new(0, 1, 0.35f) };
        f.Mesh.Add(Solid.Swept([new(0, -0.36f, 0), new(0, -0.15f, 0), new(0, 0.05f, 0)], [0.036f, 0.030f, 0.042f], null, null, 12, 8), wood);
        f.Wound(-0.34f, -0.08f, 0.042f).Ring(-0.075f, 0.046f, 0.013f).Ring(-0.355f, 0.046f, 0.016f);
        foreach (var s in (float[])[1, -1])
        {
            f.Mesh.Add(Solid.Swept([new(0, 0.02f, 0), new(s * 0.115f, 0.09f, 0), new(s * 0.185f, 0.22f, 0), new(s * 0.165f, 0.37f, 0)], [0.046f, 0.040f, 0.034f, 0.027f], null, Vector3.UnitZ, 12, 14), wood);
            f.Mesh.Add(Solid.Turned(10, (0.33f, 0.037f), (0.40f, 0.039f)).Moved(s * 0.168f, 0, 0), Paint.Metal(f.Fitting));
            if (f.Grade == 2) f.Gem(s * 0.168f, 0.365f, 0.033f, 0.026f); else f.Knob(new(s * 0.166f, 0.415f, 0), 0.030f, f.Grade == 0 ? null : f.Metals.Gem);
            f.Mesh.Add(Solid.Swept([new(s * 0.165f, 0.355f, 0.03f), new(s * 0.11f, 0.285f, 0.10f), new(s * 0.045f, 0.225f, 0.15f)], [0.015f], [0.006f], Vector3.UnitY, 8, 8),
                new Paint(f.Grade == 0 ? Paint.Of(0xD8B28A) : f.Metals.Accent * 1.15f));
        }
        if (f.Grade > 0) f.GoldenPair(f.Grade == 1 ? [new(0.17f, 0.12f), new(0.25f, 0.20f), new(0.275f, 0.36f), new(0.225f, 0.27f), new(0.19f, 0.24f)]
            : [new(0.15f, 0.06f), new(0.27f, 0.13f), new(0.34f, 0.30f), new(0.335f, 0.47f), new(0.285f, 0.36f), new(0.245f, 0.32f), new(0.25f, 0.42f), new(0.215f, 0.33f), new(0.19f, 0.22f)], 0.018f, 0.013f);
        f.Mesh.Add(Solid.Ball(new(0, 0.218f, 0.150f), new(0.062f, 0.044f, 0.022f), 12, 8), new Paint(0x7A4A30));
        if (f.Grade == 0) f.Mesh.Add(Stone.Rough(new(9), new(0.045f), 6, 0.010f), Matrix4x4.CreateTranslation(0, 0.228f, 0.182f), new Paint(0xB9BCC8));
        else f.Knob(new(0, 0.228f, 0.185f), f.Grade == 1 ? 0.045f : 0.055f, f.Metals.Gem, 0.4f);
        f.Mesh.Box(new(0, 0.045f, 0.03f), new(0.07f, 0.07f, 0.05f), Paint.Metal(f.Fitting), 0.016f, new(0, 0, Pi / 4));
        f.Gem(0, 0.045f, 0.052f, 0.024f, f.Grade == 0 ? f.Metals.Accent : null);
    }

    static void Wand(Forge f)
    {
        f.Mesh.Add(Solid.Turned(10, (-0.50f, 0.013f), (-0.1f, 0.015f), (0.36f, 0.018f)), new Paint(f.Grade == 0 ? Paint.Of(0x7A5238) : f.Metals.Grip * 1.25f)
        {
            Second = f.Fitting, Mask = (at, _) => f.Grade < 2 ? 0 : 0.5f + (Sin(at.Y * 22 + MathF.Atan2(at.Z, at.X)) - 0.86f) * 3,
        });
        f.Wound(-0.14f, 0.04f, 0.020f, f.Metals.Accent).Ring(0.05f, 0.024f, 0.010f).Ring(-0.15f, 0.024f, 0.010f).Ring(0.33f, 0.028f, 0.020f);
        f.Mesh.Add(Solid.Turned(8, (-0.60f, 0.001f), (-0.52f, 0.024f), (-0.49f, 0.020f)), Paint.Metal(f.Fitting));
        switch (f.Grade)
        {
            case 0:
                f.Rod(Paint.Of(0x8A5C3C), 0.2f, [0.018f, 0.022f, 0.020f, 0.015f, 0.004f], new(0, 0.33f, 0), new(0.085f, 0.42f, 0), new(0.085f, 0.55f, 0), new(-0.02f, 0.60f, 0), new(-0.075f, 0.53f, 0))
                    .Knob(new(0, 0.475f, 0), 0.052f, f.Metals.Gem);
                break;
            case 1:
                f.Rod(f.Metals.Gold, 0.5f, [0.016f, 0.021f, 0.018f, 0.013f, 0.003f], new(0, 0.34f, 0), new(0.11f, 0.42f, 0), new(0.115f, 0.57f, 0), new(-0.02f, 0.66f, 0), new(-0.12f, 0.57f, 0), new(-0.075f, 0.48f, 0))
                    .Crystal(new(0, 0.52f, 0), 0.050f, 0.105f);
                foreach (var s in (float[])[1, -1]) f.Rod(f.Metals.Gold, 0.5f, [0.014f, 0.012f, 0.002f], new(0, 0.345f, 0), new(s * 0.07f, 0.34f, 0), new(s * 0.11f, 0.285f, 0));
                break;
            default:
                f.GoldenPair(Joined(Curve(6, (0, 0.355f), (0.12f, 0.39f), (0.185f, 0.50f), (0.17f, 0.64f), (0.085f, 0.77f)), Curve(6, (0.085f, 0.77f), (0.13f, 0.65f), (0.128f, 0.54f), (0.09f, 0.46f), (0, 0.415f))), 0.018f, 0.012f);
                f.GoldenPair(Joined(Curve(3, (0.16f, 0.44f), (0.235f, 0.50f), (0.275f, 0.62f)), Curve(3, (0.275f, 0.62f), (0.21f, 0.575f), (0.175f, 0.57f))), 0.013f, 0.010f, 0.006f, f.Metals.Accent);
                f.GoldenPair(Joined(Curve(3, (0.12f, 0.385f), (0.20f, 0.39f), (0.255f, 0.44f)), Curve(3, (0.255f, 0.44f), (0.20f, 0.445f), (0.165f, 0.465f))), 0.013f, 0.009f, 0.006f, f.Metals.Accent);
                foreach (var s in (float[])[1, -1]) f.Crystal(new(s * 0.215f, 0.70f, 0), 0.018f, 0.045f, s * -0.3f);
                f.Crystal(new(0, 0.58f, 0), 0.062f, 0.135f).Crystal(new(0, 0.83f, 0), 0.020f, 0.050f).Gem(0, 0.385f, 0.016f, 0.024f);
                break;
        }
    }

    // A gauntlet with the fist up, the back of the hand in front.
    public static void Glove(Forge f, Vector3? color = null)
    {
        var leather = color ?? (f.Grade == 0 ? Paint.Of(0x8A5A3C) : f.Metals.Grip * 1.35f + new Vector3(0.03f));
        f.Mesh.Add(Solid.Turned(18, new(-0.30f, 0.135f, 0.115f), new(-0.14f, 0.105f, 0.092f), new(-0.02f, 0.100f, 0.085f), new(0.04f, 0.118f, 0.088f)), new Paint(leather));
        f.Mesh.Add(Solid.Ball(new(0, 0.10f, 0), new(0.135f, 0.13f, 0.092f), 18, 12), new Paint(leather));
        for (var k = 0; k < 4; k++)
        {
            var x = (k - 1.5f) * 0.066f;
            f.Mesh.Add(Solid.Swept([new(x, 0.16f, 0.035f), new(x * 1.03f, 0.245f, 0.055f), new(x * 1.03f, 0.265f, -0.005f), new(x * 1.02f, 0.20f, -0.055f), new(x, 0.12f, -0.075f)],
                [0.038f, 0.038f, 0.037f, 0.036f, 0.030f], null, null, 8, 10), new Paint(leather * 1.08f));
            if (f.Grade == 0) { f.Knob(new(x, 0.225f, 0.078f), 0.022f); continue; }
            f.Mesh.Box(new(x * 1.02f, 0.225f, 0.078f), new(0.060f, 0.085f, 0.05f), Paint.Metal(f.Fitting), 0.014f, new(-0.35f, 0, 0));
            f.Mesh.Add(Solid.TurnedFrom(Pi / 4, 4, (0, 0.021f), (f.Grade == 1 ? 0.055f : 0.095f, 0.001f)).Moved(Matrix4x4.CreateRotationX(0.62f) * Matrix4x4.CreateTranslation(x * 1.02f, 0.262f, 0.085f)),
                Paint.Metal(f.Grade == 2 ? f.Metals.Steel : f.Fitting * 1.05f) with { Faceted = 1 });
        }
        f.Mesh.Add(Solid.Swept([new(-0.105f, 0.03f, 0.02f), new(-0.165f, 0.10f, 0.045f), new(-0.125f, 0.175f, 0.085f), new(-0.065f, 0.185f, 0.098f)], [0.044f, 0.044f, 0.038f, 0.028f], null, null, 8, 10), new Paint(leather * 1.04f));
        f.Golden(f.Grade switch
        {
            0 => Even((0.055f, -0.03f), (0.085f, 0.06f), (0.075f, 0.155f), (0, 0.17f)),
            1 => Even((0, -0.10f), (0.085f, -0.02f), (0.108f, 0.10f), (0.08f, 0.17f), (0, 0.185f)),
            _ => Even((0, -0.13f), (0.085f, -0.05f), (0.150f, 0.02f), (0.115f, 0.08f), (0.115f, 0.16f), (0, 0.19f)),
        }, 0.018f, 0.018f, 0.010f, f.Grade == 0 ? null : f.Metals.Accent, Matrix4x4.CreateTranslation(0, 0, 0.098f));
        f.Gem(0, 0.07f, 0.112f, 0.024f + 0.011f * f.Grade, f.Grade == 0 ? f.Metals.Accent : null, behind: false);
        f.Mesh.Add(Solid.Sheet(Cuff, 24, 3, 0.006f), new Paint(f.Grade == 0 ? leather * 0.8f : f.Metals.Accent) { Finish = new(0, 1, 0.3f) });
        for (var v = 0; v <= 1; v++)
        {
            var edge = v;
            f.Mesh.Add(Solid.Swept([.. Enumerable.Range(0, 25).Select(i => Cuff(i / 24f, edge))], [0.012f], null, Vector3.UnitY, 6, 30), Paint.Metal(f.Fitting));
        }
        if (f.Grade < 2) return;
        f.GoldenPair(Joined(Curve(4, (0.10f, -0.12f), (0.20f, -0.06f), (0.26f, 0.05f), (0.27f, 0.20f)), Curve(3, (0.27f, 0.20f), (0.22f, 0.09f), (0.185f, 0.05f)),
            Curve(3, (0.185f, 0.05f), (0.20f, 0.10f), (0.19f, 0.145f)), Curve(3, (0.19f, 0.145f), (0.15f, 0.02f), (0.10f, -0.03f))), 0.012f, 0.012f, 0.004f, null, Matrix4x4.CreateTranslation(0, 0, 0.03f));
        f.Gem(0, -0.21f, 0.125f, 0.026f, behind: false);

        Vector3 Cuff(float u, float v)
        {
            var (sin, cos) = MathF.SinCos(u * Whole);
            float flare = (1.12f + v * 0.14f) * (1 + v * 0.22f), point = f.Grade == 0 ? 0 : 0.055f * MathF.Pow(MathF.Max(0, sin), 3);
            return new(cos * 0.105f * flare, -0.11f - v * 0.21f - point * v * 1.4f + point * (1 - v), sin * 0.092f * flare);
        }
    }
}
