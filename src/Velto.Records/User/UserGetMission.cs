namespace Velto;

[ApiRecord]
public sealed partial class UserGetMissionResponseDto
{
    public UserGetMissionListResponseData[] list;
}

[ApiRecord]
public sealed partial class UserGetMissionListResponseData
{
    public string mission_id;
    public int current;
    public bool complete;
    public bool clear;
    public bool open;
    public UserGetMissionPhaseResponseData[] phase;
    public UserGetMissionTimeResponseData time;
}

[ApiRecord]
public sealed partial class UserGetMissionPhaseResponseData
{
    public bool accomplish;
    public bool open;
}

[ApiRecord]
public sealed partial class UserGetMissionTimeResponseData
{
    public long complete;
    public long clear;
}
