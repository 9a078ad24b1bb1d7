namespace Velto.Content;

using static Numbers;

/// <summary>Sews clothes onto a figure. Heights are metres above the sole of a person of 1.5; turns go round the body, one half is in front.</summary>
/// <remarks>What lies further out must lie further out at every height: skirt inside coat inside cape.</remarks>
sealed class Tailor(Figure figure)
{
    static readonly Table SleeveRadius = Table.Of(-0.22f, 0.012f, -0.14f, 0.030f, 0, 0.039f, 0.3f, 0.039f, 0.9f, 0.031f, 1.05f, 0.031f, 1.3f, 0.031f, 2, 0.023f),
        BareArmRadius = Table.Of(-0.22f, 0.010f, -0.1f, 0.026f, 0, 0.033f, 0.4f, 0.031f, 1, 0.027f, 1.3f, 0.028f, 2, 0.021f),
        LegRadius = Table.Of(-0.22f, 0.045f, 0, 0.062f, 0.25f, 0.060f, 0.7f, 0.047f, 0.95f, 0.040f, 1.1f, 0.039f, 1.35f, 0.043f, 1.7f, 0.032f, 2.05f, 0.026f),
        BootRadius = Table.Of(0.7f, 0.052f, 0.95f, 0.046f, 1.1f, 0.045f, 1.35f, 0.048f, 1.7f, 0.038f, 1.92f, 0.033f, 2.02f, 0.033f, 2.14f, 0.024f),
        ShoeWidth = Table.Of(0, 0.029f, 0.3f, 0.030f, 0.62f, 0.038f, 1, 0.030f), ShoeHeight = Table.Of(0, 0.070f, 0.22f, 0.088f, 0.42f, 0.072f, 0.7f, 0.050f, 1, 0.036f);

    // More rings where a limb bends.
    static readonly float[] ArmRings = [-0.22f, -0.18f, -0.12f, -0.04f, 0.06f, 0.2f, 0.4f, 0.65f, 0.82f, 0.92f, 1, 1.08f, 1.18f, 1.35f, 1.6f, 1.8f, 1.92f, 2],
        LegRings = [-0.22f, -0.08f, 0.1f, 0.35f, 0.6f, 0.8f, 0.92f, 1, 1.08f, 1.2f, 1.4f, 1.65f, 1.85f, 2.05f];

    public Cloth Cloth { get; } = new(figure.Sheet, figure.Look);
    Look Look => figure.Look;
    float LegBulk => 0.5f + 0.5f * Look.Bulk;

    public void Add(Surface surface, Weighing with, Finish finish = default) => figure.Mesh.Add(surface.FacingOut(), Figure.BODY, with, finish);

    // ---- trunk

    /// <summary>The shirt, or the upper half of the coat: there is no body below.</summary>
    public void Shirt(Patch cloth) => Add(figure.New().Grid(30, 18, (u, v) => figure.Torso(Mix(1.135f, 0.64f, v), (u - 0.5f) * Whole), cloth), figure.WithTorso);

    /// <summary>Something laid round the trunk: belts, plates, jackets; open where the turns leave a gap.</summary>
    public void Band(float high, float low, float off, float offLow, Patch cloth, uint hem, Finish finish = default, float from = 0, float to = 1, float thick = 0.007f, int along = 2, uint? lining = null) =>
        Add(figure.New().Shell(28, along, (u, v) => figure.Torso(Mix(high, low, v), (Mix(from, to, u) - 0.5f) * Whole, Mix(off, offLow, v)), thick,
            cloth, Cloth.Plain(lining ?? hem), Cloth.Plain(hem), to - from >= 1), figure.WithTorso, finish == default ? new(0, 0.8f) : finish);

    public void Belt(float high = 0.864f, float low = 0.828f)
    {
        Band(high, low, 0.010f, 0.010f, Cloth.Plain(Look.Belt), Look.Belt);
        Gem(figure.Torso((high + low) / 2, 0, 0.016f), Vector3.UnitZ, 0.015f);
    }

    public void Collar(uint outside, float height = 0.052f, float open = 0.12f, float flare = 0.022f)
    {
        Add(figure.New().Shell(20, 3, (u, v) =>
        {
            var (sin, cos) = MathF.SinCos(Mix(open, 1 - open, u) * Whole);
            var radius = 0.047f + flare * (1 - v);
            return new(sin * radius * Look.Bulk, 1.108f + height * (1 - v) - 0.014f * (1 - v) * cos, -0.008f + cos * radius * 0.95f);
        }, 0.005f, Cloth.Plain(outside), Cloth.Plain(Look.Second), Cloth.Plain(Look.Trim)), figure.Bones.Chain(0.04f, "Skl_Chest", "Skl_Neck"), new(0, 0.8f));
    }

