namespace Velto;

/// <summary>A deck that is being changed. What isn't allowed changes nothing.</summary>
public interface IUserDeckEditData : IUserDeckData
{
    void ChangeLeaderCharacterId(string characterId);
    void SwapCharacterPosition(int firstSlot, int secondSlot);
    void InstallChainSetGear(int slot, IUserWeaponData? userWeapon, IUserWeaponSkillData userWeaponSkill, int index);
    void UninstallChainSetGear(int slot, int index);
    void UninstallChainSetGear(int slot, IUserWeaponData userWeapon, IUserWeaponSkillData userWeaponSkill);
    void SwapChainSetGear(int slot, int baseIndex, int targetIndex);
    void InstallChargeSetGear(int slot, IUserWeaponData? userWeapon, IUserWeaponSkillData userWeaponSkill, int index);
    void UninstallChargeSetGear(int slot, int index);
    void UninstallChargeSetGear(int slot, IUserWeaponData userWeapon, IUserWeaponSkillData userWeaponSkill);
    void SwapChargeSetGear(int slot, int baseIndex, int targetIndex);
    void InstallWeapon(int slot, IUserWeaponData installWeapon);
    void UninstallWeapon(int slot, IUserWeaponData uninstallWeapon);
    void InstallCharacter(int slot, IUserCharacterData installcharacter);
    void UninstallCharacter(int slot, bool enableEquipRemove);
    void UpdateTargetSlotCharacter(int slot, IUserDeckCharacterData? deckCharacter);
}
