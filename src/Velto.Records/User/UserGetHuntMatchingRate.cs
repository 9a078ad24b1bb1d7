namespace Velto;

[ApiRecord]
public sealed partial class UserGetHuntMatchingRateResponseDto
{
    public UserGetHuntMatchingRateListResponseData[] list;
}

[ApiRecord]
public sealed partial class UserGetHuntMatchingRateListResponseData
{
    public string event_schedule_id;
    public int matching_rate;
    public int last_battle_rank;
    public int daily_count;
    public int total_count;
    public bool reward_provided;
    public string fixed_grade;
    public UserGetHuntMatchingRateTimeResponseData time;
}

[ApiRecord]
public sealed partial class UserGetHuntMatchingRateTimeResponseData
{
    public long create;
    public long start;
    public long update;
}
