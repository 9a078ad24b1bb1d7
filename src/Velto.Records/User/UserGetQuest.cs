namespace Velto;

[ApiRecord]
public sealed partial class UserGetQuestResponseDto
{
    public UserGetQuestListResponseData[] list;
}

[ApiRecord]
public sealed partial class UserGetQuestListResponseData
{
    public string quest_id;
    public bool read;
    public UserGetQuestClearCountResponseData clear_count;
    public UserGetQuestTimeResponseData time;
}

[ApiRecord]
public sealed partial class UserGetQuestClearCountResponseData
{
    public int daily;
    public int total;
}

[ApiRecord]
public sealed partial class UserGetQuestTimeResponseData
{
    public long create;
    public long clear;
    public long read;
    public long start;
}
