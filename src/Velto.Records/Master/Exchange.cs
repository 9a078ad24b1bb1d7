namespace Velto;

[ApiRecord]
public sealed partial class ExchangeMasterResponseDto
{
    public ExchangeMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class ExchangeMasterResponseData
{
    public string type;
    public string exchange_id;
    public string name;
    public string category;
    public int display_order;
    public ExchangeLimitMasterResponseData limit;
    public string condition_set_id;
    public string consumption_set_id;
    public string asset_id;
    public ExchangeExtraMasterResponseData[] extra;
    public ExchangeRewardsMasterResponseData[] rewards;
}

[ApiRecord]
public sealed partial class ExchangeLimitMasterResponseData
{
    public int total;
    public int daily;
    public int monthly;
}

[ApiRecord]
public sealed partial class ExchangeExtraMasterResponseData
{
    public string consumption_set_id;
}

[ApiRecord]
public sealed partial class ExchangeRewardsMasterResponseData
{
    public string reward_type;
    public string set_id;
    public double probability;
    public string type;
    public int min;
    public int max;
    public int quantity;
    public string before_character_id;
    public string after_character_id;
    public string character_id;
    public int level;
    public int limit_break;
    public string passive_skill_id;
    public string special_attack_id;
    public string emblem_id;
    public string item_id;
    public string description;
    public string weapon_id;
    public string additional_character_id;
}
