/*
 * Describes a broad, short cook in a dress, an apron and a capelet. Clothes layers the apron over
 * the dress, and Finery ties its bow behind, so the two methods share the apron's colour,
 * Look.Second. IsAwake picks the pose and what sits on the head: a bun when resting, a hat and
 * wings when awake.
 */
namespace Velto.Content;

using static Poses;
using Face = CharacterDefine.Face;

/// <summary>Shawl, apron, and oven gloves the size of cushions.</summary>
sealed class Hepsa : Person
{
    public override string? Weapon => "prop_glove_004_sr_fi";
    protected override Look Daily { get; } = new()
    {
        FringeShade = 0, Scale = 0.90f, Bulk = 1.34f, Skin = 0xC98E66, Hair = 0xF1EDEA, HairTip = 0xD8CFCC, Main = 0x9C3B2E, Second = 0xFFF3E0, Third = 0x5A241E, Legs = 0x6A4A40, Boots = 0x7A4A34, Gloves = 0xC98E66, Trim = 0xF2C98A, Gem = 0xFF7A3C, Belt = 0x6B3A2A,
        Cape = 0xE0764A, CapeLining = 0xFFD9A8, Eye = 0x9A6A3A, EyeDark = 0x4A2A18, EyeLight = 0xF2D2A0, Lash = 0x30201A, Brow = 0xC8BCB6, BrowTurn = 4, Lid = 6, EyeSize = 0.80f, Blush = 1.2f, Age = 1, Jaw = 0.28f,
        Belly = 0.035f, Arms = 1.35f, EyeTilt = -8, Lips = "M-26,-5 Q0,13 26,-5",
    };
    /// <summary>
    /// Gem is not replaced, so the flame on the apron keeps its daily colour against the new red.
    /// </summary>
    protected override Look Festive => Daily with { Main = 0xFFF8EC, Second = 0xC8322A, Cape = 0xC8322A, CapeLining = 0xFFD866, Trim = 0xF2B84C };

    public override (Pose, Face) Sitting => IsAwake ? (WeaponMotions.Boxing.Body(4, -10).LeftArm(V(8, -4, 3), V(3, 6, 7)).RightArm(V(-9, 3, 0), V(-3, 10, 1)).Blown(18, 12, -8), Face.ANGRY)
        : (Hip.RightArm(V(-8, -4, 2), V(-1, 9, 4)), Face.SMILE);

    protected override void Hair(Hair hair, Head head, Tailor tailor)
    {
        hair.Cap(34, -2, -38);
        head.Ears();
        hair.Row(40, -44, 20, 0.038f, 1.02f, 1.14f, 96, 4);
        // Three pairs fan outwards as i grows: the arguments are 2, 44, 26, then 10, 62, 14, then
        // 18, 80, 2. The third falls by 12 a step, so a fourth pair would take it to -10.
        for (var i = 0; i < 3; i++) hair.FringePair(2 + i * 8, 44 + i * 18, 26 - i * 12, 0.036f, 1.05f, 1.11f);
    }

    protected override void Clothes(Tailor tailor, Cloth cloth, Figure figure)
    {
        tailor.Shirt(cloth.Coat(Look.Main, Look.Second, 0.050f));
        tailor.Collar(Look.Second, 0.040f);
        tailor.Skirt(0.84f, 0.26f, cloth.Hemmed(512, 192, Look.Main, Look.Trim, 8, 12, open: false), Look.Third, Look.Trim, flare: 0.125f, folds: 12, depth: 0.012f, off: 0.006f, around: 52);
        tailor.Belt();
        // The apron is a second skirt limited by apron: 0.95. Its off of 0.02 against 0.006 holds
        // it in front of the dress, and ending at 0.38, not 0.26, it leaves the trimmed hem
        // visible.
        tailor.Skirt(0.835f, 0.38f, cloth.Hemmed(256, 192, Look.Second, Look.Cape, 8, 2, crest: Crest.Flame, crestColor: Look.Gem, crestSize: 0.7f), Look.Second, Look.Cape, flare: 0.112f, depth: 0.002f, off: 0.02f, around: 18, apron: 0.95f);
        tailor.Capelet(cloth.Hemmed(256, 64, Look.Cape, Look.CapeLining, 8, 10, open: false), Look.Main);
        tailor.Gem(new(0, 1.085f, 0.070f), new(0, 0.3f, 1), 0.016f);
        foreach (var side in Sides)
        {
            tailor.Sleeve(side, cloth.Plain(Look.Skin), bare: true);
            // Mittens replace the usual Hand call and take the cape colours, so the festive
            // palette recolours them along with the capelet.
            tailor.Mitten(side, Look.Cape, Look.CapeLining);
            tailor.Stocking(side, cloth.Plain(Look.Legs));
            tailor.Boot(side, 1.45f, cloth.Of(96, 128, Look.Boots), Look.Boots, Look.Third, 1.05f);
        }
    }

    protected override void Finery(Finery finery, Tailor tailor, Figure figure)
    {
        finery.Spectacles(0x5A241E);
        foreach (var side in Sides) finery.Puff(side, Look.Second, 0.06f);
        // The apron's bow: the same colour, fixed to the hips, with a negative z that puts it
        // behind.
        finery.Ribbon(Look.Second, figure.WithHips, new(0, 0.85f, -0.10f), 0.12f);
        // The bun is built only here, since awake the hat takes its place on the head. It uses
        // Look.Hair to match.
        if (!IsAwake) { finery.Ball(Look.Hair, figure.WithHead, figure.OnHead(new(0, 0.335f, -0.06f)), new(0.078f, 0.066f, 0.078f)); return; }
        finery.Hat(0xFFFFFF, Look.Second, 0.095f, 12, 0.25f, 0, 0.23f, 0.14f, 0.16f, 0.19f, 0.09f, 0.135f, 0.05f, 0.132f, 0, 0.138f, -0.004f, 0.12f, 0, 0);
        finery.Wings(0xFF7A3C, 0xFFD866, 0.55f, 0.12f);
    }
}
