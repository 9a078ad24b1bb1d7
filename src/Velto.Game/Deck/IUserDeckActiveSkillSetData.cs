namespace Velto;

/// <summary>A gear of a chain or charge set: a skill and the weapon that brings it.</summary>
public interface IUserDeckActiveSkillSetData
{
    IUserWeaponData? UserWeapon { get; }
    IUserWeaponSkillData? Skill { get; }
    int SpecialtySkillCutValue { get; }
    bool IsEquals(IUserWeaponData? userWeapon, IUserWeaponSkillData? skill);
    bool IsEquals(IUserDeckActiveSkillSetData? data);
}
