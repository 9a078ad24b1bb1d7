namespace Velto;

[ApiRecord]
public sealed partial class UserGetEventSchedulePointResponseDto
{
    public UserGetEventSchedulePointListResponseData[] list;
}

[ApiRecord]
public sealed partial class UserGetEventSchedulePointListResponseData
{
    public string event_schedule_id;
    public int point;
    public UserGetEventSchedulePointTimeResponseData time;
}

[ApiRecord]
public sealed partial class UserGetEventSchedulePointTimeResponseData
{
    public long create;
    public long update;
}
