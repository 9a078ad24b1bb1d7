using QVX.DTO;
using Velto.OutGame.Shop;

namespace Velto.Workshop;

static class Shops
{
    public static ShopProductCellData Stones(int paid, int bonus, ShopLabelType label, string assetId) =>
        new()
        {
            Product = new() { paidAmount = paid, priceString = "$6.00" },
            ShopData = new ShopData
            {
                AssetId = assetId,
                ItemType = ShopItemType.STONE,
                Bonus = bonus,
                LabelType = label,
            },
        };

    public static ShopProductCellData Box =>
        new()
        {
            Product = new() { priceString = "$6.00" },
            ShopData = new ShopData { AssetId = "item_box_01", ItemType = ShopItemType.HAPPY_BOX },
        };
}

static class ShopCellSamples
{
    [Sample]
    static void Plain(ShopCell cell) => cell.UpdateData(Shops.Stones(10, 0, ShopLabelType.NONE, "item_stone_01"), null, null);

    [Sample]
    static void WithBonus(ShopCell cell) => cell.UpdateData(Shops.Stones(240, 60, ShopLabelType.DISCOUNT, "item_stone_03"), null, null);

    [Sample]
    static void GoodValue(ShopCell cell) => cell.UpdateData(Shops.Stones(600, 0, ShopLabelType.DISCOUNT, "item_stone_04"), null, null);

    [Sample]
    static void Box(ShopCell cell) => cell.UpdateData(Shops.Box, null, null);
}

static class AgeVerifyPopupSamples
{
    [Sample]
    static void Empty(AgeVerifyPopupViewModel popup) =>
        popup.PopupData = new GenericPopupData { Title = I18nHelper.Get("BIRTHDAY_VERIFY"), ButtonType = PopupFooterButtonType.CONFIRM_OK };
}
