namespace Velto.Content;

using static Forge;
using static Numbers;

/// <summary>What people wear besides their weapon, and what lies in their bags. All of it was lost by somebody.</summary>
static class Keepsakes
{
    static readonly Vector3 Paper = Paint.Of(0xFBF1D8), Ink = Paint.Of(0x4A5A88), Wood = Paint.Of(0xA87850), Rope = Paint.Of(0xD8B888), Red = Paint.Of(0xD8584A), Steel = Paint.Of(0xDFEAF5), Gold = Paint.Of(0xF2C04C);

    public static readonly IReadOnlyDictionary<string, Action<Forge, int>> Kinds = new Dictionary<string, Action<Forge, int>>
    {
        ["shield"] = Shield, ["coat"] = Coat, ["hood"] = Hood, ["boots"] = Boots, ["mant"] = Cape, ["ring"] = FingerRing, ["earring"] = Earring, ["necklace"] = Necklace, ["mask"] = Mask, ["bio"] = Companion,
        ["grease"] = Tin, ["screw"] = Screw, ["slip"] = Slip, ["piece"] = Piece, ["note"] = Note, ["dew"] = Bottle, ["key"] = static (f, _) => Key(f, 0, 1), ["receipt"] = Receipt, ["bell"] = Bell, ["spark"] = Spark,
        ["ticket"] = Ticket, ["rope"] = Coil, ["box"] = Box, ["stone"] = Stones, ["weaponbox"] = Rack,
    };

    static void Flat(Forge f, Vector3 color, float front, params Vector2[] outline) => f.Mesh.Add(Plate.Of(outline, front, 0.008f), new(color), new(color * 0.88f));
    static void Torus(Forge f, Vector3 at, float radius, float thick, Vector3 color, float gloss, float flat = 1, float slant = 0) =>
        f.Mesh.Add(Solid.Swept([.. Enumerable.Range(0, 25).Select(i => at + new Vector3(Cos(i * Whole / 24) * radius, Sin(i * Whole / 24) * radius * flat, Sin(i * Whole / 24) * radius * slant))], [thick], null, new(0.1f, 0.2f, 1), 8, 32), Paint.Metal(color, gloss));

    static void Shield(Forge f, int number)
    {
        if (number % 2 == 0)                                       // a front door, with its number and its knob
        {
            for (var i = -2; i <= 2; i++) Flat(f, Mix(Wood, f.Metals.Accent, 0.45f) * (i % 2 == 0 ? 1 : 0.92f), 0.03f, Oblong(i * 0.136f, 0, 0.065f, 0.56f - MathF.Abs(i) * 0.035f));
            foreach (var y in (float[])[-0.36f, 0.30f]) f.Golden(Oblong(0, y, 0.35f, 0.045f), 0.045f, 0.012f);
            f.Knob(new(0.22f, -0.04f, 0.07f), 0.045f).Gem(0, 0.10f, 0.04f, 0.085f);
            return;
        }
        f.Golden(Round(0, 0, 0.56f, 0.42f, 24), 0.035f, 0.02f);
        Flat(f, f.Metals.Accent, 0.05f, Round(0, 0, 0.46f, 0.33f, 24));
        f.Golden(Star(0, 0, 8, 0.24f, 0.11f), 0.065f, 0.015f).Gem(0, 0, 0.06f, 0.06f);
        foreach (var side in (int[])[-1, 1]) Torus(f, new(side * 0.60f, 0, 0), 0.08f, 0.022f, f.Fitting, 0.5f, 1.3f);
    }

