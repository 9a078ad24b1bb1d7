/*
 * Supplies one fox-eared figure to Person: weapon, colours, sitting pose, hair, clothes and
 * finery. The overrides hold the measurements, while the Hair, Tailor, Cloth and Finery helpers
 * they call do the building. Colours are read mostly through Look, so a change of palette reaches
 * hair-independent parts such as jacket, cuffs and boots together. IsAwake picks the sitting pose
 * and decides whether Finery adds anything. The tails are split between two methods: one comes
 * from Clothes in either state, the others from Finery.
 */
namespace Velto.Content;

using static Poses;
using Face = CharacterDefine.Face;

/// <summary>Fox ears, a bushy tail, a short jacket with a star, and pockets.</summary>
sealed class Mika : Person
{
    public override string? Weapon => "prop_sword_001_n_ea";
    protected override Look Daily { get; } = new()
    {
        Scale = 0.84f, Head = 1.26f, Skin = 0xFFE0C6, Hair = 0xF08A3C, HairTip = 0xFFD9A8, HairShine = 0xFFE0A8, Main = 0x1F8A94, Second = 0xFFF2DE, Third = 0x24424E, Legs = 0x3D5560, Boots = 0x8A5436, Gloves = 0x24424E,
        Gem = 0x62F0E0, Belt = 0x7A4A30, Cape = 0xF6D25A, CapeLining = 0xE8963C, Eye = 0x35C0B8, EyeDark = 0x0F5F6A, EyeLight = 0xCFFFF0, Lash = 0x4A2A1C, Brow = 0xB85E22,
        EyeTilt = 8, Lips = "M-24,-5 Q-12,10 0,-2 Q12,10 24,-5",
    };
    /// <summary>
    /// Copies Daily and replaces five colours; whatever is not named here, such as Second, Trim or
    /// the eyes, follows later edits to Daily.
    /// </summary>
    protected override Look Festive => Daily with { Main = 0xC8322E, Legs = 0xFFF2DE, Third = 0x3A2430, Boots = 0x3A2430, Cape = 0xFFE08A };

    /// <summary>
    /// Evaluated on each read, so it follows IsAwake at that moment. Awake, only the left arm is
    /// set and the right stays as Jump has it; otherwise both arms are set on Stance.
    /// </summary>
    public override (Pose, Face) Sitting => IsAwake ? (Jump.LeftArm(V(9, 1, 2), V(8, 5, 3), V(5, 8, 0)).Facing(12, 0, 8).Blown(16, 20, -8), Face.SMILE)
        : (Stance.Body(14, -8, -6).LeftArm(V(7, -6, 1), V(2, 3, 9), V(6, 7, 2)).RightArm(V(-8, -5, -1), V(-5, -1, 8), V(-8, 5, 2)), Face.NORMAL);

    protected override void Hair(Hair hair, Head head, Tailor tailor)
    {
        hair.Cap(28, 0, -36);
        tailor.FoxEars();
        hair.Row(10, -58, 22, 0.038f, 1.02f, 1.13f, 96);
        hair.Spikes(2, -40, 24, 0.044f, 1.26f, 92, 10);
        hair.Spikes(30, -8, 28, 0.050f, 1.32f, 78, 10);
        // Content.Hair is spelt out because inside this class the bare name Hair means the method
        // below which this stands, not the type. The first two points come from On, the last two
        // are direct coordinates that climb from 0.361 to 0.381.
        hair.Lock([Content.Hair.On(170, 66, 0.86f), Content.Hair.On(160, 80, 1.05f), new(0, 0.361f, 0.005f), new(-0.055f, 0.381f, 0.035f)], new(0.026f, 0.016f, 9, 0.3f, 0.4f, 0.4f, 0.5f, 0, 1.3f));       // the lock that never lies down
        hair.FringePair(24, 64, -2, 0.026f, 1.03f, 1.10f);
        hair.FringePair(18, 46, 5, 0.026f, 1.04f, 1.10f);
        hair.Fringe(-8, -25, 9, 0.025f, 1.05f, 1.11f, 68, 5);
        hair.Fringe(10, 24, 8, 0.025f, 1.05f, 1.11f, 68, -5);
        hair.Fringe(2, 0, 3, 0.024f, 1.06f, 1.12f, 70, 5);
        foreach (var side in Sides) hair.Side(side, 78, 0.020f, 0.028f, 0.014f, 0.026f, 0.012f, 1.07f);
    }

    protected override void Clothes(Tailor tailor, Cloth cloth, Figure figure)
    {
        // The bar covers x 254 to 258 on a cloth 512 wide, so it runs down the exact middle.
        tailor.Shirt(cloth.Of(512, 256, Look.Second, 0, canvas => canvas.Bar(Ink.Of(Look.Third), 254, 26, 4, 154)));
        tailor.Jacket(Crest.Star);
        tailor.Skirt(0.80f, 0.60f, cloth.Of(128, 64, Look.Legs, 6, canvas => canvas.Bar(Ink.Of(Look.Trim), 0, 57, 128, 5)), Look.Legs, Look.Trim, flare: 0.050f, folds: 8, depth: 0.006f, around: 40, along: 4);
        tailor.Belt(0.845f, 0.800f);
        tailor.Pouches();
        tailor.Scarf(Look.Cape, Look.CapeLining, 0.36f);
        tailor.FoxTail();
        foreach (var side in Sides)
        {
            // The sleeve is skin-coloured and bare, so the arm's clothing comes from the two
            // cuffs: -0.02 to 0.42 and 1.25 to 1.86, with skin between them.
            tailor.Sleeve(side, cloth.Of(64, 128, Look.Skin), bare: true);
            tailor.Cuff(side, -0.02f, 0.42f, 0.040f, 0.050f, cloth.Hemmed(64, 48, Look.Main, Look.Trim, 7, 2, open: false));
            tailor.Cuff(side, 1.25f, 1.86f, 0.034f, 0.038f, cloth.Plain(Look.Third));
            tailor.Hand(side, Look.Gloves);
            // Stripes start at 76.8 and step by 11.52, but each is 12.5 high, so neighbours
            // overlap by about 1 and no skin shows between them. Even ones take Third, odd ones
            // Second.
            tailor.Stocking(side, cloth.Of(64, 256, Look.Skin, 0, canvas => { for (var i = 0; i < 6; i++) canvas.Bar(Ink.Of(i % 2 == 0 ? Look.Third : Look.Second), 0, 256 * (0.30f + 0.045f * i), 64, 12.5f); }));
            tailor.Boot(side, 1.12f, cloth.Of(96, 128, Look.Boots, 0, canvas => canvas.Bar(Ink.Of(Look.Trim), 0, 70, 96, 7)), Look.Boots, Look.Third, 1.1f);
            tailor.BootCuff(side, 1.06f, 1.26f, 0.064f, 0.054f, cloth.Plain(0xFFF0DC));
        }
    }

    protected override void Finery(Finery finery, Tailor tailor, Figure figure)
    {
        if (!IsAwake) return;
        finery.Ribbon(Look.Trim, figure.WithHips, new(0, 0.84f, -0.09f), 0.2f);
        finery.Fur(0xFFFFFF, 0.9f);
        tailor.Ornament(new(0.09f, 0.25f, 0.10f), new(0.5f, 0.4f, 1), 0.022f);
        foreach (var side in Sides)
        {
            tailor.BellSleeve(side, tailor.Cloth.Hemmed(128, 64, Look.Main, Look.Trim, 8, 4, open: false));
            // These come on top of the tail from Clothes; multiplying by side gives each its own
            // turn.
            tailor.FoxTail(side * 66);
        }
    }
}
