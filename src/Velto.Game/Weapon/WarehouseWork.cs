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

    VeltoMachineStorageKey FilterKey =>
        _contentType switch
        {
            WarehouseContentType.DEPOSIT => VeltoMachineStorageKey.SORT_WAREHOUSE_DEPOSIT,
            WarehouseContentType.INVENTORY => VeltoMachineStorageKey.SORT_WAREHOUSE_INVENTORY,
            _ => VeltoMachineStorageKey.SORT_WAREHOUSE_TAKEOUT,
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

    public void RemoveDepositWeaponList(string userWeaponId) =>
        Remove(Works.UserWeaponDataManager.GetData(userWeaponId), DepositWeaponList);

    public void RemoveTakeoutWeaponList(string userWeaponId) =>
        Remove(_allUserWeaponsList.Find(weapon => weapon.UserWeaponId == userWeaponId), TakeoutWeaponList);

    static void Remove(IUserWeaponData? weapon, List<IUserWeaponData> chosen)
    {
        if (weapon is null)
            Log.Error("do not have target weapon !!");
        else
            chosen.RemoveAll(each => each.UserWeaponId == weapon.UserWeaponId);
    }

    // ---- calls

    public void ExecutePushContents(
        IUserWarehouseData? warehouse,
        List<string> userWeaponIds,
        Action? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    )
    {
        if (warehouse is null)
            Refuse("[WarehouseWork] ExecutePushContents(): Warehouse is null", onFail);
        else if (warehouse.Status == WarehouseStatus.UNAVAILABLE)
            Refuse("[WarehouseWork] ExecutePushContent(): Warehouse is UNAVAILABLE", onFail);
        else
            Calls.WarehouseApiConnection.ExecutePushContentsToWarehouse(
                warehouse.WarehouseId,
                userWeaponIds,
                () => Finish(Reload, onSuccess),
                Begin(onFail),
                onMissionComplete
            );

        void Reload()
        {
            DepositWeaponList = [];
            ReCreateSortWeaponList();
        }
    }

    public void ExecutePopContents(
        IUserWarehouseData? warehouse,
        List<string> userWeaponIds,
        Action? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    )
    {
        if (warehouse is null)
            Refuse("[WarehouseWork] ExecutePopContent(): Warehouse is null", onFail);
        else if (warehouse.Status == WarehouseStatus.UNAVAILABLE)
            Refuse("[WarehouseWork] ExecutePopContent(): Warehouse is UNAVAILABLE", onFail);
        else
            Calls.WarehouseApiConnection.ExecutePopContentsFromWarehouse(
                warehouse.WarehouseId,
                userWeaponIds,
                () => Finish(Reload, onSuccess),
                Begin(onFail),
                onMissionComplete
            );

        void Reload()
        {
            TakeoutWeaponList = [];
            ReCreateSortWeaponListForWarehouseData(warehouse.WarehouseId);
        }
    }

    public void ExecutePurchaseWarehouse(
        IUserWarehouseData? warehouse,
        Action? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    )
    {
        if (warehouse is null)
            Refuse("[WarehouseWork] ExecutePurchaseWarehouse(): Warehouse is null", onFail);
        else if (warehouse.Status != WarehouseStatus.UNAVAILABLE)
            Refuse("[WarehouseWork] ExecutePurchaseWarehouse(): Warehouse is already available", onFail);
        else
            Calls.WarehouseApiConnection.ExecutePurchaseWarehouse(
                warehouse.WarehouseId,
                () => Finish(onSuccess: onSuccess),
                Begin(onFail),
                onMissionComplete
            );
    }
}
