/*
 * Describes an archer whose twin tails are built lock by lock, not by a ready-made call. Hair
 * computes points on the head for each side, combs seven locks towards a knot and hangs a tail
 * from it. Finery later covers that knot with a ball, so the two methods share a position that is
 * written out in both. IsAwake selects the pose, the overskirt's shape and whether wings, ribbons
 * and puffs are added.
 */
namespace Velto.Content;

using static Poses;
using Face = CharacterDefine.Face;

/// <summary>Golden twin tails, long ears, a green half-cape and a quiver.</summary>
sealed class Fenn : Person
{
    public override string? Weapon => "prop_bow_007_ssr_wi";
    protected override Look Daily { get; } = new()
    {
        Skin = 0xFFDFC4, Hair = 0xF6CF6A, HairTip = 0xE8A850, HairShine = 0xFFF6D0, Main = 0x2F8F63, Second = 0xF3EFDC, Third = 0x1F5A44, Legs = 0x5B4630, Boots = 0x7A4E31, Gloves = 0x7A4E31,
        Gem = 0x5FE39B, Belt = 0x6B4630, Cape = 0x2A7A56, CapeLining = 0x8FE0A5, Eye = 0x3FBF7A, EyeDark = 0x14583A, EyeLight = 0xD0FFD8, Lash = 0x4A3018, Brow = 0xB8863A,
        Bulk = 0.94f, Scale = 0.97f, EyeSize = 1.04f, EyeTilt = 4, BrowTurn = -4, Lips = "M-26,-9 Q0,-4 26,-9 Q0,26 -26,-9Z",
    };
    protected override Look Festive => Daily with { Main = 0xF6F2DC, Second = 0x3FB878, Legs = 0xF6F2DC, Boots = 0x2F8F63, Cape = 0xF2C562, CapeLining = 0xFFB0C8 };

    public override (Pose, Face) Sitting => IsAwake ? (Archer, Face.NORMAL)
        : (Hip.Body(4, 0, -8).LeftArm(V(9, -1, 3), V(-1, 10, 1)).RightArm(V(-5, -8, 0), V(-9, -2, 3), V(-2, 10, 0)), Face.NORMAL);

    protected override void Hair(Hair hair, Head head, Tailor tailor)
    {
        hair.Cap(28, 2, -36);
        head.Ears(0.085f);
        foreach (var side in Sides)
        {
            // Combed from the parting at the back to the ribbons.
            for (var i = 0; i < 7; i++)
            {
                // Dividing by 6f makes t run from exactly 0 to 1 over the seven locks;
                // whole-number division would give 0 for the first six. The first lock starts at
                // height 78 and aims for 40, the last starts at -28 and aims for 6.
                float t = i / 6f, from = Numbers.Mix(78, -28, t), to = Numbers.Mix(40, 6, t);
                // Each lock runs through four points from near the centre back, 180, round to side
                // * 118. The last heights go from 24 for the first lock to 12 for the seventh, so
                // a spread of 106 at the parting narrows to 12 at the knot. Content.Hair is
                // written out because plain Hair means this class's own method here.
                hair.Lock([Content.Hair.On(180 - side * 4, from, 0.97f), Content.Hair.On(180 - side * Numbers.Mix(10, 22, t), Numbers.Mix(from, to, 0.25f), 1.035f), Content.Hair.On(180 - side * 40, Numbers.Mix(from, to, 0.65f), 1.05f),
                    Content.Hair.On(side * 118, 18 + (3 - i) * 2, 1.06f)], new(0.034f, 0.016f, 8, 0.7f, 0.4f, 0.5f, 0.9f, 0.25f));
            }
            var knot = Content.Hair.On(side * 118, 18, 1.12f);
            // The tail is rooted at 0.94, further in than the 1.06 where the locks end, which
            // hides its start. Later points are offsets from the knot; multiplying x by side
            // mirrors them, and y sinks to -0.42.
            hair.Tail([Content.Hair.On(side * 118, 16, 0.94f), knot + new Vector3(side * 0.055f, 0.034f, -0.028f), knot + new Vector3(side * 0.105f, -0.045f, -0.045f), knot + new Vector3(side * 0.090f, -0.17f, -0.050f),
                knot + new Vector3(side * 0.125f, -0.30f, -0.030f), knot + new Vector3(side * 0.100f, -0.42f, 0.010f)], hair.WithTail(side));
            hair.Side(side, 70, -0.03f, 0.022f, 0.013f, 0.010f, 0.018f, 1.06f);
            hair.Side(side, 82, 0.03f, 0.022f, 0.012f, 0.010f, 0.010f, 1.045f);
        }
        hair.FringePair(22, 60, 2, 0.025f, 1.03f, 1.07f);
        // The fringe is deliberately uneven, so its five locks are listed one by one and not
        // mirrored by FringePair. The cast gives the bracketed list a type, without which foreach
        // could not use it.
        foreach (var (from, to, tip, width, sway) in ((float, float, float, float, float)[])[(-18, -44, 8, 0.025f, 4), (-14, -28, 10, 0.025f, 8), (-10, -8, 11, 0.026f, 12), (-6, 14, 8, 0.026f, 14), (2, 40, 6, 0.027f, 10)])
            hair.Fringe(from, to, tip, width, 1.045f, 1.10f, 76, sway);
    }