    static void Coat(Forge f, int number)
    {
        var cloth = new Paint(f.Metals.Accent * (number % 2 == 0 ? 0.62f : 1)) { Second = f.Fitting, Mask = static (p, _) => 0.5f + MathF.Max(0.045f - MathF.Abs(p.Y + 0.48f), (0.030f - MathF.Abs(p.X)) * (p.Z > 0 ? 1 : 0)) * 20 };
        f.Mesh.Add(Solid.Turned(20, new Solid.Ring(-0.54f, 0.40f, 0.20f), new(-0.10f, 0.24f, 0.14f), new(0.02f, 0.22f, 0.13f), new(0.30f, 0.30f, 0.15f), new(0.44f, 0.24f, 0.13f), new(0.50f, 0.11f, 0.09f)), cloth);
        foreach (var side in (int[])[-1, 1])
        {
            f.Mesh.Add(Solid.Swept([new(side * 0.24f, 0.38f, 0), new(side * 0.42f, 0.14f, 0.02f), new(side * 0.50f, -0.16f, 0.06f)], [0.10f, 0.085f, 0.10f], null, Vector3.UnitZ, 10, 8), cloth with { Mask = null });
            f.Rod(f.Fitting, 0.5f, [0.108f], new(side * 0.485f, -0.11f, 0.055f), new(side * 0.50f, -0.17f, 0.062f)).Golden([new(side * 0.02f, 0.40f), new(side * 0.14f, 0.50f), new(side * 0.12f, 0.60f), new(side * 0.05f, 0.56f)], 0.13f, 0.01f);
        }
        for (var i = 0; i < 4; i++) f.Knob(new(0.07f, 0.28f - i * 0.13f, 0.15f - i * 0.005f), 0.022f);
        f.Gem(0, 0.40f, 0.14f, 0.045f, behind: false);
    }

    static void Hood(Forge f, int number)
    {
        var cloth = new Paint(f.Metals.Accent) { Second = f.Fitting, Mask = static (p, _) => 0.5f + (0.035f - MathF.Abs(p.Y + 0.36f)) * 20 };
        f.Mesh.Add(Solid.Turned(24, new Solid.Ring(-0.46f, 0.50f, 0.30f), new(-0.28f, 0.42f, 0.28f), new(-0.14f, 0.27f, 0.24f), new(0.10f, 0.33f, 0.30f), new(0.32f, 0.27f, 0.27f), new(0.46f, 0.13f, 0.15f), new(0.54f, 0.02f, 0.03f)), cloth);
        f.Mesh.Add(Solid.Ball(new(0, 0.10f, 0.21f), new(0.205f, 0.255f, 0.13f), 18, 12), new Paint(0x2A2440));     // nobody is in it
        Torus(f, new(0, 0.10f, 0.28f), 0.205f, 0.036f, f.Fitting, 0.4f, 1.26f);
        if (number == 1) f.Knob(new(0, 0.58f, 0), 0.09f, f.Metals.Accent, 0);                                 // a pot had it before
        f.Gem(0, -0.22f, 0.28f, 0.065f, behind: false);
    }

    static void Boots(Forge f, int number)
    {
        var leather = new Paint(Mix(f.Metals.Accent, Wood, 0.35f));
        foreach (var side in (int[])[-1, 1])
        {
            var x = side * 0.25f;
            var high = number == 1 ? 0.30f : 0.50f;
            f.Mesh.Add(Solid.Turned(18, new Solid.Ring(-0.42f, 0.15f, 0.16f), new(-0.20f, 0.14f, 0.15f), new(0.08f, 0.15f, 0.16f), new(high, 0.19f, 0.20f)).Moved(Matrix4x4.CreateTranslation(x, 0, -0.06f)), leather)
                .Add(Solid.Ball(new(x, -0.34f, 0.15f), new(0.155f, 0.14f, 0.27f), 16, 10), leather)
                .Add(Solid.Ball(new(x, -0.43f, 0.10f), new(0.165f, 0.065f, 0.33f), 16, 8), new Paint(0x4A3428));
            f.Mesh.Add(Solid.Turned(18, (high - 0.05f, 0.195f), (high + 0.04f, 0.205f), (high + 0.05f, 0.17f)).Moved(Matrix4x4.CreateTranslation(x, 0, -0.06f)), Paint.Metal(f.Fitting, 0.4f));
            for (var i = 0; i < 3; i++) f.Rod(Paper, 0, [0.014f], new(x - 0.08f, -0.22f + i * 0.11f, 0.115f - i * 0.015f), new(x + 0.08f, -0.18f + i * 0.11f, 0.115f - i * 0.015f));
        }
        if (f.Grade > 0) foreach (var side in (int[])[-1, 1]) f.Gem(side * 0.25f, 0.30f, 0.12f, 0.055f, behind: false);
    }

