/*
 * Builds a dictionary of the player's items by id from the server's list, joined with the item
 * master, and answers queries from the cached result. An id that isn't in it falls back to the
 * master and yields a new stock of 0, which is not added to the cache.
 */
using static Velto.GameState;

namespace Velto;

/// <summary>What the player holds of each item.</summary>
public class UserItemDataManager : AbsCachedDictionaryDataManager<string, IUserItemData>
{
    public UserItemDtoConverter Converter { get; } = new();

    /// <summary>Of an item that the player doesn't hold there are none, but it can be asked for.</summary>
    public override IUserItemData? GetData(string? itemId) =>
        base.GetData(itemId) ?? (Works.ItemDataManager.GetData(itemId) is { } item ? new UserItemData(item) : null);

    /// <summary>
    /// Categories without an entry are missing from the map, so look them up with care.
    /// </summary>
    public Dictionary<ItemCategory, List<IUserItemData>> GetCategoryUserItemListMap() =>
        GetAllDataList().GroupBy(item => item.Category).ToDictionary(group => group.Key, group => group.ToList());

    public List<IUserItemData> GetEnhanceItemList() => GetAllDataList().FindAll(item => item.Exp != 0);

    public List<IUserItemData> GetSkillUpMaterialList() => GetAllDataList().FindAll(item => item.Type == ItemType.SKILLUP);

    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user)
    {
        // Each cached entry joins the player's row with master data, so a change to either makes
        // it stale.
        user.OnUserGetItemResponseDtoChanged += ClearCachedData;
        master.OnItemMasterChanged += ClearCachedData;
    }

    protected override Dictionary<string, IUserItemData> LoadData()
    {
        var stock = new Dictionary<string, IUserItemData>();
        foreach (var row in User.userGetItem?.list ?? [])
            if (Converter.ConvertUserGetItemListResponse(row) is { } item)
                stock[item.ItemId] = item;
        return stock;
    }
}
