/*
 * Fills the table that the base class reads with a scale, a position and, where needed, a rotation
 * for each weapon category listed. The constructor writes the rows once; GetSize, GetPosition and
 * GetRotation then look them up by the weapon's category. A category without a row gets the base's
 * default of scale 1, no offset and no turn.
 */
using static Velto.WeaponCategory;

namespace Velto;

/// <summary>Weapons as they are shown in details and draws: aslant, from corner to corner.</summary>
public class WeaponLayoutAdjuster : WeaponLayoutAdjusterBase
{
    public WeaponLayoutAdjuster()
    {
        var rows = _sizeInfoDictionary;
        rows[WAND] = new(1.252015f, new(0.2f, -0.2f, 0));
        rows[SLING] = new(2.346081f, new(-0.48f, -0.3f, 0), new(3.174784f, 332.9046f, 337.3038f));
        rows[BOW] = new(1.218013f, new(0.12f, 0.17f, 0), new(0, 0, 15.375f));
        rows[GLOVE] = new(3.282137f, new(0.05f, -0.15f, 0), new(357.9433f, 19.77478f, 359.1649f));
        rows[AXE] = new(1.150009f, new(0.3f, -0.3f, 0));
        rows[LANCE] = new(0.6919814f, new(0.27f, -0.27f, 0));
        rows[SWORD] = new(1.116007f, new(0.4f, -0.4f, 0), new(0, 0, 1.5f));
        rows[MANT] = new(1.306019f, new(-0.09f, -0.02f, 0), new(358.5f, 150, 0));
        rows[COAT] = new(1.398024f, new(0, -0.04f, 0), new(0, 18.75f, 0));
        rows[SHIELD] = new(2.744105f, new(0.03f, 0.038f, 0), new(351, 29, 0.6999997f));
        rows[BOOTS] = new(4.482212f, new(0.05f, -0.4f, 0), new(358.125f, 39, 0));
        rows[HOOD] = new(1.118006f, new(0, 0.02f, 0), new(0, 28.5f, 0));
        rows[EARRING] = new(1.248015f, new(0, 0.04f, 0), new(350.5839f, 1.326299f, 34.73323f));
        rows[MASK] = new(1.694042f, new(0.02f, 0, 0), new(9.6f, 12, -1.0823f));
        rows[NECKLACE] = new(1.40008f, new(0, 0.02f, 0), new(343, 14, 12));
        rows[RING] = new(1.246015f, new(-0.03f, -0.1f, 0), new(304.9986f, 357.9245f, 332.8955f));
        // This is the one row here with SSR values. Pick gives an SSR weapon of this kind scale
        // 1.8, height -0.36 and 345 degrees about y; other rarities get 0.9, -0.8 and no turn.
        rows[BIO] = new(0.9f, new(0, -0.8f, 0), ssrScale: 1.8f, ssrPosition: new(0, -0.36f, 0), ssrRotation: new(0, 345, 0));
    }
}
