namespace Velto;

[ApiRecord]
public sealed partial class EventGachaSetGroupMasterResponseDto
{
    public EventGachaSetGroupMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class EventGachaSetGroupMasterResponseData
{
    public string event_gacha_set_group_id;
    public EventGachaSetGroupEventGachaSetsMasterResponseData[] event_gacha_sets;
    public string event_schedule_id;
    public int order;
    public string description;
    public EventGachaSetGroupTermMasterResponseData term;
    public EventGachaSetGroupFeaturesMasterResponseData[] features;
    public string news_url;
    public List<string> flattened_event_gacha_set_ids;
}

[ApiRecord]
public sealed partial class EventGachaSetGroupEventGachaSetsMasterResponseData
{
    public string category;
    public string id;
}

[ApiRecord]
public sealed partial class EventGachaSetGroupTermMasterResponseData
{
    public long start;
    public long end;
}

[ApiRecord]
public sealed partial class EventGachaSetGroupFeaturesMasterResponseData
{
    public string weapon_id;
    public string character_id;
}
