namespace Velto;

[ApiRecord]
public sealed partial class FriendListUnapprovedResponseDto
{
    public FriendListUnapprovedListResponseData[] list;
}

[ApiRecord]
public sealed partial class FriendListUnapprovedListResponseData
{
    public string friend_user_id;
    public string name;
    public string status;
    public int rank;
    public FriendListUnapprovedTotalPowerResponseData total_power;
    public string comment;
    public FriendListUnapprovedTimeResponseData time;
    public FriendListUnapprovedLeaderCharacterResponseData leader_character;
}

[ApiRecord]
public sealed partial class FriendListUnapprovedTotalPowerResponseData
{
    public int current;
    public int max;
}

[ApiRecord]
public sealed partial class FriendListUnapprovedTimeResponseData
{
    public long access;
    public long update;
}

[ApiRecord]
public sealed partial class FriendListUnapprovedLeaderCharacterResponseData
{
    public string character_id;
    public int level;
    public int limit_break;
}