    static void Cape(Forge f, int number)
    {
        f.Mesh.Add(Solid.Sheet(static (u, v) => new((u - 0.5f) * (0.44f + v * 0.62f), 0.44f - v * (0.94f + 0.05f * Cos(u * 18)), 0.12f * Cos((u - 0.5f) * 3) + 0.045f * Sin(u * 26) * v), 30, 10, 0.012f), new Paint(f.Metals.Accent)
        {
            Second = f.Fitting, Mask = static (p, _) => 0.5f + (0.035f - MathF.Abs(p.Y + 0.40f)) * 20, Shade = static (p, _, c) => c * (0.9f + 0.16f * Sin((p.X / (0.44f + (0.44f - p.Y) * 0.66f) + 0.5f) * 26)),
        });
        f.Rod(f.Fitting, 0.5f, [0.035f], new(-0.24f, 0.44f, 0.10f), new(0, 0.40f, 0.17f), new(0.24f, 0.44f, 0.10f)).Gem(0, 0.40f, 0.18f, 0.065f, behind: false);
    }

    static void FingerRing(Forge f, int number)
    {
        Torus(f, new(0, -0.06f, 0), 0.34f, number == 1 ? 0.055f : 0.045f, f.Fitting, 0.8f, 1, 0.25f);
        if (number == 1) { Torus(f, new(0, 0.40f, 0), 0.09f, 0.03f, f.Fitting, 0.8f); return; }              // it holds a curtain no longer
        f.Golden(Star(0, 0.32f, 6, 0.17f, 0.12f), 0.05f, 0.02f).Gem(0, 0.32f, 0.06f, 0.13f);
    }

    static void Earring(Forge f, int number)
    {
        Torus(f, new(0, 0.34f, 0), 0.12f, 0.02f, f.Fitting, 0.8f);
        f.Golden(Star(0, 0.12f, 5, 0.12f, 0.06f), 0.03f, 0.012f).Crystal(new(0, -0.18f, 0), 0.12f, 0.26f).Knob(new(0, 0.05f, 0), 0.035f);
    }

    static void Necklace(Forge f, int number)
    {
        for (var i = 0; i <= 22; i++) f.Knob(new(Sin((i - 11) * 0.128f) * 0.40f, 0.44f - Cos((i - 11) * 0.128f) * 0.42f - 0.02f, 0), i % 3 == 0 ? 0.034f : 0.025f);
        Key(f, -0.30f, 0.55f);
    }

    static void Key(Forge f, float y, float size)
    {
        Torus(f, new(0, y + 0.30f * size, 0), 0.17f * size, 0.045f * size, f.Fitting, 0.8f);
        f.Rod(f.Fitting, 0.6f, [0.042f * size], new(0, y + 0.12f * size, 0), new(0, y - 0.46f * size, 0)).Golden(Oblong(0.10f * size, y - 0.40f * size, 0.09f * size, 0.045f * size), 0.03f * size, 0.01f)
            .Golden(Oblong(0.08f * size, y - 0.24f * size, 0.07f * size, 0.04f * size), 0.03f * size, 0.01f).Gem(0, y + 0.30f * size, 0, 0.09f * size);
    }

    static void Mask(Forge f, int number)
    {
        Flat(f, Paint.Of(0xFFF8EE), 0.05f, [.. Round(0, 0, 0.42f, 0.50f, 28).Select(static p => new Vector2(p.X * (1 + p.Y * 0.25f), p.Y))]);
        foreach (var side in (int[])[-1, 1])
        {
            Flat(f, Paint.Of(0x2E2A48), 0.06f, [.. Round(side * 0.17f, 0.07f, 0.085f, 0.055f)]);
            Flat(f, f.Metals.Gem, 0.062f, Star(side * 0.27f, -0.14f, 4, 0.08f, 0.03f));
            f.Golden([new(side * 0.06f, 0.19f), new(side * 0.30f, 0.25f), new(side * 0.28f, 0.20f), new(side * 0.07f, 0.155f)], 0.065f, 0.005f);
        }
        f.Rod(Red, 0.3f, [0.012f, 0.02f, 0.012f], new(-0.13f, -0.20f, 0.06f), new(0, -0.26f, 0.065f), new(0.13f, -0.20f, 0.06f)).Golden(Star(0, 0.40f, 5, 0.13f, 0.06f), 0.07f, 0.012f);
    }

