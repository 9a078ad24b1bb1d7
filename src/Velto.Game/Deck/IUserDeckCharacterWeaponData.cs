namespace Velto;

/// <summary>The four weapon slots of a character.</summary>
public interface IUserDeckCharacterWeaponData
{
    IUserWeaponData? Attack { get; }
    IUserWeaponData? Defense { get; }
    IUserWeaponData? Accessory { get; }
    IUserWeaponData? Bio { get; }
}
