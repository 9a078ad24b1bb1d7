namespace Velto;

[ApiRecord]
public sealed partial class LabyrinthTopResponseDto
{
    public string latest_quest_id;
    public LabyrinthTopListResponseData[] list;
}

[ApiRecord]
public sealed partial class LabyrinthTopListResponseData
{
    public string quest_id;
    public bool is_display_condition;
    public bool is_new;
    public bool is_open;
    public LabyrinthTopFriendsResponseData[] friends;
}

[ApiRecord]
public sealed partial class LabyrinthTopFriendsResponseData
{
    public string friend_user_id;
    public string name;
    public string status;
    public int rank;
    public LabyrinthTopTotalPowerResponseData total_power;
    public string comment;
    public LabyrinthTopTimeResponseData time;
    public LabyrinthTopLeaderCharacterResponseData leader_character;
    public LabyrinthTopBattleResponseData battle;
    public LabyrinthTopLabyrinthResponseData labyrinth;
}

[ApiRecord]
public sealed partial class LabyrinthTopTotalPowerResponseData
{
    public int current;
    public int max;
}

[ApiRecord]
public sealed partial class LabyrinthTopTimeResponseData
{
    public long access;
    public long update;
}

[ApiRecord]
public sealed partial class LabyrinthTopLeaderCharacterResponseData
{
    public string character_id;
    public int level;
    public int limit_break;
}

[ApiRecord]
public sealed partial class LabyrinthTopBattleResponseData
{
    public string battle_id;
    public string quest_id;
}

[ApiRecord]
public sealed partial class LabyrinthTopLabyrinthResponseData
{
    public string latest_quest_id;
    public long latest_quest_clear;
    public int max_score;
}
