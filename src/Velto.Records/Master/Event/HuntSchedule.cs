namespace Velto;

[ApiRecord]
public sealed partial class HuntScheduleMasterResponseDto
{
    public HuntScheduleMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class HuntScheduleMasterResponseData
{
    public string hunt_schedule_id;
    public int daily_count;
    public HuntScheduleSchedulesMasterResponseData[] schedules;
}

[ApiRecord]
public sealed partial class HuntScheduleSchedulesMasterResponseData
{
    public HuntScheduleTermMasterResponseData term;
    public HuntScheduleDayOfTimesMasterResponseData[] day_of_times;
}

[ApiRecord]
public sealed partial class HuntScheduleTermMasterResponseData
{
    public long start;
    public long end;
}

[ApiRecord]
public sealed partial class HuntScheduleDayOfTimesMasterResponseData
{
    public long start;
    public long end;
}
