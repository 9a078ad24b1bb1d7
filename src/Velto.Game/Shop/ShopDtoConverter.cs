using static Velto.GameState;

namespace Velto;

/// <summary>Makes an item of the shop of the server's record.</summary>
public class ShopDtoConverter
{
    public ShopData? ConvertShopItemMasterResponse(ShopItemMasterResponseData? row)
    {
        if (row is null)
        {
            Log.Error("[ShopDtoConverter] response is null");
            return null;
        }
        VeltoLogger.InfoFormat(
            "[ShopDtoConverter] shopItemid: {0}, productId: {1}, bonus: {2}",
            row.shop_item_id,
            row.product_id,
            row.bonus
        );
        return new()
        {
            ShopItemId = row.shop_item_id,
            ProductId = row.product_id,
            AssetId = row.asset_id,
            Rarity = Utility.RarityStringToEnum(row.rarity),
            Order = row.order,
            Bonus = row.bonus,
            Term = row.term is { } term ? Term(term.start, term.end) : null,
            LabelType = Utility.ShopLabelTypeStringToEnum(row.label),
            ItemType = Utility.ShopItemTypeStringToEnum(row.shop_item_type),
            HappyBoxId = row.happy_box_id,
        };
    }
}
