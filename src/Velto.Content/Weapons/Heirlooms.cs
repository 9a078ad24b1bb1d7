/*
 * Maps a weapon's key to a recipe that draws it on the Forge it is given. Recipes run only when
 * called and leave their result in that Forge's Mesh. They chain Forge's own parts with the larger
 * ones added at the end of this class, such as hilts, poles and lanterns, which are themselves
 * made of Forge parts. Where a recipe passes its chain to Armoury, the ornaments inside the
 * brackets are drawn before that call begins. Keys are matched with their exact case, and a key
 * written twice would silently keep only its later recipe.
 */
namespace Velto.Content;

using static Forge;
using static Numbers;

/// <summary>Weapons that look like their names. Those that aren't listed have the plain shape of their kind and grade.</summary>
static class Heirlooms
{
    /// <summary>
    /// Fixed colours, which don't follow the grade or metals of the Forge as Fitting does. Recipes
    /// multiply them to darken: Wood * 0.7f is a darker wood.
    /// </summary>
    static readonly Vector3 Wood = Paint.Of(0x94663A), Iron = Paint.Of(0x4A4C60), Paper = Paint.Of(0xFBF1D8), Red = Paint.Of(0xD8403A), Leaf = Paint.Of(0x5FB860), Light = Paint.Of(0xFFE9A0), Rock = Paint.Of(0x8E94A4);

