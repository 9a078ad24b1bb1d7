namespace Velto;

[ApiRecord]
public sealed partial class FriendRejectResponseDto
{
    public FriendRejectListResponseData[] list;
    public bool refresh;
}

[ApiRecord]
public sealed partial class FriendRejectListResponseData
{
    public string friend_user_id;
    public string status;
}
