/*
 * Supplies a figure with a violet bob, a hat and two layered skirts. Bob is static and public
 * because Townsfolk uses it as well; only its low argument differs, so other edits to it change
 * both. The hat is put on in Hair and not in Finery, which leaves at once when not awake. IsAwake
 * also adds the long hair at the back and makes the outer skirt longer and wider.
 */
namespace Velto.Content;

using static Poses;
using Face = CharacterDefine.Face;

/// <summary>A violet bob under a hat that is a very small roof.</summary>
sealed class Vela : Person
{
    public override string? Weapon => "prop_wand_006_ssr_da";
    protected override Look Daily { get; } = new()
    {
        Skin = 0xFBE0DC, Hair = 0x8D63D8, HairTip = 0x6A45B8, HairShine = 0xE3CCFF, Main = 0x3B2A66, Second = 0xE9DCFF, Third = 0x241B3D, Legs = 0x2C2148, Boots = 0x4A3480, Gloves = 0xE9DCFF, Trim = 0xF0C772,
        Gem = 0xD07BFF, Belt = 0x5B3A5C, Cape = 0x6A45B0, CapeLining = 0x6A45B0, Eye = 0xA35FE0, EyeDark = 0x3E1B72, EyeLight = 0xF0CCFF, Lash = 0x2A1A48, Brow = 0x5A3A98, Lid = 13,
        Bulk = 0.92f, Lips = "M-14,1 L14,1",
    };
    /// <summary>
    /// Cape colours the short skirt, the outer skirt's lining, the capelet, the stocking stripes
    /// and the boot cuffs, so changing it here lightens them all.
    /// </summary>
    protected override Look Festive => Daily with { Main = 0x1A1C4A, Cape = 0xE9DCFF, Second = 0xB070F0, Boots = 0x1A1C4A, Legs = 0xE9DCFF };

    public override (Pose, Face) Sitting => IsAwake ? (Cast.Facing(16, 6, 0).RightArm(V(-9, 0, 2), V(-9, 3, 3), V(-4, 9, 0)).Aloft(0.2f, 0.16f, 0.02f), Face.NORMAL)
        : (Staff.LeftArm(V(2, -6, 8), V(-5, 8, 3)).RightArm(V(-7, -7, 0), V(-9, -1, 4), V(-3, 10, 0)), Face.NORMAL);

    protected override void Hair(Hair hair, Head head, Tailor tailor)
    {
        Bob(hair, -0.012f);
        // Comes on top of the bob, which stays the same in both states.
        if (IsAwake) hair.Mane(7, 112, -0.36f, -0.26f, 0.040f, 0.022f);
        tailor.Hat();
    }

    /// <summary>Even all round, down to the jaw.</summary>
    public static void Bob(Hair hair, float low)
    {
        // The cap and two rows go round the head, side locks follow, and the fringe closes the
        // front.
        hair.Cap(28, -4, -40);
        hair.Row(40, -62, 20, 0.036f, 1.0f, 1.06f, 92, 6);
        hair.Row(38, -50, 26, 0.036f, 1.0f, 1.13f, 104, 6);
        foreach (var side in Sides)
        {
            // All three side locks hang from low: for -0.012 they get 0, -0.012 and -0.016, so
            // they drop step by step toward the back. Change low to move them together.
            hair.Side(side, 72, low + 0.012f, 0.027f, 0.014f, 0.012f, 0.022f, 1.07f);
            hair.Side(side, 88, low, 0.032f, 0.016f, 0.016f, 0.010f, 1.06f);
            hair.Side(side, 104, low - 0.004f, 0.034f, 0.016f, 0.014f, 0.004f, 1.05f);
        }
        hair.FringePair(20, 60, 2, 0.024f, 1.03f, 1.06f);
        hair.FringePair(15, 46, 5, 0.023f, 1.04f, 1.075f);
        hair.FringePair(10, 31, 8, 0.022f, 1.03f, 1.07f);
        hair.FringePair(6, 16, 7, 0.022f, 1.045f, 1.08f);
        // The pairs above close in on the middle, from 20 and 60 to 6 and 16. The middle lock is a
        // single one, as a mirrored pair at 0 would lie on itself.
        hair.Fringe(0, 0, 9, 0.021f, 1.04f, 1.085f);
    }

    protected override void Clothes(Tailor tailor, Cloth cloth, Figure figure)
    {
        tailor.Shirt(cloth.Coat(Look.Main, Look.Second, 0.040f));
        tailor.Collar(Look.Second, 0.048f);
        tailor.Skirt(0.82f, 0.50f, cloth.Hemmed(384, 96, Look.Cape, Look.Trim, 5, 12, open: false), Look.Third, Look.Trim, flare: 0.078f, folds: 12, depth: 0.010f, off: 0.004f, around: 52, along: 5);
        // The outer skirt is open in front and lets the short one show. Its off of 0.010 against
        // 0.004 keeps the layers apart; equal values would let them run into each other. Awake it
        // reaches 0.20 instead of 0.40.
        tailor.Skirt(0.84f, IsAwake ? 0.20f : 0.40f, cloth.Hemmed(512, 192, Look.Main, Look.Trim, 10, 7, crest: Crest.Moon, crestColor: Look.Trim, crestSize: 0.62f, crestAt: 0.62f), Look.Cape, Look.Trim, open: 0.50f, flare: IsAwake ? 0.25f : 0.15f, depth: 0.016f, off: 0.010f, pointed: 0.03f);
        tailor.Belt();
        tailor.Capelet(cloth.Hemmed(256, 64, Look.Cape, Look.Trim, 6, 8, open: false), Look.Main);
        tailor.Gem(new(0, 1.085f, 0.066f), new(0, 0.3f, 1), 0.015f);
        foreach (var side in Sides)
        {
            tailor.Sleeve(side, cloth.Of(64, 128, Look.Main));
            tailor.BellSleeve(side, cloth.Hemmed(128, 64, Look.Main, Look.Trim, 6, 4, open: false));
            tailor.Hand(side, Look.Gloves);
            // Nine stripes of 5 stand about 14.2 apart, the last at 113.8, so they spread evenly
            // over the height of 128. The 9f keeps the fractions.
            tailor.Stocking(side, cloth.Of(64, 128, Look.Legs, 0, canvas => { for (var i = 0; i < 9; i++) canvas.Bar(Ink.Of(Look.Cape, 120), 0, 128 * i / 9f, 64, 5); }));
            // Three buttons at heights 30, 54 and 78, on the middle line of a cloth 96 wide.
            tailor.Boot(side, 1.25f, cloth.Of(96, 128, Look.Boots, 0, canvas => { for (var i = 0; i < 3; i++) canvas.Dot(Ink.Of(Look.Trim), 48, 30 + i * 24, 4); }), Look.Boots, Look.Trim);
            tailor.BootCuff(side, 1.20f, 1.34f, 0.062f, 0.052f, cloth.Plain(Look.Cape), Look.Main);
        }
    }

    protected override void Finery(Finery finery, Tailor tailor, Figure figure)
    {
        // No part of this method is needed in the other state; a piece for both would have to go
        // above this line.
        if (!IsAwake) return;
        finery.Halo(Look.Trim, 0.40f, 12, 0.12f);
        finery.Ribbon(Look.Second, figure.WithTorso, new(0, 1.06f, 0.085f), 0.055f);
        finery.Ribbon(Look.Second, figure.WithHips, new(0, 0.84f, -0.09f), 0.17f);
    }
}
