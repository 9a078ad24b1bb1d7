/*
 * Pairs a skill with the weapon it comes from, plus the cut in its cost or cooldown that the
 * owning character gets. UserDeckCharacterData fills in that cut when it installs the gear, so a
 * newly paired gear holds 0 until then.
 */
namespace Velto;

/// <inheritdoc cref="IUserDeckActiveSkillSetData"/>
public class UserDeckCharacterActiveSkillSetData : IUserDeckActiveSkillSetData
{
    public IUserWeaponData? UserWeapon { get; set; }
    public IUserWeaponSkillData? Skill { get; set; }
    public int SpecialtySkillCutValue { get; set; }

    public UserDeckCharacterActiveSkillSetData() { }

    public UserDeckCharacterActiveSkillSetData(IUserDeckActiveSkillSetData? source)
    {
        if (source is null)
            return;
        // Builds new weapon and skill objects, whereas the two-argument constructor keeps the very
        // objects it is given.
        UserWeapon = source.UserWeapon is null ? null : new UserWeaponData(source.UserWeapon);
        Skill = source.Skill is null ? null : new UserWeaponSkillData(source.Skill);
        SpecialtySkillCutValue = source.SpecialtySkillCutValue;
    }

    public UserDeckCharacterActiveSkillSetData(IUserWeaponData userWeapon, IUserWeaponSkillData skill)
    {
        UserWeapon = userWeapon;
        Skill = skill;
    }

    /// <summary>A gear without a weapon, such as a default one, equals nothing.</summary>
    public bool IsEquals(IUserWeaponData? targetWeapon, IUserWeaponSkillData? targetSkill) =>
        targetWeapon is not null
        && targetSkill is not null
        && UserWeapon is not null
        && Skill is not null
        && Skill.SkillId == targetSkill.SkillId
        && Skill.FromType == targetSkill.FromType
        && UserWeapon.UserWeaponId == targetWeapon.UserWeaponId;

    /// <summary>
    /// The cut is not compared, so gears of two different characters can still match.
    /// </summary>
    public bool IsEquals(IUserDeckActiveSkillSetData? data) => data is not null && IsEquals(data.UserWeapon, data.Skill);
}
