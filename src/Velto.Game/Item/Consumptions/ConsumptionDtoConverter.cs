using static Velto.GameState;

namespace Velto;

/// <summary>Makes a price of the server's record.</summary>
public class ConsumptionDtoConverter
{
    // A set that contains itself would never end.
    const int DEEPEST_NESTING = 8;

    public IConsumptionSetData? ConvertConsumptionSetMasterResponse(ConsumptionSetMasterResponseData? set) => Convert(set, 0);

    public IConsumptionData ConvertConsumptionSetConsumptionsResponse(ConsumptionSetConsumptionsMasterResponseData cost) =>
        Convert(cost, 0);

    public ConsumptionSetMasterResponseData? GetConsumptionSetResponseFromMaster(string setId) =>
        Rows.ConsumptionSetMasterMap.GetValueOrDefault(setId);

    ConsumptionSetData? Convert(ConsumptionSetMasterResponseData? set, int depth) =>
        set is null || depth > DEEPEST_NESTING
            ? null
            : new()
            {
                SetId = set.set_id,
                Name = set.name,
                Consumptions = set.consumptions is { Length: > 0 } costs ? [.. costs.Select(cost => Convert(cost, depth))] : null,
            };

    ConsumptionData Convert(ConsumptionSetConsumptionsMasterResponseData cost, int depth) =>
        new()
        {
            ConsumptionType = Utility.ConsumptionTypeStringToEnum(cost.consumption_type),
            Description = cost.description,
            Quantity = cost.quantity,
            PointType = Utility.PointTypeStringToEnum(cost.type),
            StonePaymentType = Utility.StonePaymentTypeStringToEnum(cost.payment_type),
            ConsumptionSet = string.IsNullOrEmpty(cost.set_id)
                ? null
                : Convert(GetConsumptionSetResponseFromMaster(cost.set_id), depth + 1),
            Item = Works.ItemDataManager.GetData(cost.item_id),
            UserWeaponId = cost.user_weapon_id,
        };
}
