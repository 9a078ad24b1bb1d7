/*
 * Replaces positions and rotations in the table that the parent constructor has already filled,
 * and leaves the scales alone. C# runs the parent constructor first, so there is a row for Place
 * to copy. BOOTS, MASK, NECKLACE and RING aren't placed here and keep the parent's layout.
 */
using static Velto.WeaponCategory;

namespace Velto;

/// <summary>Weapons that are given up for another stand upright around it, as large as anywhere else.</summary>
public class WeaponLayoutAdjusterEnhance : WeaponLayoutAdjuster
{
    public WeaponLayoutAdjusterEnhance()
    {
        Place(WAND, new(0.2f, -0.2f, 0), new(0, 0, 315));
        Place(SLING, new(0.1f, -0.5f, 0), new(0, 0, 45));
        Place(BOW, default, new(0, 0, 323));
        Place(GLOVE, new(0, 0, 0.2f), _sizeInfoDictionary[GLOVE].rotation);
        Place(AXE, new(0, -0.24f, 0), new(0, 0, 315));
        Place(LANCE, new(0, -0.4f, 0), new(0, 0, 315));
        Place(SWORD, new(0, -0.5f, 0), new(0, 0, 315));
        Place(MANT, default, default);
        Place(COAT, new(0, -0.04f, 0), default);
        Place(SHIELD, default, new(12, 0, 0));
        Place(HOOD, new(0, 0.02f, 0), default);
        Place(EARRING, new(0, 0.04f, 0), default);
        Place(BIO, new(0, -0.8f, 0), new(0, -0.36f, 0));
    }

    /// <summary>
    /// Copies the row, so its SSR values also survive, and Pick still prefers them for SSR weapons.
    /// A category without a row throws here.
    /// </summary>
    void Place(WeaponCategory category, Vector3 position, Vector3 rotation) =>
        _sizeInfoDictionary[category] = _sizeInfoDictionary[category] with { position = position, rotation = rotation };
}
