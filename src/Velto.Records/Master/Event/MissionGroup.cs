namespace Velto;

[ApiRecord]
public sealed partial class MissionGroupMasterResponseDto
{
    public MissionGroupMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class MissionGroupMasterResponseData
{
    public string mission_group_id;
    public string type;
    public int order;
    public string event_schedule_id;
    public string asset_id;
    public MissionGroupMissionsMasterResponseData[] missions;
    public MissionGroupTermMasterResponseData term;
    public List<string> flattened_mission_ids;
}

[ApiRecord]
public sealed partial class MissionGroupMissionsMasterResponseData
{
    public string category;
    public string id;
    public bool is_featured;
}

[ApiRecord]
public sealed partial class MissionGroupTermMasterResponseData
{
    public long start;
    public long end;
}
