/*
 * Maps a model's name to the recipe for one beast: a function that builds the body, two size
 * factors and an action that hangs its things. Body has to run first, since Dress needs a Gear and
 * a Gear needs a built beast. The dressing methods are chains on one Gear, where On sets the
 * current bone and place and the calls after it add shapes there until the next On. Places are in
 * the beast's final units, and the bones named must exist on the body paired with them in the
 * table.
 */
namespace Velto.Content;

using static Numbers;

/// <summary>Every beast with a name: its body, its build, and the things that one knows it by from afar.</summary>
static class Bestiary
{
    const string HEAD = "Skl_Head", NECK = "Skl_Neck", CHEST = "Chest";
    const uint SILVER = 0xDCE4F0, GOLD = 0xF2C562, WOOD = 0x94663A, PAPER = 0xFBF1D8, RED = 0xD8403A, IRON = 0x46485C, WHITE = 0xFAFAF6, STONE = 0xA9B2BE;

    /// <summary>By the model's name without "chara_": the body, how broad and how tall it has grown, and its things.</summary>
    public static readonly IReadOnlyDictionary<string, (Func<Hide, Beast> Body, float Broad, float Tall, Action<Gear> Dress)> All = new Dictionary<string, (Func<Hide, Beast>, float, float, Action<Gear>)>
    {
        // Entries hold delegates, so nothing is built until one is called, and each call to Body
        // makes a new beast. Keys are case-sensitive, and writing the same key twice silently
        // keeps the later entry instead of throwing.
        ["enem001_001_M01"] = (Hornless, 0.95f, 1.04f, Toast), ["enem001_001_M02"] = (Hornless, 1.1f, 0.92f, Kettle), ["enem001_001_M03"] = (Hornless, 0.9f, 0.92f, Hats),
        ["enem001_001_M04"] = (Horned, 1, 1, Spoon), ["enem001_001_M05"] = (Hornless, 0.84f, 1.02f, static g => Candle(g, PAPER, 0xFFA62E)), ["enem001_001_M06"] = (Hornless, 0.96f, 0.96f, Sock),
        ["boss001_001_M06"] = (Horned, 1.08f, 1, Notice), ["boss001_002_M06"] = (Horned, 0.88f, 1.06f, Lamp),
        ["enem002_001_M01"] = (Wolf, 1.05f, 1.05f, Trumpet), ["enem002_001_M02"] = (Hound, 1, 1, Stick), ["enem002_001_M03"] = (Wolf, 0.8f, 1.06f, Boot),
        ["enem002_001_M04"] = (Hound, 1.35f, 0.88f, Bandage), ["enem002_001_M05"] = (Hound, 0.98f, 0.98f, Halo), ["boss002_001_M05"] = (Hound, 1.22f, 1.05f, Waiting),
        ["enem003_001_M01"] = (Bare, 0.86f, 0.96f, Chimney), ["enem003_001_M02"] = (Bare, 1.1f, 0.95f, Bridge), ["enem003_001_M03"] = (Bare, 0.8f, 1, Milestone),
        ["enem003_001_M04"] = (Bare, 1.08f, 0.78f, Doorstep), ["enem003_001_M05"] = (Bare, 0.95f, 0.98f, Sundial), ["boss003_001_M02"] = (Bare, 1.15f, 0.95f, Wall),
        ["boss003_002_M06"] = (static hide => new Stander(hide), 1.05f, 1.05f, Legend),
    };

    /// <summary>
    /// These wrappers fix the optional constructor arguments, as a constructor can't itself be
    /// given as a Func&lt;Hide, Beast&gt;.
    /// </summary>
    static Beast Horned(Hide hide) => new Imp(hide);
    static Beast Hornless(Hide hide) => new Imp(hide, horns: false);
    static Beast Wolf(Hide hide) => new Fetch(hide);
    static Beast Hound(Hide hide) => new Fetch(hide, tame: true);
    static Beast Bare(Hide hide) => new Stander(hide, crowned: false);

    // ---- duns

    static Gear Held(this Gear g) => g.On("HandR", -0.40f, 0.25f, 0.20f, 12, 0, 16);

