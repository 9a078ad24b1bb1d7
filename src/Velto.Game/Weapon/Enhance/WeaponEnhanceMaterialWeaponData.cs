namespace Velto;

/// <summary>A weapon that another one can take in, and whether that can raise a skill.</summary>
public class WeaponEnhanceMaterialWeaponData(IUserWeaponData weaponData, bool isSkillUPEnabled)
{
    public IUserWeaponData WeaponData { get; set; } = weaponData;
    public bool IsSkillUPEnabled { get; set; } = isSkillUPEnabled;
}
