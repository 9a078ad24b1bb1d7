/*
 * Turns the server's warehouse rows into a map by warehouse id, which the base class asks for
 * through LoadData.
 */
using static Velto.GameState;

namespace Velto;

/// <summary>Where the player keeps weapons that don't fit into his bag.</summary>
public class UserWarehouseDataManager : AbsCachedDictionaryDataManager<string, IUserWarehouseData>
{
    public UserWarehouseDtoConverter Converter { get; } = new();

    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user)
    {
        user.OnUserGetWarehouseResponseDtoChanged += ClearCachedData;
        // The stored weapons are built on master data too, so a change there makes the map stale
        // as well.
        WeaponDataManager.OnWeaponsChanged(master, ClearCachedData);
    }

    protected override Dictionary<string, IUserWarehouseData> LoadData() => GetUserWarehouseMap();

    public Dictionary<string, IUserWarehouseData> GetUserWarehouseMap()
    {
        // An empty list takes the same way as a missing one: an error is logged and the map is
        // empty.
        if (User.userGetWarehouse?.list is not { Length: > 0 } rows)
        {
            Log.Error("[UserWarehouseDataManager] GetUserWarehouseMap(): warehouse data is null");
            return [];
        }
        return ById(rows, Converter.ConvertUserGetWarehouseData, static warehouse => warehouse.WarehouseId);
    }
}
