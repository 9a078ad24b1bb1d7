/*
 * Re-dresses Aria by replacing her palettes, weapon, clothes and finery, while hair and seated
 * poses are inherited unchanged. Neither Clothes nor Finery calls its base version, so a piece
 * added in Aria does not appear here.
 */
namespace Velto.Content;

/// <summary>Aria after soup: hair down, a long cardigan, and a scarf of somebody's orange wool.</summary>
sealed class AriaOffDuty : Aria
{
    /// <summary>
    /// The base. prefix is essential, as plain Daily would call this property again without end.
    /// Gloves take the skin colour, so the hands look bare.
    /// </summary>
    protected override Look Daily => base.Daily with
    {
        Main = 0xF1E4CC, Second = 0x6FA88C, Third = 0xB89A78, Legs = 0x47604F, Boots = 0x7A4E31, Gloves = base.Daily.Skin, Belt = 0xA8744A, Gem = 0x5FE39B, Cape = 0xFF7A3C, CapeLining = 0xFFC07A, Trim = 0xC8A070,
    };
    protected override Look Festive => Daily with { Main = 0x6FA88C, Second = 0xFBF7EA, Trim = 0xF2C562 };

    public override string? Weapon => "prop_sword_005_sr_wi";

    protected override void Clothes(Tailor tailor, Cloth cloth, Figure figure)
    {
        tailor.Shirt(cloth.Coat(Look.Main, Look.Second, 0.055f));
        tailor.Skirt(0.82f, 0.52f, cloth.Of(256, 64, Look.Second, 12), Look.Second, Look.Second, flare: 0.06f, folds: 10, depth: 0.009f, off: 0.004f, around: 52, along: 4);
        tailor.Skirt(0.835f, 0.40f, cloth.Hemmed(512, 192, Look.Main, Look.Third, 14, 9), Look.Third, Look.Third, open: 0.62f, flare: 0.095f, off: 0.014f, flatBehind: 0.5f);
        tailor.Belt();
        // No cape is built in this outfit, so the two cape colours dye the scarf instead.
        tailor.Scarf(Look.Cape, Look.CapeLining, 0.46f, 1, 2, 1.3f);
        foreach (var side in Sides)
        {
            tailor.Sleeve(side, cloth.Of(64, 128, Look.Main, 6));
            tailor.Cuff(side, 1.62f, 1.92f, 0.040f, 0.044f, cloth.Plain(Look.Third), Look.Third);
            tailor.Hand(side, Look.Gloves);
            tailor.Stocking(side, cloth.Plain(Look.Legs));
            tailor.Boot(side, 1.20f, cloth.Of(96, 128, Look.Boots, 0, cloth.Laces(96, 4, 16)), Look.Boots, 0x4A3020);
            tailor.BootCuff(side, 1.14f, 1.28f, 0.056f, 0.052f, cloth.Plain(Look.Main), Look.Main);
        }
    }

    protected override void Finery(Finery finery, Tailor tailor, Figure figure)
    {
        // Resting, there is no finery at all, not even the base outfit's tiara.
        if (!IsAwake) return;
        finery.Plumes(0xFFFFFF, 0.15f, Sides);
        // A fixed colour is used here because CapeLining now holds the scarf's orange.
        finery.Wings(0xBFF0D8, Look.Gem, 0.6f, 0.2f);
        finery.Ribbon(Look.Gem, figure.WithTorso, new(0, 1.05f, 0.085f), 0.04f);
    }
}
