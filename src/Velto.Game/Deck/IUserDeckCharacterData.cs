namespace Velto;

/// <summary>A character in a deck with weapons and skills; an empty slot has no character id.</summary>
public interface IUserDeckCharacterData : IUserCharacterData
{
    UserDeckCharacterWeaponData? Weapon { get; }
    List<IUserDeckChainSetGearData> ChainSet { get; }
    List<IUserDeckChargeSetGearData> ChargeSet { get; }
    DeckCharacterPositon Position { get; }
    int DeckCharacterTotalPower { get; }
    ParameterData EquippedParam { get; }
    IUserWeaponData? AttackWeapon { get; }
    IUserWeaponData? DefenseWeapon { get; }
    IUserWeaponData? AccessoryWeapon { get; }
    IUserWeaponData? BioWeapon { get; }
    IUserWeaponData[]? AllWeapons { get; }
    List<IUserWeaponData> AllWeaponsIncludesEmpty { get; }
    IUserWeaponSkillData?[]? ChainSetSkill { get; }
    IUserWeaponData?[]? ChainSetWeapon { get; }
    IUserWeaponSkillData?[]? ChargeSetSkill { get; }
    IUserWeaponData?[]? ChargeSetWeapon { get; }
    bool IsWeaponInstalled(IUserWeaponData weapon);
    bool IsWeaponInstalled(string userWeaponId);
    bool IsEquals(ICharacterData? targetCharacter);
    bool IsGroupEquals(ICharacterData? targetCharacter);
    bool IsWeaponPassiveSkillEnabled(IUserWeaponData? weapon);
}
