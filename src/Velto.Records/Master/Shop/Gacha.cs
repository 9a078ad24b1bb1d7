namespace Velto;

[ApiRecord]
public sealed partial class GachaMasterResponseDto
{
    public GachaMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class GachaMasterResponseData
{
    public string draw_type;
    public string gacha_id;
    public string name;
    public string description;
    public List<string> labels;
    public string condition_set_id;
    public string consumption_set_id;
    public GachaDiscountMasterResponseData discount;
    public GachaTermMasterResponseData term;
    public bool disappear;
    public GachaBonusesMasterResponseData[] bonuses;
    public int max_continuous_draw_count;
    public int bulk_draw_count;
    public List<string> fixed_rarities;
}

[ApiRecord]
public sealed partial class GachaDiscountMasterResponseData
{
    public string type;
    public GachaPricesMasterResponseData[] prices;
}

[ApiRecord]
public sealed partial class GachaPricesMasterResponseData
{
    public int count;
    public List<string> labels;
    public string consumption_set_id;
}

[ApiRecord]
public sealed partial class GachaTermMasterResponseData
{
    public long start;
    public long end;
}

[ApiRecord]
public sealed partial class GachaBonusesMasterResponseData
{
    public GachaRewardsMasterResponseData[] rewards;
    public bool display_quantity;
}

[ApiRecord]
public sealed partial class GachaRewardsMasterResponseData : RewardDto;
