/*
 * Turns a server row into a UserWeaponData by looking up its master weapon and working out from
 * both what the row doesn't hold, such as the level cap, the parameters and the progress within
 * the level. The weapon is made first and its chain and charge skills are sorted in afterwards,
 * because the flash skill has to be among them. SetActiveSkills serves the weapon manager as well,
 * for weapons without a row.
 */
using static Velto.GameState;

namespace Velto;

/// <summary>Joins the player's progress with the weapon that made it.</summary>
public class UserWeaponDtoConverter
{
    public UserWeaponData? ConvertUserGetWeaponListResponse(UserGetWeaponListResponseData? row)
    {
        // Callers have to drop the null that stands for a missing row or an unknown weapon.
        if (row is null || Works.WeaponDataManager.GetData(row.weapon_id) is not { } master)
            return null;
        var maxLevel = ExpTableUtils.GetWeaponMaxLevel(master.Rarity, row.limit_break, row.liberation);
        var param = Works.WeaponDataManager.GetWeaponParameter(row.weapon_id, row.level, row.evolution, row.skill_tree);
        // The row holds the total, so the part gained within this level has to be worked out.
        var exp = ExpTableUtils.GetExpFromCurrentLevel(row.exp, row.level, TableType.WEAPON);
        var maxExp = ExpTableUtils.GetExpRangeValue(row.level, 1, TableType.WEAPON);
        var weapon = new UserWeaponData(master)
        {
            UserWeaponId = row.user_weapon_id,
            TotalExp = row.exp,
            Level = row.level,
            MaxLevel = maxLevel,
            Param = param,
            Exp = exp,
            MaxExp = maxExp,
            // Nothing is left to learn at the last level.
            ExpPercentage = maxExp == 0 ? 1 : exp / (float)maxExp,
            MaxTotalExp = ExpTableUtils.GetTotalExp(maxLevel, TableType.WEAPON),
            Evolution = row.evolution,
            CreateTime = row.time?.create ?? 0,
            UpdateTime = row.time?.update ?? 0,
            LimitBreak = row.limit_break,
            TotalPower = Utility.GetTotalPower(param),
            IsLock = row.locked,
            IsInstalled = row.installed,
            SkillTreeIds = row.skill_tree is null ? null : [.. row.skill_tree],
            SkillTreeNodes = row.skill_tree is null ? null : GetSkillTreeList(row.weapon_id, row.skill_tree),
            SkillFlash = row.skill_flash is null ? null : Skill(row.skill_flash.skill_id, row.skill_flash.level, SkillFromType.SKILL_FLASH),
            PassiveSkill = row.passive_skill is null ? null : Skill(row.passive_skill.skill_id, row.passive_skill.level),
            Liberation = row.liberation,
            ForgottenSkills = [.. (row.forgotten_skill ?? []).Select(skill => Skill(skill.skill_id, skill.level))],
        };
        // The flash skill comes last and is the same object as in SkillFlash, so a change to one
        // shows in the other.
        SetActiveSkills(
            weapon,
            (row.active_skill ?? [])
                .Select(skill => Skill(skill.skill_id, skill.level))
                .Concat(weapon.SkillFlash is { } flash ? [flash] : [])
        );
        return weapon;

        IUserWeaponSkillData Skill(string id, int level, SkillFromType from = SkillFromType.ACTIVE_SKILL)
        {
            var skill = Works.UserSkillDataManager.GetUserWeaponSkillData(id, level, master);
            skill.FromType = from;
            return skill;
        }
    }

    public List<ISkillTree> GetSkillTreeList(string weaponId, List<int>? userSkillTreeData) =>
        Works.UserWeaponDataManager.GetSkillTreeList(weaponId, userSkillTreeData);

    /// <summary>
    /// Items with nothing to use are left out: quantities 3, 0 and 2 give two entries. Null gives
    /// an empty list.
    /// </summary>
    public List<WeaponEnhanceConsumptionItemsDto> ConvertWeaponEnhanceConsumptionItemsDto(List<IUserItemData>? items) =>
        [
            .. (items ?? [])
                .Where(item => item.UseQuantity != 0)
                .Select(item => new WeaponEnhanceConsumptionItemsDto { item_id = item.ItemId, quantity = item.UseQuantity }),
        ];

    /// <summary>Sorts skills into those for chains and those for charges; there is no place for others.</summary>
    public static void SetActiveSkills(UserWeaponData weapon, IEnumerable<IUserWeaponSkillData> skills)
    {
        // A lookup answers a missing type with an empty sequence, so neither list ends up null,
        // and skills keep their order within a type. Given chain, charge, chain, the lists hold
        // two and one.
        var byType = skills.ToLookup(skill => skill.SkillType);
        weapon.ChainSkillList = [.. byType[SkillType.CHAIN]];
        weapon.ChargeSkillList = [.. byType[SkillType.CHARGE]];
    }
}
