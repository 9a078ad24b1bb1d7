using static Velto.GameState;

namespace Velto;

/// <summary>Puts weapons into the warehouse, takes them out, and buys more room.</summary>
public class WarehouseWork : BaseWork
{
    WarehouseContentType _contentType;
    List<UserWeaponData> _allUserWeaponsList = [];

    public int warehouseCapacity => VeltoCommonSetting.warehouse.CAPACITY;

    /// <summary>Stones.</summary>
    public int warehousePrice => VeltoCommonSetting.warehouse.PURCHASE_PRICE;
    public List<IUserWarehouseData> WarehouseList => Works.UserWarehouseDataManager.GetAllDataList();
    public int WeaponBoxLimitNumber => Works.UserPointDataManager.GetCurrentWeaponBoxLimit();
    public Dictionary<WeaponPosition, List<IUserWeaponData>> AllUserWeaponsListContainer { get; private set; } = [];

    /// <summary>How many the player has, or the shelf that he looks at, also those that the filter hides.</summary>
    public int WeaponNumber => _allUserWeaponsList.Count;
    public List<IUserWeaponData> DepositWeaponList { get; private set; } = [];
    public List<IUserWeaponData> TakeoutWeaponList { get; private set; } = [];
    public WeaponFilter WeaponListFilter { get; set; } = null!;

    VeltoUserDataStorageKey FilterKey =>
        _contentType switch
        {
            WarehouseContentType.DEPOSIT => VeltoUserDataStorageKey.SORT_WAREHOUSE_DEPOSIT,
            WarehouseContentType.INVENTORY => VeltoUserDataStorageKey.SORT_WAREHOUSE_INVENTORY,
            _ => VeltoUserDataStorageKey.SORT_WAREHOUSE_TAKEOUT,
        };

    public void Init(WarehouseContentType contentType, string? warehouseId)
    {
        _contentType = contentType;
        WeaponListFilter = Works.WeaponCommonWork.LoadFilter(FilterKey);
        if (contentType == WarehouseContentType.DEPOSIT)
        {
            DepositWeaponList = [];
            ReCreateSortWeaponList();
        }
        else
        {
            if (contentType == WarehouseContentType.TAKEOUT)
                TakeoutWeaponList = [];
            ReCreateSortWeaponListForWarehouseData(warehouseId);
        }
        _isInit = true;
    }

    public IUserWarehouseData? GetWarehouseData(int index) => WarehouseList.GetSafeValue(index);

    public IUserWarehouseData? GetWarehouseData(string? warehouseId) => Works.UserWarehouseDataManager.GetData(warehouseId);

    public List<IUserWeaponData> GetWeaponByPosition(WeaponPosition position) => AllUserWeaponsListContainer[position];

    public int GetCurrentCapacityForWarehouse(string? warehouseId) =>
        warehouseCapacity - (GetWarehouseData(warehouseId)?.Weapons?.Count ?? 0);

    /// <summary>Below 0 when the player holds more than there is room for.</summary>
    public int GetCurrentCapacityForUserWeaponData() => WeaponBoxLimitNumber - Works.UserWeaponDataManager.GetAllDataList().Count;

    // ---- lists

    public void GetUserData() => _allUserWeaponsList = Works.UserWeaponDataManager.GetAllDataList();

    public void GetWeaponList() =>
        AllUserWeaponsListContainer = Works.WeaponCommonWork.SortByPosition(_allUserWeaponsList, WeaponListFilter);

    public void ReCreateSortWeaponList()
    {
        GetUserData();
        GetWeaponList();
    }

    public void ReCreateSortWeaponListForWarehouseData(string? warehouseId)
    {
        _allUserWeaponsList = [.. (GetWarehouseData(warehouseId)?.Weapons ?? []).Select(static weapon => new UserWeaponData(weapon))];
        GetWeaponList();
    }

    public void ExecuteTargetCandidateSort(WeaponFilter filter)
    {
        WeaponListFilter = filter;
        GetWeaponList();
        VeltoUserDataStorageUtility.SaveStorage(FilterKey, filter);
    }

    // ---- choice

    public void SetDepositWeaponList(string userWeaponId)
    {
        if (Works.UserWeaponDataManager.GetData(userWeaponId) is { } weapon)
            DepositWeaponList.Add(weapon);
    }

    public void SetTakeoutWeaponList(string userWeaponId)
    {
        if (_allUserWeaponsList.Find(weapon => weapon.UserWeaponId == userWeaponId) is { } weapon)
            TakeoutWeaponList.Add(weapon);
    }

    public void RemoveDepositWeaponList(string userWeaponId) => DepositWeaponList.RemoveAll(weapon => weapon.UserWeaponId == userWeaponId);

    public void RemoveTakeoutWeaponList(string userWeaponId) => TakeoutWeaponList.RemoveAll(weapon => weapon.UserWeaponId == userWeaponId);

    // ---- calls

    public void ExecutePushContents(
        IUserWarehouseData? warehouse,
        List<string> userWeaponIds,
        Action? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    )
    {
        if (warehouse is null or { Status: WarehouseStatus.UNAVAILABLE })
        {
            Refuse("the warehouse is closed", onFail);
            return;
        }
        var (succeeded, failed) = Execute(
            () =>
            {
                DepositWeaponList = [];
                ReCreateSortWeaponList();
            },
            onSuccess,
            onFail
        );
        Calls.WarehouseApiConnection.ExecutePushContentsToWarehouse(
            warehouse.WarehouseId,
            userWeaponIds,
            succeeded,
            failed,
            onMissionComplete
        );
    }

    public void ExecutePopContents(
        IUserWarehouseData? warehouse,
        List<string> userWeaponIds,
        Action? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    )
    {
        if (warehouse is null or { Status: WarehouseStatus.UNAVAILABLE })
        {
            Refuse("the warehouse is closed", onFail);
            return;
        }
        var (succeeded, failed) = Execute(
            () =>
            {
                TakeoutWeaponList = [];
                ReCreateSortWeaponListForWarehouseData(warehouse.WarehouseId);
            },
            onSuccess,
            onFail
        );
        Calls.WarehouseApiConnection.ExecutePopContentsFromWarehouse(
            warehouse.WarehouseId,
            userWeaponIds,
            succeeded,
            failed,
            onMissionComplete
        );
    }

    public void ExecutePurchaseWarehouse(
        IUserWarehouseData? warehouse,
        Action? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    )
    {
        if (warehouse is not { Status: WarehouseStatus.UNAVAILABLE })
        {
            Refuse("the warehouse can't be bought", onFail);
            return;
        }
        var (succeeded, failed) = Execute(null, onSuccess, onFail);
        Calls.WarehouseApiConnection.ExecutePurchaseWarehouse(warehouse.WarehouseId, succeeded, failed, onMissionComplete);
    }
}
