namespace Velto;

[ApiRecord]
public sealed partial class FriendListFriendResponseDto
{
    public FriendListFriendListResponseData[] list;
}

[ApiRecord]
public sealed partial class FriendListFriendListResponseData
{
    public string friend_user_id;
    public string name;
    public string status;
    public int rank;
    public FriendListFriendTotalPowerResponseData total_power;
    public string comment;
    public FriendListFriendTimeResponseData time;
    public FriendListFriendLeaderCharacterResponseData leader_character;
    public FriendListFriendBattleResponseData battle;
    public FriendListFriendLabyrinthResponseData labyrinth;
}

[ApiRecord]
public sealed partial class FriendListFriendTotalPowerResponseData
{
    public int current;
    public int max;
}

[ApiRecord]
public sealed partial class FriendListFriendTimeResponseData
{
    public long access;
    public long update;
}

[ApiRecord]
public sealed partial class FriendListFriendLeaderCharacterResponseData
{
    public string character_id;
    public int level;
    public int limit_break;
}

[ApiRecord]
public sealed partial class FriendListFriendBattleResponseData
{
    public string battle_id;
    public string quest_id;
}

[ApiRecord]
public sealed partial class FriendListFriendLabyrinthResponseData
{
    public string latest_quest_id;
    public long latest_quest_clear;
    public int max_score;
}
