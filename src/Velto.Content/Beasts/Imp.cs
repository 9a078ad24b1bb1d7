namespace Velto.Content;

using static Numbers;

/// <summary>A round little devil with a wide grin, horns and wings that are too small for it.</summary>
sealed class Imp : Beast
{
    readonly Clay _body = new();
    readonly int _head;
    readonly Matrix4x4 _front = Matrix4x4.CreateTranslation(0, 0, 0.6f);

    public Imp(Hide hide, bool horns = true) : base(hide)
    {
        Bone("Skl_Root", "", 0, 0, 0);
        var waist = Bone("Skl_Waist", "Skl_Root", 0, 0.30f, 0);
        _head = Bone("Skl_Head", "Skl_Waist", 0, 0.36f, 0);
        foreach (var s in Sides)
        {
            var side = Figure.Letter(s);
            Bone($"Arm{side}", "Skl_Head", s * 0.235f, 0.35f, 0.03f);
            Bone($"Hand{side}", $"Arm{side}", s * 0.345f, 0.28f, 0.07f);
            Bone($"Leg{side}", "Skl_Waist", s * 0.125f, 0.15f, 0.01f);
            Bone($"Wing{side}", "Skl_Head", s * 0.12f, 0.42f, -0.20f);
        }
        var tail = Bone("Tail1", "Skl_Waist", 0, 0.20f, -0.2f);
        var tip = Bone("Tail2", "Tail1", 0.10f, 0.14f, -0.36f);

        int leg = Bones["LegL"], legR = Bones["LegR"], arm = Bones["ArmL"], armR = Bones["ArmR"], hand = Bones["HandL"], handR = Bones["HandR"];
        _body.Egg(_head, new(0, 0.385f, -0.005f), new(0.272f, 0.235f, 0.243f), 0.05f).Egg(waist, new(0, 0.265f, 0), new(0.245f, 0.185f, 0.225f), 0.16f)
            .Egg(_head, new(0, 0.325f, 0.17f), new(0.135f, 0.085f, 0.085f), 0.08f).Egg(_head, new(0.115f, 0.50f, 0.185f), new(0.085f, 0.035f, 0.05f), 0.05f, _head)
            .Cone(leg, new(0.12f, 0.17f, 0), new(0.135f, 0.07f, 0.02f), 0.082f, 0.07f, 0.05f, legR).Egg(leg, new(0.14f, 0.05f, 0.065f), new(0.083f, 0.052f, 0.115f), 0.03f, legR)
            .Cone(arm, new(0.225f, 0.35f, 0.03f), new(0.335f, 0.285f, 0.06f), 0.052f, 0.046f, 0.05f, armR).Cone(hand, new(0.335f, 0.285f, 0.06f), new(0.385f, 0.255f, 0.155f), 0.046f, 0.05f, 0.03f, handR)
            .Egg(hand, new(0.39f, 0.25f, 0.185f), new(0.058f, 0.05f, 0.055f), 0.03f, handR)
            .Cone(tail, new(0, 0.22f, -0.16f), new(0.10f, 0.15f, -0.36f), 0.075f, 0.036f).Cone(tip, new(0.10f, 0.15f, -0.36f), new(0.25f, 0.24f, -0.42f), 0.036f, 0.024f, 0.03f)
            .Cone(tip, new(0.25f, 0.24f, -0.42f), new(0.27f, 0.36f, -0.42f), 0.024f, 0.018f, 0.02f);
        Mesh.Add(_body.Bake(0.034f, new(-0.5f, -0.02f, -0.5f), new(0.5f, 0.68f, 0.32f)), new Paint(hide.Body)
        {
            Second = hide.Belly, Mask = static (at, _) => at.Z < 0 ? 0 : 0.5f + (1 - new Vector2(at.X / 0.165f, (at.Y - 0.245f) / 0.15f).Length()) * 1.6f,
            Shade = (at, _, color) => Mix(color * 0.86f + hide.Dark * 0.10f, color * 1.06f, Smooth(0.02f, 0.5f, at.Y)),
        }, _body.With);
        Mouth();
        foreach (var s in Sides)
        {
            Eye(s);
            if (horns) Horn(s);
            Ear(s);
            Wing(s);
            Claws(s);
        }
        foreach (var (x, y, z) in horns ? ((float, float, float)[])[(0, 0.80f, 0.06f), (-0.05f, 0.735f, 0.02f), (0.055f, 0.73f, 0.01f)] : [])
            Mesh.Add(Solid.Swept([new(x * 0.5f, 0.59f, 0), new(x * 0.9f, 0.68f, -0.01f), new(x * 1.6f, y, z)], [0.042f, 0.034f, 0.001f], [0.030f, 0.022f, 0.001f]), new Paint(hide.Wing * 1.05f), _head);
        var spade = Plate.Of([new(0, -0.02f), new(0.070f, -0.035f), new(0.040f, 0.03f), new(0, 0.13f), new(-0.040f, 0.03f), new(-0.070f, -0.035f)], 0.014f, 0.016f);
        Mesh.Add(spade.Moved(Matrix4x4.CreateRotationZ(-0.1f) * Matrix4x4.CreateTranslation(0.272f, 0.37f, -0.42f)), new Paint(hide.Horn), new Paint(hide.Horn * 0.84f), tip);
    }

