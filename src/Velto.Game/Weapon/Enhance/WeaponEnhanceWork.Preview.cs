/*
 * Works out, before anything is spent, what the chosen materials would do to a weapon: its
 * experience, level and power, the skills that could rise and the chance for the passive one. The
 * callers total the experience with GetEnhanseExpTotal and hand it to CalcExpWeaponData, which
 * builds the preview. The skill methods read the target and the materials held by the Work, so
 * those have to be set first. Nothing here changes the weapon or the materials.
 */
using static Velto.GameState;

namespace Velto;

public partial class WeaponEnhanceWork
{
    /// <summary>
    /// Only the level and the rarity count, so experience gathered since the last level adds
    /// nothing to the worth of a material.
    /// </summary>
    public int GetWeaponResourceExp(IUserWeaponData weapon) =>
        ExpTableUtils.GetTotalExp(weapon.Level, ExpTableUtils.WeaponRarityToTableType(weapon.Rarity));

    /// <summary>
    /// Adds the target's own experience to that of its materials: 1000 on the weapon, one weapon
    /// worth 300 and 2 items of 100 each make 1500. A null item map counts as 0.
    /// </summary>
    public int GetEnhanseExpTotal(
        IUserWeaponData targetWewapon,
        List<WeaponEnhanceMaterialWeaponData> materialWeaponList,
        Dictionary<string, IUserItemData>? materialItemMap
    ) =>
        targetWewapon.TotalExp
        + materialWeaponList.Sum(material => GetWeaponResourceExp(material.WeaponData))
        + (materialItemMap?.Values.Sum(static item => item.Exp * item.UseQuantity) ?? 0);

    /// <summary>
    /// The level stops at the weapon's maximum, while TotalExp and AddedExp keep the full sum.
    /// ChangeSkillList comes from the target of the Work and not from the argument, so the preview
    /// only fits together when both are the same weapon.
    /// </summary>
    public AddParamWeaponData CalcExpWeaponData(IUserWeaponData weapon, int userTotalExp)
    {
        var level = Math.Min(ExpTableUtils.GetLevelFromExp(userTotalExp, TableType.WEAPON), weapon.MaxLevel);
        var param = Works.WeaponDataManager.GetWeaponParameter(
            weapon.WeaponId,
            level,
            weapon.Evolution,
            weapon.SkillTreeIds is { } tree ? [.. tree] : null
        );
        // The span is the experience between this level and the next; 30 gained out of 120 gives a
        // percentage of 0.25, as a fraction and not out of 100.
        int exp = ExpTableUtils.GetExpFromCurrentLevel(userTotalExp, level, TableType.WEAPON),
            span = ExpTableUtils.GetExpRangeValue(level, 1, TableType.WEAPON);
        return new()
        {
            Name = weapon.Name,
            MaxLevel = weapon.MaxLevel,
            MaxTotalExp = ExpTableUtils.GetTotalExp(weapon.MaxLevel, TableType.WEAPON),
            Param = param,
            Level = level,
            TotalExp = userTotalExp,
            Exp = exp,
            // The last level of all has no next one.
            ExpPercentage = span == 0 ? 1 : (float)exp / span,
            AddedExp = userTotalExp - weapon.TotalExp,
            MaxExp = span,
            TotalPower = Utility.GetTotalPower(param),
            ChangeSkillList = GetPotentialSkillUpList(),
        };
    }

    /// <summary>Neither the weapon nor any of its skills can rise.</summary>
    public bool IsUpperLimitOfEnhance(IUserWeaponData weapon) =>
        weapon.Level >= weapon.MaxLevel && SkillsOf(weapon).All(static skill => skill.Level >= skill.MaxLevel);

    /// <summary>
    /// Missing lists and a missing passive skill count as empty. A weapon without skills therefore
    /// passes the All in IsUpperLimitOfEnhance, and its level alone decides.
    /// </summary>
    static IEnumerable<IUserWeaponSkillData> SkillsOf(IUserWeaponData weapon) =>
        (weapon.ChainSkillList ?? []).Concat(weapon.ChargeSkillList ?? []).Concat(weapon.PassiveSkill is { } passive ? [passive] : []);

    /// <summary>Whether a weapon, used up, can raise a skill of the chosen one.</summary>
    public bool IsEnableSkillUP(IUserWeaponData weapon) =>
        Target is { } target
        && SkillsOf(target).Any(skill => skill.Level < skill.MaxLevel && Teaches(weapon, skill, skill == target.PassiveSkill));

