/*
 * Builds a two-legged body of rough stones and gives its poses as tables of bone turns. The
 * constructor makes the joints first, because Limbs and Crown look bones up by name, then the
 * paints, then the pieces, each bound to one bone. Positions are written at double size: Joint
 * halves those of the bones at once, while the mesh is halved by a single Reshape at the end. A
 * piece added before that call is therefore in double units, and whatever is hung on the finished
 * beast is in final ones. The poses rely on the same joint names.
 */
namespace Velto.Content;

using static Numbers;

/// <summary>A colossus of worn blocks with light in its joints, a golden core and moss on its shoulders.</summary>
sealed class Stander : Beast
{
    const float HALF = 0.5f;                              // built at twice its size
    /// <summary>
    /// One generator with a fixed seed is handed to Stone.Rough by Block after Block, so adding,
    /// removing or moving a call can change the stones that come after it. Crown doesn't draw on
    /// it, so horns or no horns leave the stones alone.
    /// </summary>
    readonly Chance _chance = new(145);
    readonly Paint _light, _dark, _mossy, _glow, _gold;

    public override float Breath => 2.4f;

    /// <param name="crowned">With horns, and crystals on its shoulders.</param>
    public Stander(Hide hide, bool crowned = true) : base(hide)
    {
        Bone("Skl_Root", "", 0, 0, 0);
        var waist = Joint("Skl_Waist", "Skl_Root", 0, 0.74f, 0);
        int chest = Joint("Chest", "Skl_Waist", 0, 0.92f, 0), head = Joint("Skl_Head", "Chest", 0, 1.50f, 0.18f);
        foreach (var s in Sides)
        {
            var side = Figure.Letter(s);
            Joint($"Arm{side}", "Chest", s * 0.56f, 1.40f, 0);
            Joint($"Fore{side}", $"Arm{side}", s * 0.78f, 0.98f, 0.04f);
            Joint($"Fist{side}", $"Fore{side}", s * 0.84f, 0.55f, 0.12f);
            Joint($"Leg{side}", "Skl_Waist", s * 0.24f, 0.68f, 0);
            Joint($"Foot{side}", $"Leg{side}", s * 0.29f, 0.28f, 0.02f);
        }
        _light = new(hide.Rock) { Shade = Facets, Finish = new(0, 1, 0, 0.7f) };
        _dark = new(hide.RockDark) { Shade = Facets, Finish = new(0, 1, 0, 0.7f) };
        // Copies _light, so that must exist first. A face turns to moss when its normal is within
        // about 52 degrees of straight up (cosine 0.62); steeper faces fall back to Facets.
        _mossy = _light with { Shade = (at, normal, color) => normal.Y > 0.62f ? hide.Moss * (0.95f + 0.1f * Sin(normal.X * 30)) : Facets(at, normal, color) };
        _glow = Paint.Flat(hide.Core, 0.92f);
        _gold = Paint.Metal(Paint.Of(0xE8B84C));

        Mesh.Add(Solid.Ball(new(0, 1.0f, 0), new(0.36f, 0.34f, 0.26f), 12, 8), _glow, chest);
        Block(_dark, waist, 0, 0.70f, 0, 0.30f, 0.17f, 0.24f);
        Block(_light, waist, 0, 0.88f, 0.02f, 0.35f, 0.13f, 0.27f, 6);
        foreach (var s in Sides)
        {
            Block(_light, chest, s * 0.25f, 1.22f, 0.07f, 0.29f, 0.27f, 0.30f, 8, 0.035f, s * -0.12f);
            Block(_dark, chest, s * 0.17f, 0.985f, 0.13f, 0.20f, 0.10f, 0.22f, 5, 0.025f, s * 0.1f);
            Block(_mossy, chest, s * 0.27f, 1.45f, -0.08f, 0.27f, 0.15f, 0.27f, 6, 0.03f, s * -0.22f);
        }
        Block(_mossy, chest, 0, 1.38f, -0.16f, 0.36f, 0.24f, 0.24f);
        Block(_dark, chest, 0, 1.16f, -0.20f, 0.38f, 0.28f, 0.18f);
        Mesh.Add(Plate.Of(Hexagon(0.150f), 0.055f, 0.035f, 0.02f).Moved(Matrix4x4.CreateTranslation(0, 1.19f, 0.365f)), _gold, _gold, chest);
        // Smaller than the gold plate but thicker (0.085 against 0.055) and set at the same spot,
        // so the core stands out of its frame.
        Mesh.Add(Plate.Of(Hexagon(0.112f), 0.085f, 0.040f, 0.03f).Moved(Matrix4x4.CreateTranslation(0, 1.19f, 0.365f)), Paint.Flat(hide.Core, 1), Paint.Flat(Mix(hide.Core, Vector3.One, 0.35f), 0.9f), chest);
        foreach (var s in Sides)
        {
            Limbs(s);
            if (crowned) Crown(s, head);
            Eye(s, head);
        }
        Head(head);
        // Must stay last, as it halves only what is already in the mesh. Vertices whose low bone
        // byte is the head are first enlarged by 1.2 about the pivot: a horn tip at height 2.14
        // goes to 1.46 + 0.68 * 1.2 = 2.276, then to 1.138. The joints were halved when made and
        // are not touched here.
        Mesh.Reshape((at, vertex) =>
        {
            var pivot = new Vector3(0, 1.46f, 0.14f);
            return ((vertex.Bones & 255) == head ? pivot + (at - pivot) * 1.2f : at) * HALF;
        });

        int Joint(string name, string parent, float x, float y, float z) => Bone(name, parent, x * HALF, y * HALF, z * HALF);
        // Tints by direction alone, so a flat facet gets one even tone. The factor stays within
        // 0.66 and 1.14; straight up gives about 1.00 and straight down about 0.80.
        static Vector3 Facets(Vector3 at, Vector3 normal, Vector3 color) => color * (0.90f + 0.17f * normal.Y + 0.07f * Sin(normal.X * 17 + normal.Z * 23 + normal.Y * 11));
        // Starts at the top point and is stretched by 1.25 in height: radius 0.15 puts the first
        // corner at (0, 0.1875).
        static Vector2[] Hexagon(float radius) => [.. Enumerable.Range(0, 6).Select(i => new Vector2(Sin(i * Whole / 6) * radius, Cos(i * Whole / 6) * radius * 1.25f))];
    }

