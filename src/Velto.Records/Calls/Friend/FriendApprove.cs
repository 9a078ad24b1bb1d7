namespace Velto;

[ApiRecord]
public sealed partial class FriendApproveResponseDto
{
    public FriendApproveListResponseData[] list;
    public bool refresh;
}

[ApiRecord]
public sealed partial class FriendApproveListResponseData
{
    public string friend_user_id;
    public string status;
}