    /// <summary>
    /// The second ball is smaller, darker and 0.018 further forward, so it reads as the hollow of
    /// the spoon.
    /// </summary>
    static void Spoon(Gear g) => g.Held().Rod(SILVER, [0.030f, 0.016f, 0.018f], new(0, -0.2f, 0), new(0, 0.1f, 0), new(0, 0.42f, 0)).Ball(SILVER, 0, 0.54f, 0, 0.115f, 0.16f, 0.03f).Ball(0x9AA8C4, 0, 0.54f, 0.018f, 0.085f, 0.125f, 0.018f);

    /// <summary>
    /// The three white puffs rise from the spout's end at (0.48, 0.15), growing as they go: heights
    /// 0.22, 0.305 and 0.39, sizes 0.035, 0.05 and 0.065.
    /// </summary>
    static void Kettle(Gear g) => g.On(HEAD, 0, 0.555f, -0.01f).Lathe(0xD88A4A, (0, 0.215f), (0.03f, 0.215f), (0.045f, 0.18f), (0.10f, 0.11f), (0.12f, 0.02f)).Ball(IRON, 0, 0.145f, 0, 0.04f)
        .Rod(IRON, [0.014f, 0.016f, 0.032f, 0.016f, 0.014f], new(-0.21f, 0, 0), new(-0.20f, 0.22f, 0), new(0, 0.34f, 0), new(0.20f, 0.22f, 0), new(0.21f, 0, 0))
        .Rod(0xD88A4A, [0.085f, 0.055f, 0.04f, 0.045f], new(0.20f, -0.13f, 0.04f), new(0.36f, -0.06f, 0.07f), new(0.40f, 0.08f, 0.08f), new(0.48f, 0.15f, 0.09f))
        .Each(3, i => g.Ball(WHITE, 0.52f + i % 2 * 0.04f, 0.22f + i * 0.085f, 0.09f, 0.035f + i * 0.015f));

    static void Toast(Gear g)
    {
        float[] slice = [-0.19f, 0, 0.19f, 0, 0.19f, 0.24f, 0.24f, 0.29f, 0.22f, 0.37f, 0.10f, 0.41f, -0.10f, 0.41f, -0.22f, 0.37f, -0.24f, 0.29f, -0.19f, 0.24f];
        // The crumb is the crust's outline shrunk. In the flat list even entries are x and odd
        // ones y, so i % 2 lifts only the heights: 0 becomes 0.03 and 0.41 becomes about 0.374,
        // leaving a rim all round. Its half thickness of 0.046 against 0.04 lets it show on both
        // faces.
        g.On(HEAD, 0, 0.54f, 0, -6, 0, 7).Flat(0x9A5626, 0, 0.04f, slice).Flat(0xF4CE86, 0, 0.046f, [.. slice.Select(static (v, i) => v * 0.84f + i % 2 * 0.03f)]).Box(0xFFE45A, 0.02f, 0.24f, 0.05f, 0.11f, 0.09f, 0.03f, 14)
            .Held().Rod(IRON, [0.014f], new(0, -0.18f, 0), new(0, 0.36f, 0)).Each(3, i => g.Rod(IRON, [0.014f, 0.013f, 0.002f], new(0, 0.34f, 0), new((i - 1) * 0.06f, 0.40f, 0), new((i - 1) * 0.06f, 0.56f, 0)));
    }

    /// <summary>
    /// Each hat is placed from the model's origin, not from the hat below, so changing the height
    /// of one means moving those above it by hand.
    /// </summary>
    static void Hats(Gear g) => g.On(HEAD, 0, 0.58f, 0, -6, 0, -6).Lathe(0xEACB7A, (0, 0.36f), (0.025f, 0.20f), (0.11f, 0.17f), (0.12f, 0.05f)).Hoop(RED, 0.195f, 0.022f, 0.045f)
        .On(HEAD, 0.01f, 0.70f, -0.01f, 0, 0, 10).Lathe(0x34304A, (0, 0.22f), (0.015f, 0.22f), (0.02f, 0.125f), (0.22f, 0.145f)).Hoop(0xB06AE0, 0.128f, 0.02f, 0.05f)
        .On(HEAD, -0.03f, 0.915f, -0.01f, 0, 0, -14).Lathe(0xC8403A, (0, 0.15f), (0.015f, 0.10f), (0.08f, 0.085f), (0.11f, 0.02f)).Rod(WHITE, [0.006f, 0.03f, 0.002f], new(0.08f, 0.03f, 0), new(0.15f, 0.14f, 0), new(0.24f, 0.17f, 0));

