namespace Velto.Content;

using static Numbers;

/// <summary>A stocky wolf with a mane of flames, a white chest and socks.</summary>
sealed class Fetch : Beast
{
    readonly Clay _body = new(0.030f);

    /// <param name="tame">With hanging ears and without the mane.</param>
    public Fetch(Hide hide, bool tame = false) : base(hide)
    {
        Bone("Skl_Root", "", 0, 0, 0);
        var waist = Bone("Skl_Waist", "Skl_Root", 0, 0.50f, -0.26f);
        int chest = Bone("Chest", "Skl_Waist", 0, 0.52f, 0.02f), neck = Bone("Skl_Neck", "Chest", 0, 0.58f, 0.20f), head = Bone("Skl_Head", "Skl_Neck", 0, 0.73f, 0.34f), jaw = Bone("Jaw", "Skl_Head", 0, 0.695f, 0.40f);
        foreach (var s in Sides)
        {
            var side = Figure.Letter(s);
            Bone($"Lid{side}", "Skl_Head", s * 0.066f, 0.768f, 0.455f);
            Bone($"Fore{side}", "Chest", s * 0.105f, 0.46f, 0.15f);
            Bone($"Fore2{side}", $"Fore{side}", s * 0.115f, 0.28f, 0.09f);
            Bone($"Fore3{side}", $"Fore2{side}", s * 0.115f, 0.09f, 0.14f);
            Bone($"Hind{side}", "Skl_Waist", s * 0.10f, 0.48f, -0.28f);
            Bone($"Hind2{side}", $"Hind{side}", s * 0.12f, 0.31f, -0.20f);
            Bone($"Hind3{side}", $"Hind2{side}", s * 0.12f, 0.17f, -0.37f);
        }
        int tail = Bone("Tail1", "Skl_Waist", 0, 0.55f, -0.38f), brush = Bone("Tail2", "Tail1", 0, 0.62f, -0.58f);

        _body.Egg(chest, new(0, 0.515f, 0.10f), new(0.132f, 0.165f, 0.185f)).Cone(chest, new(0, 0.52f, 0.02f), new(0, 0.53f, -0.20f), 0.118f, 0.088f, 0.08f).Egg(waist, new(0, 0.51f, -0.27f), new(0.112f, 0.12f, 0.135f), 0.08f)
            .Cone(neck, new(0, 0.57f, 0.17f), new(0, 0.71f, 0.31f), 0.125f, 0.095f, 0.08f).Egg(head, new(0, 0.752f, 0.365f), new(0.134f, 0.112f, 0.122f), 0.05f)
            .Cone(head, new(0, 0.733f, 0.43f), new(0, 0.718f, 0.575f), 0.066f, 0.045f, 0.045f).Egg(head, new(0.062f, 0.795f, 0.435f), new(0.055f, 0.022f, 0.055f), 0.03f, head)
            .Cone(tail, new(0, 0.55f, -0.36f), new(0, 0.585f, -0.50f), 0.045f, 0.050f, 0.05f);
        Leg("Fore", new(0.095f, 0.46f, 0.14f), new(0.062f, 0.115f, 0.085f), [new(0.108f, 0.42f, 0.13f), new(0.115f, 0.28f, 0.09f), new(0.115f, 0.09f, 0.14f)], [0.060f, 0.044f, 0.040f], new(0.115f, 0.046f, 0.172f), new(0.058f, 0.047f, 0.078f));
        Leg("Hind", new(0.092f, 0.43f, -0.26f), new(0.066f, 0.135f, 0.11f), [new(0.105f, 0.38f, -0.24f), new(0.12f, 0.31f, -0.20f), new(0.12f, 0.17f, -0.37f), new(0.12f, 0.06f, -0.33f)], [0.075f, 0.054f, 0.037f, 0.038f], new(0.12f, 0.044f, -0.293f), new(0.055f, 0.045f, 0.075f));
        var fur = hide.Body * 0.88f;
        Mesh.Add(_body.Bake(0.029f, new(-0.25f, -0.02f, -0.82f), new(0.25f, 0.9f, 0.66f)), new Paint(fur)
        {
            Second = hide.Belly, Mask = static (at, _) => 0.5f + (White(at) - at.Y) * 14, Shade = static (at, _, color) => Mix(color * 0.90f, color * 1.07f, Smooth(0.2f, 0.8f, at.Y)),
        }, _body.With);

        Mesh.Add(Solid.Swept([new(0, 0.668f, 0.375f), new(0, 0.656f, 0.47f), new(0, 0.664f, 0.565f)], [0.050f, 0.046f, 0.036f, 0.012f], [0.026f, 0.024f, 0.018f, 0.008f], Vector3.UnitY, 12, 10), new Paint(hide.Belly), jaw);
        Mesh.Add(Solid.Ball(new(0, 0.683f, 0.475f), new(0.032f, 0.009f, 0.078f), 12, 6), Paint.Flat(hide.Dark * 0.7f + new Vector3(0.18f, 0, 0.02f), 0.5f), head);
        Mesh.Add(Solid.Swept([new(0, 0.676f, 0.41f), new(0, 0.680f, 0.47f), new(0, 0.678f, 0.53f)], [0.026f, 0.026f, 0.012f], [0.007f], Vector3.UnitY, 8, 6), Paint.Flat(0xFF7F86, 0.3f), jaw);
        Mesh.Add(Solid.Ball(new(0, 0.728f, 0.612f), new(0.026f, 0.020f, 0.020f), 10, 7), new Paint(hide.Dark * 0.8f) { Finish = new(0, 1, 0.8f) }, head);
        if (!tame) Mane(head, neck, chest);
        Bib(head, neck, chest);
        Brush(brush, 0, 0.26f, 0.085f, 0.36f, fur, hide.Belly);
        Brush(brush, 0.06f, 0.20f, 0.055f, 0.23f, hide.Wing, hide.Wing);
        Brush(brush, -0.06f, 0.20f, 0.055f, 0.23f, hide.Wing, hide.Wing);
        Brush(brush, 0, 0.36f, 0.055f, 0.20f, hide.Wing, hide.Wing);
        foreach (var s in Sides)
        {
            if (tame) Mesh.Add(Solid.Swept([new(s * 0.07f, 0.83f, 0.34f), new(s * 0.15f, 0.82f, 0.335f), new(s * 0.18f, 0.65f, 0.33f)], [0.03f, 0.05f, 0.062f, 0.02f], [0.02f], new(s, 0.6f, 0), 8, 8), new Paint(hide.Wing), head);
            else Ear(s, head, fur);
            Face(s, head, jaw, fur);
        }

        // Shorter legs, a broader body and a bigger head; with the natural ones it was a fox.
        Mesh.Reshape((at, vertex) =>
        {
            at = new(at.X * 1.16f, at.Y < 0.42f ? at.Y * 0.78f : at.Y - 0.0924f, at.Z);
            var held = 0f;
            for (var k = 0; k < 4; k++)
            {
                var bone = vertex.Bones >> k * 8 & 255;
                if (bone == head || bone == jaw || bone == Bones["LidL"] || bone == Bones["LidR"]) held += (vertex.Weights >> k * 8 & 255) / 255f;
            }
            var pivot = new Vector3(0, 0.61f, 0.30f);
            return pivot + (at - pivot) * (1 + 0.24f * held);
        });

        void Leg(string name, Vector3 thigh, Vector3 thighSize, Vector3[] joints, float[] radius, Vector3 paw, Vector3 pawSize)
        {
            int upper = Bones[$"{name}L"], upperR = Bones[$"{name}R"];
            _body.Egg(upper, thigh, thighSize, 0.05f, upperR);
            for (var i = 0; i + 1 < joints.Length; i++)
            {
                var part = i == 0 ? name : $"{name}{i + 1}";
                _body.Cone(Bones[$"{part}L"], joints[i], joints[i + 1], radius[i], radius[i + 1], 0.03f, Bones[$"{part}R"]);
            }
            _body.Egg(Bones[$"{name}3L"], paw, pawSize, 0.03f, Bones[$"{name}3R"]);
        }
    }

