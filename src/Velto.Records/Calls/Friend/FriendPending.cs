namespace Velto;

[ApiRecord]
public sealed partial class FriendPendingResponseDto
{
    public FriendPendingListResponseData[] list;
    public bool refresh;
}

[ApiRecord]
public sealed partial class FriendPendingListResponseData
{
    public string friend_user_id;
    public string status;
}
