namespace Velto;

[ApiRecord]
public sealed partial class FriendListPendingResponseDto
{
    public FriendListPendingListResponseData[] list;
}

[ApiRecord]
public sealed partial class FriendListPendingListResponseData
{
    public string friend_user_id;
    public string name;
    public string status;
    public int rank;
    public FriendListPendingTotalPowerResponseData total_power;
    public string comment;
    public FriendListPendingTimeResponseData time;
    public FriendListPendingLeaderCharacterResponseData leader_character;
}

[ApiRecord]
public sealed partial class FriendListPendingTotalPowerResponseData
{
    public int current;
    public int max;
}

[ApiRecord]
public sealed partial class FriendListPendingTimeResponseData
{
    public long access;
    public long update;
}

[ApiRecord]
public sealed partial class FriendListPendingLeaderCharacterResponseData
{
    public string character_id;
    public int level;
    public int limit_break;
}
