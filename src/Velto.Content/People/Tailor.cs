/*
 * Shapes clothes, hands and ornaments round one Figure and adds them to its mesh. A method
 * describes its surface by functions of u and v, usually u round the body and v along it, takes
 * places from Figure's trunk, limbs or head, and hands the surface to Add with the bones that will
 * carry it. Limb serves sleeves and stockings, Ring serves cuffs, and Gem serves the stones.
 * Colours come from the figure's Look, and painted cloth goes onto the figure's shared sheet.
 * Layers are kept apart only by their offsets and radii, so a changed number has to be checked
 * against its neighbours.
 */
namespace Velto.Content;

using static Numbers;

/// <summary>Sews clothes onto a figure. Heights are metres above the sole of a person of 1.5; turns go round the body, one half is in front.</summary>
/// <remarks>What lies further out must lie further out at every height: skirt inside coat inside cape.</remarks>
sealed class Tailor(Figure figure)
{
    /// <summary>
    /// Pairs of place and radius. On a limb 0 is the upper joint, 1 the middle and 2 the lower one;
    /// negative places run into the trunk so that no gap opens at the joint. BootRadius has to
    /// exceed LegRadius at the same place, as 0.048 does 0.043 at 1.35, or the stocking shows
    /// through. The shoe's tables run from heel 0 to toe 1.
    /// </summary>
    static readonly Table SleeveRadius = Table.Of(-0.22f, 0.012f, -0.14f, 0.030f, 0, 0.039f, 0.3f, 0.039f, 0.9f, 0.031f, 1.05f, 0.031f, 1.3f, 0.031f, 2, 0.023f),
        BareArmRadius = Table.Of(-0.22f, 0.010f, -0.1f, 0.026f, 0, 0.033f, 0.4f, 0.031f, 1, 0.027f, 1.3f, 0.028f, 2, 0.021f),
        LegRadius = Table.Of(-0.22f, 0.045f, 0, 0.062f, 0.25f, 0.060f, 0.7f, 0.047f, 0.95f, 0.040f, 1.1f, 0.039f, 1.35f, 0.043f, 1.7f, 0.032f, 2.05f, 0.026f),
        BootRadius = Table.Of(0.7f, 0.052f, 0.95f, 0.046f, 1.1f, 0.045f, 1.35f, 0.048f, 1.7f, 0.038f, 1.92f, 0.033f, 2.02f, 0.033f, 2.14f, 0.024f),
        ShoeWidth = Table.Of(0, 0.029f, 0.3f, 0.030f, 0.62f, 0.038f, 1, 0.030f), ShoeHeight = Table.Of(0, 0.070f, 0.22f, 0.088f, 0.42f, 0.072f, 0.7f, 0.050f, 1, 0.036f);

    // More rings where a limb bends.
    static readonly float[] ArmRings = [-0.22f, -0.18f, -0.12f, -0.04f, 0.06f, 0.2f, 0.4f, 0.65f, 0.82f, 0.92f, 1, 1.08f, 1.18f, 1.35f, 1.6f, 1.8f, 1.92f, 2],
        LegRings = [-0.22f, -0.08f, 0.1f, 0.35f, 0.6f, 0.8f, 0.92f, 1, 1.08f, 1.2f, 1.4f, 1.65f, 1.85f, 2.05f];

    /// <summary>
    /// Paints onto the same sheet as the figure, so all patches made here end up in one picture.
    /// </summary>
    public Cloth Cloth { get; } = new(figure.Sheet, figure.Look);
    Look Look => figure.Look;
    /// <summary>
    /// Only half of a person's deviation reaches the legs: bulk 1.2 gives 1.1.
    /// </summary>
    float LegBulk => 0.5f + 0.5f * Look.Bulk;

    /// <summary>
    /// FacingOut turns the surface away from the body before it is stored. A sheet that must look
    /// in a chosen direction goes to the mesh directly, as the lining of the fox's ears does.
    /// </summary>
    public void Add(Surface surface, Weighing with, Finish finish = default) => figure.Mesh.Add(surface.FacingOut(), Figure.BODY, with, finish);

    // ---- trunk

    /// <summary>The shirt, or the upper half of the coat: there is no body below.</summary>
    public void Shirt(Patch cloth)
    {
        const float BELT = 0.6f;                                // below it begin the trousers
        // Two grids share the edge at v = 0.6, which lies at 1.135 - 0.6 * 0.495 = 0.838 m.
        // Splitting there gives a sharp change from cloth to trousers. The cloth is read only down
        // to 0.6 of its picture, so its scale is that of the whole trunk.
        Add(figure.New().Grid(30, 12, (u, v) => At(u, v * BELT), (u, v) => cloth.At(u, v * BELT)).Grid(30, 6, (u, v) => At(u, Mix(BELT, 1, v)), Cloth.Plain(Look.Legs)), figure.WithTorso);
        // Subtracting a half puts u = 0.5 in front and the seam behind.
        Vector3 At(float u, float v) => figure.Torso(Mix(1.135f, 0.64f, v), (u - 0.5f) * Whole);
    }

    /// <summary>Something laid round the trunk: belts, plates, jackets; open where the turns leave a gap.</summary>
    public void Band(float high, float low, float off, float offLow, Patch cloth, uint hem, Finish finish = default, float from = 0, float to = 1, float thick = 0.007f, int along = 2, uint? lining = null) =>
        Add(figure.New().Shell(28, along, (u, v) => figure.Torso(Mix(high, low, v), (Mix(from, to, u) - 0.5f) * Whole, Mix(off, offLow, v)), thick,
            cloth, Cloth.Plain(lining ?? hem), Cloth.Plain(hem), to - from >= 1), figure.WithTorso, finish == default ? new(0, 0.8f) : finish);

    /// <summary>
    /// The default heights lie on both sides of 0.838, so the belt hides the edge where Shirt
    /// changes to trousers.
    /// </summary>
    public void Belt(float high = 0.864f, float low = 0.828f)
    {
        Band(high, low, 0.010f, 0.010f, Cloth.Plain(Look.Belt), Look.Belt);
        Gem(figure.Torso((high + low) / 2, 0, 0.016f), Vector3.UnitZ, 0.015f);
    }

