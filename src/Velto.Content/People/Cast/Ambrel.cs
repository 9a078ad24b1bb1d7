namespace Velto.Content;

/// <summary>Second in line, in a green coat, behind his beard.</summary>
sealed class Ambrel : Person
{
    public override string? Weapon => "prop_wand_001_ssr_wi";
    public override Look Look { get; } = new()
    {
        Woman = false, Scale = 1.04f, Bulk = 0.88f, Head = 1.08f, Skin = 0xF3D3BC, Hair = 0xE9E6DD, HairTip = 0xCFCBBF, Main = 0x4F8F74, Second = 0xF3EFDC, Third = 0x2A5544, Legs = 0x4A4438, Boots = 0x5A4534, Gloves = 0xF3EFDC, Gem = 0x5FE39B, Belt = 0x6B4630,
        Cape = 0x6FB08A, CapeLining = 0xBFE0C4, Eye = 0x5A9A7A, EyeDark = 0x2A5240, EyeLight = 0xD0F0D8, Lash = 0x5A5448, Brow = 0xD8D4C8, BrowTurn = -6, BrowWeight = 2.2f, Lid = 10, EyeSize = 0.84f, FringeShade = 0, Blush = 0.5f, Age = 1,
    };

    protected override void Hair(Hair hair, Head head, Tailor tailor)
    {
        hair.Cap(35, 2, -34);
        head.Ears();
        hair.Row(6, -56, 24, 0.036f, 1.0f, 1.10f, 104, 6);
        hair.SweptBack();
        head.Beard(0.36f);
    }

    protected override void Clothes(Tailor tailor, Cloth cloth, Figure figure)
    {
        tailor.Shirt(cloth.Coat(Look.Main, Look.Second, 0.046f));
        tailor.Collar(Look.Second, 0.055f);
        tailor.Skirt(0.84f, 0.36f, cloth.Hemmed(512, 192, Look.Main, Look.Trim, 10, 7, crest: Crest.Leaf, crestColor: Look.Trim, crestSize: 0.6f, crestAt: 0.6f), Look.Cape, Look.Trim, open: 0.42f, flare: 0.085f, off: 0.010f, pointed: 0.02f);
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
}
