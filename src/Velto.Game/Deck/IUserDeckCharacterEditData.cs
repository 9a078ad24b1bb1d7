namespace Velto;

/// <summary>A deck's character that is being changed. What isn't allowed changes nothing.</summary>
public interface IUserDeckCharacterEditData : IUserDeckCharacterData
{
    void InstallChainSetGear(IUserWeaponData? userWeapon, IUserWeaponSkillData userWeaponSkill, int index);
    void UninstallChainSetGear(int index);
    void UninstallChainSetGear(IUserWeaponData userWeapon, IUserWeaponSkillData userWeaponSkill);
    void SwapChainSetGear(int baseIndex, int targetIndex);
    void InstallChargeSetGear(IUserWeaponData? userWeapon, IUserWeaponSkillData userWeaponSkill, int index);
    void UninstallChargeSetGear(int index);
    void UninstallChargeSetGear(IUserWeaponData userWeapon, IUserWeaponSkillData userWeaponSkill);
    void SwapChargeSetGear(int baseIndex, int targetIndex);
    void InstallWeapon(IUserWeaponData installWeapon);
    void UninstallWeapon(IUserWeaponData uninstallWeapon);
}