    /// <summary>
    /// Open is the share of a turn left free on each side of the front: 0.12 starts the collar at
    /// 43 degrees and leaves a gap of 86.
    /// </summary>
    public void Collar(uint outside, float height = 0.052f, float open = 0.12f, float flare = 0.022f)
    {
        Add(figure.New().Shell(20, 3, (u, v) =>
        {
            var (sin, cos) = MathF.SinCos(Mix(open, 1 - open, u) * Whole);
            // At v = 0, the upper edge, the whole flare counts; at the lower edge the collar sits
            // at 0.047 round the neck.
            var radius = 0.047f + flare * (1 - v);
            // The cosine term lowers the upper edge by 14 mm in front and raises it by as much
            // behind.
            return new(sin * radius * Look.Bulk, 1.108f + height * (1 - v) - 0.014f * (1 - v) * cos, -0.008f + cos * radius * 0.95f);
        }, 0.005f, Cloth.Plain(outside), Cloth.Plain(Look.Second), Cloth.Plain(Look.Trim)), figure.Bones.Chain(0.04f, "Skl_Chest", "Skl_Neck"), new(0, 0.8f));
    }

    /// <summary>A skirt, or the tails of a coat when it is open in front (half the gap in radians), or an apron (half its width).</summary>
    public void Skirt(float high, float low, Patch cloth, uint lining, uint hem, float open = 0, float flare = 0.08f, int folds = 7, float depth = 0.012f, float off = 0.006f,
        float pointed = 0, float flatBehind = 0, int around = 44, int along = 8, float apron = 0)
    {
        Add(figure.New().Shell(around, along, (u, v) =>
        {
            // An apron takes precedence and spans both sides of the front. A closed skirt starts
            // half a turn round, so its seam is behind; an open one leaves its gap in front.
            var angle = apron > 0 ? Mix(-apron, apron, u) : open == 0 ? u * Whole + Pi : Mix(open, Whole - open, u);
            var (sin, cos) = MathF.SinCos(angle);
            // The negative cosine is 1 straight behind, so pointed lengthens only the back of the
            // hem. The last term lets the hem rise and fall by 6 mm with the folds.
            var y = Mix(high, low, v) - pointed * v * Smooth(0.2f, 1, -cos) + 0.006f * v * Cos(angle * folds);
            // Below 0.70 m the trunk's outline at that height is used on, so a long skirt does not
            // ask for a trunk where the legs are.
            Vector3 waist = figure.Torso(high, angle, off), body = figure.Torso(MathF.Max(y, 0.70f), angle, off);
            // With the default flare and depth the hem stands off by 0.068 to 0.092 m, depending
            // on the fold. A flatBehind of 1 takes both away at the back, for instance to leave
            // room under a cape.
            var away = (flare * MathF.Pow(v, 0.85f) + depth * v * Cos(angle * folds)) * (1 - flatBehind * Smooth(0, 0.9f, -cos));
            var hang = Smooth(0, 0.45f, v);                   // below the waist it no longer follows the body inwards
            // Each axis keeps the wider of waist and hips, so cloth that has passed the waist
            // falls straight. The factor 0.86 makes the hem an oval, narrower from front to back.
            return new(Mix(waist.X, Larger(body.X, waist.X), hang) + sin * away, y, Mix(waist.Z, Larger(body.Z, waist.Z), hang) + cos * away * 0.86f);
        }, 0.007f, cloth, Cloth.Plain(lining), Cloth.Plain(hem), open + apron == 0), figure.WithHips);

        // Compares sizes without signs and returns the larger with the sign of b. Where b is 0, as
        // X is straight in front, the result is 0 and the middle stays in the middle.
        static float Larger(float a, float b) => MathF.Max(MathF.Abs(a), MathF.Abs(b)) * MathF.Sign(b);
    }

    /// <summary>A strip of cloth in front of the hips.</summary>
    public void Apron(Patch cloth, float low = 0.44f, float width = 0.095f) =>
        Add(figure.New().Shell(6, 7, (u, v) => new((u - 0.5f) * (width + 0.02f * v), Mix(0.80f, low, v), 0.098f + 0.055f * MathF.Sqrt(v) - 0.03f * (u - 0.5f) * (u - 0.5f)),
            0.007f, cloth, Cloth.Plain(Look.Third), Cloth.Plain(Look.Trim)), figure.WithHips);

    /// <summary>
    /// Each line of cloth runs from the shoulder to the hem as a curve pulled outwards by a point
    /// between them. A change to top, width or back bends the whole curve, not just one end.
    /// </summary>
    public void Cape(float low, float width, Patch cloth, float top = 1.085f, float from = 0.27f, float back = 0.19f, float notch = 0, int folds = 5, float depth = 0.016f, float off = 0.014f)
    {
        Add(figure.New().Shell(36, 12, (u, v) =>
        {
            // From 0.27 to 0.73 of a turn, that is from 97 to 263 degrees, which leaves the front
            // and the sides free.
            var angle = Mix(from, 1 - from, u) * Whole;
            // Runs from 1 at one edge to -1 at the other. The clamp matters when from is below a
            // quarter: at 0.2 the sine rises to 1 past the edge's 0.951, which would give 1.05.
            var aside = Math.Clamp(Sin(angle) / Sin(from * Whole), -1, 1);
            // 1 in the middle of the back and 0 at the edges, so the cape bulges behind the spine.
            var round = Cos(aside * Pi / 2);
            // The notch term is 0 at aside 0 and at two thirds to either side, and full at one
            // third and at the edges, so the hem gets three points that hang lowest.
            Vector3 shoulder = figure.Torso(top, angle, off), hem = new(aside * width, low + notch * MathF.Abs(Sin(aside * Pi * 1.5f)), -back - 0.035f * round),
                middle = new(aside * Mix(0.125f * Look.Bulk, width, 0.35f), Mix(top, low, 0.36f), -0.125f * (0.6f + 0.4f * Look.Bulk) - 0.045f * round);
            // Folds fade in over the upper half, so the cloth lies smooth on the shoulders.
            var fold = Cos(aside * Pi * folds) * depth * Smooth(0, 0.5f, v);
            // The three weights add up to 1 for every v; halfway down they are 0.25, 0.5 and 0.25.
            // The curve touches shoulder and hem, while middle only draws it towards itself.
            return shoulder * ((1 - v) * (1 - v)) + middle * (2 * v * (1 - v)) + hem * (v * v) + new Vector3(aside * fold * 0.3f, 0, -fold);
        }, 0.007f, cloth, Cloth.Plain(Look.CapeLining), Cloth.Plain(Look.Trim)), figure.WithCape);
    }

