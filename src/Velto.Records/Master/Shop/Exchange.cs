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
public sealed partial class ExchangeRewardsMasterResponseData : RewardDto;
