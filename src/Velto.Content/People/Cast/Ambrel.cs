/*
 * Describes one person through a daily palette, a festive variant of it, two seated poses and the
 * calls that build hair, clothes and finery. The overrides share two inputs, the colours in Look
 * and the flag IsAwake, and keep no changing state of their own. IsAwake picks the seated pose,
 * and in the finery it decides whether building stops at the stool or goes on to the cape.
 */
namespace Velto.Content;

using static Poses;
using Face = CharacterDefine.Face;

/// <summary>Second in line, in a green coat, behind his beard.</summary>
sealed class Ambrel : Person
{
    public override string? Weapon => "prop_wand_004_sr_wi";
    protected override Look Daily { get; } = new()
    {
        Woman = false, Scale = 1.04f, Bulk = 0.88f, Head = 1.08f, Skin = 0xF3D3BC, Hair = 0xE9E6DD, HairTip = 0xCFCBBF, Main = 0x4F8F74, Second = 0xF3EFDC, Third = 0x2A5544, Legs = 0x4A4438, Boots = 0x5A4534, Gloves = 0xF3EFDC, Gem = 0x5FE39B, Belt = 0x6B4630,
        Cape = 0x6FB08A, CapeLining = 0xBFE0C4, Eye = 0x5A9A7A, EyeDark = 0x2A5240, EyeLight = 0xD0F0D8, Lash = 0x3A362E, Brow = 0xE9E6DD, BrowTurn = -6, BrowWeight = 2.2f, Lid = 18, EyeSize = 0.78f, FringeShade = 0, Blush = 0.5f, Age = 1,
        EyeTilt = -11, IsBearded = true,
    };
    /// <summary>
    /// Copies Daily and replaces four colours, so a change to the proportions, face or beard above
    /// carries over here by itself.
    /// </summary>
    protected override Look Festive => Daily with { Main = 0xF3EFDC, Second = 0x3F9F70, Cape = 0x2F7F5A, CapeLining = 0xF2C562 };

    public override (Pose, Face) Sitting => IsAwake ? (Cast.Facing(16, 6, 0).Blown(24, 16, -8), Face.NORMAL)
        : (Staff.Body(14, 0).LeftArm(V(6, -7, 1), V(8, -1, 6)).RightArm(V(-6, -8, 1), V(-7, -3, 6), V(-1, 10, 0)), Face.SMILE);

    protected override void Hair(Hair hair, Head head, Tailor tailor)
    {
        hair.Cap(35, 2, -34);
        head.Ears();
        hair.Row(6, -56, 24, 0.036f, 1.0f, 1.10f, 104, 6);
        hair.Spikes(8, -30, 30, 0.04f, 1.36f, 84);
        head.Beard(0.36f);
    }

    protected override void Clothes(Tailor tailor, Cloth cloth, Figure figure)
    {
        tailor.Shirt(cloth.Coat(Look.Main, Look.Second, 0.046f));
        tailor.Collar(Look.Second, 0.055f);
        tailor.Skirt(0.84f, 0.20f, cloth.Hemmed(512, 192, Look.Main, Look.Trim, 10, 7, crest: Crest.Leaf, crestColor: Look.Trim, crestSize: 0.6f, crestAt: 0.6f), Look.Cape, Look.Trim, open: 0.16f, flare: 0.075f, off: 0.010f, pointed: 0.02f);
        tailor.Belt();
        foreach (var side in Sides)
        {
            tailor.Sleeve(side, cloth.Of(64, 128, Look.Main));
            tailor.BellSleeve(side, cloth.Hemmed(128, 64, Look.Main, Look.Trim, 6, 4, open: false));
            tailor.Hand(side, Look.Gloves);
            tailor.Stocking(side, cloth.Of(64, 128, Look.Legs));
            tailor.Boot(side, 1.30f, cloth.Of(96, 128, Look.Boots), Look.Boots, 0x2C2420);
        }
    }

    protected override void Finery(Finery finery, Tailor tailor, Figure figure)
    {
        finery.Moustache(0.075f, 0.035f);
        finery.Hat(Look.Third, Look.Second, 0.105f, 8, 0.20f, 0, 0.20f, 0.125f, 0.12f, 0.116f, 0.06f, 0.114f, 0.012f, 0.122f, 0.016f, 0.20f, 0.004f, 0.20f, 0, 0);
        // The resting outfit ends here with the stool. A piece that both outfits need belongs
        // above this line, since anything below is built only when awake.
        if (!IsAwake) { finery.Stool(); return; }
        finery.Plumes(Look.Gem, 0.22f, 1);
        finery.Fur(Look.CapeLining);
        finery.Halo(Look.Cape, 0.34f, 14, 0.12f);
        // The cape is built here, not in Clothes, because it belongs to the awake outfit alone.
        // This method gets no cloth argument, so it reaches the cloth through the tailor.
        tailor.Cape(0.14f, 0.34f, tailor.Cloth.Hemmed(256, 256, Look.Cape, Look.Trim, 10, 5, crest: Crest.Leaf, crestColor: Look.Trim), back: 0.24f);
    }
}
