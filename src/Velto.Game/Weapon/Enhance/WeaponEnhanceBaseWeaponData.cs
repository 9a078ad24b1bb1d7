namespace Velto;

/// <summary>A weapon that can be enhanced.</summary>
public class WeaponEnhanceBaseWeaponData(IUserWeaponData weaponData)
{
    public IUserWeaponData WeaponData { get; set; } = weaponData;
}