    /// <summary>
    /// The stone is rolled about its own middle before it is moved into place. Roll is in radians,
    /// unlike the degrees Gear takes, and callers multiply it by s so that the two sides mirror
    /// each other.
    /// </summary>
    void Block(Paint paint, int bone, float x, float y, float z, float wide, float high, float deep, int cuts = 7, float bevel = 0.03f, float roll = 0) =>
        Mesh.Add(Stone.Rough(_chance, new(wide, high, deep), cuts, bevel, 0.22f, 0.9f), Matrix4x4.CreateRotationZ(roll) * Matrix4x4.CreateTranslation(x, y, z), paint, bone, 0.20f);

    /// <summary>
    /// Reads the bones back by name, so the joints for both sides must have been made. The glowing
    /// balls sit where stones meet, at shoulder and elbow, and each moves with the lower of the
    /// bones it joins.
    /// </summary>
    void Limbs(int s)
    {
        var side = Figure.Letter(s);
        int arm = Bones[$"Arm{side}"], fore = Bones[$"Fore{side}"], fist = Bones[$"Fist{side}"], leg = Bones[$"Leg{side}"], foot = Bones[$"Foot{side}"];
        Mesh.Add(Solid.Ball(new(s * 0.50f, 1.32f, 0), new(0.16f), 8, 6), _glow, arm);
        Block(_mossy, arm, s * 0.62f, 1.43f, -0.01f, 0.29f, 0.24f, 0.28f, 8, 0.035f, s * -0.35f);
        Block(_dark, arm, s * 0.66f, 1.20f, 0.03f, 0.20f, 0.13f, 0.21f, 6, 0.025f, s * -0.2f);
        Block(_light, arm, s * 0.73f, 1.04f, 0.04f, 0.145f, 0.15f, 0.15f, 5, 0.025f);
        Mesh.Add(Solid.Ball(new(s * 0.78f, 0.92f, 0.05f), new(0.10f), 8, 6), _glow, fore);
        Block(_light, fore, s * 0.82f, 0.70f, 0.09f, 0.205f, 0.235f, 0.205f, 8, 0.035f, s * 0.08f);
        Mesh.Add(Solid.TurnedFrom(0.3f, 10, new(0.485f, 0.205f, 0.205f, 0.10f, s * 0.835f), new(0.50f, 0.222f, 0.222f, 0.10f, s * 0.835f), new(0.56f, 0.222f, 0.222f, 0.10f, s * 0.83f), new(0.575f, 0.205f, 0.205f, 0.10f, s * 0.83f)), _gold, fore);
        Block(_dark, fist, s * 0.85f, 0.37f, 0.13f, 0.19f, 0.15f, 0.18f, 6);
        for (var k = 0; k < 3; k++)
        {
            // Three fingers, at 0.75, 0.85 and 0.95 from the middle. The darker row below lies
            // further back (z 0.165 against 0.245), which curls them into a fist.
            Block(_light, fist, s * (0.75f + k * 0.10f), 0.255f, 0.245f, 0.062f, 0.085f, 0.085f, 3, 0.02f);
            Block(_dark, fist, s * (0.755f + k * 0.098f), 0.165f, 0.165f, 0.058f, 0.058f, 0.075f, 3, 0.02f);
        }
        Block(_light, fist, s * 0.665f, 0.31f, 0.20f, 0.055f, 0.085f, 0.065f, 3, 0.018f, s * 0.4f);
        Block(_light, leg, s * 0.25f, 0.52f, 0, 0.185f, 0.18f, 0.19f);
        Block(_dark, foot, s * 0.285f, 0.285f, 0.01f, 0.155f, 0.12f, 0.165f, 6);
        Block(_light, foot, s * 0.30f, 0.10f, 0.06f, 0.215f, 0.11f, 0.26f);
        // The toe offset needs no s: -0.125, 0 and 0.125 around the foot's middle are the same set
        // when mirrored.
        for (var k = -1; k <= 1; k++) Block(_dark, foot, s * 0.30f + k * 0.125f, 0.065f, 0.30f, 0.062f, 0.062f, 0.075f, 3, 0.018f);
    }