    /// <summary>By kind, number and rarity.</summary>
    public static readonly IReadOnlyDictionary<string, Action<Forge>> All = new Dictionary<string, Action<Forge>>
    {
        ["sword_001_n"] = static f => f.Blade(Even((0.016f, 0.07f), (0.032f, 0.14f), (0.022f, 0.34f), (0, 0.46f)), 0.008f, 0.012f).Hilt(0.05f).Knob(new(0, -0.13f, 0), 0.034f, Red).Paired(),
        ["sword_002_n"] = static f => f.Blade([new(-0.03f, 0.07f), .. Enumerable.Range(0, 15).Select(static i => new Vector2(0.06f + i % 2 * 0.018f, 0.07f + i * 0.042f)), new(0.03f, 0.73f), new(-0.03f, 0.75f)], 0.01f, 0.008f).Bar(Wood, 0.024f, 0, -0.14f, 0, 0.08f),
        ["sword_004_r"] = static f => f.Blade(Outline(-0.025f, 0.08f, 0.09f, 0.08f, 0.10f, 0.40f, 0.06f, 0.66f, -0.05f, 0.86f, -0.025f, 0.6f), 0.012f, 0.024f).Hilt(0.07f).Knob(new(0, -0.13f, 0), 0.03f, Paper),
        ["sword_005_sr"] = static f => f.Blade(Even((0.028f, 0.09f), (0.028f, 0.66f), (0.12f, 0.62f), (0, 0.95f)), 0.014f, 0.016f).Inlay(Even((0.02f, 0.70f), (0, 0.84f)), 0.018f).Hilt(0.17f)
            .GoldenPair(Outline(0.02f, 0.30f, 0.11f, 0.22f, 0.11f, 0.12f, 0.02f, 0.18f), 0.01f, 0.008f, color: f.Metals.Accent).Knob(new(0.18f, 0.085f, 0), 0.03f, f.Metals.Gem).Knob(new(-0.18f, 0.085f, 0), 0.03f, f.Metals.Gem),
        ["sword_006_sr"] = static f => f.Both(s => f.Blade(Outline(s * 0.008f, 0.09f, s * 0.07f, 0.09f, s * 0.06f, 0.5f, s * 0.13f, 0.86f + s * 0.07f, s * 0.02f, 0.56f), 0.013f, 0.014f)).Hilt(0.14f).Gem(0, 0.09f, 0.02f, 0.036f),
        ["sword_007_ssr"] = HighWaterMark,
        ["sword_008_ssr"] = static f => f.Blade(Even((0.085f, 0.10f), (0.115f, 0.17f), (0.115f, 0.88f), (0, 1.04f)), 0.022f, 0.035f).Golden(Even((0.05f, 0.1f), (0.02f, 0.3f), (0.02f, 0.62f), (0.07f, 0.66f), (0.02f, 0.70f), (0, 0.88f)), 0.027f, 0.008f)
            .Hilt(0.21f).Both(s => f.Bar(f.Fitting, 0.005f, s * 0.2f, 0.08f, s * 0.2f, -0.03f).Golden(Outline(s * 0.14f, -0.03f, s * 0.26f, -0.03f, s * 0.23f, -0.07f, s * 0.17f, -0.07f), 0.03f, 0.008f)).Gem(0, 0.12f, 0.028f, 0.048f),

        ["axe_002_r"] = static f => f.Haft().Blade(Outline(0, 0.48f, 0.24f, 0.40f, 0.28f, 0.54f, 0.24f, 0.68f, 0, 0.62f), 0.022f, 0.03f).Golden(Oblong(-0.03f, 0.55f, 0.065f, 0.075f), 0.034f, 0.012f, color: Iron)
            .Bar(Paper, 0.004f, 0, 0.4f, -0.08f, 0.33f).Golden(Oblong(-0.09f, 0.27f, 0.04f, 0.06f), 0.005f, 0.004f, color: Paper),
        ["axe_003_sr"] = static f => f.Haft().Blade(Outline(0, 0.44f, 0.10f, 0.42f, 0.12f, 0.16f, 0.30f, 0.24f, 0.35f, 0.48f, 0.32f, 0.70f, 0, 0.62f), 0.02f, 0.036f).Inlay(Outline(0.08f, 0.50f, 0.2f, 0.34f, 0.25f, 0.60f), 0.024f)
            .Golden(Oblong(-0.04f, 0.53f, 0.075f, 0.09f), 0.036f, 0.012f).Gem(-0.03f, 0.53f, 0.036f, 0.03f).Each(3, i => f.Hoop(Iron, -0.14f, 0.45f - i * 0.07f, 0.036f, 0.01f)),
        ["axe_004_sr"] = static f => f.Haft().Blade(Outline(0, 0.46f, 0.14f, 0.44f, 0.25f, 0.28f, 0.29f, 0.44f, 0.24f, 0.49f, 0.30f, 0.54f, 0.24f, 0.74f, 0.13f, 0.62f, -0.18f, 0.56f), 0.018f, 0.02f).Gem(0, 0.53f, 0.02f, 0.036f)
            .Bar(Leaf * 0.7f, 0.01f, 0.02f, 0.05f, -0.035f, 0.16f, 0.035f, 0.28f, -0.04f, 0.40f, -0.09f, 0.44f).Golden(Round(-0.12f, 0.42f, 0.05f, 0.025f, 8), 0.006f, 0.005f, color: Leaf),
        ["axe_005_ssr"] = static f => f.Haft().Blade(Joined(Curve(12, (0, 0.42f), (0.14f, 0.36f), (0.13f, 0.14f)), Curve(12, (0.13f, 0.14f), (0.36f, 0.30f), (0.42f, 0.56f), (0.33f, 0.80f), (0.14f, 0.90f)), Curve(4, (0.14f, 0.90f), (0.14f, 0.72f), (0, 0.64f))), 0.024f, 0.03f)
            .Inlay(Outline(0.235f, 0.47f, 0.265f, 0.47f, 0.29f, 0.72f, 0.21f, 0.72f), 0.028f).Gem(0.25f, 0.40f, 0.022f, 0.03f).Golden(Oblong(-0.14f, 0.53f, 0.11f, 0.11f), 0.07f, 0.03f, 0.05f, Rock).Golden(Oblong(0, 0.53f, 0.05f, 0.14f), 0.06f, 0.016f).Gem(0, 0.53f, 0.06f, 0.04f),
        ["axe_006_ssr"] = static f => f.Bar(Paper, 0.03f, 0, -0.34f, 0, 0.68f).Wound(-0.16f, 0.06f, 0.034f).Flame(0.68f, 0.24f).Flame(-0.34f, -0.16f).Ring(0.53f, 0.045f, 0.07f).Gem(0, 0.53f, 0.04f, 0.034f)
            .Both(s => f.Golden(Outline(0, 0.47f, s * 0.12f, 0.43f, s * 0.17f, 0.28f, s * 0.30f, 0.42f, s * 0.34f, 0.62f, s * 0.28f, 0.58f, s * 0.25f, 0.84f, s * 0.17f, 0.64f, 0, 0.59f), 0.016f, 0.022f, 0.002f, f.Metals.Gem).Inlay(Outline(s * 0.08f, 0.52f, s * 0.19f, 0.42f, s * 0.23f, 0.62f), 0.021f)),

        ["lance_001_n"] = static f => f.Pole(Wood, 0.74f).Both(s => f.Bar(Wood, 0.014f, 0, 0.72f, s * 0.06f, 0.88f)).Bar(Paper, 0.005f, -0.05f, 0.84f, 0.1f, 0.78f, 0.26f, 0.80f).Golden(Outline(0.1f, 0.78f, 0.17f, 0.78f, 0.17f, 0.63f, 0.23f, 0.60f, 0.2f, 0.55f, 0.1f, 0.6f), 0.012f, 0.006f, color: Red),
        ["lance_002_r"] = static f => f.Pole(Wood, 0.62f).Ring(0.6f, 0.026f, 0.05f).Blade(Even((0.02f, 0.62f), (0.024f, 0.8f), (0, 0.94f)), 0.014f, 0.012f).Rod(f.Fitting, 0.5f, [0.02f, 0.02f, 0.003f], new(0, 0.68f, 0), new(0.09f, 0.77f, 0), new(0.16f, 0.70f, 0), new(0.13f, 0.58f, 0)),
        ["lance_003_r"] = static f => f.Umbrella(0.075f, 0.78f, Iron),
        ["lance_004_sr"] = static f => f.Pole(Iron, 0.56f).Ring(0.54f, 0.05f, 0.02f).Lantern(0.56f, 0.2f).Blade(Even((0.026f, 0.83f), (0, 1.02f)), 0.012f, 0.012f).Both(s => f.Bar(f.Fitting, 0.01f, 0, 0.36f, s * 0.1f, 0.44f, s * 0.06f, 0.5f)),
        ["lance_005_sr"] = static f => f.Pole(Wood, 0.5f).Each(3, i => f.Golden([.. Even((0.016f, 0.46f), (0.016f, 0.72f), (0.05f, 0.75f), (0, 0.9f)).Select(p => new Vector2(p.X + (i - 1) * 0.12f, p.Y + (i == 1 ? (p.Y - 0.46f) * 0.3f : 0)))], 0.014f, 0.01f, color: f.Metals.Steel))
            .Bar(f.Fitting, 0.018f, -0.15f, 0.48f, 0.15f, 0.48f).Bar(f.Fitting, 0.012f, -0.15f, 0.62f, 0.15f, 0.62f).Gem(0, 0.55f, 0.016f, 0.036f).Bell(0.09f, 0.44f, 0.05f),
        ["lance_006_ssr"] = static f => f.Umbrella(0.125f, 0.80f, f.Metals.Grip * 1.5f).Blade(Even((0.014f, 0.76f), (0.055f, 0.88f), (0, 1.12f)), 0.014f, 0.02f).Gem(0, 0.80f, 0.016f, 0.03f).Ring(0.44f, 0.085f, 0.014f)
            .Golden(Outline(0.07f, 0.45f, 0.17f, 0.38f, 0.24f, 0.12f, 0.2f, 0.15f, 0.17f, 0.1f, 0.13f, 0.33f), 0.005f, 0.004f, color: Paper),

        ["bow_002_r"] = static f => Armoury.Bow(f.Bell(0.135f, -0.49f, 0.06f).Bell(-0.1f, 0.2f, 0.05f)),
        ["bow_003_r"] = static f => Armoury.Bow(f.Hoop(f.Fitting, -0.09f, -0.12f, 0.05f, 0.016f).Bar(Paper, 0.003f, 0.135f, 0.44f, -0.1f, 0.5f, -0.2f, 0.32f).Knob(new(-0.2f, 0.3f, 0), 0.034f, Red).Bar(Rock, 0.006f, -0.2f, 0.28f, -0.2f, 0.18f, -0.24f, 0.16f, -0.26f, 0.21f)),
        ["bow_004_sr"] = static f => f.Strung(f.Metals.Wood).Each(4, i => f.Bar(f.Fitting, 0.004f, 0.09f - i * 0.035f, -0.45f + i * 0.035f, 0.09f - i * 0.035f, 0.45f - i * 0.035f))
            .Both(s => f.Rod(f.Fitting, 0.5f, [0.018f, 0.022f, 0.075f], new(-0.04f, s * 0.12f, 0), new(-0.12f, s * 0.16f, 0), new(-0.24f, s * 0.27f, 0))).Gem(-0.04f, 0, 0.02f, 0.036f),
        ["bow_005_sr"] = static f => f.Strung(Paper).Each(5, i => f.Golden(Outline(-0.02f, (i - 2) * 0.15f - 0.03f, -0.17f, (i - 2) * 0.15f - 0.03f, -0.22f, (i - 2) * 0.15f, -0.17f, (i - 2) * 0.15f + 0.03f, -0.02f, (i - 2) * 0.15f + 0.03f), 0.012f, 0.006f, color: Paper))
            .Bar(Leaf, 0.01f, -0.1f, -0.36f, -0.14f, -0.12f, -0.09f, 0.1f, -0.13f, 0.36f).Each(3, i => f.Knob(new(-0.12f, i * 0.22f - 0.22f, 0.02f), 0.032f, Paint.Of(0xFF8AA8))),
        ["bow_006_ssr"] = static f => f.Strung(f.Metals.Grip).Both(s => f.Golden(Outline(-0.04f, s * 0.05f, -0.2f, s * 0.1f, -0.33f, s * 0.3f, -0.3f, s * 0.5f, -0.12f, s * 0.47f, -0.05f, s * 0.3f), 0.008f, 0.014f, color: f.Metals.Wood).Golden(Round(-0.19f, s * 0.33f, 0.07f, 0.08f), 0.012f, 0.008f, color: Paper).Gem(-0.19f, s * 0.33f, 0.012f, 0.04f))
            .Knob(new(-0.08f, 0, 0), 0.045f, Light, 0.9f),
        ["bow_007_ssr"] = static f => Armoury.Bow(f.Bell(-0.17f, 0.075f, 0.085f).Bar(f.Fitting, 0.012f, -0.05f, 0.12f, -0.12f, 0.13f, -0.17f, 0.07f).Both(s => f.Bell(0.135f, s * 0.53f - 0.01f, 0.04f))),

        ["sling_002_r"] = static f => Armoury.Sling(f.Letter(0, 0.26f, 0.21f)),
        ["sling_003_sr"] = static f => Armoury.Sling(f.Each(3, i => f.Golden(Round(0, 0.30f + i * 0.11f, 0.10f - i * 0.025f, 0.035f), 0.05f, 0.02f, color: Bright(f.Metals.Gem, i * 0.3f)))),
        ["sling_004_sr"] = static f => Armoury.Sling(f.Knob(new(0, 0.27f, 0.16f), 0.085f, Wood * 0.7f).Flame(0.28f, 0.32f)),
        ["sling_005_ssr"] = static f => Armoury.Sling(f.Hoop(f.Fitting, 0, 0.27f, 0.25f, 0.016f).Letter(0, 0.52f, 0.02f).GoldenPair(Outline(0.1f, 0.5f, 0.3f, 0.56f, 0.36f, 0.72f, 0.26f, 0.66f, 0.24f, 0.70f, 0.1f, 0.58f), 0.01f, 0.008f, color: Vector3.One)),

        ["wand_001_n"] = static f => f.Staff(f.Fitting, 0.56f).Knob(new(0, 0.6f, 0), 0.045f).Each(3, i => f.Hoop(Wood, 0.02f, 0.48f - i * 0.09f, 0.036f, 0.008f)).Golden(Outline(0.05f, 0.5f, 0.2f, 0.44f, 0.15f, 0.36f, 0.21f, 0.26f, 0.05f, 0.28f), 0.006f, 0.005f, color: f.Metals.Wood),
        ["wand_003_r"] = static f => f.Staff(Wood, 0.38f).Lantern(0.38f, 0.17f).Hoop(f.Fitting, 0, 0.66f, 0.035f, 0.008f),
        ["wand_004_sr"] = static f => f.Staff(Wood, 0.40f).Bar(Wood, 0.024f, 0, 0.38f, 0.01f, 0.52f, 0.1f, 0.58f, 0.18f, 0.5f).Ring(0.38f, 0.03f, 0.025f).Gem(0, 0.38f, 0.028f, 0.024f)
            .Each(4, i => f.Golden(Round(0.07f, 0, 0.06f, 0.026f, 8), 0.006f, 0.006f, color: Leaf, place: Matrix4x4.CreateRotationZ(1.2f + i * 0.55f) * Matrix4x4.CreateTranslation(0, 0.56f - i * 0.05f, 0))),
        ["wand_005_sr"] = static f => f.Rod(Vector3.One, 0.3f, [0.016f, 0.005f], new(0, 0, 0), new(0, 0.62f, 0)).Wound(-0.14f, 0.06f, 0.026f).Ring(0.07f, 0.03f, 0.012f).Gem(0, -0.17f, 0.004f, 0.03f)
            .Both(s => f.Knob(new(s * 0.11f, 0.42f + s * 0.08f, 0), 0.036f, f.Metals.Gem).Bar(f.Fitting, 0.007f, s * 0.11f + 0.032f, 0.42f + s * 0.08f, s * 0.11f + 0.032f, 0.57f + s * 0.08f).Bar(f.Fitting, 0.01f, s * 0.11f + 0.03f, 0.57f + s * 0.08f, s * 0.11f + 0.08f, 0.52f + s * 0.08f)),
        ["wand_006_ssr"] = static f => f.Staff(f.Metals.Grip * 1.3f, 0.42f).Golden(Star(0, 0.58f, 12, 0.21f, 0.16f), 0.012f, 0.01f).Golden(Round(0, 0.58f, 0.135f, 0.135f, 20), 0.02f, 0.01f, color: Paper).Hoop(f.Metals.Accent, 0, 0.58f, 0.14f, 0.018f)
            .Golden(Outline(0.012f, 0.568f, 0.012f, 0.69f, -0.012f, 0.69f, -0.012f, 0.592f, -0.085f, 0.592f, -0.085f, 0.568f), 0.026f, 0.003f, color: Iron).Gem(0, 0.58f, 0.024f, 0.022f).Crystal(new(0, 0.86f, 0), 0.03f, 0.075f),
        ["wand_007_ssr"] = static f => f.Staff(f.Metals.Wood, 0.40f).Golden(Joined(Curve(14, (0.08f, 0.80f), (-0.13f, 0.73f), (-0.18f, 0.53f), (0, 0.38f), (0.2f, 0.52f)), Curve(10, (0.2f, 0.52f), (0.04f, 0.48f), (-0.07f, 0.58f), (-0.04f, 0.72f), (0.08f, 0.80f))), 0.024f, 0.012f, color: Light)
            .Knob(new(0.06f, 0.62f, 0), 0.06f, f.Metals.Gem, 0.5f).Each(3, i => f.Crystal(new(i * 0.09f - 0.14f, 0.32f - i % 2 * 0.07f + i / 2 * 0.02f, 0.02f), 0.016f, 0.036f)).Golden(Star(0.19f, 0.74f, 4, 0.06f, 0.02f), 0.008f, 0.006f),

        ["glove_001_n"] = static f => f.Mitt(Paint.Of(0xE0764A), Paper), ["glove_002_r"] = static f => f.Mitt(Leaf, Wood).Each(3, i => f.Knob(new(i * 0.06f - 0.06f, 0.1f + i % 2 * 0.07f, 0.115f), 0.03f, Paint.Of(0xFF8AA8))),
        ["glove_004_sr"] = static f => f.Mitt(Red, f.Fitting).Golden(Star(0, 0.12f, 5, 0.11f, 0.05f), 0.016f, 0.008f, place: Matrix4x4.CreateTranslation(0, 0, 0.125f)).Gem(0, -0.2f, 0.13f, 0.04f, behind: false),
        ["glove_005_sr"] = static f => Armoury.Glove(f, Vector3.One * 0.92f),
    };

