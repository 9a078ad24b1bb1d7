/*
 * Makes skill records from the master data and picks the skill for a place in a deck.
 * GetChainSetSkillFromWeapon and GetChargeSetSkillFromWeapon search a weapon's lists through Find;
 * the first falls back to a common attack, the second gives null. The Calculate methods split a
 * cost or a cooldown into what a specialty saves and what remains.
 */
using static Velto.GameState;

namespace Velto;

/// <summary>Makes the skills that characters and weapons carry, and fills empty places of a deck with the common attacks.</summary>
public class UserSkillDataManager : AbsDataManager
{
    /// <summary>
    /// Gives null for a missing skill, where the weapon's counterpart gives an empty record.
    /// </summary>
    public UserCharacterSkillData? GetUserCharacterSkillData(string? skillId) =>
        skillId is not null && Utility.GetSkillDataFromMaster(skillId) is { } skill ? new(skill) : null;

    /// <summary>A skill that doesn't exist gives an empty record, which no list of skills takes in.</summary>
    public UserWeaponSkillData GetUserWeaponSkillData(string? skillId, int level, IWeaponData? weapon)
    {
        if (skillId is null || Utility.GetSkillDataFromMaster(skillId, level) is not { } skill)
        {
            Log.Error("skill is null!!!!!!!!!!!!!!!!!!!!!!!!!!!!!!!!!!!!!!!!!!!!!!");
            return new();
        }
        // Chain and charge skills share one configured limit, while that of a passive skill
        // follows the weapon's rarity. A passive skill without a weapon falls through to 1, like
        // the other types.
        return new(skill)
        {
            Level = level,
            MaxLevel = skill.SkillType switch
            {
                SkillType.CHAIN or SkillType.CHARGE => VeltoConfig.WEAPON_ACTIVE_SKILL_MAX_LEVEL,
                SkillType.PASSIVE when weapon is not null => Works.WeaponDataManager.GetWeaponPassiveSkillMaxLevel(weapon.Rarity),
                _ => 1,
            },
        };
    }

    /// <summary>There is always one: without a fitting skill it is the common attack of the character's weapon.</summary>
    public IUserWeaponSkillData GetChainSetSkillFromWeapon(
        string? skillId,
        IUserWeaponData? weapon,
        IUserWeaponData? attackWeapon,
        SkillFromType fromType
    )
    {
        // Without either weapon there is no category to go by, so this is the physical attack even
        // when skillId names the magic one.
        if (weapon is null && attackWeapon is null)
            return GetDefaultPhysicalSkill();
        if (Find(weapon?.ChainSkillList, skillId, fromType) is { } found)
            return found;
        // A common attack can be chosen by its id only where no weapon is set. With a weapon, an
        // id that isn't in its list goes on to the category of attackWeapon.
        var defaults = VeltoCommonSetting.skill;
        if (
            weapon is null
            && !string.IsNullOrEmpty(skillId)
            && (skillId == defaults.DEFAULT_PHYSICAL_SKILL_ID || skillId == defaults.DEFAULT_MAGIC_SKILL_ID)
        )
            return GetUserWeaponSkillData(skillId, 1, null);
        return attackWeapon is not null && Works.WeaponDataManager.IsMagicSkillWeaponCategory(attackWeapon.Category)
            ? GetDefaultMagicSkill()
            : GetDefaultPhysicalSkill();
    }

    /// <summary>
    /// Null leaves the place empty, since charge skills have no common attack to stand in.
    /// </summary>
    public IUserWeaponSkillData? GetChargeSetSkillFromWeapon(string? skillId, IUserWeaponData? weapon, SkillFromType fromType) =>
        Find(weapon?.ChargeSkillList, skillId, fromType);

    public IUserWeaponSkillData GetDefaultPhysicalSkill() =>
        GetUserWeaponSkillData(VeltoCommonSetting.skill.DEFAULT_PHYSICAL_SKILL_ID, 1, null);

    public IUserWeaponSkillData GetDefaultMagicSkill() => GetUserWeaponSkillData(VeltoCommonSetting.skill.DEFAULT_MAGIC_SKILL_ID, 1, null);

    /// <summary>What a character saves on skills of its specialty.</summary>
    public int CalculateSpecialtyCharacterKPCutValue(int source) => source - CalculateSpecialtyCharacterKPValue(source);

    /// <summary>
    /// What is still to be paid. The saving is the difference, so if 30 is cut to 24, the cut value
    /// is 6.
    /// </summary>
    public int CalculateSpecialtyCharacterKPValue(int source) => BattleCharacter.CutKpOfSpecialty(source);

    /// <summary>
    /// Here the saving comes first and is rounded up, and the rest follows from it: at a rate of
    /// 0.25, a cooldown of 10 saves 3 and leaves 7.
    /// </summary>
    public int CalculateSpecialtyCharacterCoolDownCutValue(int source) =>
        (int)Math.Ceiling(source * VeltoConfig.SPECIALITY_SKILL_CT_CUT_RATE);

    public int CalculateSpecialtyCharacterCoolDownValue(int source) => source - CalculateSpecialtyCharacterCoolDownCutValue(source);

    /// <summary>
    /// The origin has to match as well as the id. The first match counts, and a missing list gives
    /// null.
    /// </summary>
    static IUserWeaponSkillData? Find(List<IUserWeaponSkillData>? skills, string? skillId, SkillFromType fromType) =>
        skills?.Find(skill => skill.SkillId == skillId && skill.FromType == fromType);
}
