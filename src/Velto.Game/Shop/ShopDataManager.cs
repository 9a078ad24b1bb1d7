using static Velto.GameState;

namespace Velto;

/// <summary>What the shop sells for money.</summary>
/// <remarks>It tells the log much: a purchase that went wrong is looked into with the player's log.</remarks>
public class ShopDataManager : AbsCachedDictionaryDataManager<string, IShopData>
{
    List<IShopData>? _cachedShopDataList;

    public ShopDtoConverter Converter { get; } = new();

    /// <summary>A product can stand for two items; the one that is offered for a while comes first.</summary>
    public IShopData? GetShopDataByProductId(string? productId)
    {
        VeltoLogger.InfoFormat("[ShopDataManager] GetShopDataByProductId : {0}", productId);
        if (_cachedShopDataList is null)
        {
            Log.Info("[ShopDataManager] LoadCachedData");
            LoadCachedData();
        }
        if (_cachedShopDataList is not { Count: > 0 } items)
        {
            Log.Error("[ShopDataManager] _cachedProductKeyDataMap.Values is null");
            return null;
        }
        var found = items.FindAll(item => item.ProductId == productId && Utility.CheckTerm(item.Term));
        foreach (var item in found)
            VeltoLogger.InfoFormat("[ShopDataManager] {0} is added in ShopDatas", item.ProductId);
        VeltoLogger.InfoFormat("[ShopDataManager] ShopDatas has {0} elements", found.Count);
        if (found.Count == 0)
        {
            Log.Error("[ShopDataManager] ShopDatas is null");
            return null;
        }
        return found.Find(static item => item.Term is not null) ?? found[0];
    }

    public string GetShopItemId(string? productId) => GetShopDataByProductId(productId)?.ShopItemId ?? "";

    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user) =>
        master.OnShopItemMasterChanged += ClearCachedData;

    protected override void ClearCachedData()
    {
        base.ClearCachedData();
        _cachedShopDataList = null;
    }

    protected override Dictionary<string, IShopData> LoadData() => GetShopDataMap();

    public Dictionary<string, IShopData> GetShopDataMap()
    {
        var byId = new Dictionary<string, IShopData>();
        var products = new List<IShopData>();
        foreach (var row in Master.shop_item?.data ?? [])
        {
            if (Converter.ConvertShopItemMasterResponse(row) is not { } item)
            {
                Log.Error("[ShopDataManager] shopData is null");
                continue;
            }
            if (string.IsNullOrEmpty(item.ShopItemId))
                Log.Error("[ShopDataManager] shopData.ShopItemId is null");
            else
                byId[item.ShopItemId] = item;
            if (string.IsNullOrEmpty(item.ProductId))
                Log.Error("[ShopDataManager] shopData.ProductId is null");
            else
                products.Add(item);
        }
        VeltoLogger.InfoFormat("[ShopDataManager] shopDataList has {0} elements", products.Count);
        _cachedShopDataList = products;
        return byId;
    }
}
