using static Velto.GameState;

namespace Velto;

/// <summary>What the shop sells for money.</summary>
public class ShopDataManager : AbsCachedDictionaryDataManager<string, IShopData>
{
    List<IShopData>? _cachedShopDataList;

    /// <summary>A product can stand for two items; the one that is offered for a while comes first.</summary>
    public IShopData? GetShopDataByProductId(string? productId)
    {
        LoadCachedData();
        var found = _cachedShopDataList?.FindAll(item => item.ProductId == productId && Words.CheckTerm(item.Term)) ?? [];
        if (found.Count > 0)
            return found.Find(static item => item.Term is not null) ?? found[0];
        Log.Error($"The shop sells no product '{productId}' now.");
        return null;
    }

    public string GetShopItemId(string? productId) => GetShopDataByProductId(productId)?.ShopItemId ?? "";

    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user) =>
        master.OnShopItemMasterChanged += ClearCachedData;

    protected override void ClearCachedData()
    {
        base.ClearCachedData();
        _cachedShopDataList = null;
    }

    protected override Dictionary<string, IShopData> LoadData()
    {
        _cachedShopDataList = [];
        return ById<ShopItemMasterResponseData, IShopData>(
            Master.shop_item?.data,
            row =>
            {
                var item = Convert(row);
                if (!string.IsNullOrEmpty(item.ProductId))
                    _cachedShopDataList.Add(item);
                else
                    Log.Error($"The shop's item '{item.ShopItemId}' has no product.");
                return item;
            },
            static item => item.ShopItemId
        );
    }

    static ShopData Convert(ShopItemMasterResponseData row) =>
        new()
        {
            ShopItemId = row.shop_item_id,
            ProductId = row.product_id,
            AssetId = row.asset_id,
            Rarity = Words.RarityStringToEnum(row.rarity),
            Order = row.order,
            Bonus = row.bonus,
            Term = row.term is { } term ? Term(term.start, term.end) : null,
            LabelType = Words.ShopLabelTypeStringToEnum(row.label),
            ItemType = Words.ShopItemTypeStringToEnum(row.shop_item_type),
            HappyBoxId = row.happy_box_id,
        };
}
