namespace Velto;

[ApiRecord]
public sealed partial class UserGetGachaResponseDto
{
    public UserGetGachaListResponseData[] list;
}

[ApiRecord]
public sealed partial class UserGetGachaListResponseData
{
    public string gacha_id;
    public UserGetGachaExecuteCountResponseData execute_count;
    public UserGetGachaTimeResponseData time;
}

[ApiRecord]
public sealed partial class UserGetGachaExecuteCountResponseData
{
    public int total;
    public int daily;
}

[ApiRecord]
public sealed partial class UserGetGachaTimeResponseData
{
    public long update;
}
