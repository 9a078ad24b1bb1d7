namespace Velto;

[ApiRecord]
public sealed partial class ShopItemMasterResponseDto
{
    public ShopItemMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class ShopItemMasterResponseData
{
    public string shop_item_id;
    public string product_id;
    public string asset_id;
    public string rarity;
    public int order;
    public int bonus;
    public ShopItemTermMasterResponseData term;
    public string label;
    public string shop_item_type;
    public string happy_box_id;
}

[ApiRecord]
public sealed partial class ShopItemTermMasterResponseData
{
    public long start;
    public long end;
}