    /// <summary>
    /// Has a method of its own because both sides of the blade need the same list of points, which
    /// a single chain can't hold.
    /// </summary>
    static void HighWaterMark(Forge f)
    {
        // Nineteen points from height 0.10 to 0.856, with a half width swinging between 0.038 and
        // 0.078. Eighteen steps of 1.05 radians come to 18.9, almost exactly three waves, so the
        // edge ends near the width it began with.
        var edge = Enumerable.Range(0, 19).Select(static i => new Vector2(0.058f + 0.02f * Sin(i * 1.05f), 0.10f + i * 0.042f)).ToArray();
        // The right edge runs up to the tip, so the left one must be reversed to run down;
        // otherwise the outline would jump from tip to base and cross itself. The halves rise in
        // layers, blade 0.014, inlay 0.018 and marks 0.021, so each shows above the last. The four
        // marks stand at 0.26, 0.38, 0.50 and 0.62, narrow and wide by turns.
        f.Blade([.. edge, new(0, 1.02f), .. Mirrored(edge).Reverse()], 0.014f, 0.016f).Inlay(Even((0.026f, 0.12f), (0.022f, 0.62f), (0, 0.66f)), 0.018f).Each(4, i => f.Golden(Oblong(0, 0.26f + i * 0.12f, i % 2 == 0 ? 0.022f : 0.036f, 0.007f), 0.021f, 0.003f))
            .Hilt(0.08f).Both(s => f.Rod(f.Metals.Gem, 0.6f, [0.03f, 0.026f, 0.016f, 0.004f], new(0, 0.08f, 0), new(s * 0.13f, 0.07f, 0), new(s * 0.2f, 0.15f, 0), new(s * 0.15f, 0.22f, 0), new(s * 0.11f, 0.17f, 0))).Gem(0, 0.09f, 0.026f, 0.04f, Vector3.One);
    }

