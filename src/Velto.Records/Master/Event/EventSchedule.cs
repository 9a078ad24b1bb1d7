namespace Velto;

[ApiRecord]
public sealed partial class EventScheduleMasterResponseDto
{
    public EventScheduleMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class EventScheduleMasterResponseData
{
    public string event_schedule_id;
    public string title;
    public string description;
    public string quest_group_id;
    public string asset_id;
    public EventScheduleTermMasterResponseData term;
    public EventScheduleReceiptTermMasterResponseData receipt_term;
    public string condition_set_id;
    public EventScheduleFeaturedIdsMasterResponseData[] featured_ids;
    public string event_type;
    public string animation_type;
    public string feature_home_asset_id;
    public string hunt_matching_rate_reward_id;
    public string hunt_schedule_id;
    public EventScheduleTopViewMasterResponseData top_view;
    public List<string> mission_group_ids;
    public List<string> exchange_group_ids;
    public List<string> event_gacha_set_group_ids;
    public string map_city_id;
}

[ApiRecord]
public sealed partial class EventScheduleTermMasterResponseData
{
    public long start;
    public long end;
}

[ApiRecord]
public sealed partial class EventScheduleReceiptTermMasterResponseData
{
    public long start;
    public long end;
}

[ApiRecord]
public sealed partial class EventScheduleFeaturedIdsMasterResponseData
{
    public EventScheduleWeaponMasterResponseData weapon;
    public EventScheduleCharacterMasterResponseData character;
    public EventScheduleItemMasterResponseData item;
}

[ApiRecord]
public sealed partial class EventScheduleWeaponMasterResponseData
{
    public string weapon_id;
    public string skill_id;
    public string label;
    public string condition_set_id;
}

[ApiRecord]
public sealed partial class EventScheduleCharacterMasterResponseData
{
    public string character_id;
    public string skill_id;
    public string label;
    public string condition_set_id;
}

[ApiRecord]
public sealed partial class EventScheduleItemMasterResponseData
{
    public string item_id;
    public string label;
    public string condition_set_id;
}

[ApiRecord]
public sealed partial class EventScheduleTopViewMasterResponseData
{
    public string bg_color;
    public string splash_color;
    public string character_id;
}
