namespace Velto.Content;

/// <summary>Shawl, apron, and oven gloves the size of cushions.</summary>
sealed class Hepsa : Person
{
    public override string? Weapon => "prop_glove_001_ssr_fi";
    public override Look Look { get; } = new()
    {
        Scale = 0.93f, Bulk = 1.22f, Skin = 0xC98E66, Hair = 0xF1EDEA, HairTip = 0xD8CFCC, Main = 0x9C3B2E, Second = 0xFFF3E0, Third = 0x5A241E, Legs = 0x6A4A40, Boots = 0x7A4A34, Gloves = 0xC98E66, Trim = 0xF2C98A, Gem = 0xFF7A3C, Belt = 0x6B3A2A,
        Cape = 0xE0764A, CapeLining = 0xFFD9A8, Eye = 0x9A6A3A, EyeDark = 0x4A2A18, EyeLight = 0xF2D2A0, Lash = 0x4A342C, Brow = 0xC8BCB6, BrowTurn = 4, Lid = 6, EyeSize = 0.90f, Blush = 1.2f, Age = 1,
    };

    protected override void Hair(Hair hair, Head head, Tailor tailor)
    {
        Vela.Bob(hair, 0.010f);
        hair.Tail([new(0, 0.27f, -0.08f), new(0, 0.33f, -0.13f), new(0.03f, 0.31f, -0.19f), new(-0.02f, 0.25f, -0.18f)], null);
    }

    protected override void Clothes(Tailor tailor, Cloth cloth, Figure figure)
    {
        tailor.Shirt(cloth.Coat(Look.Main, Look.Second, 0.050f));
        tailor.Collar(Look.Second, 0.040f);
        tailor.Skirt(0.84f, 0.34f, cloth.Hemmed(512, 192, Look.Main, Look.Trim, 8, 12, open: false), Look.Third, Look.Trim, flare: 0.125f, folds: 12, depth: 0.012f, off: 0.006f, around: 52);
        tailor.Belt();
        tailor.Apron(cloth.Hemmed(128, 192, Look.Second, Look.Cape, 8, 2, crest: Crest.Flame, crestColor: Look.Gem, crestSize: 0.55f, crestAt: 0.5f), 0.40f, 0.17f);
        tailor.Capelet(cloth.Hemmed(256, 64, Look.Cape, Look.CapeLining, 8, 10, open: false), Look.Main);
        tailor.Gem(new(0, 1.085f, 0.070f), new(0, 0.3f, 1), 0.016f);
        foreach (var side in Sides)
        {
            tailor.Sleeve(side, cloth.Of(64, 128, Look.Second));
            tailor.Cuff(side, 1.02f, 1.22f, 0.043f, 0.043f, cloth.Plain(Look.Main));
            tailor.Hand(side, Look.Gloves);
            tailor.Mitten(side, Look.Cape, Look.CapeLining);
            tailor.Stocking(side, cloth.Plain(Look.Legs));
            tailor.Boot(side, 1.45f, cloth.Of(96, 128, Look.Boots), Look.Boots, Look.Third, 1.05f);
        }
    }
}