    /// <summary>
    /// Reads the numbers as x and y in turn: 0.02, 0.30, 0.11, 0.22 gives (0.02, 0.30) and (0.11,
    /// 0.22). An odd count throws, because the last chunk has no second number. Bar uses it for
    /// open paths as well.
    /// </summary>
    static Vector2[] Outline(params float[] xy) => [.. xy.Chunk(2).Select(static p => new Vector2(p[0], p[1]))];

    /// <summary>
    /// These can be called only inside this class. A method of Forge itself with the same name and
    /// fitting arguments would be chosen before one of these, so check the recipes when adding
    /// parts there.
    /// </summary>
    extension(Forge f)
    {
        // Passes 0 to count - 1, and adds nothing for a count of 0. What the callback returns is
        // dropped, which loses nothing, since its parts have already gone into the same Forge.
        Forge Each(int count, Action<int> add)
        {
            for (var i = 0; i < count; i++) add(i);
            return f;
        }

        // Passes -1, then 1. Multiplying x by it mirrors left and right, and multiplying y mirrors
        // a bow's limbs. Adding it to a height makes the sides differ: in sword_006_sr, 0.86 + s *
        // 0.07 puts the two points at 0.79 and 0.93.
        Forge Both(Action<float> add) => f.Each(2, i => add(i * 2 - 1));
        // One width serves the whole path, however many points it has, and the path stays in the
        // plane z 0.
        Forge Bar(Vector3 color, float radius, params float[] xy) => f.Rod(color, 0.2f, [radius], [.. Outline(xy).Select(static p => new Vector3(p, 0))]);
        // Nine points an eighth of a turn apart, starting at the top; the ninth returns to the
        // first and closes the ring. It faces the viewer, whereas Forge's Ring goes round the
        // handle.
        Forge Hoop(Vector3 color, float x, float y, float radius, float thick) => f.Rod(color, 0.5f, [thick], [.. Enumerable.Range(0, 9).Select(i => new Vector3(x + Sin(i * Pi / 4) * radius, y + Cos(i * Pi / 4) * radius, 0))]);
        // half is half the length of the guard. The pieces overlap so that no gap shows: the
        // guard's underside is at 0.062 and the leather ends at 0.065, while the knob reaches up
        // to -0.099 and the leather down to -0.11. Blades begin near 0.08 to meet the guard.
        Forge Hilt(float half) => f.Bar(f.Fitting, 0.018f, -half, 0.08f, half, 0.08f).Wound(-0.11f, 0.065f, 0.0175f).Knob(new(0, -0.125f, 0), 0.026f);
        // The leather must stay thicker than the wood even in its grooves: 0.023 * 0.90 is 0.0207,
        // over 0.019. The lower ring spans -0.346 to -0.314 and covers the end of the wood at
        // -0.34; the upper one starts at 0.06, where the leather stops.
        Forge Haft() => f.Bar(Wood * 0.75f, 0.019f, 0, -0.34f, 0, 0.66f).Wound(-0.2f, 0.06f, 0.023f).Ring(-0.33f, 0.028f, 0.016f).Ring(0.07f, 0.027f, 0.01f);
        // Only the upper end varies, so a head is placed by the same number: lance_004_sr gives
        // 0.56 to both pole and lantern. The bottom ring spans -0.70 to -0.66 and hides the cut
        // end.
        Forge Pole(Vector3 color, float top) => f.Bar(color, 0.016f, 0, -0.68f, 0, top).Wound(-0.16f, 0.06f, 0.021f, f.Metals.Accent).Ring(-0.68f, 0.024f, 0.02f);
        // The upper ring moves with top and sits just below it: a top of 0.42 puts it between
        // 0.375 and 0.405, under whatever the recipe adds as a head.
        Forge Staff(Vector3 color, float top) => f.Bar(color, 0.016f, 0, -0.58f, 0, top).Wound(-0.12f, 0.06f, 0.021f, f.Metals.Accent).Ring(-0.57f, 0.023f, 0.025f).Ring(top - 0.03f, 0.026f, 0.015f);
        // The limbs curve from x 0.13 at their ends to -0.03 at the grip, so ornaments on them
        // need negative x. The string at 0.128 ends within the thickness of the limbs and seems
        // tied to them.
        Forge Strung(Vector3 color) => f.Bar(color, 0.02f, 0.13f, -0.5f, -0.04f, -0.32f, -0.03f, 0, -0.04f, 0.32f, 0.13f, 0.5f).Bar(Vector3.One, 0.003f, 0.128f, -0.5f, 0.128f, 0.5f);