    void Draw(Func<float, float, Vector2> drawing, int across, int along, float lift, Vector3 color, float glow = 0.8f) => Mesh.Add(_body.Thrown(drawing, across, along, _front, lift), Paint.Flat(color, glow), _head);

    static float Lip(float x) => 0.292f + 1.9f * x * x;

    void Mouth()
    {
        Draw(static (u, v) =>
        {
            var x = (u - 0.5f) * 0.262f;
            return new(x, Mix(Lip(x), MathF.Min(Lip(x), 0.205f + 6 * x * x - 30 * x * x * x * x), v));
        }, 20, 5, 0.003f, Hide.Dark * 0.8f);
        Draw(static (u, v) => { var x = (u - 0.5f) * 0.12f; return new(x, Mix(0.245f - 9 * x * x, 0.214f + 5 * x * x, v)); }, 8, 3, 0.005f, Paint.Of(0xFF7F86), 0.5f);
        foreach (var s in Sides) Draw((u, v) => { var x = s * 0.078f + (u - 0.5f) * 0.040f * (1 - v); return new(x, Lip(x) + 0.004f - v * 0.050f); }, 3, 4, 0.010f, Vector3.One, 0.6f);
    }

    // All discs of an eye are cut by the same slanting lid: that is what makes it look wicked.
    void Eye(int s)
    {
        float eyeX = s * 0.112f, eyeY = 0.425f;
        Disc(0.068f, 0.080f, 0, 0, 0.003f, Hide.Dark * 0.7f);
        Disc(0.060f, 0.072f, 0, -0.001f, 0.005f, Paint.Of(0xFFFDF2));
        Disc(0.041f, 0.056f, -s * 0.012f, -0.004f, 0.007f, Hide.Eye * 0.96f);
        Disc(0.018f, 0.043f, -s * 0.014f, -0.002f, 0.009f, Hide.Dark * 0.6f);
        Disc(0.012f, 0.014f, -s * 0.014f - 0.014f, 0.012f, 0.011f, Vector3.One);
        Draw((u, v) => { var x = (u - 0.5f) * 0.175f; return new(eyeX + x, eyeY + Lid(x) - 0.004f + v * 0.027f * (0.5f + 0.5f * Sin(u * Pi))); }, 12, 2, 0.012f, Hide.Dark * 0.8f);

        float Lid(float x) => 0.036f + s * x * 0.55f;
        void Disc(float wide, float high, float x, float y, float lift, Vector3 color) => Draw((u, v) =>
        {
            var (sin, cos) = MathF.SinCos(u * Whole);
            var at = x + cos * wide * v;
            return new(eyeX + at, eyeY + MathF.Min(y + sin * high * v, Lid(at)));
        }, 28, 4, lift, color);
    }