    /// <summary>A skirt, or the tails of a coat when it is open in front (half the gap in radians).</summary>
    public void Skirt(float high, float low, Patch cloth, uint lining, uint hem, float open = 0, float flare = 0.08f, int folds = 7, float depth = 0.012f, float off = 0.006f,
        float pointed = 0, float flatBehind = 0, int around = 44, int along = 8)
    {
        Add(figure.New().Shell(around, along, (u, v) =>
        {
            var angle = open == 0 ? u * Whole + Pi : Mix(open, Whole - open, u);
            var (sin, cos) = MathF.SinCos(angle);
            var y = Mix(high, low, v) - pointed * v * Smooth(0.2f, 1, -cos) + 0.006f * v * Cos(angle * folds);
            Vector3 waist = figure.Torso(high, angle, off), body = figure.Torso(MathF.Max(y, 0.70f), angle, off);
            var away = (flare * MathF.Pow(v, 0.85f) + depth * v * Cos(angle * folds)) * (1 - flatBehind * Smooth(0, 0.9f, -cos));
            var hang = Smooth(0, 0.45f, v);                   // below the waist it no longer follows the body inwards
            return new(Mix(waist.X, Larger(body.X, waist.X), hang) + sin * away, y, Mix(waist.Z, Larger(body.Z, waist.Z), hang) + cos * away * 0.86f);
        }, 0.007f, cloth, Cloth.Plain(lining), Cloth.Plain(hem), open == 0), figure.WithHips);

        static float Larger(float a, float b) => MathF.Max(MathF.Abs(a), MathF.Abs(b)) * MathF.Sign(b);
    }

    /// <summary>A strip of cloth in front of the hips.</summary>
    public void Apron(Patch cloth, float low = 0.44f, float width = 0.095f) =>
        Add(figure.New().Shell(6, 7, (u, v) => new((u - 0.5f) * (width + 0.02f * v), Mix(0.80f, low, v), 0.098f + 0.055f * MathF.Sqrt(v) - 0.03f * (u - 0.5f) * (u - 0.5f)),
            0.007f, cloth, Cloth.Plain(Look.Third), Cloth.Plain(Look.Trim)), figure.WithHips);

    public void Cape(float low, float width, Patch cloth, float top = 1.085f, float from = 0.27f, float back = 0.19f, float notch = 0, int folds = 5, float depth = 0.016f, float off = 0.014f)
    {
        Add(figure.New().Shell(36, 12, (u, v) =>
        {
            var angle = Mix(from, 1 - from, u) * Whole;
            var aside = Math.Clamp(Sin(angle) / Sin(from * Whole), -1, 1);
            var round = Cos(aside * Pi / 2);
            Vector3 shoulder = figure.Torso(top, angle, off), hem = new(aside * width, low + notch * MathF.Abs(Sin(aside * Pi * 1.5f)), -back - 0.035f * round),
                middle = new(aside * Mix(0.125f * Look.Bulk, width, 0.35f), Mix(top, low, 0.36f), -0.125f * (0.6f + 0.4f * Look.Bulk) - 0.045f * round);
            var fold = Cos(aside * Pi * folds) * depth * Smooth(0, 0.5f, v);
            return shoulder * ((1 - v) * (1 - v)) + middle * (2 * v * (1 - v)) + hem * (v * v) + new Vector3(aside * fold * 0.3f, 0, -fold);
        }, 0.007f, cloth, Cloth.Plain(Look.CapeLining), Cloth.Plain(Look.Trim)), figure.WithCape);
    }

    /// <summary>Lies over both shoulders and ends above the elbows.</summary>
    public void Capelet(Patch cloth, uint lining)
    {
        Table wide = Table.Of(0, 0.050f, 0.35f, 0.098f, 1, 0.150f), deep = Table.Of(0, 0.046f, 0.4f, 0.066f, 1, 0.098f);
        int chest = figure.Bones["Skl_Chest"], left = figure.Bones["Skl_L_Arm"], right = figure.Bones["Skl_R_Arm"];
        Add(figure.New().Shell(32, 4, (u, v) =>
        {
            var angle = (u - 0.5f) * Whole;
            var (sin, cos) = MathF.SinCos(angle);
            return new(sin * wide.At(v) * (0.3f + 0.7f * Look.Bulk), Mix(1.115f, 0.985f, v) + 0.030f * sin * sin * v + 0.02f * v * Smooth(0.8f, 1, cos),
                cos * deep.At(v) * LegBulk - 0.006f + 0.006f * Cos(angle * 8) * v);
        }, 0.007f, cloth, Cloth.Plain(lining), Cloth.Plain(Look.Trim), closed: true), (place, weights) =>
        {
            var arm = 0.55f * Smooth(0.07f, 0.14f, MathF.Abs(place.X));
            weights[chest] = 1 - arm;
            weights[place.X > 0 ? left : right] = arm;
        });
    }

