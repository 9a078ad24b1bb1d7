namespace Velto;

/// <summary>What an item's thumbnail shows.</summary>
public class ItemThumbData
{
    public enum ThumbSize
    {
        Size90 = 90,
        Size130 = 130,
        Size140 = 140,
        Size180 = 180,
        Size210 = 210,
        Size240 = 240,
    }

    public enum ThumbType
    {
        SIMPLE,
        WITH_QUANTITY,
        WITH_USEQUANTITY,
        WITH_QUANTITY_USEQUANTITY,
    }

    public ThumbSize size;
    public ThumbType type;
    public string itemId = "",
        assetId = "";
    public int quantity,
        useQuantity;
    public Rarity rarity;
    public Attribute attr;
    public ItemType itemUseType;
    public bool isForciblyVisibleIcon;

    public ItemThumbData() { }

    public ItemThumbData(IItemData data, ThumbSize size, ThumbType type) => SetItemThumbData(data, size, type);

    public ItemThumbData(UserItemData data, ThumbSize size, ThumbType type) => SetItemThumbData(data, size, type);

    public void SetItemThumbData(IItemData data, ThumbSize size, ThumbType type)
    {
        this.size = size;
        this.type = type;
        itemId = data.ItemId;
        assetId = data.AssetId;
        rarity = data.Rarity;
        attr = data.Attribute;
        itemUseType = data.Type;
        isForciblyVisibleIcon = false;
    }

    public void SetItemThumbData(UserItemData data, ThumbSize size, ThumbType type)
    {
        SetItemThumbData((IItemData)data, size, type);
        quantity = data.Quantity;
        useQuantity = data.UseQuantity;
    }
}
