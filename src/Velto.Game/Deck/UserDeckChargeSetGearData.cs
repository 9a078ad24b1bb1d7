/*
 * Gives charge places a gear type of their own; copying and comparing come from the base class,
 * and an empty gear marks a free place.
 */
namespace Velto;

/// <inheritdoc cref="IUserDeckChargeSetGearData"/>
public class UserDeckChargeSetGearData : UserDeckCharacterActiveSkillSetData, IUserDeckChargeSetGearData
{
    public UserDeckChargeSetGearData() { }

    public UserDeckChargeSetGearData(IUserDeckActiveSkillSetData source)
        : base(source) { }

    public UserDeckChargeSetGearData(IUserWeaponData userWeapon, IUserWeaponSkillData skill)
        : base(userWeapon, skill) { }
}
