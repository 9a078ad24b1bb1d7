namespace Velto.Content;

/// <summary>A very nice coat, collar up, down to the ankles.</summary>
sealed class Stint : Person
{
    public override string? Weapon => "prop_lance_001_ssr_da";
    public override Look Look { get; } = new()
    {
        Woman = false, Scale = 1.08f, Bulk = 0.94f, Head = 1.06f, Skin = 0x7A4E38, Hair = 0x23202E, HairTip = 0x3A3450, HairShine = 0x8A80B8, Main = 0x2B2440, Second = 0xC9B8F0, Third = 0x16122A, Trim = 0xC9B8F0, Legs = 0x1C1830, Boots = 0x16122A, Gloves = 0xE8E0FF,
        Gem = 0xD07BFF, Belt = 0x3A2E58, Metal = 0x9A90C0, Cape = 0x2B2440, CapeLining = 0x6A45B0, Eye = 0x9A6AE0, EyeDark = 0x3A1E6A, EyeLight = 0xE8CCFF, Lash = 0x140E1E, Brow = 0x1A1626, BrowTurn = -4, Lid = 10, EyeSize = 0.90f, FringeShade = 0, Blush = 0,
    };

    protected override void Hair(Hair hair, Head head, Tailor tailor)
    {
        hair.Cap(32, 2, -34);
        head.Ears();
        hair.Row(4, -52, 24, 0.034f, 1.0f, 1.06f, 104, 4);
        hair.SweptBack();
        hair.Lock([Content.Hair.On(-8, 42, 1.08f), Content.Hair.On(-20, 34, 1.18f), Content.Hair.On(-30, 18, 1.17f), Content.Hair.On(-28, 2, 1.10f)], new(0.014f, 0.009f, 7, 0.6f, 0.3f));
    }

    protected override void Clothes(Tailor tailor, Cloth cloth, Figure figure)
    {
        tailor.Shirt(cloth.Coat(Look.Main, Look.Third, 0.046f));
        tailor.Collar(Look.Main, 0.105f, 0.14f, 0.046f);
        tailor.Skirt(0.84f, 0.16f, cloth.Hemmed(512, 256, Look.Main, Look.Trim, 8, 7, crest: Crest.Moon, crestColor: Look.Trim, crestSize: 0.7f, crestAt: 0.62f), Look.CapeLining, Look.Trim, open: 0.46f, flare: 0.105f, off: 0.010f, pointed: 0.02f, along: 10);
        tailor.Belt();
        foreach (var side in Sides)
        {
            tailor.Sleeve(side, cloth.Of(64, 128, Look.Main));
            tailor.Cuff(side, 1.55f, 1.88f, 0.036f, 0.042f, cloth.Plain(Look.Second));
            tailor.Hand(side, Look.Gloves);
            tailor.Stocking(side, cloth.Of(64, 128, Look.Legs));
            tailor.Boot(side, 1.20f, cloth.Of(96, 128, Look.Boots), Look.Boots, Look.Third);
        }
        tailor.Gem(figure.Torso(1.06f, 0.4f, 0.012f), new(0.3f, 0.3f, 1), 0.011f);
    }
}