    protected override void Clothes(Tailor tailor, Cloth cloth, Figure figure)
    {
        tailor.Shirt(cloth.Coat(Look.Main, Look.Second, 0.045f, buttons: false));
        tailor.Skirt(0.80f, 0.60f, cloth.Hemmed(384, 96, Look.Second, Look.Main, 7, 14, open: false), Look.Second, Look.Second, flare: 0.065f, folds: 12, depth: 0.009f, off: 0.004f, around: 52, along: 4);
        tailor.Skirt(0.84f, IsAwake ? 0.52f : 0.62f, cloth.Hemmed(384, 128, Look.Main, Look.Trim, 9, 6), Look.Second, Look.Trim, open: 0.55f, flare: IsAwake ? 0.15f : 0.090f, folds: 6, depth: 0.014f, off: 0.010f, pointed: IsAwake ? 0.2f : -0.03f);
        tailor.Belt();
        // Its first value is 0.78, where Aria's full cape uses 0.16 or 0.29, and this makes it a
        // half-cape. It keeps one shape in both states.
        tailor.Cape(0.78f, 0.165f, cloth.Hemmed(256, 160, Look.Cape, Look.Trim, 9, 5, crest: Crest.Leaf, crestColor: Look.Trim, crestSize: 0.62f, crestAt: 0.56f), 1.09f, 0.22f, 0.135f, 0.05f, 4, 0.012f, 0.018f);
        tailor.Scarf(Look.CapeLining, Look.Trim, 0.30f, ends: 0);
        tailor.Quiver(new(0.42f, 0.88f, 0), 0.030f);
        foreach (var side in Sides)
        {
            tailor.Sleeve(side, cloth.Of(64, 128, Look.Second));
            tailor.Cuff(side, 0.98f, 1.86f, 0.038f, 0.034f, cloth.Of(96, 64, Look.Boots, 0, cloth.Laces(96, 4, 8)), Look.Boots);
            tailor.Hand(side, Look.Gloves);
            tailor.Stocking(side, cloth.Plain(Look.Legs));
            tailor.Boot(side, 0.88f, cloth.Of(96, 128, Look.Boots, 0, cloth.Laces(96, 6, 16)), Look.Boots, 0x4A3020);
            tailor.BootCuff(side, 0.84f, 1.0f, 0.061f, 0.052f, cloth.Plain(Look.Main), Look.Main);
        }
    }

    protected override void Finery(Finery finery, Tailor tailor, Figure figure)
    {
        // These numbers sit close to the knot's 118, 18 and 1.12 in Hair, so move both together or
        // the ball leaves the tail. It comes before the IsAwake check because the tails are there
        // in either state.
        foreach (var side in Sides) finery.Ball(Look.CapeLining, figure.WithHead, figure.OnHead(Content.Hair.On(side * 117, 20, 1.16f)), new(0.032f, 0.044f, 0.044f));      // holds the tail
        if (!IsAwake) return;
        finery.Wings(0x8FE0A5, 0xE4FFD8, 0.62f);
        finery.Ribbon(Look.CapeLining, figure.WithTorso, new(0, 0.85f, 0.075f), 0.05f);
        foreach (var side in Sides)
        {
            finery.Puff(side, Look.Main, 0.056f);
            finery.Ribbon(Look.CapeLining, figure.WithHead, figure.OnHead(new(side * 0.14f, 0.25f, -0.04f)), 0.07f);
        }
    }
}
