/*
 * Describes a person who also serves as the base for two other outfits, which derive from this
 * class. Those outfits start from this daily palette, and reuse the seated pose and the fringe, so
 * an edit here can show in all three. IsAwake switches between two versions of the pose, the
 * overskirt, the cape and the headpiece, while colours come from Look.
 */
namespace Velto.Content;

using static Poses;
using Face = CharacterDefine.Face;

/// <summary>The Tideblade: long silver hair, navy coat, a cape with the tide's drop.</summary>
class Aria : Person
{
    public override string? Weapon => "prop_sword_007_ssr_wa";
    /// <summary>
    /// Derived outfits read this through base.Daily and replace selected values, so whatever they
    /// leave alone, such as the eyes and hair, follows this palette.
    /// </summary>
    protected override Look Daily { get; } = new()
    {
        Skin = 0xFFE6D4, Hair = 0xC2D4F0, HairTip = 0x9FB4E6, Main = 0x24508F, Second = 0xF4F7FB, Third = 0x1B3A74, Legs = 0xFFE6D4, Boots = 0xF0F3F8, Gloves = 0xF4F7FB,
        Cape = 0x1B3A74, CapeLining = 0x4FB7D6, Eye = 0x3FA2E8, EyeDark = 0x1B3F86, EyeLight = 0xB6F0FF, Lash = 0x2A2F55, Brow = 0x8B9CC8,
        EyeTilt = -2,
    };
    protected override Look Festive => Daily with { Main = 0xF4F7FB, Second = 0x2F6FC8, Third = 0x24508F, Boots = 0x24508F, Cape = 0x2F8FD8, CapeLining = 0xBFF0FF, Metal = 0xF2C562 };

    public override (Pose, Face) Sitting => IsAwake ? (Hip.Body(-4, -10, -6).Aloft(0.12f, 0.14f, 0).RightArm(V(-8, -5, 2), V(-8, -3, 4), V(-6, -8, 0)).LeftArm(V(8, -1, 3), V(7, 5, 4)).Blown(40, 22, -8), Face.NORMAL)
        : (Hip.RightArm(V(-5, -9, 1), V(-6, -7, 3), V(-5, -9, 1)).Blown(14, 6, -8), Face.NORMAL);

    protected override void Hair(Hair hair, Head head, Tailor tailor)
    {
        hair.Cap(28, 0, -38);
        hair.Mane(11, 94, -0.44f, -0.33f, 0.040f, 0.024f);
        hair.Mane(7, 112, -0.34f, -0.22f, 0.036f, 0.022f, 1.085f, 1.10f);
        foreach (var side in Sides)
        {
            hair.Side(side, 74, -0.14f, 0.030f, 0.015f, 0.020f, 0.030f, 1.06f);
            hair.Side(side, 90, -0.20f, 0.034f, 0.016f, 0.035f, 0.012f, 1.05f);
            hair.Side(side, 62, 0.015f, 0.020f, 0.012f, 0.004f, 0.012f, 1.085f);
        }
        Fringe(hair);
    }

    /// <summary>
    /// Kept apart from Hair so that an outfit with another cut can end with the same fringe. Being
    /// static, it cannot read Look or IsAwake, and the locks are the same in either state.
    /// </summary>
    protected static void Fringe(Hair hair)
    {
        hair.FringePair(20, 58, 2, 0.024f, 1.03f, 1.06f);
        hair.FringePair(14, 42, 7, 0.024f, 1.04f, 1.08f);
        hair.FringePair(10, 26, 12, 0.024f, 1.03f, 1.07f);
        hair.Fringe(-5, -9, 8, 0.023f, 1.045f, 1.085f);
        hair.Fringe(6, 11, 14, 0.021f, 1.04f, 1.085f);
    }

    protected override void Clothes(Tailor tailor, Cloth cloth, Figure figure)
    {
        tailor.Shirt(cloth.Coat(Look.Main, Look.Second));
        tailor.Collar(Look.Second);
        tailor.Skirt(0.80f, 0.585f, cloth.Of(256, 64, Look.Second, 16, canvas => canvas.Bar(Ink.Of(Look.Main), 0, 52, 256, 4)), Look.Second, Look.Second,
            flare: 0.055f, folds: 14, depth: 0.008f, off: 0.004f, flatBehind: 0.85f, around: 56, along: 4);
        // Lies over the plain skirt above, with an off of 0.012 against 0.004. Awake, its second
        // value falls from 0.47 to 0.30 and the flare grows from 0.105 to 0.19, so change both
        // branches when altering the shape.
        tailor.Skirt(0.835f, IsAwake ? 0.30f : 0.47f, cloth.Hemmed(512, 192, Look.Main, Look.Trim, 11, 7), Look.CapeLining, Look.Trim, open: 0.62f, flare: IsAwake ? 0.19f : 0.105f, off: 0.012f, flatBehind: 0.6f);
        tailor.Belt();
        tailor.Cape(IsAwake ? 0.16f : 0.29f, IsAwake ? 0.38f : 0.27f, cloth.Hemmed(384, 320, Look.Cape, Look.Trim, 11, 5, crest: Crest.Drop, crestColor: Look.CapeLining, crestAt: 0.70f), back: IsAwake ? 0.29f : 0.235f);
        foreach (var side in Sides)
        {
            tailor.Sleeve(side, cloth.Of(64, 128, Look.Main));
            tailor.Cuff(side, 1.52f, 1.86f, 0.038f, 0.045f, cloth.Plain(Look.Second), Look.Second);
            tailor.Cuff(side, 1.82f, 1.90f, 0.046f, 0.047f, cloth.Plain(Look.Trim), Look.Trim, 0.4f);
            tailor.Hand(side, Look.Gloves);
            tailor.Stocking(side, cloth.Plain(Look.Skin));
            // On this 96 by 128 cloth the trim stripe covers x 46 to 50, the middle, and runs from
            // y 14 to 84. The fold spans the full width from y 105 to 108.
            tailor.Boot(side, 0.80f, cloth.Of(96, 128, Look.Boots, 0, canvas =>
            {
                canvas.Bar(Ink.Of(Look.Trim), 46, 14, 4, 70);
                canvas.Bar(Cloth.Fold, 0, 105, 96, 3);
            }), Look.Boots, Look.Trim);
            tailor.BootCuff(side, 0.74f, 0.90f, 0.062f, 0.056f, cloth.Plain(Look.Trim), Look.Second, 0.35f);
        }
        // Stands outside the loop because only one shoulder, side -1, carries a plate.
        tailor.Pauldron(-1, 0.062f, cloth.Plain(Look.Metal));
        tailor.Gem(figure.Torso(1.075f, 0.35f, 0.012f), new(0.3f, 0.3f, 1), 0.011f);
    }

    protected override void Finery(Finery finery, Tailor tailor, Figure figure)
    {
        // The headpieces exclude each other: resting gets the tiara and returns, awake gets the
        // crown and all that follows.
        if (!IsAwake)
        {
            tailor.Tiara();
            return;
        }
        finery.Crown(6, 0.085f);
        finery.Plumes(0xFFFFFF, 0.15f, Sides);
        finery.Fur(0xFFFFFF, 0.8f);
        finery.Wings(Look.CapeLining, Look.Gem, 0.6f, 0.2f);
        finery.Ribbon(Look.Gem, figure.WithTorso, new(0, 1.05f, 0.072f), 0.04f);
    }
}
