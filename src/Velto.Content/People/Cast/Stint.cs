/*
 * Supplies a tall, slim figure in a long coat with a high collar and a hat. The weapon and the set
 * of garments in Clothes are the same in both states; IsAwake only widens the coat there. Finery
 * puts on the hat, a hanging rod and a capelet first, then returns unless awake, and wings and a
 * plume follow. Anything that both states need must therefore stand before that return.
 */
namespace Velto.Content;

using static Poses;
using Face = CharacterDefine.Face;

/// <summary>A very nice coat, collar up, down to the ankles.</summary>
sealed class Stint : Person
{
    public override string? Weapon => "prop_lance_006_ssr_da";
    protected override Look Daily { get; } = new()
    {
        Woman = false, Scale = 1.12f, Bulk = 0.94f, Head = 1.0f, Skin = 0xA06C4C, Hair = 0x23202E, HairTip = 0x3A3450, HairShine = 0x8A80B8, Main = 0x3A3058, Second = 0xC9B8F0, Third = 0x16122A, Trim = 0xC9B8F0, Legs = 0x1C1830, Boots = 0x16122A, Gloves = 0xE8E0FF,
        Gem = 0xD07BFF, Belt = 0x3A2E58, Metal = 0x9A90C0, Cape = 0x2B2440, CapeLining = 0x6A45B0, Eye = 0x9A6AE0, EyeDark = 0x3A1E6A, EyeLight = 0xE8CCFF, Lash = 0x140E1E, Brow = 0x1A1626, BrowTurn = -4, Lid = 16, EyeSize = 0.90f, FringeShade = 0, Blush = 0,
        EyeTilt = -4, Lips = "M-20,2 Q0,-1 20,2",
    };
    /// <summary>
    /// Second and Trim part company here: in Daily both are 0xC9B8F0, so cuffs and hems match,
    /// while here the cuffs turn violet and the hems gold.
    /// </summary>
    protected override Look Festive => Daily with { Main = 0xF2EEFA, Third = 0x51309A, Trim = 0xF2C562, Second = 0x51309A, Cape = 0x2B2440 };

    /// <summary>
    /// Both poses set both arms, so what is left of Levelled and Staff is the rest of the body.
    /// </summary>
    public override (Pose, Face) Sitting => IsAwake ? (WeaponMotions.Levelled.Body(2, -20).RightArm(V(-7, -6, 0), V(-6, 1, 8), V(-5, 8, 3)).LeftArm(V(8, -3, 3), V(8, 1, 5)).Blown(24, 14, -8), Face.NORMAL)
        : (Staff.Body(-3, 0).LeftArm(V(3, -8, 4), V(-6, 6, 4)).RightArm(V(-6, -8, 0), V(-8, -5, 4), V(-3, 10, 0)), Face.NORMAL);

    protected override void Hair(Hair hair, Head head, Tailor tailor)
    {
        hair.Cap(32, 2, -34);
        head.Ears();
        hair.Row(4, -52, 24, 0.034f, 1.0f, 1.06f, 104, 4);
        hair.FringePair(30, 66, 12, 0.03f, 1.02f, 1.05f);
        // One lock on one side only. Its four points fall from 42 to 2 while the third value
        // swells from 1.08 to 1.18 and returns to 1.10, which bows the lock outward. The type
        // needs its namespace because the method Hair hides its name here.
        hair.Lock([Content.Hair.On(-8, 42, 1.08f), Content.Hair.On(-20, 34, 1.18f), Content.Hair.On(-30, 18, 1.17f), Content.Hair.On(-28, 2, 1.10f)], new(0.014f, 0.009f, 7, 0.6f, 0.3f));
    }

    protected override void Clothes(Tailor tailor, Cloth cloth, Figure figure)
    {
        tailor.Shirt(cloth.Coat(Look.Main, Look.Third, 0.046f));
        tailor.Collar(Look.Main, 0.105f, 0.14f, 0.046f);
        // The hem at 0.16 makes this the long coat; Rolf's ends at 0.60. IsAwake changes only the
        // flare, 0.2 against 0.12, so the length stays.
        tailor.Skirt(0.84f, 0.16f, cloth.Hemmed(512, 256, Look.Main, Look.Trim, 8, 7, crest: Crest.Moon, crestColor: Look.Trim, crestSize: 0.7f, crestAt: 0.62f), Look.CapeLining, Look.Trim, open: 0.46f, flare: IsAwake ? 0.2f : 0.12f, off: 0.010f, pointed: 0.02f, along: 10);
        tailor.Belt();
        foreach (var side in Sides)
        {
            tailor.Sleeve(side, cloth.Of(64, 128, Look.Main));
            tailor.Cuff(side, 1.55f, 1.88f, 0.036f, 0.042f, cloth.Plain(Look.Second));
            tailor.Hand(side, Look.Gloves);
            tailor.Stocking(side, cloth.Of(64, 128, Look.Legs));
            tailor.Boot(side, 1.20f, cloth.Of(96, 128, Look.Boots), Look.Boots, Look.Third);
        }
        // The place is asked of figure.Torso instead of being written as coordinates, so it moves
        // if the torso's shape does.
        tailor.Gem(figure.Torso(1.06f, 0.4f, 0.012f), new(0.3f, 0.3f, 1), 0.011f);
    }

    protected override void Finery(Finery finery, Tailor tailor, Figure figure)
    {
        finery.Hat(IsAwake ? Look.Main : Look.Third, Look.CapeLining, 0.10f, 4, 0.135f, 0, 0.12f, 0.085f, 0.075f, 0.132f, 0.04f, 0.142f, 0.008f, 0.144f, 0.016f, 0.195f, 0.002f, 0.195f, 0, 0);
        // The three points sink from 1.11 to 0.94 while z grows from 0.056 to 0.10, so the rod
        // hangs down and forward. The last of the four sizes, 0.001, nearly closes its end.
        finery.Rod(Look.Gem, figure.WithTorso, [0.012f, 0.008f, 0.018f, 0.001f], 0.3f, new(0, 1.11f, 0.056f), new(0, 1.04f, 0.096f), new(0, 0.94f, 0.10f));
        tailor.Capelet(tailor.Cloth.Hemmed(256, 64, Look.Main, Look.Trim, 5, 6, open: false), Look.CapeLining);
        if (!IsAwake) return;
        finery.Wings(Look.Cape, Look.CapeLining, 0.62f, 0.12f);
        // Passes the single value 1 where other figures pass Sides, so the plume is asked for on
        // one side only.
        finery.Plumes(Look.Gem, 0.2f, 1);
    }
}