    /// <summary>Lies over both shoulders and ends above the elbows.</summary>
    public void Capelet(Patch cloth, uint lining)
    {
        // Half the width and half the depth from neck to hem, before bulk is applied.
        Table wide = Table.Of(0, 0.050f, 0.35f, 0.098f, 1, 0.150f), deep = Table.Of(0, 0.046f, 0.4f, 0.066f, 1, 0.098f);
        int chest = figure.Bones["Skl_Chest"], left = figure.Bones["Skl_L_Arm"], right = figure.Bones["Skl_R_Arm"];
        Add(figure.New().Shell(32, 4, (u, v) =>
        {
            var angle = (u - 0.5f) * Whole;
            var (sin, cos) = MathF.SinCos(angle);
            // The squared sine lifts the hem by 30 mm over the arms, where it would otherwise cut
            // into them; the last term lifts it by 20 mm right in front.
            return new(sin * wide.At(v) * (0.3f + 0.7f * Look.Bulk), Mix(1.115f, 0.985f, v) + 0.030f * sin * sin * v + 0.02f * v * Smooth(0.8f, 1, cos),
                cos * deep.At(v) * LegBulk - 0.006f + 0.006f * Cos(angle * 8) * v);
        }, 0.007f, cloth, Cloth.Plain(lining), Cloth.Plain(Look.Trim), closed: true), (place, weights) =>
        {
            // Up to 0.07 m from the middle the cloth follows the chest alone, and from 0.14 m on
            // the arm takes 0.55. At 0.105 m the arm's share is 0.275. The two weights always add
            // up to 1.
            var arm = 0.55f * Smooth(0.07f, 0.14f, MathF.Abs(place.X));
            weights[chest] = 1 - arm;
            weights[place.X > 0 ? left : right] = arm;
        });
    }

    /// <summary>A scarf round the neck with ends that hang down behind.</summary>
    public void Scarf(uint color, uint stripe, float length, int side = 1, int ends = 2, float thick = 1)
    {
        // The stripe lies at 112 of 128, or 0.875 of the height. The ring round the neck reads the
        // picture only down to 0.7, so just the hanging ends show it.
        var cloth = Cloth.Of(64, 128, color, 0, canvas => canvas.Bar(Ink.Of(stripe), 0, 112, 64, 6));
        Add(figure.New().Grid(28, 9, (u, v) =>
        {
            // A ring with a round section: around goes about the neck and section about the
            // cloth's own thickness. The sines make it uneven so that it does not look like a
            // tube.
            float around = u * Whole, section = v * Whole, lump = (1 + 0.10f * Sin(around * 3 + section)) * thick, radius = 0.062f + 0.020f * Cos(section) * lump;
            return new(Sin(around) * radius * (0.7f + 0.3f * Look.Bulk), 1.118f + 0.024f * Sin(section) * lump - 0.012f * Cos(around) + 0.006f * Sin(around * 2 + 1), -0.008f + Cos(around) * radius * 0.95f);
        }, (u, v) => cloth.At(u * 8 % 1 * 0.9f, v * 0.7f)), figure.Bones.Chain(0.05f, "Skl_Chest", "Skl_Neck"));
        for (var i = 0; i < ends; i++)
        {
            // The second end is shorter and, through i in the terms below, lies further back and
            // swings wider, so the two never coincide.
            var fall = length * (i == 0 ? 1 : 0.78f);
            var aside = i == 0 ? side * 0.035f : 0;
            // These ends hang on the chest and the bones of the cape, and so move with a cape
            // where there is one.
            Add(figure.New().Shell(5, 12, (u, v) => new(aside + (u - 0.5f) * (0.05f + 0.05f * v) + side * v * (0.05f + 0.05f * i) + 0.008f * Sin(v * 9 + i), 1.12f - v * fall,
                -0.075f - 0.045f * Smooth(0, 0.5f, v) - 0.03f * v - i * 0.012f + 0.014f * Sin(v * 8 + i * 2 + u * 1.5f)), 0.007f, cloth, Cloth.Plain(color), Cloth.Plain(stripe)),
                figure.Bones.Chain(0.08f, "Skl_Chest", "Skl_Cape1", "Skl_Cape2", "Skl_Cape3"));
        }
    }

    /// <summary>A strap from one shoulder to the other hip.</summary>
    public void Baldric()
    {
        var leather = Cloth.Plain(Look.Belt);
        Add(figure.New().Shell(20, 2, (u, v) =>
        {
            // Height and turn are shifted against each other by 0.9 radians: the strap is lowest,
            // at 0.87 m, 52 degrees to the left of the front, and highest, at 1.07 m, exactly
            // opposite.
            var angle = u * Whole;
            return figure.Torso(Mix(1.07f, 0.87f, 0.5f + 0.5f * Cos(angle)) - (v - 0.5f) * 0.028f, angle + 0.9f, 0.008f);
        }, 0.006f, leather, leather, leather, closed: true), figure.WithTorso, new(0, 0.8f));
    }

    /// <summary>A stone in a setting; no rim leaves the stone alone.</summary>
    public void Gem(Vector3 place, Vector3 facing, float radius, uint? color = null, uint? rim = null, Weighing? with = null, float tall = 1)
    {
        // Callers may pass a direction of any length except zero.
        facing = Vector3.Normalize(facing);
        // The reference for up must not run along facing, or no direction across it is left; a
        // stone that faces nearly up or down therefore takes Z instead of Y.
        var up = Across(MathF.Abs(facing.Y) > 0.9f ? Vector3.UnitZ : Vector3.UnitY, facing);
        var aside = Vector3.Cross(up, facing);
        // A missing rim means the trim colour, and only an explicit 0 leaves the setting out. The
        // setting is wider but flatter than the stone: at radius 0.015 it is 0.022 wide and 0.008
        // high, and the stone rises to 0.014.
        if (rim is not 0) Add(Dome(radius * 1.45f, radius * 0.55f, rim ?? Look.Trim), with ?? figure.WithTorso, new(0, 0.7f, 0.5f));
        Add(Dome(radius, radius * 0.95f, color ?? Look.Gem), with ?? figure.WithTorso, new(0.1f, 0.3f, 0.9f));

        // A bowl without a floor: v = 0 is its top, v = 1 its edge at the given place. It has to
        // sit on something that hides the open side.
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
        // One half of the band is given and mirrored. Skip(1) drops the middle point from the
        // second half, since a doubled point would leave a stretch of length 0; five points thus
        // become nine.
        Way way = new([.. band.Select(static p => Hair.On(-p.Around, p.Up, p.Distance)), .. band.Reverse().Skip(1).Select(static p => Hair.On(p.Around, p.Up, p.Distance))]);
        // The points pass through OnHead, but the tube's radius does not, so the head's size has
        // to be multiplied in here.
        Add(figure.New().Tube(way.Moved(figure.OnHead), _ => new Vector2(0.0045f, 0.004f) * Look.Head, 6, 26, Vector3.UnitY, Cloth.Plain(Look.Trim).At), figure.WithHead, new(0, 0.7f, 0.6f));
        Gem(figure.OnHead(Hair.On(0, 28, 1.185f)), new(0, 0.2f, 1), 0.013f, with: figure.WithHead, tall: 1.3f);
    }

