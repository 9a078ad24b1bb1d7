namespace Velto;

/// <summary>Kind of a weapon, armour or accessory; the thousands digit is its position.</summary>
public enum WeaponCategory
{
    NONE = -1,
    WAND,
    SLING,
    BOW,
    GLOVE,
    AXE,
    LANCE,
    SWORD,
    MANT = 1000,
    COAT,
    SHIELD,
    BOOTS,
    HOOD,
    EARRING = 2000,
    MASK,
    NECKLACE,
    RING,
    BIO = 3000,
}