    /// <summary>
    /// Five drips at steps of 1.3 radians go about once round the candle. A longer drip has its
    /// centre lowered by as much as it grows, so they all start near the rim. The snuffer goes
    /// through Add because Lathe can't shift a shape sideways to the rod's end at x -0.14.
    /// </summary>
    static void Candle(Gear g, uint wax, uint flame) => g.On(HEAD, 0, 0.59f, 0).Lathe(GOLD, (0, 0.10f), (0.03f, 0.22f), (0.045f, 0.22f)).Lathe(wax, (0.04f, 0.12f), (0.07f, 0.095f), (0.26f, 0.09f))
        .Each(5, i => g.Ball(wax, Sin(i * 1.3f) * 0.088f, 0.22f - i % 3 * 0.018f, Cos(i * 1.3f) * 0.088f, 0.024f, 0.05f + i % 3 * 0.018f)).Flame(flame, 0.27f, 0.22f)
        .Held().Rod(GOLD, [0.012f], new(0, -0.15f, 0), new(0, 0.40f, 0), new(-0.08f, 0.50f, 0), new(-0.14f, 0.44f, 0)).Add(Solid.Turned(10, (0.30f, 0.07f), (0.45f, 0.008f)).Moved(-0.14f, 0, 0), Paint.Metal(Paint.Of(GOLD)));

    static void Sock(Gear g)
    {
        // Adding a share of x to y slants the stripes. They repeat every 2 pi / 42, about 0.15 in
        // height.
        var knit = new Paint(RED) { Second = Paint.Of(WHITE), Mask = static (at, _) => 0.5f + Sin((at.Y + at.X * 0.8f) * 42) };
        g.On(HEAD, 0, 0.55f, -0.01f, 0, 0, -6).Hoop(WHITE, 0.19f, 0.042f, 0.02f)
            .Add(Solid.Swept([new(0, 0, 0), new(0, 0.18f, 0), new(0.06f, 0.33f, 0), new(0.24f, 0.33f, 0.02f), new(0.38f, 0.20f, 0.04f)], [0.19f, 0.13f, 0.115f, 0.09f, 0.08f], null, null, 12, 28), knit)
            .Ball(WHITE, 0.385f, 0.19f, 0.04f, 0.088f).Ball(WHITE, 0, 0.34f, 0, 0.095f)
            .Held().Rod(0x4FB0E0, [0.03f, 0.045f, 0.05f, 0.035f], new(0, 0.06f, 0.04f), new(-0.02f, -0.08f, 0.06f), new(-0.04f, -0.17f, 0.06f), new(-0.14f, -0.17f, 0.08f));
    }

    /// <summary>
    /// On is called inside the loop because each letter needs its own tilt: -66, -33, 0, 33 and 66
    /// degrees about one pivot, which fans them out. Odd ones sit 0.025 further back so that
    /// neighbours don't lie in the same plane.
    /// </summary>
    static void Notice(Gear g) => g.Each(5, i => g.On(HEAD, 0, 0.40f, -0.27f - i % 2 * 0.025f, -6, 0, (i - 2) * 33).Box(i == 2 ? 0xF4B8A8 : PAPER, 0, 0.47f, 0, 0.33f, 0.24f, 0.016f)
            .Flat(0xE2D0A8, 0.01f, 0.004f, -0.16f, 0.585f, 0.16f, 0.585f, 0, 0.45f).Ball(RED, 0, 0.46f, 0.016f, 0.034f, 0.034f, 0.012f))
        .On("Skl_Waist", 0, 0.125f, 0.215f, 14).Box(PAPER, 0, 0, 0, 0.32f, 0.14f, 0.02f).Flat(0xE2D0A8, 0.012f, 0.004f, -0.155f, 0.066f, 0.155f, 0.066f, 0, -0.02f).Ball(RED, 0, -0.01f, 0.02f, 0.04f, 0.04f, 0.014f)
        .Held().Lathe(WOOD, (-0.12f, 0.01f), (-0.09f, 0.05f), (-0.03f, 0.025f), (0.16f, 0.025f), (0.22f, 0.08f)).Box(0x5A3A26, 0, 0.26f, 0, 0.30f, 0.09f, 0.2f).Box(RED, 0, 0.32f, 0, 0.28f, 0.035f, 0.18f);

