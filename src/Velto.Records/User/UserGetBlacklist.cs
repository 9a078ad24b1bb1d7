namespace Velto;

[ApiRecord]
public sealed partial class UserGetBlacklistResponseDto
{
    public UserGetBlacklistListResponseData[] list;
}

[ApiRecord]
public sealed partial class UserGetBlacklistListResponseData
{
    public string blacklist_user_id;
    public string blacklist_status;
    public UserGetBlacklistTimeResponseData time;
}

[ApiRecord]
public sealed partial class UserGetBlacklistTimeResponseData
{
    public long create;
}
