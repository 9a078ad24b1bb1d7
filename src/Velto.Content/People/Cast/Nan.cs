/*
 * Supplies an elderly figure in a headscarf, coat, skirt and cape. Only the look, the hair and the
 * clothes are overridden, so weapon, sitting pose and finery stay as Person defines them. Nothing
 * here reads IsAwake, so these methods ask for the same parts in both states.
 */
namespace Velto.Content;

/// <summary>The ferrywoman: waves like somebody else's, under a headscarf and oilskins.</summary>
sealed class Nan : Person
{
    /// <summary>
    /// Age is 1 here, against 0.7 for Quillon and 0.25 for Wissa in Townsfolk; members left out
    /// keep the defaults of Look.
    /// </summary>
    protected override Look Daily { get; } = new()
    {
        Skin = 0xF2CDB4, Hair = 0xA9B4C6, HairTip = 0x8A97AE, Main = 0x4A6A7A, Second = 0xF0EAD8, Third = 0x2A3E4A, Legs = 0x4A4A4A, Boots = 0x6A5238, Gloves = 0xF2CDB4, Trim = 0xE8D48A, Cape = 0xE0B23C, CapeLining = 0xB8862A, Eye = 0x4F9AC8, EyeDark = 0x234A70, EyeLight = 0xC4ECFF,
        Lash = 0x3A3A48, Brow = 0xA9B4C6, BrowTurn = -8, Lid = 12, EyeSize = 0.76f, EyeTilt = -8, Age = 1, Jaw = 0.24f, FringeShade = 0, Lips = "M-25,-4 Q0,10 25,-4",
        Scale = 0.96f, Head = 1.08f, Bulk = 1.18f, Belly = 0.022f,
    };

    protected override void Hair(Hair hair, Head head, Tailor tailor)
    {
        hair.Cap(28, 0, -38);
        hair.Mane(11, 94, -0.36f, -0.26f, 0.040f, 0.024f);
        // Two locks per side, the second further round (90 against 74) and lower (-0.16 against
        // -0.12).
        foreach (var side in Sides) { hair.Side(side, 74, -0.12f, 0.030f, 0.015f, 0.020f, 0.030f, 1.06f); hair.Side(side, 90, -0.16f, 0.034f, 0.016f, 0.035f, 0.012f, 1.05f); }
        hair.FringePair(20, 58, 2, 0.024f, 1.03f, 1.06f);
        hair.FringePair(12, 36, 8, 0.025f, 1.04f, 1.08f);
        // The scarf has its own two colours, so a change to Look does not reach it.
        tailor.Headscarf(0xD0564A, 0xFFF3E0);
    }

    protected override void Clothes(Tailor tailor, Cloth cloth, Figure figure)
    {
        tailor.Shirt(cloth.Coat(Look.Main, Look.Second, 0.050f));
        tailor.Collar(Look.Second, 0.040f);
        // The skirt reaches down to 0.38, and the cape below it to 0.22, so the cape hangs lower
        // than the hem.
        tailor.Skirt(0.84f, 0.38f, cloth.Hemmed(512, 192, Look.Main, Look.Trim, 7, 10, open: false), Look.Third, Look.Trim, flare: 0.095f, folds: 10, off: 0.006f);
        tailor.Belt();
        tailor.Cape(0.46f, 0.22f, cloth.Hemmed(384, 256, Look.Cape, Look.CapeLining, 9, 5), back: 0.19f);
        foreach (var side in Sides)
        {
            tailor.Sleeve(side, cloth.Of(64, 128, Look.Second));
            tailor.Hand(side, Look.Gloves);
            tailor.Stocking(side, cloth.Of(64, 128, Look.Legs));
            tailor.Boot(side, 1.15f, cloth.Of(96, 128, Look.Boots), Look.Boots, Look.Third, 1.08f);
        }
    }
}
