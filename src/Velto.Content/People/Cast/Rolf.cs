/*
 * Supplies a broad, spike-haired fighter with a red coat, bare arms and metal shoulders. IsAwake
 * is read in nearly each part of the figure: it changes the weapon, the sitting pose, the scarf
 * and the size of the shoulder pieces, and it lets Finery go on to the plumes, cape and fur.
 * Clothes dresses the body down to the boots but leaves the legs to the breeches in Finery, so the
 * two methods must be changed with each other in mind.
 */
namespace Velto.Content;

using static Poses;
using Face = CharacterDefine.Face;

/// <summary>Red spikes, a red coat with steel shoulders, and the scarf that he found.</summary>
sealed class Rolf : Person
{
    /// <summary>
    /// Worked out on each read, so a caller that keeps the string does not see a later change of
    /// IsAwake.
    /// </summary>
    public override string? Weapon => IsAwake ? "prop_axe_006_ssr_fi" : "prop_axe_003_sr_fi";
    protected override Look Daily { get; } = new()
    {
        Woman = false, Skin = 0xF3C7A2, Hair = 0xB93A22, HairTip = 0xE0602C, HairShine = 0xFFC48A, Main = 0x8A2529, Second = 0x2C2832, Third = 0x2A1A22, Legs = 0x3A3540, Boots = 0x4B2F2B, Gloves = 0x2C2832,
        Gem = 0xFF7A3C, Belt = 0x5B3A2C, Metal = 0xB9BFCC, Cape = 0xFF7A3C, CapeLining = 0xFFC07A, Eye = 0xE8963C, EyeDark = 0x5A2A14, EyeLight = 0xFFE6A0, Lash = 0x3A1A18, Brow = 0x7A2418, BrowTurn = 9, Lid = 5, BrowWeight = 1.3f, Blush = 0.4f,
        Bulk = 1.1f, Arms = 1.3f, Scale = 1.03f, EyeTilt = 9, Lips = "M-20,4 Q-2,-7 20,0",
    };
    /// <summary>
    /// Metal and Cape change too, so the shoulder pieces and the scarf are recoloured along with
    /// the coat.
    /// </summary>
    protected override Look Festive => Daily with { Main = 0x2C2430, Second = 0xC8322A, Legs = 0x8A2529, Metal = 0xF2B84C, Cape = 0xFF5A24, CapeLining = 0xFFD866 };

    public override (Pose, Face) Sitting => IsAwake ? (Stance.Body(4, -16).Aloft(0.2f).RightArm(V(-9, 1, 1), V(-8, 6, 1), V(-4, 9, 0)).LeftArm(V(8, -4, 1), V(3, 4, 8)).Blown(40, 26, -8), Face.ANGRY)
        : (Shouldered.Feet(0.15f, 0.03f, -0.11f, -0.02f).Blown(16, 8, -6), Face.NORMAL);

    protected override void Hair(Hair hair, Head head, Tailor tailor)
    {
        hair.Cap(30, 4, -36);
        head.Ears();
        // The three rows step on by 26 in the first argument (-6, 20, 46), and their sixth
        // argument grows from 1.22 to 1.62 on the way.
        hair.Spikes(-6, -50, 24, 0.038f, 1.22f, 100, 12);
        hair.Spikes(20, -20, 28, 0.050f, 1.52f, 80, 12);
        hair.Spikes(46, 20, 34, 0.056f, 1.62f, 66, 12);
        hair.Crown();
        hair.FringePair(25, 66, -1, 0.026f, 1.04f, 1.11f);
        // The pair above is given once for both sides; these five single locks have unequal
        // numbers on purpose, which keeps the fringe from being a mirror image.
        hair.Fringe(-10, -45, 4, 0.027f, 1.05f, 1.12f, 68, -8);
        hair.Fringe(14, 42, 6, 0.027f, 1.05f, 1.12f, 68, 6);
        hair.Fringe(-2, -24, 11, 0.026f, 1.06f, 1.12f, 70, -6);
        hair.Fringe(10, 20, 4, 0.026f, 1.05f, 1.13f, 70, 6);
        hair.Fringe(4, -3, 9, 0.024f, 1.07f, 1.14f, 72, 8);
        foreach (var side in Sides) hair.Side(side, 80, 0.055f, 0.026f, 0.014f, 0.012f, 0.012f, 1.06f);
    }

    protected override void Clothes(Tailor tailor, Cloth cloth, Figure figure)
    {
        tailor.Shirt(cloth.Coat(Look.Main, Look.Second, 0.052f));
        // With open at 0.95 and Second as the inner colour, the lining is part of what is seen;
        // keep it distinct from Main.
        tailor.Skirt(0.835f, 0.60f, cloth.Hemmed(512, 192, Look.Main, Look.Trim, 11, 7), Look.Second, Look.Trim, open: 0.95f, flare: 0.085f, off: 0.014f, pointed: 0.10f, flatBehind: 0.5f);
        tailor.Belt();
        tailor.Baldric();
        tailor.Scarf(Look.Cape, Look.CapeLining, 0.66f, -1, IsAwake ? 0 : 2, 1.45f);
        foreach (var side in Sides)
        {
            tailor.Sleeve(side, cloth.Plain(Look.Skin), bare: true);
            tailor.Cuff(side, 1.40f, 1.84f, 0.041f, 0.047f, cloth.Plain(Look.Second));
            // Starts at 1.80, inside the cuff that ends at 1.84, and is slightly wider (0.048
            // against 0.047), so the trim overlaps that cuff without a gap.
            tailor.Cuff(side, 1.80f, 1.88f, 0.048f, 0.049f, cloth.Plain(Look.Trim), Look.Trim, 0.4f);
            tailor.Hand(side, Look.Gloves);
            tailor.Boot(side, 0.98f, cloth.Of(96, 128, Look.Boots, 0, canvas =>
            {
                // Two straps with a buckle each. The buckle spans x 42 to 54, centred on the 96
                // wide cloth, and is one unit taller than the strap at both edges: 37 to 47 over
                // 38 to 46.
                foreach (var y in (float[])[38, 79]) { canvas.Bar(Ink.Of(Look.Belt), 0, y, 96, 8); canvas.Bar(Ink.Of(Look.Trim), 42, y - 1, 12, 10); }
            }), Look.Boots, 0x2C1C1A, 1.08f);
            tailor.BootCuff(side, 0.92f, 1.08f, 0.060f, 0.056f, cloth.Plain(Look.Trim), Look.Second, 0.35f);
            // Awake the shoulder piece grows from 0.07 to 0.088.
            tailor.Pauldron(side, IsAwake ? 0.088f : 0.07f, cloth.Plain(Look.Metal), 2, 1.45f);
        }
    }

    protected override void Finery(Finery finery, Tailor tailor, Figure figure)
    {
        // The only use of Look.Legs in this class; below the return, the legs would lose their
        // breeches when not awake.
        foreach (var side in Sides) finery.Breeches(side, tailor.Cloth.Of(64, 64, Look.Legs, 5), 1.02f, 0.016f);
        if (!IsAwake) return;
        finery.Plumes(Look.CapeLining, 0.17f, Sides);
        // Drawn only when awake and made through tailor.Cloth, since this method is handed no
        // Cloth of its own. The crest takes Trim, as the hem does.
        tailor.Cape(0.34f, 0.33f, tailor.Cloth.Hemmed(256, 256, Look.Second, Look.Trim, 10, 5, crest: Crest.Flame, crestColor: Look.Trim), back: 0.2f, notch: 0.12f, off: 0.004f);
        finery.Fur(0xFFF0D8, 1.15f);
    }
}