    void Horn(int s)
    {
        Mesh.Add(Solid.Swept([new(s * 0.13f, 0.56f, -0.01f), new(s * 0.235f, 0.63f, -0.015f), new(s * 0.285f, 0.74f, 0), new(s * 0.225f, 0.86f, 0.05f)], [0.070f, 0.062f, 0.044f, 0.002f], null, Vector3.UnitZ, 12, 18),
            new Paint(Hide.Horn)
            {
                Finish = new(0, 1, 0.35f), Second = Hide.Horn * new Vector3(0.83f, 0.70f, 0.62f),
                Mask = (at, _) => 0.5f + Sin((at.Y - 0.56f) * 105 + s * at.X * 40) * 0.9f * Smooth(0.80f, 0.62f, at.Y) - 0.45f * Smooth(0.62f, 0.74f, at.Y),
            }, _head);
    }

    void Ear(int s)
    {
        Mesh.Add(Solid.Swept([new(s * 0.235f, 0.45f, -0.02f), new(s * 0.33f, 0.475f, -0.03f), new(s * 0.43f, 0.53f, -0.06f)], [0.060f, 0.052f, 0.002f], [0.026f, 0.018f, 0.002f], new(0, 0.2f, 1), 10, 8),
            new Paint(Hide.Body)
            {
                Second = Hide.Belly * new Vector3(1, 0.78f, 0.80f),
                Mask = (at, normal) => normal.Z > 0 && s * at.X < 0.38f ? 1.5f - MathF.Abs(at.Y - (0.455f + (s * at.X - 0.25f) * 0.35f)) / 0.026f : 0,
            }, _head);
    }

    void Wing(int s)
    {
        var bone = Bones[$"Wing{Figure.Letter(s)}"];
        Mesh.Add(Solid.Sheet(Skin, 18, 6, 0.004f), new Paint(Hide.Wing)
        {
            Second = Hide.Wing * 1.28f + new Vector3(0.04f), Mask = (at, _) => 0.5f + (new Vector2(at.X - s * 0.1f, at.Y - 0.44f).Length() - 0.24f) * 5,
        }, bone);
        for (var k = 0; k < 4; k++)
            Mesh.Add(Solid.Swept([Skin(k / 3f, 0), Skin(k / 3f, 0.5f), Skin(k / 3f, k == 0 ? 1.06f : 1)], [0.019f, 0.014f, 0.004f], null, null, 6, 6), new Paint(Hide.Body * (k == 0 ? 1 : 0.82f)) { Finish = new(0, 0.8f) }, bone);

        Vector3 Skin(float u, float v)
        {
            float fan = 1.25f - u * 1.75f, scallop = 1 - 0.16f * MathF.Abs(Sin(u * Pi * 3));
            var length = (0.42f - 0.14f * u) * MathF.Pow(v, 0.9f) * (v > 0.5f ? Mix(1, scallop, (v - 0.5f) * 2) : 1);
            return new(s * (0.10f + length * Cos(fan) * 1.12f), 0.44f + length * Sin(fan), -0.21f - 0.10f * length + 0.035f * Sin(u * Pi * 3) * v);
        }
    }

    void Claws(int s)
    {
        int leg = Bones[$"Leg{Figure.Letter(s)}"], hand = Bones[$"Hand{Figure.Letter(s)}"];
        for (var k = -1; k <= 1; k++)
        {
            var back = MathF.Abs(k) * 0.012f;
            Spike(new(s * 0.14f + k * 0.042f, 0.045f, 0.150f - back), new(s * 0.14f + k * 0.047f, 0.020f, 0.200f - back), 0.019f, Hide.Horn, leg);
            Spike(new(s * 0.39f + k * 0.030f, 0.262f - k * s * 0.006f, 0.225f), new(s * 0.385f + k * 0.036f, 0.225f, 0.275f), 0.019f, Hide.Horn, hand);
        }
    }