    static float Zigzag(float t) => MathF.Abs(t - MathF.Floor(t) - 0.5f) * 2;

    // The height below which the fur is white: snout, socks, chest.
    static float White(Vector3 at)
    {
        if (at.Z > 0.30f) return 0.700f + Zigzag(at.X * 9 + 0.5f) * 0.018f + (at.Z - 0.36f) * 0.10f;
        if (at.Y < 0.34f && MathF.Abs(at.X) > 0.05f) return 0.135f + Zigzag(MathF.Atan2(at.X - MathF.Sign(at.X) * 0.115f, at.Z) * 1.27f) * 0.045f;
        if (at.Z < -0.38f) return at.Y - 1;
        return 0.415f + Zigzag(at.Z * 11) * 0.035f + Smooth(0.05f, 0.3f, at.Z) * 0.20f - Smooth(0.045f, 0.075f, MathF.Abs(at.X)) * Smooth(0.02f, -0.10f, at.Z) * 0.3f;
    }

    void Lock(Vector3 root, Vector3 way, float width, int bone, Vector3 color)
    {
        foreach (var s in root.X == 0 ? (int[])[1] : Sides)
        {
            Vector3 side = new(s, 1, 1), from = root * side, tip = from + way * side;
            var middle = Mix(from, tip, 0.5f) + new Vector3(s * MathF.Abs(way.X) * 0.15f, MathF.Abs(way.Y) * 0.10f + 0.015f, 0);
            Mesh.Add(Solid.Swept([from, middle, tip], [width * 0.75f, width, width * 0.62f, 0.001f], [width * 0.34f, width * 0.45f, width * 0.27f, 0.001f],
                root.X == 0 ? new(0, 1, 0.2f) : Vector3.Normalize(new(from.X, 0.2f * MathF.Abs(from.X), 0)), 6, 6),
                new Paint(color) { Shade = (at, _, c) => c * Mix(0.92f, 1.22f, (at - from).Length() / (tip - from).Length()) }, bone);
        }
    }