    /// <summary>
    /// The 0.8 radians turn the four posts to the corners, and they lean out from 0.13 to 0.16 to
    /// meet the roof. Rings with three numbers give width and depth apart, which makes the wooden
    /// tub oval.
    /// </summary>
    static void Lamp(Gear g) => g.On(HEAD, 0, 0.60f, 0).Lathe(IRON, (0, 0.09f), (0.04f, 0.15f), (0.06f, 0.15f)).Flame(0xE08CFF, 0.06f, 0.27f).Lathe(IRON, (0.33f, 0.19f), (0.42f, 0.05f), (0.45f, 0.02f))
        .Each(4, i => g.Rod(IRON, [0.011f], new(Sin(i * Pi / 2 + 0.8f) * 0.13f, 0.05f, Cos(i * Pi / 2 + 0.8f) * 0.13f), new(Sin(i * Pi / 2 + 0.8f) * 0.16f, 0.34f, Cos(i * Pi / 2 + 0.8f) * 0.16f)))
        .On("Skl_Waist", 0, 0, 0).Lathe(WOOD, new(0, 0.16f, 0.22f), new(0.08f, 0.27f, 0.36f), new(0.17f, 0.31f, 0.44f)).Held().Rod(WOOD, [0.015f], new(0, -0.2f, 0), new(0, 0.45f, 0)).Ball(WOOD, 0, 0.56f, 0, 0.065f, 0.17f, 0.016f);

    // ---- fetches

    static Gear Collar(this Gear g, uint color, float thick = 0.03f) => g.On(NECK, 0, 0.535f, 0.225f, 48).Hoop(color, 0.15f, thick);

    /// <summary>
    /// The spikes use the place Collar left behind, starting just outside its radius of 0.15. The
    /// horn's tube is drawn from the model's origin and ends at (0, 1.0, -0.02), so the bell's own
    /// On must follow if that end moves.
    /// </summary>
    static void Trumpet(Gear g) => g.Collar(IRON).Each(8, i => g.Rod(SILVER, [0.028f, 0.001f], new(Sin(i * Pi / 4) * 0.16f, 0, Cos(i * Pi / 4) * 0.16f), new(Sin(i * Pi / 4) * 0.28f, 0, Cos(i * Pi / 4) * 0.28f)))
        .On(CHEST, 0, 0, 0).Rod(GOLD, [0.03f, 0.03f, 0.04f, 0.06f], new(0, 0.52f, -0.16f), new(0, 0.72f, -0.26f), new(0, 0.93f, -0.18f), new(0, 1.0f, -0.02f))
        .On(CHEST, 0, 1.0f, -0.03f, 80).Lathe(GOLD, (0, 0.06f), (0.10f, 0.10f), (0.17f, 0.19f)).Lathe(0x7A3A20, (0.165f, 0.16f), (0.174f, 0.16f));

    /// <summary>
    /// The stick hangs on the jaw, not the head, so it stays between the teeth when the mouth
    /// moves.
    /// </summary>
    static void Stick(Gear g) => g.Collar(WHITE, 0.055f).Each(4, i => g.Ball(RED, Sin(i * Pi / 2 + 0.8f) * 0.15f, 0, Cos(i * Pi / 2 + 0.8f) * 0.15f, 0.066f))
        .On("Jaw", 0, 0.575f, 0.56f, 0, 0, 5).Rod(WOOD, [0.034f, 0.028f, 0.024f], new(-0.46f, 0, 0), new(0, 0, 0), new(0.46f, 0.03f, 0)).Rod(WOOD, [0.02f, 0.012f], new(0.26f, 0.01f, 0), new(0.38f, 0.15f, 0.02f)).Ball(0x6FC060, 0.41f, 0.20f, 0.02f, 0.04f, 0.07f, 0.012f);