    /// <summary>A stone on the head or in the hair; the place in the head's measures.</summary>
    public void Ornament(Vector3 inHead, Vector3 facing, float radius) => Gem(figure.OnHead(inHead), facing, radius, with: figure.WithHead);

    /// <summary>A bent witch's hat with stars on it.</summary>
    public void Hat()
    {
        // Shared by all parts of the hat through On; a part placed without it would stand askew to
        // the rest.
        var tilt = Turned(-13, 0, -7);
        var brim = Cloth.Hemmed(384, 64, Look.Main, Look.Trim, 7, 10, open: false);
        Add(figure.New().Shell(44, 5, (u, v) =>
        {
            float angle = (u - 0.5f) * Whole, radius = Mix(0.120f, 0.290f, v);
            // The squared term makes the brim droop ever more towards its edge, by 0.0275 to
            // 0.0825 depending on the side, and the sine of three turns adds a slight wave.
            return On(new(Sin(angle) * radius, 0.012f * v - 0.055f * v * v * (1 - 0.5f * Cos(angle * 2 + 0.6f)) + 0.010f * Sin(angle * 3) * v, Cos(angle) * radius));
        }, 0.009f, brim, Cloth.Plain(Look.Third), Cloth.Plain(Look.Trim), closed: true), figure.WithHead);
        // The folds start and end at the same height on both sides of the picture, so they meet
        // where it closes round the cone.
        var cone = Cloth.Of(256, 128, Look.Main, 0, canvas =>
        {
            for (var i = 0; i < 3; i++) canvas.Draw(Content.Cloth.Fold, $"M0,{36 + 22 * i} Q64,{44 + 22 * i} 128,{34 + 22 * i} Q192,{26 + 22 * i} 256,{36 + 22 * i} L256,{40 + 22 * i} Q180,{33 + 22 * i} 128,{42 + 22 * i} Q64,{49 + 22 * i} 0,{40 + 22 * i}Z");
            foreach (var (x, y, size) in ((float, float, float)[])[(40, 74, 0.13f), (128, 60, 0.15f), (214, 78, 0.12f)]) Content.Cloth.Stamp(canvas, Crest.Star, Look.Trim, x, y, size);
        });
        // The foot of 0.160 is wider than the brim's inner edge of 0.120, so the two overlap and
        // no gap shows.
        var radii = Table.Of(0, 0.160f, 0.12f, 0.149f, 0.3f, 0.108f, 0.5f, 0.066f, 0.7f, 0.040f, 0.9f, 0.017f, 1, 0.001f);
        // The path climbs to 0.235 and then sinks to 0.180 while it goes sideways and back, which
        // makes the tip hang over.
        Way bent = new(new(0, -0.012f, 0), new(0, 0.05f, 0), new(0.004f, 0.12f, -0.012f), new(0.018f, 0.19f, -0.038f), new(0.060f, 0.235f, -0.075f), new(0.115f, 0.220f, -0.100f), new(0.150f, 0.180f, -0.105f));
        Add(figure.New().Tube(bent.Moved(On), t => new(radii.At(t) * Look.Head), 20, 18, -Vector3.UnitZ, cone.At), figure.WithHead);
        // The hatband widens from 0.153 to 0.164 downwards, a little outside the cone at these
        // heights.
        Add(figure.New().Shell(28, 1, (u, v) =>
        {
            float angle = (u - 0.5f) * Whole, radius = Mix(0.153f, 0.164f, v);
            return On(new(Sin(angle) * radius, Mix(0.046f, 0.004f, v), Cos(angle) * radius));
        }, 0.008f, Cloth.Plain(Look.Cape), Cloth.Plain(Look.Cape), Cloth.Plain(Look.Trim), closed: true), figure.WithHead);
        Gem(On(new(0, 0.024f, 0.168f)), Vector3.Transform(Vector3.UnitZ, tilt), 0.019f, with: figure.WithHead, tall: 1.3f);
        // Sits at the last point of the bent path, so it has to move along when the tip is
        // changed.
        Gem(On(new(0.152f, 0.178f, -0.105f)), new(1, -0.3f, 0), 0.011f, with: figure.WithHead);

        // Turns a point about the hat's own foot first and only then lifts it onto the head; the
        // other order would swing the hat away from the skull.
        Vector3 On(Vector3 p) => figure.OnHead(new Vector3(0, 0.232f, -0.018f) + Vector3.Transform(p, tilt));
    }

    /// <summary>A cloth over the hair, knotted at the neck.</summary>
    public void Headscarf(uint color, uint dots)
    {
        // The remainders scatter the dots without chance, so the same picture comes out on every
        // run. The height stays between 10 and 119 of 128.
        var cloth = Cloth.Of(256, 128, color, 3, canvas => { for (var i = 0; i < 40; i++) canvas.Dot(Ink.Of(dots), i * 37 % 256, 10 + i * 53 % 110, 4); });
        Add(figure.New().Shell(32, 10, (u, v) =>
        {
            // The lower edge in degrees above the head's middle: 38 over the brow, 12 at the
            // sides, -30 behind. Both branches give 12 at 90 degrees, so the edge has no step
            // there.
            float around = (u - 0.5f) * 360, aside = MathF.Abs(around), low = aside < 90 ? Mix(38, 12, Smooth(20, 90, aside)) : Mix(12, -30, Smooth(90, 160, aside));
            // Moves outwards from 1.16 to 1.21 towards the back to make room for the hair.
            return figure.OnHead(Hair.On(around, Mix(90, low, v), 1.16f + 0.05f * Smooth(60, 140, aside)));
        }, 0.006f, cloth, Cloth.Plain(color), Cloth.Plain(dots), closed: true), figure.WithHead);
        foreach (var side in (float[])[1, -1])
            Add(figure.New().Shell(4, 6, (u, v) => figure.OnHead(new(side * (0.012f + v * 0.045f) + (u - 0.5f) * (0.02f + 0.05f * v), 0.060f - v * 0.12f, -0.205f - 0.03f * v)), 0.006f, cloth, Cloth.Plain(color), Cloth.Plain(dots)), figure.WithHead);
    }

