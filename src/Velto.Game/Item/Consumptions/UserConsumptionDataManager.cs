using static Velto.GameState;

namespace Velto;

/// <summary>Whether the player can pay a price, as a whole and cost by cost.</summary>
public class UserConsumptionDataManager : AbsDictionaryDataManager<string, IUserConsumptionSetData>
{
    public override IUserConsumptionSetData? GetData(string? setId) => GetData(Works.ConsumptionDataManager.GetData(setId));

    public IUserConsumptionSetData? GetData(IConsumptionSetData? set) => ConvertConsumptionSetDataForUser(set);

    public UserConsumptionSetData? ConvertConsumptionSetDataForUser(IConsumptionSetData? set)
    {
        if (set is null)
            return null;
        var costs = set.Consumptions?.Select(Weigh).ToArray() ?? [];
        return new(set) { UserConsumptions = [.. costs], IsSatisfied = costs.Length > 0 && costs.All(cost => cost.IsSatisfied) };
    }

    public bool CheckConsumptionSetSatisfied(string? setId) => CheckConsumptionSetSatisfied(Works.ConsumptionDataManager.GetData(setId));

    public bool CheckConsumptionSetSatisfied(IConsumptionSetData? set) =>
        set is { Consumptions.Length: > 0 } && set.Consumptions.All(CheckConsumptionSatisfied);

    public bool CheckConsumptionSatisfied(IConsumptionData consumption) => Weigh(consumption).IsSatisfied;

    public bool CheckPointConsumptionSatisfied(IUserPointData? point, int quantity) => point is not null && point.Current >= quantity;

    public bool CheckItemConsumptionSatisfied(IUserItemData? item, int quantity) => item is not null && item.Quantity >= quantity;

    public bool CheckStoneConsumptionSatisfied(IUserStoneData stone, int quantity, StonePaymentType type) =>
        (type == StonePaymentType.PAID_ONLY ? stone.Paid : stone.Current) >= quantity;

    public bool CheckPointConsumptionSatisfied(PointType type, int quantity) =>
        CheckPointConsumptionSatisfied(Works.UserPointDataManager.GetData(type), quantity);

    public bool CheckItemConsumptionSatisfied(string? itemId, int quantity) =>
        CheckItemConsumptionSatisfied(Works.UserItemDataManager.GetData(itemId), quantity);

    public bool CheckStoneConsumptionSatisfied(int quantity, StonePaymentType type) =>
        CheckStoneConsumptionSatisfied(Works.UserStoneDataManager.GetUserStone(), quantity, type);

    /// <summary>Weapons are never taken as a price here.</summary>
    public bool CheckWeaponConsumptionSatisfied(string? userWeaponId) => false;

    protected override Dictionary<string, IUserConsumptionSetData>? LoadData() => GetUserConsumptionSetMap();

    /// <summary>None: every answer is made for its question.</summary>
    public Dictionary<string, IUserConsumptionSetData>? GetUserConsumptionSetMap() => null;

    UserConsumptionData Weigh(IConsumptionData consumption)
    {
        var cost = new UserConsumptionData(consumption);
        switch (consumption.ConsumptionType)
        {
            case ConsumptionType.POINT:
                cost.UserPoint = Works.UserPointDataManager.GetData(consumption.PointType);
                cost.IsSatisfied = CheckPointConsumptionSatisfied(cost.UserPoint, consumption.Quantity);
                break;
            case ConsumptionType.ITEM:
                cost.UserItem = Works.UserItemDataManager.GetData(consumption.Item?.ItemId);
                cost.IsSatisfied = CheckItemConsumptionSatisfied(cost.UserItem, consumption.Quantity);
                break;
            case ConsumptionType.STONE:
                cost.UserStone = Works.UserStoneDataManager.GetUserStone();
                cost.IsSatisfied = CheckStoneConsumptionSatisfied(cost.UserStone, consumption.Quantity, consumption.StonePaymentType);
                break;
            case ConsumptionType.SET:
                // Not by its id: a price that contains itself would be weighed for ever.
                cost.UserConsumptionSet = GetData(consumption.ConsumptionSet);
                cost.IsSatisfied = cost.UserConsumptionSet is { IsSatisfied: true };
                break;
            case ConsumptionType.WEAPON:
                cost.IsSatisfied = CheckWeaponConsumptionSatisfied(consumption.UserWeaponId);
                break;
        }
        return cost;
    }
}
