namespace Velto;

[ApiRecord]
public sealed partial class MissionMasterResponseDto
{
    public MissionMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class MissionMasterResponseData
{
    public string category;
    public string type;
    public MissionPhaseMasterResponseData[] phase;
    public string mission_id;
    public string name;
    public string condition_set_id;
    public string open_condition_set_id;
    public string destination;
    public bool force_display;
    public bool is_current;
    public string weapon_id;
    public string enemy_id;
    public MissionTermMasterResponseData term;
    public string quest_category;
    public string quest_id;
}

[ApiRecord]
public sealed partial class MissionPhaseMasterResponseData
{
    public int quantity;
    public string description;
    public string weapon_id;
    public string enemy_id;
    public string quest_category;
    public string quest_id;
    public string event_schedule_id;
    public MissionRewardsMasterResponseData[] rewards;
    public MissionTermMasterResponseData term;
    public string hint;
    public string quest_group_id;
    public string type;
    public string area_type;
    public string area_id;
    public string rarity;
    public List<string> quest_ids;
}

[ApiRecord]
public sealed partial class MissionRewardsMasterResponseData : RewardDto;

[ApiRecord]
public sealed partial class MissionTermMasterResponseData
{
    public long start;
    public long end;
}
