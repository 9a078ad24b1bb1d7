namespace Velto;

[ApiRecord]
public sealed partial class ItemMasterResponseDto
{
    public ItemMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class ItemMasterResponseData
{
    public string category;
    public string item_id;
    public string asset_id;
    public string type;
    public string name;
    public string description;
    public List<string> drop_quest_orders;
    public ItemRestrictionMasterResponseData restriction;
    public int price;
    public string rarity;
    public string attribute;
    public int order;
    public ItemTermMasterResponseData term;
    public string skillup_category;
    public string weapon_id;
    public string skillup_type;
    public List<string> quest_ids;
    public int exp;
    public ItemEffectMasterResponseData effect;
}

[ApiRecord]
public sealed partial class ItemRestrictionMasterResponseData
{
    public int quantity;
}

[ApiRecord]
public sealed partial class ItemTermMasterResponseData
{
    public long end;
}

[ApiRecord]
public sealed partial class ItemEffectMasterResponseData
{
    public string effect_type;
}
