namespace Velto;

/// <summary>Moves weapons between the bag and the warehouses.</summary>
public sealed class WarehouseApiConnection : UserApiConnectionBase
{
    public void ExecutePopContentsFromWarehouse(
        string warehouseId,
        List<string> userWeaponIds,
        Action? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        ExecuteUserApi(
            [
                new WarehousePopContentRequestDto(warehouseId, userWeaponIds, 0),
                new UserGetWeaponRequestDto(1),
                new UserGetWarehouseRequestDto(1),
            ],
            onSuccess,
            onFail,
            onMissionComplete
        );

    /// <summary>A stored weapon leaves its deck.</summary>
    public void ExecutePushContentsToWarehouse(
        string warehouseId,
        List<string> userWeaponIds,
        Action? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        ExecuteUserApi(
            [
                new WarehousePushContentRequestDto(warehouseId, userWeaponIds, 0),
                new UserGetWeaponRequestDto(1),
                new UserGetDeckRequestDto(1),
                new UserGetWarehouseRequestDto(1),
            ],
            onSuccess,
            onFail,
            onMissionComplete
        );

    public void ExecutePurchaseWarehouse(string warehouseId, Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteUserApi(
            [new WarehousePurchaseRequestDto(warehouseId, 0), new UserGetWarehouseRequestDto(1), new UserGetStoneRequestDto(1)],
            onSuccess,
            onFail,
            onMissionComplete
        );
}