    /// <summary>A scarf round the neck with ends that hang down behind.</summary>
    public void Scarf(uint color, uint stripe, float length, int side = 1, int ends = 2, float thick = 1)
    {
        var cloth = Cloth.Of(64, 128, color, 0, canvas => canvas.Bar(Ink.Of(stripe), 0, 112, 64, 6));
        Add(figure.New().Grid(28, 9, (u, v) =>
        {
            float around = u * Whole, section = v * Whole, lump = (1 + 0.10f * Sin(around * 3 + section)) * thick, radius = 0.062f + 0.020f * Cos(section) * lump;
            return new(Sin(around) * radius * (0.7f + 0.3f * Look.Bulk), 1.118f + 0.024f * Sin(section) * lump - 0.012f * Cos(around) + 0.006f * Sin(around * 2 + 1), -0.008f + Cos(around) * radius * 0.95f);
        }, (u, v) => cloth.At(u * 8 % 1 * 0.9f, v * 0.7f)), figure.Bones.Chain(0.05f, "Skl_Chest", "Skl_Neck"));
        for (var i = 0; i < ends; i++)
        {
            var (long1, aside) = (length * (i == 0 ? 1 : 0.78f), i == 0 ? side * 0.035f : 0);
            var n = i;
            Add(figure.New().Shell(5, 12, (u, v) => new(aside + (u - 0.5f) * (0.05f + 0.05f * v) + side * v * (0.05f + 0.05f * n) + 0.008f * Sin(v * 9 + n), 1.12f - v * long1,
                -0.075f - 0.045f * Smooth(0, 0.5f, v) - 0.03f * v - n * 0.012f + 0.014f * Sin(v * 8 + n * 2 + u * 1.5f)), 0.007f, cloth, Cloth.Plain(color), Cloth.Plain(stripe)),
                figure.Bones.Chain(0.08f, "Skl_Chest", "Skl_Cape1", "Skl_Cape2", "Skl_Cape3"));
        }
    }

    /// <summary>A strap from one shoulder to the other hip.</summary>
    public void Baldric()
    {
        var leather = Cloth.Plain(Look.Belt);
        Add(figure.New().Shell(20, 2, (u, v) =>
        {
            var angle = u * Whole;
            return figure.Torso(Mix(1.07f, 0.87f, 0.5f + 0.5f * Cos(angle)) - (v - 0.5f) * 0.028f, angle + 0.9f, 0.008f);
        }, 0.006f, leather, leather, leather, closed: true), figure.WithTorso, new(0, 0.8f));
    }

    /// <summary>A stone in a setting; no rim leaves the stone alone.</summary>
    public void Gem(Vector3 place, Vector3 facing, float radius, uint? color = null, uint? rim = null, Weighing? with = null, float tall = 1)
    {
        facing = Vector3.Normalize(facing);
        var up = Across(MathF.Abs(facing.Y) > 0.9f ? Vector3.UnitZ : Vector3.UnitY, facing);
        var aside = Vector3.Cross(up, facing);
        if (rim is not 0) Add(Dome(radius * 1.45f, radius * 0.55f, rim ?? Look.Trim), with ?? figure.WithTorso, new(0, 0.7f, 0.5f));
        Add(Dome(radius, radius * 0.95f, color ?? Look.Gem), with ?? figure.WithTorso, new(0.1f, 0.3f, 0.9f));

        Surface Dome(float wide, float high, uint paint) => figure.New().Grid(12, 4, (u, v) =>
        {
            var (sin, cos) = MathF.SinCos(u * Whole);
            return place + (aside * cos + up * sin * tall) * (wide * Sin(v * Pi / 2)) + facing * (high * Cos(v * Pi / 2));
        }, Cloth.Plain(paint));
    }

