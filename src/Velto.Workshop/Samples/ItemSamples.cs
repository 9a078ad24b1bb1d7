namespace Velto.Workshop;

static class Items
{
    public static UserItemData Material
    {
        get
        {
            var item = Examples.ItemOf("item-claim-slip");
            item.Category = ItemCategory.MATERIAL;
            item.Description = "Proof that somebody is waiting for you. People grow on it.";
            item.Price = 200;
            return item;
        }
    }
}

static class ItemDetailPopupSamples
{
    [Sample]
    static void Owned(ItemDetailPopupViewModel popup)
    {
        popup.UserItemData = Items.Material;
        popup.ItemDetailPopupType = ItemDetailPopupType.OWNED;
        popup.PopupData = new GenericPopupData();
    }
}

static class ItemDropQuestListPopupSamples
{
    [Sample]
    static void Two(ItemDropQuestListPopupViewModel popup)
    {
        foreach (var quest in Quests.Rows.OfType<QuestListItemData>().Take(2))
            popup.Quests.Add(quest);
        popup.PopupData = new GenericPopupData { Title = I18nHelper.Get("GO_TO_QUEST_TITLE"), ButtonType = PopupFooterButtonType.CLOSE };
    }
}

static class ItemSellPopupSamples
{
    [Sample]
    static void Twelve(ItemSellPopupViewModel popup)
    {
        popup.UserItemData = Items.Material;
        popup.CurrentGold = 54_300;
        popup.PopupData = new GenericPopupData { ButtonType = PopupFooterButtonType.CONFIRM_OK };
    }
}

static class ItemSellCompletePopupSamples
{
    [Sample]
    static void Sold(ItemSellCompletePopupViewModel popup)
    {
        popup.ItemSellResult = new ItemSellResult { BeforeGold = 54_300, AfterGold = 54_900 };
        popup.PopupData = new GenericPopupData();
    }
}

static class ItemUseConfirmPopupSamples
{
    [Sample]
    static void Half(ItemUseConfirmPopupViewModel popup)
    {
        popup.ItemData = Examples.Tonic;
        popup.BeforeStamina = 30;
        popup.AfterStamina = 80;
        popup.PopupData = new GenericPopupData { Title = I18nHelper.Get("CONFIRM_STAMINA"), ButtonType = PopupFooterButtonType.CONFIRM_OK };
    }
}

static class ItemUseCompletePopupSamples
{
    [Sample]
    static void Half(ItemUseCompletePopupViewModel popup)
    {
        popup.UserItemData = Examples.Tonic;
        popup.ItemUseResult = new ItemUseResult
        {
            BeforeQuantity = 12,
            AfterQuantity = 11,
            BeforeStamina = 30,
            AfterStamina = 80,
        };
        popup.PopupData = new GenericPopupData();
    }
}