    // A moth, a pigeon, half a cat, a puddle and a gull: wings for those that have some.
    static void Companion(Forge f, int number)
    {
        Vector3 coat = number switch { 1 => Paint.Of(0xB8A0D8), 2 => Paint.Of(0x8FA8C0), 3 => Paint.Of(0x4A4260), 4 => Paint.Of(0x6FC4E8), _ => Paint.Of(0xFBFBFF) }, bright = Bright(coat);
        var skin = new Paint(coat) { Second = bright, Mask = static (p, _) => 0.5f + (0.03f - p.Y - MathF.Abs(p.X) * 0.4f) * (p.Z > 0 ? 9 : -9) };
        if (number == 4) { f.Mesh.Add(Solid.Turned(20, (-0.34f, 0.52f), (-0.28f, 0.56f), (-0.20f, 0.40f), (0.05f, 0.26f), (0.24f, 0.12f), (0.34f, 0.02f)), skin with { Finish = new(0, 1, 0.9f) }); Face(0.02f, 0.24f, 0.11f); return; }
        f.Mesh.Add(Solid.Ball(new(0, -0.16f, 0), new(0.26f, 0.28f, 0.25f), 18, 12), skin).Add(Solid.Ball(new(0, 0.20f, 0.04f), new(0.21f, 0.20f, 0.20f), 18, 12), skin with { Mask = null });
        foreach (var side in (int[])[-1, 1])
        {
            if (number != 3)
                for (var i = 0; i < 3; i++) f.Golden([new(side * 0.20f, -0.06f - i * 0.06f), new(side * (0.62f - i * 0.10f), 0.20f - i * 0.16f), new(side * (0.56f - i * 0.10f), 0.02f - i * 0.15f), new(side * 0.22f, -0.20f - i * 0.05f)], 0.03f - i * 0.005f, 0.01f, color: i == 0 ? coat : bright * (1 - i * 0.05f));
            else f.Golden([new(side * 0.07f, 0.34f), new(side * 0.17f, 0.52f), new(side * 0.20f, 0.28f)], 0.04f, 0.01f, color: coat);
            if (number == 1) f.Rod(coat * 0.7f, 0, [0.012f, 0.012f, 0.03f], new(side * 0.05f, 0.36f, 0.08f), new(side * 0.12f, 0.50f, 0.10f), new(side * 0.18f, 0.53f, 0.10f));
        }
        if (number == 2) f.Mesh.Add(Solid.Turned(8, (0, 0.055f), (0.16f, 0.004f)).Moved(Matrix4x4.CreateRotationX(Pi / 2) * Matrix4x4.CreateTranslation(0, 0.16f, 0.22f)), new Paint(0xF5A83C));
        Face(0.22f, 0.225f, 0.085f);

        void Face(float y, float front, float apart)
        {
            foreach (var side in (int[])[-1, 1])
                f.Mesh.Add(Solid.Ball(new(side * apart, y, front), new(0.035f, 0.048f, 0.03f), 10, 8), Paint.Flat(0x241E38)).Add(Solid.Ball(new(side * apart - 0.010f, y + 0.018f, front + 0.024f), new(0.013f), 6, 5), Paint.Flat(Vector3.One, 1));
        }
    }

    // ---- items

    // A jar, a tin and a bucket: told apart by shape and colour, however small they are.
    static void Tin(Forge f, int number)
    {
        var (wide, high, foot, color) = number switch { 1 => (0.36f, 0.15f, 1, Paint.Of(0x74BE78)), 2 => (0.30f, 0.32f, 1, Paint.Of(0x4F9AD0)), _ => (0.40f, 0.32f, 0.72f, Paint.Of(0xD0604A)) };
        f.Mesh.Add(Solid.Turned(20, (-high, wide * foot), (high, wide)), new Paint(color) { Second = Paper, Mask = (p, _) => 0.5f + (high * 0.45f - MathF.Abs(p.Y)) * 30 });
        f.Ring(-high, wide * foot * 1.06f, 0.025f).Ring(high, wide * 1.06f, 0.035f);
        f.Mesh.Add(Solid.Turned(18, (high, wide * 0.92f), (high + 0.05f, wide * 0.80f), (high + 0.10f, wide * 0.30f), (high + 0.15f, wide * 0.05f)), new Paint(0xFFE9A8) { Finish = new(0, 1, 0.9f) });
        if (number == 3) f.Rod(f.Fitting, 0.5f, [0.024f], new(-wide, high, 0), new(-wide * 0.86f, high + 0.28f, 0), new(0, high + 0.44f, 0), new(wide * 0.86f, high + 0.28f, 0), new(wide, high, 0));
        else f.Golden(Star(0, 0, 5, high * 0.42f, high * 0.20f), wide + 0.012f, 0.005f);
    }

