namespace Velto;

/// <summary>Slot that a weapon takes.</summary>
public enum WeaponPosition
{
    ALL,
    ATTACK,
    DEFENSE,
    ACCESSORY,
    BIO,
}