        // Adding to the mesh doesn't hand back the Forge, so this wraps it to let the chain go on.
        Forge Body(Solid solid, Paint paint)
        {
            f.Mesh.Add(solid, paint);
            return f;
        }

        // The sign of size gives the direction: size -0.16 at y -0.34 burns down to -0.50. Widths
        // can't be negative, hence the Abs. For size 0.24 the widest part is 0.26 * 0.24, about
        // 0.062.
        Forge Flame(float y, float size) => f.Body(Solid.Swept([new(0, y, 0), new(0, y + size * 0.4f, 0), new(size * 0.12f, y + size, 0)], [.. ((float[])[0.08f, 0.26f, 0.2f, 0.09f, 0.004f]).Select(w => w * MathF.Abs(size))]), Paint.Flat(0xFFA62E, 1));
        // Hangs down from y, and size is the radius of the mouth. For y 0.44 and size 0.05 the
        // mouth is at 0.365, and the clapper, centred at 0.36, shows below it. The profile is
        // turned about the middle axis, so the move to x has to come afterwards.
        Forge Bell(float x, float y, float size) => f.Body(Solid.Turned(12, (0, size * 0.2f), (-size * 0.3f, size * 0.55f), (-size * 1.1f, size * 0.7f), (-size * 1.5f, size)).Moved(x, y, 0), Paint.Metal(f.Metals.Gold)).Knob(new(x, y - size * 1.6f, 0), size * 0.25f, Iron);