    /// <summary>
    /// i * 0.36 - 0.18 turns 0 and 1 into -0.18 and 0.18, a mirrored pair; other pairs here are
    /// made the same way.
    /// </summary>
    static void Boot(Gear g) => g.Collar(RED).On(NECK, 0, 0.60f, 0.12f).Each(2, i => g.Rod(RED, [0.02f, 0.05f, 0.002f], new(0, 0, 0), new(i * 0.36f - 0.18f, 0.08f, -0.14f), new(i * 0.5f - 0.25f, 0.10f, -0.36f)))
        .On("Jaw", 0, 0.57f, 0.60f, 0, 0, 10).Lathe(0x7A4A30, (0, 0.07f), (-0.04f, 0.058f), (-0.20f, 0.055f)).Ball(0x7A4A30, 0.07f, -0.20f, 0, 0.13f, 0.055f, 0.06f).Box(0x3A2820, 0.06f, -0.25f, 0, 0.27f, 0.03f, 0.11f);

    /// <summary>
    /// The tilt of 90 lays the keg on its side, so heights of -0.05 and 0.05 put its hoops towards
    /// the left and right ends.
    /// </summary>
    static void Bandage(Gear g) => g.On(HEAD, 0, 0.755f, 0.37f, -8, 0, 10).Hoop(WHITE, 0.15f, 0.032f).Each(2, i => g.Ball(WHITE, i * 0.11f - 0.02f, 0.10f, 0, 0.035f, 0.07f, 0.02f))
        .On(CHEST, 0, 0.40f, -0.08f).Ball(0x9B6B3A, 0, 0, 0, 0.19f, 0.2f, 0.25f).On(NECK, 0, 0.38f, 0.37f, 0, 0, 90).Lathe(WOOD, (-0.09f, 0.055f), (0, 0.072f), (0.09f, 0.055f)).Hoop(IRON, 0.064f, 0.009f, -0.05f).Hoop(IRON, 0.064f, 0.009f, 0.05f);

    /// <summary>
    /// The bars of the cross are 0.1 wide and the box 0.09, so they show by 0.005 on both its
    /// sides.
    /// </summary>
    static void Halo(Gear g) => g.Collar(0x3F86D8).On(HEAD, 0, 0.92f, 0.34f, -14).Hoop(0xFFF2A0, 0.13f, 0.017f).On(NECK, 0, 0.40f, 0.37f).Ball(0x3F86D8, 0, 0, 0, 0.065f, 0.065f, 0.015f).Ball(GOLD, 0, 0, 0.01f, 0.036f, 0.036f, 0.015f)
        .Each(2, i => g.On(CHEST, i * 0.36f - 0.18f, 0.44f, -0.07f).Box(WHITE, 0, 0, 0, 0.09f, 0.17f, 0.2f).Box(0x4FC080, 0, 0, 0, 0.1f, 0.11f, 0.035f).Box(0x4FC080, 0, 0, 0, 0.1f, 0.035f, 0.11f));

    // It has sat there so long that a signpost and a meadow have grown on it.
    static void Waiting(Gear g) => g.Collar(RED, 0.04f).Each(11, i => g.Rod(i % 2 == 0 ? WHITE : 0xF6E4B8, [0.07f, 0.085f, 0.001f], new(Sin(i * 0.571f) * 0.10f, -0.05f, Cos(i * 0.571f) * 0.10f), new(Sin(i * 0.571f) * 0.21f, -0.09f, Cos(i * 0.571f) * 0.21f), new(Sin(i * 0.571f) * 0.30f, -0.22f, Cos(i * 0.571f) * 0.30f)))
        .On(NECK, 0, 0.37f, 0.43f).Ball(GOLD, 0, 0, 0, 0.07f, 0.08f, 0.016f).Box(0x7A4A20, 0, 0, 0.016f, 0.018f, 0.09f, 0.01f)
        .On(HEAD, 0, 0.775f, 0.50f).Each(2, i => g.Ball(WHITE, i * 0.18f - 0.09f, 0, 0, 0.06f, 0.026f, 0.035f))
        .On(CHEST, 0, 0.53f, -0.18f).Ball(0x62A86B, 0, 0, 0, 0.17f, 0.075f, 0.22f).Each(6, i => g.Ball(i % 2 == 0 ? 0xFF9AB8 : WHITE, Sin(i * 2.4f) * 0.11f, 0.06f, Cos(i * 2.4f) * 0.15f, 0.022f))
        .Rod(WOOD, [0.014f], new(0, 0, 0), new(0.02f, 0.55f, 0)).Box(PAPER, 0.02f, 0.52f, 0.015f, 0.26f, 0.17f, 0.02f, -5).Box(RED, 0.02f, 0.52f, 0.026f, 0.18f, 0.04f, 0.008f, -5);

