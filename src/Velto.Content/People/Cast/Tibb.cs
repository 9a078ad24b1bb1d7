/*
 * Supplies a very small, large-headed figure with a cap, a scarf and a mail bag. The garments in
 * Clothes are the same in both states, but IsAwake changes the scarf's colour, the cap's colours,
 * the weapon and the sitting pose. Finery adds cap, badge and breeches in either state, then wings
 * and plumes when awake. Much of the proportion comes from Daily, where Scale is 0.62 and Head
 * 1.48, so sizes tuned here suit this figure and not a taller one.
 */
namespace Velto.Content;

using static Poses;
using Face = CharacterDefine.Face;

/// <summary>Second-class post: a peaked cap, a uniform that she will grow into, and a bag as big as she is.</summary>
sealed class Tibb : Person
{
    public override string? Weapon => IsAwake ? "prop_sling_005_ssr_li" : "prop_sling_002_r_li";
    protected override Look Daily { get; } = new()
    {
        Scale = 0.62f, Head = 1.48f, Bulk = 1.14f, Skin = 0xD9A27C, Hair = 0xF2D58A, HairTip = 0xE8B860, HairShine = 0xFFF8DC, Main = 0xF0B83E, Second = 0xFFFBE6, Third = 0x6A4A24, Legs = 0x35507E, Boots = 0x9A6A3A, Gloves = 0xD9A27C, Trim = 0xFFFBE6,
        Gem = 0xFFE680, Belt = 0x7A4A2A, Eye = 0xE0A83A, EyeDark = 0x6A3F14, EyeLight = 0xFFF4B8, Lash = 0x4A2E1C, Brow = 0xB88A3E, EyeSize = 1.05f, EyeTilt = -7, BrowTurn = -9, Lips = "M-14,-4 Q0,16 14,-4Z", Blush = 1.4f,
    };
    /// <summary>
    /// Main colours the coat, skirt, sleeves and awake cap, so this one change turns the whole
    /// uniform red.
    /// </summary>
    protected override Look Festive => Daily with { Main = 0xD8403A, Trim = 0xFFD866, Legs = 0xFFFBE6, Boots = 0xE8B84C };

    /// <summary>
    /// Awake it is Jump unchanged; otherwise Hip with the body and both arms replaced.
    /// </summary>
    public override (Pose, Face) Sitting => IsAwake ? (Jump, Face.SMILE) : (Hip.Body(6, 0, 6).LeftArm(V(9, 2, 3), V(-1, 9, 4)).RightArm(V(-5, -8, 0), V(-6, -2, 7), V(-4, 9, 2)), Face.NORMAL);

    protected override void Hair(Hair hair, Head head, Tailor tailor)
    {
        hair.Cap(28, 0, -36);
        head.Ears(0.03f);
        hair.Row(30, -50, 22, 0.038f, 1, 1.12f, 100);
        foreach (var side in Sides)
        {
            // Multiplying by side mirrors the tail. After the root the points move out from 0.165
            // to 0.27, dip from 0.06 to 0.04 and rise to 0.09, so the tip turns up.
            hair.Tail([Content.Hair.On(side * 112, -24, 0.94f), new(side * 0.165f, 0.06f, -0.06f), new(side * 0.225f, 0.04f, -0.06f), new(side * 0.27f, 0.09f, -0.06f)], null, 0.026f);
            hair.Side(side, 72, 0.04f, 0.026f, 0.013f, 0.010f, 0.014f, 1.06f);
        }
        // The square makes the fringe even on both sides and longest in the middle: the third
        // argument runs 8, 14, 16, 14, 8.
        for (var i = -2; i <= 2; i++) hair.Fringe(i * 9, i * 23, 16 - i * i * 2, 0.032f, 1.04f, 1.08f);
    }

    protected override void Clothes(Tailor tailor, Cloth cloth, Figure figure)
    {
        // Main is passed twice, so the coat's two colours are the same and the front shows no
        // contrast.
        tailor.Shirt(cloth.Coat(Look.Main, Look.Main, 0.075f));
        tailor.Skirt(0.84f, 0.62f, cloth.Hemmed(256, 64, Look.Main, Look.Trim, 6, 5, open: false), Look.Third, Look.Trim, flare: 0.075f, folds: 5, around: 30, along: 4);
        // The scarf's second colour is fixed, as is its first when not awake, so those do not
        // follow Look.
        tailor.Scarf(IsAwake ? Look.Second : 0xD85A3A, 0xFFFBE6, 0.26f, -1, 0);
        tailor.Baldric();
        tailor.MailBag();
        foreach (var side in Sides)
        {
            tailor.Sleeve(side, cloth.Plain(Look.Main));
            tailor.Cuff(side, 1.45f, 1.98f, 0.040f, 0.056f, cloth.Plain(Look.Legs));
            tailor.Hand(side, Look.Gloves, 1.15f);
            tailor.Stocking(side, cloth.Plain(Look.Second));
            tailor.Boot(side, 1.55f, cloth.Plain(Look.Boots), Look.Boots, Look.Third, 1.35f, 0.1f);
        }
    }

    protected override void Finery(Finery finery, Tailor tailor, Figure figure)
    {
        // Both colours switch with IsAwake. Awake they come from Main and Trim and follow Festive;
        // otherwise only the first does, through Legs.
        finery.Hat(IsAwake ? Look.Main : Look.Legs, IsAwake ? Look.Trim : 0xD85A3A, 0.085f, 8, 0.125f, 0, 0.115f, 0.13f, 0.085f, 0.18f, 0.05f, 0.15f, 0.02f, 0.146f, 0, 0.146f, -0.004f, 0.13f, 0, 0);
        finery.Peak(Look.Third);
        tailor.Ornament(new(0.012f, 0.31f, 0.145f), Vector3.UnitZ, 0.02f);
        // The stockings use Second, so the blue of Legs reaches the legs only through these
        // breeches.
        foreach (var side in Sides) finery.Breeches(side, tailor.Cloth.Plain(Look.Legs), 1.1f, 0.026f);
        if (!IsAwake) return;
        finery.Wings(0xFFFFFF, 0xFFF0B8, 0.58f, 0.2f);
        finery.Plumes(0xFFFFFF, 0.16f, Sides);
    }
}