    /// <summary>A thin golden band over the brow with a stone.</summary>
    public void Tiara()
    {
        (float Around, float Up, float Distance)[] band = [(84, 38, 1), (66, 35, 1.12f), (48, 33, 1.155f), (24, 31, 1.165f), (0, 28, 1.17f)];
        Way way = new([.. band.Select(static p => Hair.On(-p.Around, p.Up, p.Distance)), .. band.Reverse().Skip(1).Select(static p => Hair.On(p.Around, p.Up, p.Distance))]);
        Add(figure.New().Tube(way.Moved(figure.OnHead), _ => new Vector2(0.0045f, 0.004f) * Look.Head, 6, 26, Vector3.UnitY, Cloth.Plain(Look.Trim).At), figure.WithHead, new(0, 0.7f, 0.6f));
        Gem(figure.OnHead(Hair.On(0, 28, 1.185f)), new(0, 0.2f, 1), 0.013f, with: figure.WithHead, tall: 1.3f);
    }

    // ---- arms

    public void Sleeve(int side, Patch cloth, bool bare = false)
    {
        var bulk = bare ? 1 : (Look.Woman ? 1 : 1.14f) * (0.55f + 0.45f * Look.Bulk);
        Limb(figure.Arm(side), ArmRings, t => bulk * (bare ? BareArmRadius : SleeveRadius).At(t), 14, cloth, figure.WithArm(side));
    }

    /// <summary>A ring or a tube round the arm; places as on the limb: 1 the elbow, 2 the wrist.</summary>
    public void Cuff(int side, float from, float to, float radius, float radiusEnd, Patch cloth, uint? lining = null, float gloss = 0) =>
        Ring(figure.Arm(side), from, to, t => Mix(radius, radiusEnd, t), cloth, lining ?? Look.Third, figure.WithArm(side), new(0, 0.8f, gloss), 0.006f, 2);

    public void BellSleeve(int side, Patch cloth)
    {
        var radius = Table.Of(0, 0.034f, 0.5f, 0.046f, 1, 0.072f);
        Ring(figure.Arm(side), 1.05f, 1.93f, t => radius.At(t), cloth, Look.Third, figure.WithArm(side), default, 0.006f, 5);
    }

    /// <summary>A half-closed fist, which holds every weapon and looks natural without one.</summary>
    public void Hand(int side, uint color, float size = 1)
    {
        var (hand, skin, with) = (figure.Place($"{Figure.Letter(side)}_Hand"), Cloth.Plain(color), figure.WithHand(side));
        var (thumb, along, palm) = Grip.Of(figure.Bones, side);
        size *= (Look.Woman ? 1 : 1.12f) * (0.4f + 0.6f * Look.Bulk);
        Table wide = Table.Of(0, 0.010f, 0.3f, 0.013f, 0.6f, 0.0145f, 0.9f, 0.012f, 1, 0.004f), deep = Table.Of(0, 0.017f, 0.3f, 0.021f, 0.6f, 0.027f, 0.9f, 0.025f, 1, 0.008f),
            finger = Table.Of(0, 0.0075f, 0.5f, 0.0082f, 0.85f, 0.0072f, 1, 0.002f), thumbRadius = Table.Of(0, 0.010f, 0.5f, 0.0095f, 0.85f, 0.0075f, 1, 0.002f);
        Part(0.8f, 10, thumb, t => new(wide.At(t), deep.At(t)), At(-0.012f, 0, 0), At(0.008f, 0, 0), At(0.03f, 0.001f, 0.001f), At(0.052f, 0.001f, 0.003f), At(0.058f, 0.001f, 0.004f));
        for (var i = 0; i < 4; i++)
        {
            float z = (1.5f - i) * 0.0128f + 0.001f, length = i switch { 1 => 1.06f, 3 => 0.80f, _ => 1 };
            Part(0.7f, 6, thumb, t => new(finger.At(t)), At(0.044f, z, 0.002f), At(0.044f + 0.020f * length, z * 1.04f, 0.003f), At(0.044f + 0.031f * length, z, 0.013f),
                At(0.044f + 0.026f * length, z * 0.95f, 0.026f), At(0.044f + 0.012f * length, z * 0.92f, 0.031f));
        }
        Part(0.7f, 7, palm, t => new(thumbRadius.At(t)), At(0.006f, 0.014f, 0.002f), At(0.022f, 0.029f, 0.008f), At(0.038f, 0.032f, 0.018f), At(0.050f, 0.024f, 0.028f));

        Vector3 At(float out1, float up, float inwards) => hand + (along * out1 + thumb * up + palm * inwards) * size;
        void Part(float line, int around, Vector3 front, Func<float, Vector2> radius, params Vector3[] points) =>
            Add(figure.New().Tube(new(points), t => radius(t) * size, around, 7, front, skin.At), with, new(0, line));
    }