    // ---- standers

    static void Doorstep(Gear g) => g.On(CHEST, 0, 0.90f, -0.06f).Each(3, i => g.Box(i == 1 ? 0x98A2B0 : STONE, 0, i * 0.1f, -i * 0.06f, 0.74f - i * 0.12f, 0.11f, 0.5f - i * 0.12f)).Box(0xB8563A, 0, 0.265f, -0.11f, 0.36f, 0.025f, 0.22f)
        .Each(2, i => g.On(CHEST, 0.24f + i * 0.085f, 0.955f, 0.13f).Lathe(WHITE, (0, 0.036f), (0.11f, 0.036f), (0.15f, 0.018f), (0.19f, 0.018f)).Ball(RED, 0, 0.19f, 0, 0.022f, 0.012f));

    /// <summary>
    /// The slab's half thickness is 0.10 and the figure 7 is centred on z 0.1, so it stands 0.008
    /// proud of the front.
    /// </summary>
    static void Milestone(Gear g) => g.On(HEAD, 0, 0.84f, 0.07f).Flat(0xEEEBE0, 0, 0.10f, -0.17f, 0, 0.17f, 0, 0.17f, 0.24f, 0.13f, 0.33f, 0.05f, 0.38f, -0.05f, 0.38f, -0.13f, 0.33f, -0.17f, 0.24f)
        .Flat(IRON, 0.1f, 0.008f, -0.08f, 0.29f, 0.09f, 0.29f, 0.09f, 0.25f, 0.01f, 0.07f, -0.045f, 0.07f, 0.03f, 0.245f, -0.08f, 0.245f)
        .On("ArmL", 0.33f, 0.78f, -0.03f, 0, 0, -10).Rod(WOOD, [0.018f], new(0, 0, 0), new(0, 0.36f, 0)).Flat(PAPER, 0.02f, 0.012f, -0.07f, 0.24f, 0.2f, 0.24f, 0.27f, 0.29f, 0.2f, 0.34f, -0.07f, 0.34f);

    /// <summary>
    /// Leans of 80 and -10 are a right angle apart: the first lays the disc's axis forward, the
    /// second makes the upright plane match its face for the marks. Position uses radians and tilt
    /// degrees for the same angle, negated because the marks run clockwise. Every third mark is
    /// longer.
    /// </summary>
    static void Sundial(Gear g) => g.On(CHEST, 0, 0.90f, -0.10f, 80).Lathe(GOLD, (-0.03f, 0.37f), (0.02f, 0.37f)).Lathe(0x5A9A8E, (0, 0.32f), (0.03f, 0.32f)).On(CHEST, 0, 0.90f, -0.10f, -10)
        .Each(12, i => g.Box(GOLD, Sin(i * Pi / 6) * 0.265f, Cos(i * Pi / 6) * 0.265f, 0.035f, 0.022f, i % 3 == 0 ? 0.09f : 0.05f, 0.014f, -i * 30))
        .On(HEAD, 0, 0.88f, 0.08f, 0, 90).Flat(GOLD, 0, 0.016f, -0.13f, 0, 0.10f, 0, 0.10f, 0.30f);

    /// <summary>
    /// i % 3 is the column and i / 3 the row, with odd rows shifted by 0.024. Brick 7 is in the
    /// middle column of row 2, at x -0.012 and height 0.15. The i % 5 % 2 colouring keeps the
    /// shades from lining up in columns.
    /// </summary>
    static void Chimney(Gear g) => g.On(CHEST, 0, 0.84f, -0.10f).Each(12, i => g.Box(i % 5 % 2 == 0 ? 0xB0503Au : 0x94402F, (i % 3 - 1) * 0.135f + i / 3 % 2 * 0.024f - 0.012f, i / 3 * 0.075f, 0, 0.13f, 0.07f, 0.28f)).Box(STONE, 0, 0.29f, 0, 0.48f, 0.055f, 0.34f)
        .Each(2, i => g.On(CHEST, i * 0.2f - 0.1f, 1.15f, -0.10f).Lathe(0xE08A52, (0, 0.065f), (0.10f + i * 0.04f, 0.05f), (0.11f + i * 0.04f, 0.068f)).Flame(0xFF8A2E, 0.10f + i * 0.04f, 0.13f));