    /// <summary>Cupped ears with cream inside and a dark tip.</summary>
    public void FoxEars()
    {
        // The darker bar starts at 46 of 64, so it covers the last 28 percent of the ear.
        var fur = figure.Sheet.Paint(32, 64, canvas => { canvas.Clear(Ink.Of(Look.Hair)); canvas.Bar(Ink.Of(Look.Third), 0, 46, 32, 18); });
        foreach (var side in (int[])[1, -1])
        {
            var root = Hair.On(side * 62, 52, 0.98f);
            var tip = root + new Vector3(side * 0.050f, 0.150f, -0.010f);
            var along = Vector3.Normalize(tip - root);
            // Front, aside and along stand at right angles to one another, so the ear keeps its
            // shape however root and tip are moved.
            var front = Across(new(side * 0.30f, 0, 1), along);
            var aside = Vector3.Cross(front, along);
            Add(figure.New().Grid(16, 8, (u, v) =>
            {
                var (sin, cos) = MathF.SinCos((u - 0.5f) * Whole);
                // Shrinks to 0 at v = 1, which closes the ear to a point.
                var wide = MathF.Pow(1 - v, 0.75f) * (1 + 0.5f * v);
                // Both halves are pushed backwards, the front one by up to 0.010 and the rear one
                // by up to 0.032. That leaves a hollow in front for the lining.
                return figure.OnHead(Mix(root, tip, v) + aside * (sin * 0.054f * wide) + front * ((cos > 0 ? cos * -0.010f : cos * 0.032f) * wide));
            }, fur), figure.WithHead);
            figure.Mesh.Add(figure.New().Grid(6, 6, (u, v) =>
            {
                var wide = MathF.Pow(1 - v, 0.8f);
                // Runs from 0.06 to 0.86 of the ear and so ends before the tip. At the root its
                // middle lies at -0.008, just before the fur at -0.010; a deeper bow would sink it
                // into the fur.
                return figure.OnHead(Mix(root, tip, 0.06f + 0.80f * v) + aside * ((u - 0.5f) * 0.074f * wide * (1 + 0.5f * v)) + front * (0.004f - 0.012f * wide * (1 - (2 * u - 1) * (2 * u - 1))));
            }, Cloth.Plain(0xFFE9D2)).Facing(Vector3.UnitZ), Figure.BODY, figure.WithHead, new(0, 0, 0, 0));
        }
    }

    /// <param name="aside">Degrees by which it fans out.</param>
    public void FoxTail(float aside = 0)
    {
        // White from a zigzag line downwards. The line starts and ends at 77, so its teeth meet
        // where the picture closes round the tail.
        var fur = figure.Sheet.Paint(128, 128, canvas =>
        {
            canvas.Clear(Ink.Of(Look.Hair));
            var tip = "M0,128";
            for (var i = 0; i <= 8; i++) tip += $" L{16 * i},{(i % 2 == 0 ? 77 : 97)}";
            using var path = Ink.Path(tip + " L128,128Z");
            using var white = Ink.Fill(Ink.Of(0xFFF4E4));
            canvas.DrawPath(path, white);
        });
        // Thickest just past the middle and almost closed at the end.
        var radii = Table.Of(0, 0.018f, 0.25f, 0.045f, 0.55f, 0.082f, 0.78f, 0.072f, 1, 0.001f);
        Way way = new(new(0, 0.775f, -0.070f), new(0, 0.735f, -0.15f), new(0.01f, 0.755f, -0.25f), new(0.02f, 0.86f, -0.34f), new(0.03f, 1.0f, -0.37f), new(0.05f, 1.11f, -0.33f));
        // The turn is made about the path's first point, so tails fanned out by different angles
        // still grow from the same spot on the back.
        Add(figure.New().Tube(way.Moved(p => way.At(0) + Vector3.Transform(p - way.At(0), Turned(0, aside, -aside * 0.2f))), t => new(radii.At(t)), 16, 18, new(0, 1, 0.01f), fur.At), figure.Bones.Chain(0.06f, "Skl_Waist", "Skl_Tail1", "Skl_Tail2", "Skl_Tail3"));
    }

    // ---- more for the trunk

    /// <summary>Steel over the chest with a collar of gold and a crest.</summary>
    public void Breastplate(string crest)
    {
        // The picture goes once round the trunk with its middle, 256, in front; crest and point of
        // the collar are centred there.
        var plate = figure.Sheet.Paint(512, 256, canvas =>
        {
            canvas.Clear(Ink.Of(Look.Metal));
            canvas.Draw(Content.Cloth.Fold, $"M256,26 L266,256 L366,256 Q326,154 256,26Z");
            canvas.Bar(Ink.Of(Look.Trim), 0, 0, 512, 12);
            canvas.Bar(Ink.Of(Look.Trim), 0, 244, 512, 12);
            canvas.Draw(Ink.Of(Look.Trim), $"M146,0 Q206,128 256,159 Q306,128 366,0 L352,0 Q300,108 256,133 Q212,108 160,0Z");
            Content.Cloth.Stamp(canvas, crest, Look.Trim, 256, 66, 0.55f);
        });
        Add(figure.New().Shell(32, 12, (u, v) =>
        {
            var angle = (u - 0.5f) * Whole;
            var place = figure.Torso(Mix(1.092f, 0.868f, v), angle, 0.016f);
            // A bulge on the front half only, strongest in the middle at 0.99 m, where it adds 16
            // mm. It fades out to the sides and up and down, so the edges stay on the body.
            if (Cos(angle) > 0) place.Z += 0.016f * Bell(place.X, 0.05f) * Bell(place.Y - 0.99f, 0.08f);
            return place;
        }, 0.006f, plate, Cloth.Plain(Look.Third), Cloth.Plain(Look.Trim), closed: true), figure.WithTorso, new(0, 1, 0.28f));
    }

    /// <summary>Steel with a golden lower edge.</summary>
    public Patch Rimmed() => Cloth.Plate(128, 64, Look.Metal, canvas => canvas.Bar(Ink.Of(Look.Trim), 0, 52, 128, 12));

    /// <summary>A short open jacket with a crest on the back.</summary>
    public void Jacket(string crest)
    {
        // Here the middle of the picture is the back, because the jacket's u runs from one side of
        // the front opening round to the other. The two upright bars therefore edge the opening.
        var cloth = figure.Sheet.Paint(512, 160, canvas =>
        {
            canvas.Clear(Ink.Of(Look.Main));
            foreach (var (x, y, wide, high) in ((float, float, float, float)[])[(0, 148, 512, 12), (0, 0, 12, 160), (500, 0, 12, 160)]) canvas.Bar(Ink.Of(Look.Trim), x, y, wide, high);
            Content.Cloth.Stamp(canvas, crest, Look.Trim, 256, 77, 0.8f);
        });
        // Leaves 0.42 radians, about 24 degrees, free on each side of the front, and stands off 6
        // mm more at the hem than at the shoulders.
        Add(figure.New().Shell(32, 8, (u, v) => figure.Torso(Mix(1.10f, 0.915f, v), Mix(0.42f, Whole - 0.42f, u), 0.010f + 0.006f * v), 0.008f, cloth, Cloth.Plain(Look.Third), Cloth.Plain(Look.Trim)), figure.WithTorso, new(0, 0.9f));
    }