    /// <summary>Plates over the shoulder, one above the other.</summary>
    public void Pauldron(int side, float radius, Patch plate, int layers = 2, float opening = 1.42f, float gloss = 0.45f, float lift = 0.35f)
    {
        int chest = figure.Bones["Skl_Chest"], arm = figure.Bones[$"Skl_{Figure.Letter(side)}_Arm"];
        var middle = figure.Bones.Place(arm) + new Vector3(side * 0.006f, -0.004f, 0);
        for (var layer = layers - 1; layer >= 0; layer--)
        {
            float tilt = lift + 0.35f + 0.40f * layer, size = radius * (1 - 0.05f * layer);
            var axis = new Vector3(side * Sin(tilt), Cos(tilt), 0);
            var (aside, at) = (Vector3.Cross(Vector3.UnitZ, axis), middle + new Vector3(side * 0.016f * layer, 0, 0));
            Add(figure.New().Shell(20, 5, (u, v) =>
            {
                var (sin, cos) = MathF.SinCos(u * Whole);
                return at + axis * (Cos(v * opening) * size) + (aside * cos + Vector3.UnitZ * sin * 0.95f) * (Sin(v * opening) * size * 1.06f);
            }, 0.007f, plate, Cloth.Plain(Look.Third), Cloth.Plain(Look.Trim), closed: true), (_, weights) => (weights[chest], weights[arm]) = (0.45f, 0.55f), new(0, 0.9f, gloss));
        }
    }

    // ---- legs

    public void Stocking(int side, Patch cloth) =>
        Limb(figure.Leg(side), LegRings, t => (Look.Woman ? 1 : 0.98f) * LegBulk * LegRadius.At(t), 16, cloth, figure.WithLeg(side));

    public void Boot(int side, float top, Patch shaft, uint shoe, uint sole, float wide = 1, float toe = 0.088f)
    {
        var (joints, size) = (figure.Leg(side), LegBulk * wide);
        Add(figure.New().Grid(16, 12, (u, v) =>
        {
            var t = Mix(top, 2.14f, v);
            return Figure.Around(joints, t, u, size * (BootRadius.At(t) + 0.004f * Smooth(top + 0.25f, top, t)));
        }, shaft), figure.WithLeg(side));
        var leather = figure.Sheet.Paint(32, 64, canvas =>
        {
            canvas.Clear(Ink.Of(shoe));
            canvas.Bar(Ink.Of(sole), 0, 0, 32, 64 * 0.17f);
            canvas.Bar(Ink.Of(sole), 0, 64 * 0.83f, 32, 64);
        });
        var foot = joints[2];
        Add(figure.New().Grid(16, 11, (u, v) =>
        {
            var t = 0.5f - 0.5f * Cos(Pi * v);
            var end = MathF.Sqrt(MathF.Max(0, 1 - MathF.Pow(MathF.Abs(2 * t - 1), 3.2f)));
            float high = ShoeHeight.At(t) * (0.35f + 0.65f * end), arch = t is > 0.38f and < 0.5f ? 0.006f : 0;
            var (sin, cos) = MathF.SinCos(u * Whole);
            float x = Power(sin, 0.75f) * ShoeWidth.At(t) * size * end, y = -Power(cos, 0.8f);
            return new(foot.X + side * 0.004f + x + side * 0.010f * Smooth(0.3f, 1, t), y > 0 ? Mix(0.026f, high, y) : Mix(0.026f, arch, -y), foot.Z + Mix(-0.036f, toe, t) * size);
        }, (u, v) => leather.At(v, u)), figure.Bones.One($"Skl_{Figure.Letter(side)}_Foot"));
    }

    public void BootCuff(int side, float from, float to, float radius, float radiusEnd, Patch cloth, uint? lining = null, float gloss = 0) =>
        Ring(figure.Leg(side), from, to, t => LegBulk * Mix(radius, radiusEnd, t), cloth, lining ?? Look.Third, figure.WithLeg(side), new(0, 0.8f, gloss), 0.007f, 2);

    void Limb(Vector3[] joints, float[] rings, Func<float, float> radius, int around, Patch cloth, Weighing with)
    {
        Add(figure.New().Grid(around, rings.Length - 1, (u, v) =>
        {
            var at = v * (rings.Length - 1);
            var i = Math.Min(rings.Length - 2, (int)at);
            var t = Mix(rings[i], rings[i + 1], at - i);
            return Figure.Around(joints, t, u, radius(t));
        }, cloth), with);
    }

    void Ring(Vector3[] joints, float from, float to, Func<float, float> radius, Patch cloth, uint lining, Weighing with, Finish finish, float thick, int along) =>
        Add(figure.New().Shell(18, along, (u, v) => Figure.Around(joints, Mix(from, to, v), u, radius(v)), thick, cloth, Cloth.Plain(lining), Cloth.Plain(Look.Trim), closed: true), with, finish);
}