    // Two screws, and what turns them.
    static void Screw(Forge f, int number)
    {
        if (number == 3)
        {
            f.Mesh.Add(Solid.Turned(14, (-0.42f, 0.050f), (0.04f, 0.050f)), Paint.Metal(Steel, 0.8f));
            f.Golden([new(-0.05f, -0.36f), new(-0.085f, -0.46f), new(-0.07f, -0.56f), new(0.07f, -0.56f), new(0.085f, -0.46f), new(0.05f, -0.36f)], 0.03f, 0.008f, color: Steel);
            f.Mesh.Add(Solid.Turned(18, (0.02f, 0.08f), (0.06f, 0.15f), (0.14f, 0.12f), (0.26f, 0.16f), (0.44f, 0.17f), (0.53f, 0.12f), (0.56f, 0.02f)), new Paint(Red) { Finish = new(0, 1, 0.9f) });
            f.Ring(0.03f, 0.10f, 0.03f).Gem(0, 0.34f, 0.16f, 0.07f, behind: false);
            return;
        }
        var steel = number == 1 ? Paint.Of(0xB8C4D4) : Paint.Of(0xF0C050);
        f.Mesh.Add(Solid.Turned(14, [.. Enumerable.Range(0, 19).Select(i => (Solid.Ring)(-0.50f + i * 0.04f, (i % 2 == 0 ? 0.085f : 0.125f) * MathF.Min(1, 0.15f + i * 0.16f)))]), Paint.Metal(steel, 0.7f));
        f.Mesh.Add(Solid.Turned(6, (0.20f, 0.23f), (0.25f, 0.26f), (0.34f, 0.26f), (0.38f, 0.22f)), Paint.Metal(steel * 1.04f, 0.8f) with { Faceted = 1 }).Box(new(0, 0.385f, 0), new(0.34f, 0.03f, 0.06f), new Paint(steel * 0.45f), 0);
    }

    static void Lines(Forge f, int count, float top, float wide)
    {
        for (var i = 0; i < count; i++) Flat(f, Ink, 0.030f, Oblong(i == count - 1 ? -wide * 0.35f : 0, top - i * 0.13f, i == count - 1 ? wide * 0.6f : wide, 0.014f));
    }

    static void Note(Forge f, int number)
    {
        Flat(f, Paper, 0.02f, new(-0.36f, -0.48f), new(0.36f, -0.48f), new(0.36f, 0.32f), new(0.20f, 0.48f), new(-0.36f, 0.48f));
        Subject(f, number % 10);
        Lines(f, 3, -0.16f, 0.25f);
        if (number > 10) foreach (var y in (float[])[-0.055f, -0.095f]) Flat(f, Red, 0.032f, Oblong(0, y, 0.27f, 0.012f));
    }

