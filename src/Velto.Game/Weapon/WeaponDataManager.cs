using static Velto.GameState;

namespace Velto;

/// <summary>All weapons that exist, and what each can do at a level.</summary>
public class WeaponDataManager : AbsCachedDictionaryDataManager<string, IWeaponData>
{
    public WeaponDtoConverter Converter { get; } = new();

    public WorkUtility Utility => Works.WorkUtility;

    public IParameterData GetWeaponParameter(string weaponId, int level, int evolution, List<int>? skillTree) =>
        Rows.WeaponMasterMap.GetValueOrDefault(weaponId) is { } weapon
            ? GetWeaponParameter(weapon, level, evolution, skillTree)
            : new ParameterData();

    /// <summary>Speed and critical hits come from the skill tree alone.</summary>
    public IParameterData GetWeaponParameter(WeaponMasterResponseData weapon, int level, int evolution, List<int>? skillTree)
    {
        var result = new ParameterData();
        if (string.IsNullOrEmpty(weapon.base_parameter_id) || weapon.parameter_rate is not { } rate)
            return result;
        if (GetWeaponParameterCoefficientConfigByPosition(Utility.WeaponPositionStringToEnum(weapon.position)) is { } coefficients)
        {
            var param = Works.ParameterDataManager.GetConvertFloatParameter(
                weapon.base_parameter_id,
                level,
                rate.hp,
                rate.physical_attack,
                rate.physical_defense,
                rate.magic_attack,
                rate.magic_defense,
                speed: 0,
                weapon.critical,
                evolution
            );
            result.Hp = Scale(param.Hp, ParameterType.HP);
            result.PhysicalAttack = Scale(param.PhysicalAttack, ParameterType.PHYSICAL_ATTACK);
            result.PhysicalDefense = Scale(param.PhysicalDefense, ParameterType.PHYSICAL_DEFENSE);
            result.MagicAttack = Scale(param.MagicAttack, ParameterType.MAGIC_ATTACK);
            result.MagicDefense = Scale(param.MagicDefense, ParameterType.MAGIC_DEFENSE);
            int Scale(float value, ParameterType type) => (int)MathF.Ceiling(value * coefficients[type]);
        }
        if (skillTree is { Count: > 0 })
            foreach (var node in weapon.skill_tree ?? [])
                if (node.tree_effect is not null && skillTree.Contains(node.tree_node_id))
                    result.AddData(ConvertTreeEffect(node.tree_effect));
        return result;
    }

    public static ParameterData ConvertTreeEffect(WeaponTreeEffectMasterResponseData effect) =>
        new()
        {
            Hp = effect.hp,
            PhysicalAttack = effect.physical_attack,
            PhysicalDefense = effect.physical_defense,
            MagicAttack = effect.magic_attack,
            MagicDefense = effect.magic_defense,
            Speed = effect.speed,
            Critical = GameState.Utility.ConvertRateCommonSettings(effect.critical),
        };

    public Dictionary<ParameterType, float>? GetWeaponParameterCoefficientConfigByPosition(WeaponPosition position)
    {
        var s = VeltoCommonSetting.parameter;
        int[]? rates = position switch
        {
            WeaponPosition.ATTACK =>
            [
                s.WEAPON_ATTACK_COEFFICIENT_HP,
                s.WEAPON_ATTACK_COEFFICIENT_PHYSICAL_ATTACK,
                s.WEAPON_ATTACK_COEFFICIENT_MAGIC_ATTACK,
                s.WEAPON_ATTACK_COEFFICIENT_PHYSICAL_DEFENSE,
                s.WEAPON_ATTACK_COEFFICIENT_MAGIC_DEFENSE,
            ],
            WeaponPosition.DEFENSE =>
            [
                s.WEAPON_DEFENSE_COEFFICIENT_HP,
                s.WEAPON_DEFENSE_COEFFICIENT_PHYSICAL_ATTACK,
                s.WEAPON_DEFENSE_COEFFICIENT_MAGIC_ATTACK,
                s.WEAPON_DEFENSE_COEFFICIENT_PHYSICAL_DEFENSE,
                s.WEAPON_DEFENSE_COEFFICIENT_MAGIC_DEFENSE,
            ],
            WeaponPosition.ACCESSORY =>
            [
                s.WEAPON_ACCESSORY_COEFFICIENT_HP,
                s.WEAPON_ACCESSORY_COEFFICIENT_PHYSICAL_ATTACK,
                s.WEAPON_ACCESSORY_COEFFICIENT_MAGIC_ATTACK,
                s.WEAPON_ACCESSORY_COEFFICIENT_PHYSICAL_DEFENSE,
                s.WEAPON_ACCESSORY_COEFFICIENT_MAGIC_DEFENSE,
            ],
            WeaponPosition.BIO =>
            [
                s.WEAPON_BIO_COEFFICIENT_HP,
                s.WEAPON_BIO_COEFFICIENT_PHYSICAL_ATTACK,
                s.WEAPON_BIO_COEFFICIENT_MAGIC_ATTACK,
                s.WEAPON_BIO_COEFFICIENT_PHYSICAL_DEFENSE,
                s.WEAPON_BIO_COEFFICIENT_MAGIC_DEFENSE,
            ],
            _ => null,
        };
        // In the order of ParameterType.
        return rates
            ?.Select((rate, type) => (rate, type))
            .ToDictionary(each => (ParameterType)each.type, each => Utility.ConvertFloatRateCommonSettings(each.rate));
    }