    public void Pouches()
    {
        // The narrow ends round off the tube, so that it looks like a stuffed pouch.
        var radius = Table.Of(0, 0.3f, 0.12f, 1, 0.88f, 1, 1, 0.3f);
        foreach (var side in (float[])[1, -1])
        {
            // About 72 degrees from the front on each side, 70 mm high round 0.79 m.
            Vector3 high = figure.Torso(0.79f, side * 1.25f, 0.030f) + new Vector3(0, 0.035f, 0), low = figure.Torso(0.79f, side * 1.25f, 0.032f) - new Vector3(0, 0.035f, 0);
            Add(figure.New().Tube(new(high, low), t => new Vector2(0.030f, 0.020f) * radius.At(t), 8, 6, new(side, 0, 0.2f), Cloth.Plain(Look.Belt).At, 3), figure.WithHips);
        }
    }

    /// <summary>A quiver across the back with four arrows.</summary>
    public void Quiver(Vector3 along, float radius)
    {
        // With length 1 the factors below are metres along the quiver, whatever length the caller
        // gives.
        along = Vector3.Normalize(along);
        var middle = new Vector3(-0.030f, 0.915f, -0.192f);
        var chest = figure.Bones.One("Skl_Chest");
        var leather = Cloth.Of(64, 64, Look.Boots, 0, canvas => { canvas.Bar(Ink.Of(Look.Trim), 0, 50, 64, 6); canvas.Bar(Ink.Of(Look.Trim), 0, 10, 64, 5); });
        // Nearly closed at the foot, widest just below the mouth, then drawn in again as a lip.
        var width = Table.Of(0, 0.004f, 0.1f, 1, 0.9f, 1.27f, 1, 1);
        Add(figure.New().Tube(new(middle - along * 0.13f, middle - along * 0.12f, middle + along * 0.12f, middle + along * 0.121f), t => new Vector2(1, 0.8f) * radius * width.At(t), 12, 8, -Vector3.UnitZ, leather.At), chest);
        for (var i = 0; i < 4; i++)
        {
            // The shafts stand 12 mm apart, at -18, -6, 6 and 18 mm, and every second one a little
            // further forward.
            var at = middle + new Vector3((i - 1.5f) * 0.012f, 0, i % 2 * 0.012f);
            // Starts at 0.10, inside the mouth at 0.12, so the lower end is hidden. Each arrow
            // sticks out 10 mm more than the one before.
            Add(figure.New().Tube(new(at + along * 0.10f, at + along * (0.19f + 0.01f * i)), static _ => new(0.003f), 5, 1, Vector3.UnitZ, Cloth.Plain(0xD8B98A).At), chest, new(0, 0.6f));
            // The feathers end 5 mm beyond the shaft and cover its end.
            Add(figure.New().Tube(new(at + along * (0.145f + 0.01f * i), at + along * (0.195f + 0.01f * i)), static _ => new(0.011f, 0.003f), 4, 2, Vector3.UnitZ, Cloth.Plain(i % 2 == 0 ? Look.Gem : Look.Second).At), chest, new(0, 0.6f));
        }
    }

    /// <summary>A sack of letters on the back, with a flap and a horn on it.</summary>
    public void MailBag()
    {
        // Bag and letters hang on this one bone, so they stay stiff and cannot drift apart.
        var chest = figure.Bones.One("Skl_Chest");
        var cloth = Cloth.Of(128, 128, Look.Boots, 2, canvas => { canvas.Bar(Ink.Of(Look.Second), 0, 28, 128, 5); Content.Cloth.Stamp(canvas, "M-40,-26 L40,-26 L40,26 L-40,26Z M-34,-20 L0,6 L34,-20 L34,-14 L0,14 L-34,-14Z", Look.Second, 64, 76, 0.7f); });
        var radius = Table.Of(0, 0.02f, 0.08f, 0.8f, 0.5f, 1.1f, 0.92f, 0.95f, 1, 0.05f);
        Add(figure.New().Tube(new(new(0, 1.16f, -0.20f), new(0, 0.98f, -0.235f), new(0, 0.70f, -0.215f)), t => new Vector2(0.20f, 0.125f) * radius.At(t), 16, 12, -Vector3.UnitZ, cloth.At, 3), chest);
        for (var i = 0; i < 5; i++)
        {
            var x = (i - 2) * 0.062f;
            var tilt = (i - 2) * 0.12f;
            // The lower edge, near 1.135 m, is below the top of the bag at 1.16, so the letters
            // seem to stick in it. Neighbours differ in depth by at least 18 mm, so they do not
            // cut through each other.
            Add(figure.New().Shell(2, 2, (u, v) => new(x + (u - 0.5f) * 0.095f + (1 - v) * tilt * 0.1f, 1.245f - v * 0.11f + 0.012f * (i % 2), -0.20f - i % 3 * 0.018f), 0.005f, Cloth.Plain(i == 2 ? 0xFFD9A0u : 0xFFFDF4), Cloth.Plain(0xFFFDF4), Cloth.Plain(0xD8C8A8)), chest, new(0, 0.8f));
        }
    }

    /// <summary>A coil of heavy chain round the neck and over the chest.</summary>
    public void Chain()
    {
        // Even, so that the change between flat and upright links also holds where the last one
        // meets the first.
        const int LINKS = 22;
        for (var i = 0; i < LINKS; i++)
        {
            var angle = i * Whole / LINKS;
            // The cosine is 1 in front, so the chain hangs down to 0.95 m there and rises to 1.075
            // at the nape.
            var at = figure.Torso(Mix(1.075f, 0.95f, 0.5f + 0.5f * Cos(angle)), angle, 0.034f);
            // A point slightly further on the same curve, used only for the link's direction; 0.24
            // radians is less than the 0.286 between links.
            var next = figure.Torso(Mix(1.075f, 0.95f, 0.5f + 0.5f * Cos(angle + 0.24f)), angle + 0.24f, 0.034f);
            var along = Vector3.Normalize(next - at);
            // Even links take their width from the vertical and odd ones from the direction out of
            // the body, which sets each link across its neighbours.
            var across = i % 2 == 0 ? Across(Vector3.UnitY, Vector3.Normalize(next - at)) : Across(at with { Y = 0 }, Vector3.Normalize(next - at));
            Add(figure.New().Grid(6, 4, (u, v) =>
            {
                var (sinU, cosU) = MathF.SinCos(u * Whole);
                var (sinV, cosV) = MathF.SinCos(v * Whole);
                // A ring stretched by 1.4 along the chain: half its outer length is 1.4 * 0.025 =
                // 0.035 m.
                return at + (along * cosU * 1.4f + across * sinU) * (0.018f + 0.007f * cosV) + Vector3.Cross(along, across) * (0.007f * sinV);
            }, Cloth.Plain(0x8A8490)), figure.WithTorso, new(0, 0.7f, 0.4f));
        }
    }

