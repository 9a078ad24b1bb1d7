/*
 * Keeps the player's weapons in a map by their own id, loaded from the server's rows through the
 * converter and dropped when the rows or the master data change. It also makes weapons that no row
 * stands behind, as new or at a high level, and judges whether evolution or liberation can be
 * paid. The converter calls back into GetSkillTreeList here, so the two depend on each other.
 */
using static Velto.GameState;

namespace Velto;

/// <summary>The player's weapons as they have grown, and whether they can grow further.</summary>
public class UserWeaponDataManager : AbsCachedDictionaryDataManager<string, UserWeaponData>
{
    public UserWeaponDtoConverter Converter { get; } = new();

    /// <summary>
    /// Lists the master's nodes, learnt or not, and marks those whose id the player has. With nodes
    /// 1, 2, 3 and ids [2] only the second has IsLearning set; null ids mark none, and an unknown
    /// weapon gives an empty list.
    /// </summary>
    public List<ISkillTree> GetSkillTreeList(string weaponId, List<int>? userGetSkillTreeNodeIdList) =>
        [
            .. (Rows.WeaponMasterMap.GetValueOrDefault(weaponId)?.skill_tree ?? []).Select(node => new SkillTree
            {
                TreeNodeId = node.tree_node_id,
                EffectParam = node.tree_effect is null ? null : WeaponDataManager.ConvertTreeEffect(node.tree_effect),
                Skill = string.IsNullOrEmpty(node.tree_effect?.skill_id) ? null : Utility.GetSkillDataFromMaster(node.tree_effect.skill_id),
                IsLearning = userGetSkillTreeNodeIdList?.Contains(node.tree_node_id) ?? false,
            }),
        ];

    /// <summary>
    /// Leaves the chain and charge lists unset, which the two methods below add through
    /// SetActiveSkills. UserWeaponId stays empty, so such a weapon never equals another.
    /// </summary>
    public UserWeaponData GetOtherUserWeaponData(IWeaponData weaponData, int limitBreak, int level, int liberation)
    {
        var param = Works.WeaponDataManager.GetWeaponParameter(weaponData.WeaponId, level, evolution: 0, skillTree: null);
        return new(weaponData)
        {
            LimitBreak = limitBreak,
            Level = level,
            Liberation = liberation,
            MaxLevel = ExpTableUtils.GetWeaponMaxLevel(weaponData.Rarity, limitBreak, liberation),
            Param = param,
            MaxExp = ExpTableUtils.GetExpRangeValue(level, 1, TableType.WEAPON),
            TotalPower = Utility.GetTotalPower(param),
            PassiveSkill = string.IsNullOrEmpty(weaponData.PassiveSkillAcquirement)
                ? null
                : Skill(weaponData.PassiveSkillAcquirement, weaponData),
        };
    }

    /// <summary>As the player gets it.</summary>
    public UserWeaponData GetInitialUserWeaponData(IWeaponData weaponData)
    {
        var weapon = GetOtherUserWeaponData(weaponData, limitBreak: 0, level: 1, liberation: 0);
        UserWeaponDtoConverter.SetActiveSkills(
            weapon,
            string.IsNullOrEmpty(weaponData.DefaultActiveSkill) ? [] : [Skill(weaponData.DefaultActiveSkill, null)]
        );
        return weapon;
    }

    public UserWeaponData GetLvMaxUserWeaponData(IWeaponData weaponData)
    {
        var limitBreak = VeltoCommonSetting.weapon.MAX_LIMIT_BREAK;
        // The same cap is worked out again inside for MaxLevel, so Level and MaxLevel come out
        // equal.
        var weapon = GetOtherUserWeaponData(
            weaponData,
            limitBreak,
            ExpTableUtils.GetWeaponMaxLevel(weaponData.Rarity, limitBreak, liberation: 0),
            liberation: 0
        );
        UserWeaponDtoConverter.SetActiveSkills(weapon, (weaponData.ActiveSkillAcquirements ?? []).Select(skill => Skill(skill, null)));
        return weapon;
    }

    /// <summary>
    /// The price hangs on the rarity here, while liberation reads it from the consumption set.
    /// </summary>
    public bool CanEvolve(string? consumptionSetId, Rarity rarity) => CanPay(consumptionSetId, _ => GetEvolveRequiredGold(rarity));

    public int GetEvolveRequiredGold(Rarity rarity) =>
        rarity switch
        {
            Rarity.N => VeltoCommonSetting.weapon.EVOLUTION_GOLD_COST_N,
            Rarity.R => VeltoCommonSetting.weapon.EVOLUTION_GOLD_COST_R,
            Rarity.SR => VeltoCommonSetting.weapon.EVOLUTION_GOLD_COST_SR,
            Rarity.SSR => VeltoCommonSetting.weapon.EVOLUTION_GOLD_COST_SSR,
            _ => 0,
        };

    public bool CanLiberation(string? consumptionSetId) => CanPay(consumptionSetId, set => set.RequireGold);

    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user)
    {
        user.OnUserGetWeaponResponseDtoChanged += ClearCachedData;
        WeaponDataManager.OnWeaponsChanged(master, ClearCachedData);
    }

    /// <summary>
    /// Rows without a weapon id are logged and skipped, those whose weapon the master doesn't know
    /// are skipped silently, and of two rows with the same user weapon id the later one wins.
    /// </summary>
    protected override Dictionary<string, UserWeaponData> LoadData()
    {
        var weapons = new Dictionary<string, UserWeaponData>();
        foreach (var row in User.userGetWeapon?.list ?? [])
        {
            if (string.IsNullOrEmpty(row.weapon_id))
                Log.Error("weapon_id is not set!!!");
            else if (Converter.ConvertUserGetWeaponListResponse(row) is { } weapon)
                weapons[weapon.UserWeaponId] = weapon;
        }
        return weapons;
    }

    /// <summary>
    /// The skill is at level 1, also for a weapon made at its highest level.
    /// </summary>
    static UserWeaponSkillData Skill(string skillId, IWeaponData? weapon) =>
        Works.UserSkillDataManager.GetUserWeaponSkillData(skillId, 1, weapon);

    /// <summary>
    /// A missing set, one without consumption or one that isn't satisfied fails before the price is
    /// asked for, so the gold function only ever gets a set that exists.
    /// </summary>
    static bool CanPay(string? consumptionSetId, Func<IUserConsumptionSetData, int> gold) =>
        Works.UserConsumptionDataManager.GetData(consumptionSetId) is { HasConsumption: true, IsSatisfied: true } set
        && Works.UserPointDataManager.CheckGold(gold(set));
}