    /// <summary>
    /// A weapon teaches a single passive skill but may teach several active ones, hence a
    /// comparison for the one and a search for the other.
    /// </summary>
    static bool Teaches(IUserWeaponData weapon, IUserWeaponSkillData skill, bool isPassive) =>
        isPassive ? weapon.PassiveSkillAcquirement == skill.SkillId : (weapon.ActiveSkillAcquirements ?? []).Contains(skill.SkillId);

    /// <summary>
    /// The item has to share the rarity of the target and fit at least one skill that still has
    /// levels to gain.
    /// </summary>
    public bool IsVisibleSkillUpMaterial(IUserItemData item) =>
        Target is { } target
        && item.Rarity == target.Rarity
        && target.UserWeaponSkillList.Exists(skill => skill.Level < skill.MaxLevel && Raises(item, skill));

    /// <summary>
    /// Attribute and category have to match exactly. An item of type NONE fits every skill type,
    /// any other only its own.
    /// </summary>
    static bool Raises(IUserItemData item, IUserWeaponSkillData skill) =>
        skill.Attribute == item.Attribute
        && skill.Category == item.SkillUpCategory
        && (item.SkillUpType == SkillType.NONE || skill.SkillType == item.SkillUpType);

    /// <summary>Skills that the chosen materials could raise.</summary>
    public List<ISkillData> GetPotentialSkillUpList()
    {
        if (Target is not { } target)
            return [];
        // Collected once, since the list is searched again for each skill of the target.
        var items = _materialItemListMap.Values.Where(item => item.Type == ItemType.SKILLUP && item.Rarity == target.Rarity).ToList();
        return
        [
            .. SkillsOf(target)
                .Where(skill =>
                    MaterialWeaponList.Exists(material =>
                        Teaches(material.WeaponData, skill, false) || Teaches(material.WeaponData, skill, true)
                    ) || items.Exists(item => Raises(item, skill))
                ),
        ];
    }

    /// <summary>
    /// Percent from 0 to 100. It is 0 without a target, without a passive skill, or when no points
    /// are asked for, which also keeps the division away from zero.
    /// </summary>
    public int GetSkillUpProbability()
    {
        if (
            Target is not { PassiveSkill: { } passive } target
            || GetNecessaryPointSkillUp(target.Rarity, passive.Level) is not (> 0 and var necessary)
        )
            return 0;
        // Only weapons with the very same passive skill give points, each by its own rarity and
        // skill level.
        var points = MaterialWeaponList
            .Where(material => material.WeaponData.PassiveSkill?.SkillId == passive.SkillId)
            .Sum(material => GetMaterialPointSkillUp(material.WeaponData.Rarity, material.WeaponData.PassiveSkill!.Level));
        // Rounds up, so that any points at all show at least 1 percent: 1 point of 3 gives (100 +
        // 2) / 3 = 34. Points beyond the need stay at 100.
        return Math.Min(100, (points * 100 + necessary - 1) / necessary);
    }

    /// <summary>
    /// At the highest level of the rarity nothing is needed any more, and 0 tells the caller so.
    /// Level 1 reads the first entry, and a level outside the table also gives 0.
    /// </summary>
    public int GetNecessaryPointSkillUp(Rarity rarity, int level) =>
        level < HighestAutoSkillLevel(rarity) ? VeltoCommonSetting.skill.NECESSARY_POINT_AUTO_SKILL_UP.ElementAtOrDefault(level - 1) : 0;

    /// <summary>
    /// Here the highest level itself still counts, unlike in GetNecessaryPointSkillUp: an R weapon
    /// at skill level 4 cannot rise further, but is still looked up as material. Level 5 would give
    /// 0, as does an unlisted rarity from level 1 on.
    /// </summary>
    public int GetMaterialPointSkillUp(Rarity rarity, int level) =>
        level > HighestAutoSkillLevel(rarity)
            ? 0
            : (
                rarity switch
                {
                    Rarity.N => VeltoCommonSetting.skill.MATERIAL_POINT_AUTO_SKILL_UP_N,
                    Rarity.R => VeltoCommonSetting.skill.MATERIAL_POINT_AUTO_SKILL_UP_R,
                    Rarity.SR => VeltoCommonSetting.skill.MATERIAL_POINT_AUTO_SKILL_UP_SR,
                    Rarity.SSR => VeltoCommonSetting.skill.MATERIAL_POINT_AUTO_SKILL_UP_SSR,
                    _ => [],
                }
            ).ElementAtOrDefault(level - 1);

    // The settings name the same levels, for what a weapon can have. What material is worth does not move with them.
    static int HighestAutoSkillLevel(Rarity rarity) =>
        rarity switch
        {
            Rarity.N => 1,
            Rarity.R => 4,
            Rarity.SR => 7,
            Rarity.SSR => 10,
            _ => 0,
        };
}