    public override Pose Idle => new() { { "Skl_Head", 0, 0, 2 }, { "ArmL", 0, 0, 10 }, { "ArmR", 0, 0, -10 }, { "WingL", 0, 10 }, { "WingR", 0, -10 } };
    public override Pose Attack => new()
    {
        { "Skl_Root", 0, 0, 0, 0, 0.05f, 0.14f }, { "Skl_Waist", 18, 26 }, { "Skl_Head", 4, 0, -6 }, { "ArmR", 56, 34, -10 }, { "HandR", 14 }, { "ArmL", 40, 0, 34 },
        { "LegL", 42 }, { "LegR", -34 }, { "WingL", 0, 38, 22 }, { "WingR", 0, -38, -22 }, { "Tail1", -30, 20 },
    };
    public override Pose WindUp => new() { { "Skl_Root", 0, 0, 0, 0, 0, -0.06f }, { "Skl_Waist", -12, -30 }, { "ArmR", -50, -20, -30 }, { "ArmL", -20, -30, 10 }, { "LegL", -8 }, { "LegR", 12 }, { "WingL", 0, -20 }, { "WingR", 0, 20 }, { "Tail1", 20, -20 } };
    public override Pose Rear => new()
    {
        { "Skl_Root", 0, 0, 0, 0, 0.30f }, { "Skl_Waist", -16 }, { "ArmL", -30, 0, 44 }, { "ArmR", -30, 0, -44 }, { "LegL", -26, 0, 16 }, { "LegR", -26, 0, -16 }, { "WingL", 0, -16, 26 }, { "WingR", 0, 16, -26 }, { "Tail1", -34 },
    };
    public override Pose Slam => new()
    {
        { "Skl_Waist", 26, 0, 0, 0, -0.04f, 0.05f }, { "Skl_Head", 8 }, { "ArmL", 24, -30 }, { "ArmR", 34, 30 }, { "LegL", -30, 0, 14 }, { "LegR", -30, 0, -14 }, { "WingL", 0, 30, 30 }, { "WingR", 0, -30, -30 }, { "Tail1", 30 },
    };
    public override Pose Hurt => new()
    {
        { "Skl_Root", 0, 0, 0, 0, 0.03f, -0.10f }, { "Skl_Waist", -24, 10, 8 }, { "Skl_Head", -8, 0, 6 }, { "ArmL", -50, 0, 46 }, { "ArmR", -50, 0, -46 }, { "LegL", -38 }, { "LegR", -26 },
        { "WingL", 0, -30, -18 }, { "WingR", 0, 30, 18 },
    };
    public override Pose Dead => new()
    {
        { "Skl_Root", 0, 0, 0, 0, -0.10f }, { "Skl_Waist", -48, 0, 16 }, { "Skl_Head", 10, 0, 8 }, { "ArmL", 10, 0, 46 }, { "ArmR", 10, 0, -46 }, { "LegL", -24, 14, 14 }, { "LegR", -18, -14, -14 },
        { "WingL", 0, 50, -40 }, { "WingR", 0, -50, 40 }, { "Tail1", 60 }, { "Tail2", 0, 0, 60 },
    };
    public override Pose Run => new()
    {
        { "Skl_Root", 0, 0, 0, 0, 0.07f }, { "Skl_Waist", 16, 8, 6 }, { "Skl_Head", -6, -6, -4 }, { "LegL", -48 }, { "LegR", 40 }, { "ArmL", 30, 0, 24 }, { "ArmR", -30, 0, -24 },
        { "WingL", 0, 26, 16 }, { "WingR", 0, -26, -16 }, { "Tail1", -16, 14 },
    };
}