    void Mane(int head, int neck, int chest)
    {
        var mane = Hide.Wing;
        foreach (var (y, z, up, back, width, bone) in ((float, float, float, float, float, int)[])
            [(0.82f, 0.34f, 0.11f, -0.17f, 0.065f, head), (0.79f, 0.26f, 0.10f, -0.20f, 0.078f, neck), (0.73f, 0.17f, 0.11f, -0.21f, 0.086f, neck), (0.67f, 0.06f, 0.10f, -0.22f, 0.081f, chest), (0.63f, -0.06f, 0.07f, -0.19f, 0.065f, chest)])
            Lock(new(0, y, z), new(0, up, back), width, bone, mane);
        Lock(new(0.055f, 0.78f, 0.26f), new(0.05f, 0.05f, -0.19f), 0.072f, neck, mane);
        Lock(new(0.085f, 0.71f, 0.20f), new(0.065f, 0.03f, -0.20f), 0.081f, neck, mane);
        Lock(new(0.105f, 0.63f, 0.15f), new(0.07f, 0, -0.21f), 0.086f, chest, mane);
        Lock(new(0.08f, 0.67f, 0.07f), new(0.04f, 0.05f, -0.20f), 0.072f, chest, mane);
    }

    void Bib(int head, int neck, int chest)
    {
        Lock(new(0.085f, 0.715f, 0.36f), new(0.085f, -0.035f, -0.07f), 0.040f, head, Hide.Belly);
        Lock(new(0.080f, 0.685f, 0.37f), new(0.065f, -0.075f, -0.055f), 0.036f, head, Hide.Belly);
        Lock(new(0.045f, 0.60f, 0.28f), new(0.015f, -0.13f, 0.03f), 0.050f, neck, Hide.Belly);
        Lock(new(0, 0.60f, 0.31f), new(0, -0.16f, 0.045f), 0.050f, neck, Hide.Belly);
        Lock(new(0.085f, 0.56f, 0.24f), new(0.025f, -0.13f, 0), 0.048f, chest, Hide.Belly);
    }