    // ---- arms

    /// <summary>An oven glove the size of a cushion.</summary>
    public void Mitten(int side, uint color, uint cuff)
    {
        var grip = Grip.Of(figure.Bones, side);
        var hand = figure.Place($"{Figure.Letter(side)}_Hand");
        var with = figure.WithHand(side);
        var cloth = Cloth.Of(96, 96, color, 3, canvas => { canvas.Bar(Ink.Of(cuff), 0, 0, 96, 22); Content.Cloth.Stamp(canvas, Crest.Flame, cuff, 48, 58, 0.36f); });
        var body = Table.Of(0, 0.044f, 0.12f, 0.050f, 0.3f, 0.052f, 0.6f, 0.068f, 0.9f, 0.050f, 1, 0.002f);
        var thumb = Table.Of(0, 0.020f, 0.6f, 0.026f, 1, 0.002f);
        // Starts 0.045 m before the wrist so that it covers the end of the sleeve, and bends
        // towards the palm at the tip. Across the palm it has only three quarters of its breadth.
        Add(figure.New().Tube(new(hand - grip.Along * 0.045f, hand + grip.Along * 0.02f, hand + grip.Along * 0.08f + grip.Palm * 0.006f, hand + grip.Along * 0.135f + grip.Palm * 0.020f), t => new(body.At(t) * 0.75f, body.At(t)), 14, 12, grip.Thumb, cloth.At), with);
        Add(figure.New().Tube(new(hand + grip.Along * 0.02f + grip.Thumb * 0.02f, hand + grip.Along * 0.05f + grip.Thumb * 0.065f, hand + grip.Along * 0.085f + grip.Thumb * 0.085f + grip.Palm * 0.02f), t => new(thumb.At(t)), 10, 6, grip.Palm, Cloth.Plain(color).At), with);
    }

    public void Sleeve(int side, Patch cloth, bool bare = false)
    {
        // Bare arms follow Look.Arms and ignore bulk. For a sleeve, bulk 1.2 gives 1.09, and 1.243
        // when the wearer is not a woman.
        var bulk = bare ? Look.Arms : (Look.Woman ? 1 : 1.14f) * (0.55f + 0.45f * Look.Bulk);
        Limb(figure.Arm(side), ArmRings, t => bulk * (bare ? BareArmRadius : SleeveRadius).At(t), 14, cloth, figure.WithArm(side));
    }

    /// <summary>A ring or a tube round the arm; places as on the limb: 1 the elbow, 2 the wrist.</summary>
    public void Cuff(int side, float from, float to, float radius, float radiusEnd, Patch cloth, uint? lining = null, float gloss = 0) =>
        Ring(figure.Arm(side), from, to, t => Mix(radius, radiusEnd, t), cloth, lining ?? Look.Third, figure.WithArm(side), new(0, 0.8f, gloss), 0.006f, 2);

    public void BellSleeve(int side, Patch cloth)
    {
        var radius = Table.Of(0, 0.034f, 0.5f, 0.046f, 1, 0.072f);
        // From just below the elbow to just before the wrist. Ring hands over v from 0 to 1 and
        // not the place on the arm, which is why the table ends at 1.
        Ring(figure.Arm(side), 1.05f, 1.93f, t => radius.At(t), cloth, Look.Third, figure.WithArm(side), default, 0.006f, 5);
    }

    /// <summary>A half-closed fist, which holds every weapon and looks natural without one.</summary>
    public void Hand(int side, uint color, float size = 1)
    {
        var hand = figure.Place($"{Figure.Letter(side)}_Hand");
        var skin = Cloth.Plain(color);
        var with = figure.WithHand(side);
        var (thumb, along, palm) = Grip.Of(figure.Bones, side);
        // All points and radii of the hand are multiplied by this, so it grows in proportion; bulk
        // counts for 0.6 of its deviation.
        size *= (Look.Woman ? 1 : 1.12f) * (0.4f + 0.6f * Look.Bulk);
        Table wide = Table.Of(0, 0.010f, 0.3f, 0.013f, 0.6f, 0.0145f, 0.9f, 0.012f, 1, 0.004f), deep = Table.Of(0, 0.017f, 0.3f, 0.021f, 0.6f, 0.027f, 0.9f, 0.025f, 1, 0.008f),
            finger = Table.Of(0, 0.0075f, 0.5f, 0.0082f, 0.85f, 0.0072f, 1, 0.002f), thumbRadius = Table.Of(0, 0.010f, 0.5f, 0.0095f, 0.85f, 0.0075f, 1, 0.002f);
        // The back and palm of the hand in one flat piece, wider across the knuckles than at the
        // wrist.
        Part(0.8f, 10, thumb, t => new(wide.At(t), deep.At(t)), At(-0.012f, 0, 0), At(0.008f, 0, 0), At(0.03f, 0.001f, 0.001f), At(0.052f, 0.001f, 0.003f), At(0.058f, 0.001f, 0.004f));
        for (var i = 0; i < 4; i++)
        {
            // Places the four fingers side by side, from 0.020 on the thumb's side to -0.018, the
            // second the longest and the last the shortest.
            float z = (1.5f - i) * 0.0128f + 0.001f, length = i switch { 1 => 1.06f, 3 => 0.80f, _ => 1 };
            // Goes forward to 0.031, then back to 0.012 while it moves in towards the palm, which
            // curls the finger round whatever is held.
            Part(0.7f, 6, thumb, t => new(finger.At(t)), At(0.044f, z, 0.002f), At(0.044f + 0.020f * length, z * 1.04f, 0.003f), At(0.044f + 0.031f * length, z, 0.013f),
                At(0.044f + 0.026f * length, z * 0.95f, 0.026f), At(0.044f + 0.012f * length, z * 0.92f, 0.031f));
        }
        Part(0.7f, 7, palm, t => new(thumbRadius.At(t)), At(0.006f, 0.014f, 0.002f), At(0.022f, 0.029f, 0.008f), At(0.038f, 0.032f, 0.018f), At(0.050f, 0.024f, 0.028f));

        // Measured from the hand's bone in its own three directions, so the same numbers serve the
        // left and the right hand.
        Vector3 At(float forth, float up, float inwards) => hand + (along * forth + thumb * up + palm * inwards) * size;
        void Part(float line, int around, Vector3 front, Func<float, Vector2> radius, params Vector3[] points) =>
            Add(figure.New().Tube(new(points), t => radius(t) * size, around, 7, front, skin.At), with, new(0, line));
    }