    /// <summary>
    /// The horn goes on the head bone, so Reshape enlarges it, but the crystals go on the arm bone,
    /// to move with the shoulder, and are only halved.
    /// </summary>
    void Crown(int s, int head)
    {
        var arm = Bones[$"Arm{Figure.Letter(s)}"];
        Mesh.Add(Solid.Swept([new(s * 0.13f, 1.70f, 0.18f), new(s * 0.30f, 1.80f, 0.16f), new(s * 0.36f, 1.98f, 0.20f), new(s * 0.27f, 2.14f, 0.30f)], [0.082f, 0.070f, 0.048f, 0.002f], null, Vector3.UnitZ, 7, 12),
            new Paint(0xEADFC6) { Faceted = 0.75f, Finish = new(0, 1, 0.2f), Shade = static (at, _, c) => Mix(c * new Vector3(0.66f, 0.60f, 0.62f), c, Smooth(1.70f, 1.95f, at.Y)) }, head);
        // Each crystal starts 0.08 below its place so that its foot is sunk in the stone, is
        // widest at 0.62 of its height and ends in a point. For the first, that is radius 0.060 at
        // 0.186 and the tip at 0.30.
        foreach (var (x, y, z, high, wide, roll) in ((float, float, float, float, float, float)[])
            [(0.62f, 1.66f, -0.08f, 0.30f, 0.060f, -0.22f), (0.74f, 1.60f, -0.02f, 0.21f, 0.048f, -0.55f), (0.53f, 1.63f, -0.17f, 0.20f, 0.046f, 0.08f), (0.70f, 1.60f, -0.17f, 0.17f, 0.040f, -0.6f)])
            Mesh.Add(Solid.Turned(6, (-0.08f, wide * 0.7f), (high * 0.62f, wide), (high, 0.001f)).Moved(Matrix4x4.CreateRotationZ(s * roll) * Matrix4x4.CreateTranslation(s * x, y, z)),
                new Paint(Hide.Crystal) { Faceted = 1, Glow = 0.35f, Finish = new(0, 1, 0.6f), Shade = static (_, normal, c) => c * (0.80f + 0.30f * (normal.X * -0.4f + normal.Y * 0.6f + 0.5f)) }, arm);
    }

    /// <summary>
    /// The outer corner is higher than the inner one (0.026 against -0.010), so the eyes slant down
    /// towards the nose. They share the height of the dark box in Head, 1.555, and must move with
    /// it.
    /// </summary>
    void Eye(int s, int head)
    {
        Mesh.Add(Plate.Of([new(s * 0.035f, -0.010f), new(s * 0.13f, 0.026f), new(s * 0.125f, -0.014f), new(s * 0.06f, -0.032f)], 0.01f, 0.004f).Moved(Matrix4x4.CreateTranslation(0, 1.555f, 0.375f)).Face, Paint.Flat(Hide.Core, 1), head);
    }

