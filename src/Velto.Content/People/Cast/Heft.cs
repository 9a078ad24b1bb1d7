/*
 * Describes a large, bare-armed woman in work clothes with a single shoulder plate. Her legs are
 * dressed in Finery, not in Clothes, so the outfit is complete only after both have run. IsAwake
 * changes the pose and the skirt's length and flare, and it swaps the resting spectacles for
 * plumes, fur and a halo.
 */
namespace Velto.Content;

using static Poses;
using Face = CharacterDefine.Face;

/// <summary>The forewoman: bare arms, one huge shoulder plate, a coil of chain, a braid like a rope.</summary>
sealed class Heft : Person
{
    public override string? Weapon => "prop_axe_005_ssr_ea";
    protected override Look Daily { get; } = new()
    {
        Scale = 1.28f, Bulk = 1.34f, Head = 1.0f, Arms = 1.5f, Skin = 0xAC7854, Hair = 0x6A3B2A, HairTip = 0x4A261A, HairShine = 0xC88A5A, Main = 0xD8742E, Second = 0xE8C89A, Third = 0x3A2E2A, Trim = 0xD09A48, Legs = 0x4A4650, Boots = 0x5A4030, Gloves = 0x5A4030,
        Gem = 0xFFB03A, Belt = 0x4A2E1E, Metal = 0x8E8C98, Cape = 0x8A5A34, CapeLining = 0x5A3A22, Eye = 0xD0903A, EyeDark = 0x5A3414, EyeLight = 0xFFE0A0, Lash = 0x24140E, Brow = 0x4A261A, BrowTurn = 3, BrowWeight = 1.5f, Lid = 11, EyeSize = 0.88f, Blush = 0.4f, Age = 0.5f, Jaw = 0.16f,
        FringeShade = 0, Lips = "M-20,0 Q4,4 20,-3",
    };
    protected override Look Festive => Daily with { Metal = 0x3C3848, Trim = 0xFFC84A, Main = 0xF4E6C8, Cape = 0xE06A1E, CapeLining = 0xFFC84A, Legs = 0x7A2E1E };

    /// <summary>
    /// Awake, Stance gets a new body lean, arms and blown cloth. Resting, only the feet of
    /// Shouldered are moved, so its arms stay as that pose defines them.
    /// </summary>
    public override (Pose, Face) Sitting => IsAwake ? (Stance.Body(-4, -20).RightArm(V(-8, -5, 1), V(-8, 2, 4), V(-3, 9, 0)).LeftArm(V(7, -6, -1), V(1, 4, 9)).Blown(20, 16, -10), Face.ANGRY) : (Shouldered.Feet(0.16f, 0.03f, -0.12f, -0.02f), Face.NORMAL);

    protected override void Hair(Hair hair, Head head, Tailor tailor)
    {
        hair.Cap(34, 4, -36);
        head.Ears();
        hair.SweptBack();
        hair.Row(10, -46, 26, 0.036f, 1.0f, 1.05f, 100, 4);
        hair.FringePair(26, 62, 4, 0.026f, 1.03f, 1.09f);
        foreach (var side in Sides) hair.Side(side, 76, 0.02f, 0.022f, 0.012f, 0.010f, 0.014f, 1.05f);
    }

    protected override void Clothes(Tailor tailor, Cloth cloth, Figure figure)
    {
        tailor.Shirt(cloth.Plain(Look.Main));
        tailor.Band(1.04f, 0.90f, 0.012f, 0.014f, cloth.Plate(128, 64, Look.Metal), Look.Trim, new(0, 0.8f, 0.2f), along: 5);
        tailor.Belt(0.88f, 0.80f);
        // Awake, the skirt reaches 0.26 with a flare of 0.2; resting, it stops at 0.56 with 0.08.
        tailor.Skirt(0.81f, IsAwake ? 0.26f : 0.56f, cloth.Hemmed(384, 128, Look.Cape, Look.Trim, 8, 4, crest: Crest.Shield, crestColor: Look.Trim, crestSize: 0.6f), Look.CapeLining, Look.Trim, open: 0.9f, flare: IsAwake ? 0.2f : 0.08f, folds: 4, off: 0.016f, around: 30);
        // Only side 1 gets a plate, so it stands outside the loop.
        tailor.Pauldron(1, 0.125f, tailor.Rimmed(), 2, 1.42f, 0.35f, 0.20f);
        tailor.Chain();
        foreach (var side in Sides)
        {
            // Skin-coloured and marked bare, so the arm shows down to the cuff.
            tailor.Sleeve(side, cloth.Plain(Look.Skin), bare: true);
            tailor.Cuff(side, 1.35f, 1.92f, 0.050f, 0.046f, tailor.Rimmed(), null, 0.2f);
            tailor.Hand(side, Look.Gloves, 1.25f);
            tailor.Boot(side, 1.15f, cloth.Of(96, 128, Look.Boots, 0, cloth.Laces(96, 5, 16)), Look.Metal, Look.Third, 1.2f, 0.095f);
        }
    }

    protected override void Finery(Finery finery, Tailor tailor, Figure figure)
    {
        finery.Braid(0.52f);
        // Clothes lays no stocking, so these breeches are what covers the legs. They must stay
        // above the IsAwake check, or the resting outfit would lose them.
        foreach (var side in Sides) finery.Breeches(side, tailor.Cloth.Of(64, 64, Look.Legs, 5), 1.25f, 0.022f);
        if (!IsAwake) { finery.Spectacles(Look.Trim, 0.115f, 0.009f); return; }
        finery.Plumes(Look.Trim, 0.19f, Sides);
        finery.Fur(0xF4E6C8, 1.3f);
        finery.Halo(Look.Metal, 0.33f, 10, 0.1f);
    }
}
