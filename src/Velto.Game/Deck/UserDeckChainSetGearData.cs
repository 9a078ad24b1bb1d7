/*
 * Gives chain places a gear type of their own; the base class does the copying and comparing, and
 * the weapon may be null.
 */
namespace Velto;

/// <inheritdoc cref="IUserDeckChainSetGearData"/>
public class UserDeckChainSetGearData : UserDeckCharacterActiveSkillSetData, IUserDeckChainSetGearData
{
    public UserDeckChainSetGearData() { }

    public UserDeckChainSetGearData(IUserDeckActiveSkillSetData source)
        : base(source) { }

    public UserDeckChainSetGearData(IUserWeaponData? userWeapon, IUserWeaponSkillData skill)
        : base(userWeapon!, skill) { }
}
