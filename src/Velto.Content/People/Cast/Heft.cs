namespace Velto.Content;

/// <summary>The forewoman: one huge shoulder plate, a coil of chain, a braid like a rope.</summary>
sealed class Heft : Garrik
{
    public override string? Weapon => "prop_axe_001_ssr_ea";
    public override Look Look { get; } = new()
    {
        Woman = true, Scale = 1.28f, Bulk = 1.28f, Head = 1.02f, Skin = 0x9A6A4C, Hair = 0x6A3B2A, HairTip = 0x4A261A, HairShine = 0xC88A5A, Main = 0x8A5A34, Second = 0xE8C89A, Third = 0x3A2E2A, Trim = 0xD09A48, Legs = 0x4A3A30, Boots = 0x7A6450, Gloves = 0x5A4030,
        Gem = 0xFFB03A, Belt = 0x4A2E1E, Metal = 0xB8A890, Cape = 0x8A5A34, CapeLining = 0x5A3A22, Eye = 0xD0903A, EyeDark = 0x5A3414, EyeLight = 0xFFE0A0, Lash = 0x24140E, Brow = 0x4A261A, BrowTurn = 3, BrowWeight = 1.3f, Lid = 5, EyeSize = 0.92f, Blush = 0.4f, Age = 0.5f,
    };

    protected override void Hair(Hair hair, Head head, Tailor tailor)
    {
        hair.Cap(34, 4, -36);
        head.Ears();
        hair.SweptBack();
        hair.Row(10, -46, 26, 0.036f, 1.0f, 1.05f, 100, 4);
        hair.FringePair(26, 62, 4, 0.026f, 1.03f, 1.09f);
        foreach (var side in Sides) hair.Side(side, 76, 0.02f, 0.022f, 0.012f, 0.010f, 0.014f, 1.05f);
        hair.Tail([Content.Hair.On(180, -6, 0.92f), new(0, 0.09f, -0.185f), new(0.01f, -0.06f, -0.20f), new(-0.01f, -0.24f, -0.205f), new(0.01f, -0.42f, -0.20f), new(0, -0.56f, -0.185f)], hair.WithBack, 0.042f);
    }

    protected override void Clothes(Tailor tailor, Cloth cloth, Figure figure)
    {
        Armour(tailor, cloth);
        tailor.Pauldron(1, 0.135f, tailor.Rimmed(), 3, 1.42f, 0.35f, 0.20f);
        tailor.Pauldron(-1, 0.070f, cloth.Plain(Look.Metal), 1);
        tailor.Chain();
    }
}