        // The glass widens from 0.28 to 0.48 of high, and the four rods use the same radii and
        // heights, so change them together. The roof ends 1.45 times high above y: from 0.56 with
        // high 0.2 that is 0.85, which is why lance_004_sr can start its blade at 0.83 and have it
        // grow out of the roof.
        Forge Lantern(float y, float high) => f.Body(Solid.Turned(4, (y, high * 0.28f), (y + high, high * 0.48f)), Paint.Flat(Light, 0.9f)).Body(Solid.Turned(4, (y + high, high * 0.64f), (y + high * 1.45f, 0.01f)), new(Iron) { Faceted = 1 })
            .Each(4, i => f.Rod(Iron, 0.3f, [0.008f], new(Sin(i * Pi / 2) * high * 0.28f, y, Cos(i * Pi / 2) * high * 0.28f), new(Sin(i * Pi / 2) * high * 0.48f, y + high, Cos(i * Pi / 2) * high * 0.48f)));

        // The flap's half of 0.016 exceeds the sheet's 0.012, so it shows in front. The seal
        // starts at z + 0.014, slightly sunk into the flap. Gem takes no placing matrix, so z
        // reaches it through front and the plates through place; all three must use the same z.
        Forge Letter(float x, float y, float z) => f.Golden(Oblong(x, y, 0.12f, 0.08f), 0.012f, 0.006f, color: Paper, place: Matrix4x4.CreateTranslation(0, 0, z))
            .Golden(Outline(x - 0.11f, y + 0.07f, x + 0.11f, y + 0.07f, x, y - 0.02f), 0.016f, 0.004f, color: Paper * 0.85f, place: Matrix4x4.CreateTranslation(0, 0, z)).Gem(x, y - 0.01f, z + 0.014f, 0.024f, Red, behind: false);