    /// <summary>
    /// Stones stand on an arc of radius 0.60 at steps of 0.24 radians, and the tilt of 13.7 degrees
    /// is that same step, so change both together. Stone 6 lands at about (0.277, 0.532), tilted by
    /// -27.4. Stone 4 is the taller keystone.
    /// </summary>
    static void Bridge(Gear g) => g.On(CHEST, 0, 0.42f, -0.04f).Each(9, i => g.Box(i % 2 == 0 ? STONE : 0x8E9AAC, Sin((i - 4) * 0.24f) * 0.60f, Cos((i - 4) * 0.24f) * 0.60f, 0, 0.15f, i == 4 ? 0.17f : 0.12f, 0.34f, (4 - i) * 13.7f))
        .Each(7, i => g.Box(0xD8DCE0, Sin((i - 3) * 0.27f) * 0.70f, Cos((i - 3) * 0.27f) * 0.70f, 0.14f, 0.03f, 0.11f, 0.03f, (3 - i) * 15))
        .Rod(0xD8DCE0, [0.018f], [.. Enumerable.Range(-3, 7).Select(static i => new Vector3(Sin(i * 0.28f) * 0.76f, Cos(i * 0.28f) * 0.76f, 0.14f))])
        .Each(2, i => g.On(CHEST, i * 1.1f - 0.55f, 0.84f, 0.10f).Rod(IRON, [0.014f], new(0, 0, 0), new(0, 0.26f, 0)).Flame(0xFFE08A, 0.24f, 0.13f).Lathe(IRON, (0.33f, 0.06f), (0.39f, 0.005f)));

    /// <summary>
    /// Five columns by three rows, with the middle row shifted by 0.04. The battlements stop at x
    /// 0.02 to leave room for the tower at 0.32. Its red band is a little wider than the tapering
    /// white wall at the same heights, or it would be hidden.
    /// </summary>
    static void Wall(Gear g) => g.On(CHEST, 0, 0.80f, -0.14f).Each(15, i => g.Box(i % 4 == 0 ? 0x8E9AAC : STONE, (i % 5 - 2) * 0.19f + i / 5 % 2 * 0.04f - 0.02f, i / 5 * 0.1f, 0, 0.185f, 0.096f, 0.18f))
        .Each(3, i => g.Box(STONE, (i - 2) * 0.2f + 0.02f, 0.30f, 0, 0.11f, 0.11f, 0.18f))
        .On(CHEST, 0.32f, 1.05f, -0.14f).Lathe(WHITE, (0, 0.085f), (0.22f, 0.06f)).Lathe(RED, (0.07f, 0.081f), (0.14f, 0.073f)).Flame(0xFFE08A, 0.2f, 0.15f).Lathe(RED, (0.30f, 0.085f), (0.38f, 0.005f))
        .Each(2, i => g.On(i == 0 ? "ForeL" : "ForeR", 0.44f - i * 0.88f, 0.30f, 0.17f).Each(3, k => g.Box(k == 1 ? 0x8E9AAC : STONE, k % 2 * 0.02f, k * 0.1f - 0.04f, 0, 0.28f, 0.096f, 0.07f)))
        .On("ForeR", -0.43f, 0.36f, 0.225f, 90).Hoop(0xFF7A3C, 0.075f, 0.024f);

    // Nan adds a crystal each time she tells it.
    static void Legend(Gear g) => g.Each(7, i => g.On(CHEST, 0, 0.68f, -0.2f, -16, 0, (i - 3) * 21).Add(Solid.Turned(5, (0, 0.03f), (0.42f - MathF.Abs(i - 3) * 0.03f, 0.06f), (0.62f - i % 2 * 0.1f, 0.001f)), new(0xD89BFF) { Faceted = 1, Glow = 0.35f }));
}
