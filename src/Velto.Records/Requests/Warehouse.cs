namespace Velto;

public sealed class WarehousePopContentRequestDto(string warehouse_id, List<string> user_weapon_ids, int sequence)
    : UserDataRequestDto("warehouse.popContent", [warehouse_id, user_weapon_ids], sequence);

public sealed class WarehousePurchaseRequestDto(string warehouse_id, int sequence)
    : UserDataRequestDto("warehouse.purchase", [warehouse_id], sequence);

public sealed class WarehousePushContentRequestDto(string warehouse_id, List<string> user_weapon_ids, int sequence)
    : UserDataRequestDto("warehouse.pushContent", [warehouse_id, user_weapon_ids], sequence);