    // Notes are many: what one is about stands large at its head.
    static void Subject(Forge f, int number)
    {
        const float DEPTH = 0.034f;
        switch (number)
        {
            case 1: // blows
                var lean = Matrix3x2.CreateRotation(-0.7f, new(0, 0.20f));
                Vector2[] blade = [new(-0.055f, 0.12f), new(0.055f, 0.12f), new(0.055f, 0.42f), new(0, 0.50f), new(-0.055f, 0.42f)];
                foreach (var part in (Vector2[][])[blade, Oblong(0, 0.09f, 0.15f, 0.028f), Oblong(0, 0, 0.03f, 0.06f)])
                    Flat(f, Red, DEPTH, [.. part.Select(p => Vector2.Transform(p, lean))]);
                break;
            case 2: // spells
                Flat(f, Paint.Of(0x8A4FD8), DEPTH, Star(0, 0.20f, 4, 0.24f, 0.08f));
                break;
            case 3: // guarding
                Flat(f, Paint.Of(0x2F7FC8), DEPTH, new(0, -0.01f), new(0.18f, 0.17f), new(0.18f, 0.39f), new(-0.18f, 0.39f), new(-0.18f, 0.17f));
                break;
            case 4: // cheering
                Flat(f, Paint.Of(0x2FA060), DEPTH, new(-0.08f, 0), new(0.08f, 0), new(0.08f, 0.20f), new(0.21f, 0.20f), new(0, 0.43f), new(-0.21f, 0.20f), new(-0.08f, 0.20f));
                break;
            case 5: // teasing
                Flat(f, Paint.Of(0xE0802A), DEPTH, new(0, -0.01f), new(0.21f, 0.21f), new(0.08f, 0.21f), new(0.08f, 0.41f), new(-0.08f, 0.41f), new(-0.08f, 0.21f), new(-0.21f, 0.21f));
                break;
            default: // hushing
                Flat(f, Ink, DEPTH, Round(0, 0.20f, 0.20f, 0.20f, 24));
                Flat(f, Paper, DEPTH + 0.008f, Oblong(0, 0.20f, 0.13f, 0.036f));
                break;
        }
    }

    static void Receipt(Forge f, int number)
    {
        Vector2[] edge = [.. Enumerable.Range(0, 9).Select(static i => new Vector2(-0.28f + i * 0.07f, -0.52f - (i % 2 == 0 ? 0 : 0.06f)))];
        Flat(f, Paper, 0.02f, [.. edge, new(0.28f, 0.50f), new(-0.28f, 0.50f)]);
        Lines(f, 5, 0.34f, 0.20f);
        Flat(f, Red, 0.032f, Round(0.08f, -0.34f, 0.11f, 0.11f));
    }

    static void Slip(Forge f, int number)
    {
        Flat(f, Paint.Of(0xF2D98A), 0.025f, new(-0.42f, -0.30f), new(0.42f, -0.30f), new(0.42f, 0.30f), new(-0.42f, 0.30f), new(-0.54f, 0.12f), new(-0.54f, -0.12f));
        Lines(f, 3, 0.14f, 0.24f);
        Torus(f, new(-0.44f, 0, 0.03f), 0.045f, 0.014f, f.Metals.Gold, 0.6f);
        f.Rod(Red, 0.2f, [0.014f], new(-0.44f, 0, 0.04f), new(-0.62f, 0.20f, 0.03f), new(-0.52f, 0.42f, 0));
    }

    static void Ticket(Forge f, int number)
    {
        var color = Paint.Of(number switch { 1 => 0x5FA8D8, 2 => 0xF2B84A, _ => 0xD8586A });
        Vector2[] notches = [.. Enumerable.Range(0, 11).Select(static i => new Vector2(0.52f - (i % 2 == 0 ? 0 : 0.045f), -0.28f + i * 0.056f))];
        Flat(f, color, 0.025f, [.. notches, .. notches.Reverse().Select(static p => new Vector2(-p.X, p.Y))]);
        Flat(f, Paper, 0.032f, Oblong(0, 0, 0.38f, 0.19f));
        f.Golden(Star(0, 0, 5, 0.17f, 0.08f), 0.045f, 0.01f);
    }

    static void Piece(Forge f, int number)
    {
        var color = number == 1 ? Paint.Of(0x62B8D8) : Paint.Of(0xF2C04A);
        Vector2[] knob = [.. Enumerable.Range(0, 9).Select(static i => new Vector2(0.36f + 0.08f + Cos(-2.4f + i * 0.6f) * 0.11f, Sin(-2.4f + i * 0.6f) * 0.11f))], up = [.. knob.Select(static p => new Vector2(-p.Y, p.X))];
        Flat(f, color, 0.07f, [new(-0.36f, -0.36f), new(0.36f, -0.36f), .. knob, new(0.36f, 0.36f), .. up, new(-0.36f, 0.36f)]);
        f.Golden(Star(-0.04f, -0.04f, 4, 0.22f, 0.07f), 0.09f, 0.01f, color: Bright(color, 0.7f));
    }