    /// <summary>Plates over the shoulder, one above the other.</summary>
    public void Pauldron(int side, float radius, Patch plate, int layers = 2, float opening = 1.42f, float gloss = 0.45f, float lift = 0.35f)
    {
        int chest = figure.Bones["Skl_Chest"], arm = figure.Bones[$"Skl_{Figure.Letter(side)}_Arm"];
        var middle = figure.Bones.Place(arm) + new Vector3(side * 0.006f, -0.004f, 0);
        // Counts down from the outermost plate to the one on top, which is layer 0.
        for (var layer = layers - 1; layer >= 0; layer--)
        {
            // With the default lift layer 0 leans 0.70 radians to the side and layer 1 leans 1.10,
            // so each further plate looks out lower down. It is also 5 percent smaller.
            float tilt = lift + 0.35f + 0.40f * layer, size = radius * (1 - 0.05f * layer);
            var axis = new Vector3(side * Sin(tilt), Cos(tilt), 0);
            var aside = Vector3.Cross(Vector3.UnitZ, axis);
            var at = middle + new Vector3(side * 0.016f * layer, 0, 0);
            Add(figure.New().Shell(20, 5, (u, v) =>
            {
                var (sin, cos) = MathF.SinCos(u * Whole);
                // A dome round the axis; an opening of 1.42 radians, about 81 degrees, ends it
                // just before half a ball. The weights are the same at all its points, so the
                // plate moves as one piece and does not bend.
                return at + axis * (Cos(v * opening) * size) + (aside * cos + Vector3.UnitZ * sin * 0.95f) * (Sin(v * opening) * size * 1.06f);
            }, 0.007f, plate, Cloth.Plain(Look.Third), Cloth.Plain(Look.Trim), closed: true), (_, weights) => { weights[chest] = 0.45f; weights[arm] = 0.55f; }, new(0, 0.9f, gloss));
        }
    }

    // ---- legs

    public void Stocking(int side, Patch cloth) =>
        Limb(figure.Leg(side), LegRings, t => (Look.Woman ? 1 : 0.98f) * LegBulk * LegRadius.At(t), 16, cloth, figure.WithLeg(side));

    public void Boot(int side, float top, Patch shaft, uint shoe, uint sole, float wide = 1, float toe = 0.088f)
    {
        var joints = figure.Leg(side);
        var size = LegBulk * wide;
        Add(figure.New().Grid(16, 12, (u, v) =>
        {
            // Goes on to 2.14, past the ankle at 2, so that the shaft ends inside the shoe.
            var t = Mix(top, 2.14f, v);
            // Smooth has its limits reversed here: the extra 4 mm are full at the upper edge and
            // gone 0.25 further down, which opens the shaft a little.
            return Figure.Around(joints, t, u, size * (BootRadius.At(t) + 0.004f * Smooth(top + 0.25f, top, t)));
        }, shaft), figure.WithLeg(side));
        // The sole's colour stands at both ends of the picture, because the way round the shoe
        // starts and ends underneath.
        var leather = figure.Sheet.Paint(32, 64, canvas =>
        {
            canvas.Clear(Ink.Of(shoe));
            canvas.Bar(Ink.Of(sole), 0, 0, 32, 64 * 0.17f);
            canvas.Bar(Ink.Of(sole), 0, 64 * 0.83f, 32, 64);
        });
        var foot = joints[2];
        Add(figure.New().Grid(16, 11, (u, v) =>
        {
            // Sets the rings closer together at heel and toe, where the outline bends most: v =
            // 0.1 gives only t = 0.024.
            var t = 0.5f - 0.5f * Cos(Pi * v);
            // 0 at both ends and 1 in the middle; it draws heel and toe together to close the
            // shoe.
            var end = MathF.Sqrt(MathF.Max(0, 1 - MathF.Pow(MathF.Abs(2 * t - 1), 3.2f)));
            // Between 0.38 and 0.5 the sole is lifted by 6 mm, which leaves a step in front of the
            // heel.
            float high = ShoeHeight.At(t) * (0.35f + 0.65f * end), arch = t is > 0.38f and < 0.5f ? 0.006f : 0;
            var (sin, cos) = MathF.SinCos(u * Whole);
            // At u = 0 the cosine is 1 and y is -1, so the way round begins at the sole.
            float x = Power(sin, 0.75f) * ShoeWidth.At(t) * size * end, y = -Power(cos, 0.8f);
            // Upper and sole meet at 0.026 m, from where y leads up to the leather's height or
            // down to the ground. The toes turn outwards by 10 mm.
            return new(foot.X + side * 0.004f + x + side * 0.010f * Smooth(0.3f, 1, t), y > 0 ? Mix(0.026f, high, y) : Mix(0.026f, arch, -y), foot.Z + Mix(-0.036f, toe, t) * size);
        }, (u, v) => leather.At(v, u)), figure.Bones.One($"Skl_{Figure.Letter(side)}_Foot"));
    }

    /// <summary>
    /// Takes LegBulk into account, unlike Cuff, whose radii hold as given for every arm.
    /// </summary>
    public void BootCuff(int side, float from, float to, float radius, float radiusEnd, Patch cloth, uint? lining = null, float gloss = 0) =>
        Ring(figure.Leg(side), from, to, t => LegBulk * Mix(radius, radiusEnd, t), cloth, lining ?? Look.Third, figure.WithLeg(side), new(0, 0.8f, gloss), 0.007f, 2);

    void Limb(Vector3[] joints, float[] rings, Func<float, float> radius, int around, Patch cloth, Weighing with)
    {
        Add(figure.New().Grid(around, rings.Length - 1, (u, v) =>
        {
            // Rows are spread evenly over v but stand at the uneven places in rings. The cloth's
            // picture follows the rows, so it is stretched where rings lie far apart.
            var at = v * (rings.Length - 1);
            // The limit keeps v = 1 inside the last pair: with 14 rings at is 13 and i is 12,
            // which yields exactly the last place.
            var i = Math.Min(rings.Length - 2, (int)at);
            var t = Mix(rings[i], rings[i + 1], at - i);
            return Figure.Around(joints, t, u, radius(t));
        }, cloth), with);
    }

    /// <summary>
    /// Radius receives v, the share of the way between from and to, whereas in Limb it receives the
    /// place on the limb itself.
    /// </summary>
    void Ring(Vector3[] joints, float from, float to, Func<float, float> radius, Patch cloth, uint lining, Weighing with, Finish finish, float thick, int along) =>
        Add(figure.New().Shell(18, along, (u, v) => Figure.Around(joints, Mix(from, to, v), u, radius(v)), thick, cloth, Cloth.Plain(lining), Cloth.Plain(Look.Trim), closed: true), with, finish);
}
