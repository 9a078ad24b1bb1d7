namespace Velto.Workshop;

static class WeaponSellConfirmPopupSamples
{
    [Sample]
    static void Two(WeaponSellConfirmPopupViewModel popup)
    {
        popup.CurrentGold = 1_204_300;
        popup.VirtualSellingPrice = 5500;
        popup.WeaponCount = 2;
        popup.PopupData = new GenericPopupData();
    }
}

static class WeaponSellCompletePopupSamples
{
    [Sample]
    static void Two(WeaponSellCompletePopupViewModel popup)
    {
        popup.BeforeGold = 1_204_300;
        popup.AfterGold = 1_209_800;
        popup.PopupData = new GenericPopupData();
    }
}

static class WarehousePurchasePopupSamples
{
    [Sample]
    static void TheLastStones(WarehousePurchasePopupViewModel popup)
    {
        popup.PurchasePrice = popup.CurrentStone = 50;
        popup.PopupData = new GenericPopupData();
    }
}