    void Brush(int bone, float x, float length, float width, float up, Vector3 color, Vector3 tip) =>
        Mesh.Add(Solid.Swept([new(x * 0.2f, 0.555f, -0.40f), new(x * 0.7f, 0.60f, -0.56f), new(x, 0.60f + up * 0.55f, -0.60f - length * 0.55f), new(x * 0.7f, 0.60f + up, -0.56f - length * 0.62f)],
            [0.035f, width, width * 1.05f, 0.001f], [0.03f, width * 0.8f, width * 0.75f, 0.001f], Vector3.UnitX, 8, 12), new Paint(color)
            {
                Second = tip, Mask = (at, _) => 0.5f + (at.Y - (0.60f + up * 0.62f) + Zigzag(MathF.Atan2(at.X - x, at.Z + 0.70f) * 0.8f) * 0.05f) * 14,
            }, bone);

    void Ear(int s, int head, Vector3 fur)
    {
        Mesh.Add(Solid.Swept([new(s * 0.074f, 0.81f, 0.33f), new(s * 0.108f, 0.905f, 0.32f), new(s * 0.135f, 1.02f, 0.275f)], [0.052f, 0.048f, 0.001f], [0.026f, 0.018f, 0.001f], new(s * 0.25f, 0, 1), 8, 8),
            new Paint(fur)
            {
                Second = Hide.Dark * 1.5f,
                Mask = (at, normal) => normal.Z > 0.15f ? 0.5f + (0.027f - MathF.Abs(at.X - s * (0.078f + (at.Y - 0.82f) * 0.30f)) - (at.Y - 0.84f) * 0.13f) * 30 : 0,
            }, head);
    }

    void Face(int s, int head, int jaw, Vector3 fur)
    {
        var frame = Matrix4x4.CreateRotationY(s * 0.58f) * Matrix4x4.CreateTranslation(s * (0.066f + 0.5f * Sin(0.58f)), 0.768f, 0.455f + 0.5f * Cos(0.58f));
        Draw(1.25f, 1.6f, 0.006f, 0.007f, Hide.Dark * 0.7f);
        Draw(0.95f, 0.95f, 0, 0.010f, Hide.Eye);
        Mesh.Add(_body.Thrown((u, v) => { var (sin, cos) = MathF.SinCos(u * Whole); return new(-s * 0.006f + cos * 0.006f * v, s * -0.0024f + sin * 0.017f * v); }, 10, 1, frame, 0.012f), Paint.Flat(Hide.Dark * 0.5f, 1), head);
        // A closed lid waits behind each eye; who lies down brings it forward.
        Draw(1.45f, 1.95f, 0.006f, 0.014f, fur, $"Lid{Figure.Letter(s)}");
        Draw(1.2f, 0.28f, -0.004f, 0.017f, Hide.Dark * 0.7f, $"Lid{Figure.Letter(s)}");
        for (var k = -1; k <= 1; k++)
        {
            Spike(new(s * 0.115f + k * 0.027f, 0.036f, 0.215f), new(s * 0.115f + k * 0.030f, 0.012f, 0.256f), 0.014f, Hide.Dark, Bones[$"Fore3{Figure.Letter(s)}"], 0.6f);
            Spike(new(s * 0.12f + k * 0.026f, 0.034f, -0.250f), new(s * 0.12f + k * 0.029f, 0.012f, -0.212f), 0.014f, Hide.Dark, Bones[$"Hind3{Figure.Letter(s)}"], 0.6f);
        }
        Spike(new(s * 0.027f, 0.690f, 0.565f), new(s * 0.028f, 0.652f, 0.572f), 0.010f, Vector3.One, head);
        Spike(new(s * 0.020f, 0.668f, 0.535f), new(s * 0.021f, 0.700f, 0.540f), 0.008f, Vector3.One, jaw);

        void Draw(float wide, float high, float y, float lift, Vector3 color, string? lid = null)
        {
            var shape = _body.Thrown((u, v) =>
            {
                var t = u * 2 - 1;
                var x = t * 0.046f * wide;
                return new(x, y + s * x * 0.42f + (v - 0.5f) * 0.046f * high * MathF.Pow(1 - t * t, 0.7f));
            }, 12, 3, frame, lift);
            Mesh.Add(lid is null ? shape : shape.Moved(s * -0.028f, 0, -0.042f), Paint.Flat(color, lid is null ? 0.9f : 0.2f), lid is null ? head : Bones[lid]);
        }
    }

