namespace Velto;

[ApiRecord]
public sealed partial class BannerListResponseDto
{
    public BannerListListResponseData[] list;
}

[ApiRecord]
public sealed partial class BannerListListResponseData
{
    public string banner_id;
    public string asset_id;
    public int order;
    public string title;
    public string type;
    public string notice_id;
    public string quest_id;
    public string event_id;
    public string gacha_id;
    public string event_schedule_id;
    public string exchange_id;
    public string mission_id;
    public string url;
    public bool discount;
    public string step_gacha_set_group_id;
}
