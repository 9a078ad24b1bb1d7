/*
 * Gives Aria a summer outfit with its own palettes, hair, clothes and finery, borrowing her seated
 * poses and her fringe. Hair builds only the short part of the cut, and Finery adds the plait, so
 * the two methods must be changed together. IsAwake affects only the finery's last two pieces and,
 * through the seated pose, the face.
 */
namespace Velto.Content;

using Face = CharacterDefine.Face;

/// <summary>Aria with her coat left at the office: a sun hat, a plait, and a green summer dress.</summary>
sealed class AriaOnLeave : Aria
{
    protected override Look Daily => base.Daily with
    {
        Main = 0x58B894, Second = 0xFBF7EA, Third = 0x2F7F66, Boots = 0xA8744A, Gloves = base.Daily.Skin, Belt = 0xA8744A, Gem = 0x5FE39B, Cape = 0xF0D490, CapeLining = 0x2F8F63,
    };
    /// <summary>
    /// Main and Second trade places compared with Daily, so the dress turns pale and its hem and
    /// collar green.
    /// </summary>
    protected override Look Festive => Daily with { Main = 0xFBF7EA, Second = 0x58B894, Boots = 0xF2C562, Cape = 0xFBF7EA };

    public override string? Weapon => "prop_sword_005_sr_wi";
    /// <summary>
    /// Awake, the inherited pair is passed on whole. Resting, the pose is kept and only the face is
    /// replaced, so pose edits in Aria reach this outfit too.
    /// </summary>
    public override (Pose, Face) Sitting => IsAwake ? base.Sitting : (base.Sitting.Item1, Face.SMILE);

    protected override void Hair(Hair hair, Head head, Tailor tailor)
    {
        hair.Cap(28, 0, -38);
        hair.Row(30, -40, 20, 0.038f, 1.02f, 1.09f, 96, 4);
        foreach (var side in Sides)
        {
            hair.Side(side, 76, -0.08f, 0.026f, 0.014f, 0.012f, 0.026f, 1.06f);
            hair.Side(side, 62, 0.015f, 0.020f, 0.012f, 0.004f, 0.012f, 1.085f);
        }
        Fringe(hair);
    }

    protected override void Clothes(Tailor tailor, Cloth cloth, Figure figure)
    {
        tailor.Shirt(cloth.Coat(Look.Main, Look.Second, 0.045f, buttons: false));
        tailor.Collar(Look.Second, 0.040f);
        tailor.Skirt(0.84f, 0.50f, cloth.Hemmed(512, 192, Look.Main, Look.Second, 12, 12, open: false), Look.Second, Look.Second, flare: 0.125f, folds: 12, depth: 0.012f, off: 0.006f, around: 52);
        tailor.Belt();
        tailor.Gem(new(0, 1.085f, 0.066f), new(0, 0.3f, 1), 0.012f);
        foreach (var side in Sides)
        {
            // The bare sleeve is skin coloured and so are Gloves, so arm and hand read as one.
            tailor.Sleeve(side, cloth.Plain(Look.Skin), bare: true);
            tailor.Hand(side, Look.Gloves);
            tailor.Stocking(side, cloth.Plain(Look.Skin));
            tailor.Boot(side, 1.45f, cloth.Of(96, 128, Look.Boots, 0, cloth.Laces(96, 4, 16)), Look.Boots, 0x6B4630);
        }
    }

    protected override void Finery(Finery finery, Tailor tailor, Figure figure)
    {
        finery.Braid(0.42f);
        foreach (var side in Sides) finery.Puff(side, Look.Second, 0.052f);
        // The negative z puts this bow at the back, while the ribbon at z 0.072 below sits in
        // front.
        finery.Ribbon(Look.CapeLining, figure.WithTorso, new(0, 0.85f, -0.085f), 0.09f);
        finery.Hat(Look.Cape, Look.CapeLining, 0.075f, 14, 0.115f, 0, 0.11f, 0.08f, 0.08f, 0.125f, 0.03f, 0.148f, 0, 0.154f, -0.012f, 0.25f, -0.020f, 0.262f, -0.024f, 0.25f, 0, 0.1f);
        // Plait, puffs, back bow and hat come before this check because both states wear them.
        if (!IsAwake) return;
        finery.Wings(0xBFF0D8, Look.Gem, 0.58f, 0.2f);
        finery.Ribbon(Look.Gem, figure.WithTorso, new(0, 1.05f, 0.072f), 0.04f);
    }
}
