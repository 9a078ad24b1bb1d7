namespace Velto;

[ApiRecord]
public sealed partial class FriendSearchResponseDto
{
    public string friend_user_id;
    public string name;
    public string status;
    public int rank;
    public FriendSearchTotalPowerResponseData total_power;
    public string comment;
    public FriendSearchTimeResponseData time;
    public FriendSearchLeaderCharacterResponseData leader_character;
    public bool is_requestable;
}

[ApiRecord]
public sealed partial class FriendSearchTotalPowerResponseData
{
    public int current;
    public int max;
}

[ApiRecord]
public sealed partial class FriendSearchTimeResponseData
{
    public long access;
}

[ApiRecord]
public sealed partial class FriendSearchLeaderCharacterResponseData
{
    public string character_id;
    public int level;
    public int limit_break;
}