    /// <summary>A weapon at its very best, as gacha and event pages praise it.</summary>
    public IFeaturedWeaponData? GetFeaturedWeaponData(string weaponId)
    {
        if (GetData(weaponId) is not { } weapon)
            return null;
        var limitBreak = VeltoCommonSetting.weapon.MAX_LIMIT_BREAK;
        var level = ExpTableUtils.GetWeaponMaxLevel(weapon.Rarity, limitBreak, liberation: 0);
        var param = GetWeaponParameter(weaponId, level, evolution: 0, skillTree: null);
        var featured = new FeaturedWeaponData(weapon)
        {
            LimitBreak = limitBreak,
            MaxLevel = level,
            Level = level,
            Param = param,
            TotalPower = Utility.GetTotalPower(param),
        };
        if (weapon.ActiveSkillAcquirements is { Length: > 0 } skills)
            UserWeaponDtoConverter.SetActiveSkills(
                featured,
                skills.Select(skill =>
                    Works.UserSkillDataManager.GetUserWeaponSkillData(skill, VeltoConfig.WEAPON_ACTIVE_SKILL_MAX_LEVEL, weapon)
                )
            );
        return featured;
    }

    public int GetWeaponPassiveSkillMaxLevel(Rarity rarity) =>
        rarity switch
        {
            Rarity.N => VeltoCommonSetting.skill.AUTO_SKILL_MAX_LEVEL_N,
            Rarity.R => VeltoCommonSetting.skill.AUTO_SKILL_MAX_LEVEL_R,
            Rarity.SR => VeltoCommonSetting.skill.AUTO_SKILL_MAX_LEVEL_SR,
            Rarity.SSR => VeltoCommonSetting.skill.AUTO_SKILL_MAX_LEVEL_SSR,
            _ => 1,
        };

    public bool IsMagicSkillWeaponCategory(WeaponCategory category) =>
        category is WeaponCategory.WAND or WeaponCategory.SLING or WeaponCategory.BOW;

    public bool IsPhysicalSkillWeaponCategory(WeaponCategory category) =>
        category is WeaponCategory.GLOVE or WeaponCategory.AXE or WeaponCategory.LANCE or WeaponCategory.SWORD;

    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user) =>
        OnWeaponsChanged(master, ClearCachedData);

    /// <summary>All tables that a weapon's record is made from.</summary>
    public static void OnWeaponsChanged(VeltoMasterDataManager master, Action handler)
    {
        master.OnWeaponMasterChanged += handler;
        master.OnSkillChainMasterChanged += handler;
        master.OnSkillChargeMasterChanged += handler;
        master.OnSkillPassiveMasterChanged += handler;
        master.OnBaseParameterMasterChanged += handler;
        master.OnLevelMasterChanged += handler;
    }

    protected override Dictionary<string, IWeaponData> LoadData() =>
        Rows
            .WeaponMasterMap.Values.Where(row => !string.IsNullOrEmpty(row.weapon_id))
            .ToDictionary(row => row.weapon_id, row => (IWeaponData)Converter.ConvertWeaponMasterResponse(row));
}