        // A closed umbrella. The cloth's profile starts inside at 0.2, drops to the hem at 0.14
        // and then climbs to top, which leaves the underside hollow. The ribs run at 1.06 and 0.64
        // of the radius against the cloth's 1 and 0.62, so they lie just outside it: for radius
        // 0.125, 0.1325 over 0.125 at the lower end. The shaft goes on 0.12 above top.
        Forge Umbrella(float radius, float top, Vector3 cloth) => f.Bar(f.Fitting, 0.011f, 0, -0.3f, 0, top + 0.12f).Bar(Wood * 0.7f, 0.02f, 0, 0.04f, 0, -0.2f, 0, -0.44f, 0.06f, -0.52f, 0.13f, -0.44f)
            .Body(Solid.Turned(8, (0.2f, 0.02f), (0.14f, radius), (0.44f, radius * 0.62f), (top, 0.014f)), new(cloth) { Faceted = 1 }).Each(8, i => f.Rod(f.Fitting, 0.5f, [0.006f], new(Sin(i * Pi / 4) * radius * 1.06f, 0.09f, Cos(i * Pi / 4) * radius * 1.06f), new(Sin(i * Pi / 4) * radius * 0.64f, 0.44f, Cos(i * Pi / 4) * radius * 0.64f)));

        // Each ring gives height, half width and half depth, so the hand is flatter than it is
        // wide. The cuff reaches up to -0.12, past the hand's lower end at -0.14, and is wider
        // there (0.135 against 0.12), so it hides that end. The thumb is on the negative x side
        // only. Ornaments on the front need a z near the depth at their height, as with the star
        // of glove_004_sr at 0.125.
        Forge Mitt(Vector3 color, Vector3 cuff) => f.Body(Solid.Turned(14, new(-0.14f, 0.12f, 0.1f), new(0, 0.15f, 0.115f), new(0.16f, 0.18f, 0.13f), new(0.28f, 0.14f, 0.1f), new(0.34f, 0.04f, 0.03f)), new(color))
            .Rod(color, 0, [0.06f, 0.065f, 0.03f], new(-0.1f, -0.02f, 0), new(-0.2f, 0.07f, 0), new(-0.22f, 0.18f, 0)).Body(Solid.Turned(14, new(-0.3f, 0.15f, 0.13f), new(-0.2f, 0.155f, 0.135f), new(-0.12f, 0.135f, 0.115f)), new(cuff));
    }
}
