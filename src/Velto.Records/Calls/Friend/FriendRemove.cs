namespace Velto;

[ApiRecord]
public sealed partial class FriendRemoveResponseDto
{
    public FriendRemoveListResponseData[] list;
    public bool refresh;
}

[ApiRecord]
public sealed partial class FriendRemoveListResponseData
{
    public string friend_user_id;
    public string status;
}
