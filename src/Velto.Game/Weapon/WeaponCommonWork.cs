using static Velto.GameState;

namespace Velto;

/// <summary>What all screens that list weapons need: order by place, filters, and warnings about valuable ones.</summary>
public class WeaponCommonWork
{
    /// <summary>All five places, also those without weapons.</summary>
    public Dictionary<WeaponPosition, List<IUserWeaponData>> GetUserWeaponPositionMap(List<UserWeaponData>? userWeaponList)
    {
        var map = new Dictionary<WeaponPosition, List<IUserWeaponData>>
        {
            [WeaponPosition.ALL] = [.. userWeaponList ?? []],
            [WeaponPosition.ATTACK] = [],
            [WeaponPosition.DEFENSE] = [],
            [WeaponPosition.ACCESSORY] = [],
            [WeaponPosition.BIO] = [],
        };
        foreach (var weapon in userWeaponList ?? [])
            if (weapon.Position != WeaponPosition.ALL && map.TryGetValue(weapon.Position, out var place))
                place.Add(weapon);
        return map;
    }

    public Dictionary<WeaponPosition, List<IUserWeaponData>> SortByPosition(List<UserWeaponData> weapons, WeaponFilter filter) =>
        GetUserWeaponPositionMap(weapons)
            .ToDictionary(
                static place => place.Key,
                place => Utility.SortWeaponList(place.Value, filter.Attributes, filter.SortKey, filter.SortType, SkillCategory.NONE)!
            );

    /// <summary>The player's last choice for a list, or the strongest of all elements first.</summary>
    public WeaponFilter LoadFilter(VeltoMachineStorageKey key) =>
        VeltoUserDataStorageUtility.GetStorage<WeaponFilter>(key)
        ?? new()
        {
            Attributes = [Attribute.FIRE, Attribute.WIND, Attribute.WATER, Attribute.EARTH, Attribute.LIGHT, Attribute.DARK],
            SortKey = Sortkey.LEVEL,
            SortType = SortType.DESC,
        };

    /// <summary>Whether no skill of it was ever raised.</summary>
    public bool CheckWarningForSkillLevel(IUserWeaponData material) =>
        (material.ChainSkillList ?? []).Concat(material.ChargeSkillList ?? []).All(static skill => skill.Level <= 1)
        && material.PassiveSkill is not { Level: > 1 };

    public List<IUserWeaponData> ConvertUserWeaponDataToInterface(List<UserWeaponData> list) => [.. list];

    /// <summary>Each warning once, in the order in which the weapons raise them.</summary>
    public List<Warning> FindWarnings(IEnumerable<IUserWeaponData> weapons, params Warning[] asked) =>
        [.. weapons.SelectMany(weapon => asked.Where(warning => Raises(weapon, warning))).Distinct()];

    bool Raises(IUserWeaponData weapon, Warning warning) =>
        warning switch
        {
            Warning.MATERIAL_SKILL_LEVEL_IS_HIGH => !CheckWarningForSkillLevel(weapon),
            Warning.MATERIAL_CONTAINS_OVER_SR or Warning.SELL_CONTAINS_OVER_SR => weapon.Rarity is Rarity.SR or Rarity.SSR,
            Warning.MATERIAL_CONTAINS_LIMIT_BREAK => weapon.LimitBreak > 0,
            Warning.MATERIAL_CONTAINS_INSTALLED or Warning.SELL_CONTAINS_INSTALLED => weapon.IsInstalled,
            _ => false,
        };

    /// <summary>The things that a set asks for, each with what the player has of it.</summary>
    public List<IUserItemData> GetMaterialItems(string? consumptionSetId) =>
        [
            .. (Works.ConsumptionDataManager.GetData(consumptionSetId)?.Consumptions ?? [])
                .Where(static cost => cost.Item is not null && cost.ConsumptionType != ConsumptionType.POINT)
                .Select(static cost => new UserItemData(Works.UserItemDataManager.GetData(cost.Item!.ItemId) ?? new UserItemData(cost.Item))
                {
                    UseQuantity = cost.Quantity,
                }),
        ];
}