    static void Bottle(Forge f, int number)
    {
        var drink = number == 1 ? Paint.Of(0x4FC8E8) : Paint.Of(0xFFB83A);
        f.Mesh.Add(Solid.Turned(18, (-0.44f, 0.16f), (-0.38f, 0.27f), (-0.12f, 0.32f), (0.08f, 0.24f), (0.18f, 0.10f), (0.34f, 0.09f)), new Paint(drink) { Second = Bright(drink, 0.75f), Mask = static (p, _) => 0.5f + (p.Y - 0.02f) * 14, Finish = new(0, 1, 0.95f), Glow = 0.2f });
        f.Ring(0.35f, 0.115f, 0.025f);
        f.Mesh.Add(Solid.Turned(10, (0.36f, 0.075f), (0.47f, 0.09f)), new Paint(Wood));
        f.Golden(Star(0, -0.14f, number == 1 ? 4 : 8, 0.11f, 0.05f), 0.325f, 0.006f);
    }

    static void Bell(Forge f, int number)
    {
        f.Mesh.Add(Solid.Turned(20, (-0.34f, 0.40f), (-0.30f, 0.42f), (-0.18f, 0.32f), (0.14f, 0.25f), (0.30f, 0.14f), (0.34f, 0.05f)), Paint.Metal(Paint.Of(0xF4C24E), 0.9f));
        f.Knob(new(0, -0.38f, 0), 0.085f, Paint.Of(0xB8823A), 0).Ring(-0.16f, 0.335f, 0.02f);
        Torus(f, new(0, 0.42f, 0), 0.085f, 0.028f, Paint.Of(0xF4C24E), 0.6f);
        Flat(f, Red, 0.05f, new(0, 0.33f), new(0.22f, 0.44f), new(0.22f, 0.24f), new(0, 0.33f), new(-0.22f, 0.24f), new(-0.22f, 0.44f));
    }

    static void Spark(Forge f, int number)
    {
        f.Mesh.Add(Plate.Of(Star(0, 0, 4, 0.54f, 0.15f), 0.06f, 0.06f), new(0xB86AF0) { Glow = 0.5f }, new(0xE6C0FF) { Glow = 0.5f });
        f.Mesh.Add(Plate.Of(Star(0, 0, 4, 0.26f, 0.08f), 0.09f, 0.02f), new(0xFFF2FF) { Glow = 0.8f }, new(0xFFFFFF) { Glow = 0.8f });
        foreach (var (x, y) in ((float, float)[])[(0.34f, 0.34f), (-0.32f, -0.30f)]) f.Mesh.Add(Plate.Of(Star(x, y, 4, 0.13f, 0.04f), 0.03f, 0.01f), new(0xD08AFF) { Glow = 0.5f }, new(0xF0D8FF) { Glow = 0.5f });
    }

    static void Coil(Forge f, int number)
    {
        var (hemp, strand) = number switch { 1 => (Rope, Rope * 0.9f), 2 => (Paint.Of(0x4F9AD0), Paper), _ => (Paint.Of(0xC84A5E), Gold) };
        for (var i = 0; i < 3 + number; i++) Torus(f, new(0, -0.26f + i * 0.10f, 0), 0.36f - i % 2 * 0.02f, 0.062f, i % 2 == 0 ? hemp : strand, 0, 0.36f, -0.9f);
        f.Rod(hemp, 0, [0.058f, 0.058f, 0.05f], new(0.30f, -0.10f, 0.20f), new(0.44f, -0.30f, 0.26f), new(0.36f, -0.50f, 0.30f));
        if (number > 1) f.Ring(-0.02f, 0.075f, 0.09f, 0.36f);
        if (number > 2) f.Gem(0, -0.10f, 0.36f, 0.08f);
    }

    static void Box(Forge f, int number)
    {
        var cloth = number == 1 ? Paint.Of(0x4F8AC8) : Paint.Of(0xD8604A);
        f.Mesh.Box(new(0, -0.12f, 0), new(0.74f, 0.50f, 0.60f), new Paint(cloth), 0.03f).Box(new(0, 0.20f, 0), new(0.82f, 0.16f, 0.68f), new Paint(cloth * 1.1f), 0.03f);
        f.Mesh.Box(new(0, 0, 0), new(0.13f, 0.78f, 0.64f), Paint.Metal(f.Metals.Gold), 0.01f).Box(new(0, 0.205f, 0), new(0.15f, 0.18f, 0.71f), Paint.Metal(f.Metals.Gold), 0.01f);
        foreach (var side in (int[])[-1, 1]) Torus(f, new(side * 0.13f, 0.38f, 0.10f), 0.12f, 0.035f, f.Metals.Gold, 0.5f, 0.7f);
        f.Knob(new(0, 0.33f, 0.12f), 0.06f);
    }