    void Head(int head)
    {
        Block(_light, head, 0, 1.58f, 0.16f, 0.19f, 0.16f, 0.185f, 6);
        Mesh.Box(new(0, 1.555f, 0.285f), new(0.30f, 0.085f, 0.16f), Paint.Flat(Hide.RockDark * 0.45f, 0.5f), 0.01f, default, head);
        Block(_mossy, head, 0, 1.635f, 0.27f, 0.20f, 0.055f, 0.14f, 4, 0.022f);
        foreach (var s in Sides) Block(_dark, head, s * 0.155f, 1.52f, 0.25f, 0.055f, 0.10f, 0.11f, 3, 0.02f, s * -0.15f);
        Block(_light, head, 0, 1.455f, 0.265f, 0.135f, 0.070f, 0.125f, 4, 0.025f);
        Block(_dark, head, 0, 1.56f, 0.375f, 0.030f, 0.055f, 0.03f, 2, 0.01f);
    }

    /// <summary>
    /// Every read builds a new Pose. The sides mirror by flipping the sign of the third number,
    /// while the first keeps its sign on both.
    /// </summary>
    public override Pose Idle => new() { { "Chest", 5 }, { "Skl_Head", -3, 4 }, { "ArmL", 0, 0, 4 }, { "ArmR", 0, 0, -4 }, { "ForeL", -14 }, { "ForeR", -14 } };
    /// <summary>
    /// Legs hang from the waist, so their -8 and -12 cancel its 8 and 12 and keep the feet planted
    /// while the trunk twists. The head likewise turns back against waist and chest to keep facing
    /// the target.
    /// </summary>
    public override Pose Attack => new()
    {
        { "Skl_Waist", 8, 12 }, { "Chest", 14, 22 }, { "Skl_Head", -16, -26 }, { "ArmR", -88, -6 }, { "ForeR", -6 }, { "ArmL", 34, 0, 12 }, { "ForeL", -54 }, { "LegL", -8, -12 }, { "LegR", -8, -12 },
    };
    public override Pose Rear => new()
    {
        { "Skl_Waist", -6 }, { "Chest", -14 }, { "Skl_Head", -10 }, { "ArmL", -128, 0, 30 }, { "ArmR", -128, 0, -30 }, { "ForeL", -40 }, { "ForeR", -40 }, { "LegL", 6 }, { "LegR", 6 },
    };
    public override Pose Slam => new()
    {
        { "Skl_Waist", 16, 0, 0, 0, -0.03f, -0.02f }, { "Chest", 24 }, { "Skl_Head", -28 }, { "ArmL", -72, -16 }, { "ArmR", -72, 16 }, { "ForeL", -8 }, { "ForeR", -8 }, { "LegL", -40 }, { "LegR", -40 }, { "FootL", 26 }, { "FootR", 26 },
    };
    public override Pose WindUp => new()
    {
        { "Skl_Waist", 0, -12 }, { "Chest", -4, -26 }, { "Skl_Head", 0, 32 }, { "ArmR", 44, 0, -30 }, { "ForeR", -100 }, { "ArmL", -44, 0, 8 }, { "ForeL", -36 }, { "LegL", 0, 12 }, { "LegR", 0, 12 },
    };
    public override Pose Hurt => new()
    {
        { "Skl_Waist", -12, 12 }, { "Chest", -14, 10, 5 }, { "Skl_Head", -16, -14, 8 }, { "ArmL", -30, 0, 34 }, { "ArmR", -24, 0, -40 }, { "ForeL", -50 }, { "ForeR", -40 }, { "LegR", 14 }, { "FootR", -4 },
    };
    /// <summary>
    /// The last three numbers of the root entry are a shift in final units: the body sinks by
    /// 0.235, from a hip height of 0.34, with the legs swung out by 80 degrees.
    /// </summary>
    public override Pose Dead => new()
    {
        { "Skl_Root", 0, 0, 0, 0, -0.235f, -0.06f }, { "Skl_Waist", 6, 0, 3 }, { "Chest", 20, 8, 5 }, { "Skl_Head", 32, 12, 8 }, { "ArmL", -16, 0, 16 }, { "ArmR", -20, 0, -12 }, { "ForeL", -22 }, { "ForeR", -26 },
        { "LegL", -80, 12 }, { "FootL", 4 }, { "LegR", -80, -14 }, { "FootR", 4 },
    };
    /// <summary>
    /// One extreme of the stride: each arm swings against the leg on its own side, as LegL -32 with
    /// ArmL 22.
    /// </summary>
    public override Pose Run => new()
    {
        { "Skl_Waist", 6, 8, 5 }, { "Chest", 4, -12 }, { "Skl_Head", -6, 6 }, { "LegL", -32 }, { "FootL", 18 }, { "LegR", 20 }, { "FootR", 10 }, { "ArmL", 22, 0, 8 }, { "ArmR", -26, 0, -8 }, { "ForeL", -20 }, { "ForeR", -34 },
    };
}
