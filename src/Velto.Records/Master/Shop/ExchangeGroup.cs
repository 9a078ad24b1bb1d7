namespace Velto;

[ApiRecord]
public sealed partial class ExchangeGroupMasterResponseDto
{
    public ExchangeGroupMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class ExchangeGroupMasterResponseData
{
    public string exchange_group_id;
    public string title;
    public string asset_id;
    public int order;
    public string event_schedule_id;
    public ExchangeGroupExchangesMasterResponseData[] exchanges;
    public ExchangeGroupTermMasterResponseData term;
    public List<string> flattened_exchange_ids;
}

[ApiRecord]
public sealed partial class ExchangeGroupExchangesMasterResponseData
{
    public string category;
    public string id;
}

[ApiRecord]
public sealed partial class ExchangeGroupTermMasterResponseData
{
    public long start;
    public long end;
}