    // Room for one more: a board with pegs, and a blade on the first of them.
    static void Rack(Forge f, int number)
    {
        f.Mesh.Box(new(0, 0.30f, 0), new(0.98f, 0.20f, 0.07f), new Paint(Wood), 0.02f).Box(new(0, 0.43f, 0), new(1.04f, 0.06f, 0.11f), new Paint(Wood * 1.12f), 0.01f);
        foreach (var x in (float[])[-0.30f, 0, 0.30f]) f.Knob(new(x, 0.28f, 0.09f), 0.052f);
        Flat(f, Steel, 0.10f, new(-0.355f, 0.06f), new(-0.355f, -0.42f), new(-0.30f, -0.54f), new(-0.245f, -0.42f), new(-0.245f, 0.06f));
        Flat(f, Gold, 0.12f, Oblong(-0.30f, 0.08f, 0.13f, 0.03f));
        Flat(f, Gold, 0.11f, Oblong(-0.30f, 0.16f, 0.03f, 0.08f));
        Flat(f, Gold, 0.06f, Oblong(0.18f, -0.20f, 0.22f, 0.065f));
        Flat(f, Gold, 0.062f, Oblong(0.18f, -0.20f, 0.065f, 0.22f));
    }

    // A handful; more of them; a biscuit tin full; a sea chest full.
    static void Stones(Forge f, int number)
    {
        if (number > 1)
        {
            Heap(f, number);
            return;
        }
        f.Crystal(new(0, 0.06f, 0), 0.20f, 0.46f).Crystal(new(-0.24f, -0.12f, 0.06f), 0.12f, 0.28f, 0.45f).Crystal(new(0.25f, -0.10f, 0.04f), 0.13f, 0.30f, -0.42f).Crystal(new(0.06f, -0.20f, 0.18f), 0.09f, 0.20f, -0.15f);
        f.Golden(Round(0, -0.36f, 0.34f, 0.09f), 0.16f, 0.03f);
    }

    static void Heap(Forge f, int number)
    {
        var floor = number == 2 ? -0.16f : 0.06f;
        for (var i = 0; i < 9; i++)
        {
            var x = (i - 4) * 0.105f;
            var rise = Cos((i - 4) * 0.34f);
            f.Crystal(new(x, floor + rise * 0.12f, i % 2 == 0 ? 0.16f : -0.04f), 0.09f + rise * 0.03f, 0.20f + rise * 0.12f, (4 - i) * 0.13f);
        }
        if (number == 2) f.Golden(Round(0, -0.36f, 0.46f, 0.09f), 0.16f, 0.03f);
        else if (number == 3)
        {
            f.Mesh.Add(Solid.Turned(24, (-0.46f, 0.44f), (-0.04f, 0.46f)), new Paint(Paint.Of(0x7FB0C8)) { Second = Paper, Mask = static (p, _) => 0.5f + (0.10f - MathF.Abs(p.Y + 0.25f)) * 30 });
            f.Ring(-0.46f, 0.46f, 0.025f).Ring(-0.04f, 0.48f, 0.03f).Golden(Star(0, -0.25f, 5, 0.09f, 0.045f), 0.47f, 0.005f);
        }
        else
        {
            f.Mesh.Box(new(0, -0.26f, 0.04f), new(1.06f, 0.46f, 0.56f), new Paint(Wood), 0.03f).Box(new(0, 0.34f, -0.34f), new(1.06f, 0.56f, 0.12f), new Paint(Wood * 0.9f), 0.03f);
            foreach (var side in (int[])[-1, 1]) f.Mesh.Box(new(side * 0.36f, -0.26f, 0.05f), new(0.10f, 0.48f, 0.58f), Paint.Metal(f.Metals.Gold), 0.01f);
            f.Golden(Oblong(0, -0.10f, 0.09f, 0.11f), 0.35f, 0.02f).Knob(new(0, -0.10f, 0.38f), 0.035f);
        }
    }
}