    public override Pose Idle => new() { { "Skl_Neck", 4 }, { "Skl_Head", -4, -8 }, { "Tail1", 6, 10 }, { "Jaw", 8 } };
    public override Pose Attack => new()
    {
        { "Skl_Root", -16, 0, 0, 0, 0.20f, 0.10f }, { "Chest", -4 }, { "Skl_Neck", 22 }, { "Skl_Head", -22 }, { "Jaw", 38 }, { "ForeL", -62 }, { "Fore2L", 18 }, { "Fore3L", 30 }, { "ForeR", -40 }, { "Fore2R", 30 },
        { "Fore3R", 30 }, { "HindL", 44 }, { "Hind2L", 10 }, { "Hind3L", 20 }, { "HindR", 58 }, { "Hind2R", -4 }, { "Hind3R", 24 }, { "Tail1", -20 }, { "Tail2", -20 },
    };
    public override Pose WindUp => new()
    {
        { "Skl_Root", 0, 0, 0, 0, -0.05f, -0.10f }, { "Chest", 8 }, { "Skl_Neck", 18, -8 }, { "Skl_Head", -24, 8 }, { "Jaw", 14 }, { "ForeL", -34 }, { "ForeR", -34 }, { "HindL", -34 }, { "Hind2L", 30 }, { "HindR", -34 }, { "Hind2R", 30 }, { "Tail1", 24 },
    };
    public override Pose Rear => new()
    {
        { "Skl_Waist", -38 }, { "Skl_Neck", -8 }, { "Skl_Head", -14 }, { "Jaw", 34 }, { "ForeL", -24 }, { "Fore2L", 50 }, { "ForeR", -6 }, { "Fore2R", 56 }, { "HindL", 38 }, { "HindR", 38 }, { "Tail1", 30 },
    };
    public override Pose Slam => new()
    {
        { "Skl_Waist", 14 }, { "Chest", 4 }, { "Skl_Neck", 4 }, { "Skl_Head", -20 }, { "Jaw", 24 }, { "ForeL", -62, 0, 8 }, { "ForeR", -62, 0, -8 }, { "Fore3L", 36 }, { "Fore3R", 36 }, { "HindL", -14 }, { "HindR", -14 }, { "Tail1", 18 },
    };
    public override Pose Hurt => new()
    {
        { "Skl_Root", 0, 0, 0, 0, -0.05f, -0.12f }, { "Skl_Waist", -8, 0, 6 }, { "Chest", 8, 14 }, { "Skl_Neck", 16, 22 }, { "Skl_Head", 14, 18, 10 }, { "Jaw", 20 }, { "ForeL", -28 }, { "Fore2L", 16 }, { "ForeR", -34 },
        { "Fore2R", 20 }, { "HindL", 6 }, { "HindR", 4 }, { "Tail1", 50 }, { "Tail2", 30 },
    };
    public override Pose Dead => new()
    {
        { "Skl_Root", 0, 0, 84, 0.46f, 0.14f }, { "Chest", 6, 4 }, { "Skl_Neck", 22, -10 }, { "Skl_Head", 10, 8 }, { "ForeL", -30 }, { "ForeR", -12 }, { "HindL", 20 }, { "HindR", 34 }, { "Tail1", 20, -14 }, { "Jaw", 16 },
        { "LidL", 0, 0, 0, 0.040f, 0, 0.052f }, { "LidR", 0, 0, 0, -0.040f, 0, 0.052f },
    };
    public override Pose Run => new()
    {
        { "Skl_Root", -6, 0, 0, 0, 0.07f }, { "Skl_Neck", 10 }, { "Skl_Head", -8 }, { "Jaw", 14 }, { "ForeL", -50 }, { "Fore2L", 10 }, { "ForeR", 30 }, { "Fore2R", 30 }, { "HindL", 40 }, { "Hind2L", 8 }, { "HindR", -34 },
        { "Hind2R", 10 }, { "Tail1", -14 }, { "Tail2", -10 },
    };
}
