namespace Velto;

[ApiRecord]
public sealed partial class EventGachaSetMasterResponseDto
{
    public EventGachaSetMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class EventGachaSetMasterResponseData
{
    public string event_gacha_set_id;
    public EventGachaSetPrizesMasterResponseData[] prizes;
    public int display_order;
    public string gacha_set_id;
}

[ApiRecord]
public sealed partial class EventGachaSetPrizesMasterResponseData
{
    public List<string> event_gacha_prize_ids;
}
