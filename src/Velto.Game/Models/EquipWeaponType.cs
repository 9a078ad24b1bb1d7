namespace Velto;

/// <summary>Which of its weapons a character holds.</summary>
public enum EquipWeaponType
{
    MAIN,
    SPECIAL,
}
