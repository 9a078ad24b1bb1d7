namespace Velto;

[ApiRecord]
public sealed partial class GuildMemberListPendingResponseDto
{
    public GuildMemberListPendingListResponseData[] list;
}

[ApiRecord]
public sealed partial class GuildMemberListPendingListResponseData
{
    public string user_id;
    public string guild_id;
    public string status;
    public string role;
    public string name;
    public int rank;
    public GuildMemberListPendingTotalPowerResponseData total_power;
    public string comment;
    public GuildMemberListPendingTimeResponseData time;
    public GuildMemberListPendingLeaderCharacterResponseData leader_character;
    public GuildMemberListPendingBattleResponseData battle;
}

[ApiRecord]
public sealed partial class GuildMemberListPendingTotalPowerResponseData
{
    public int current;
    public int max;
}

[ApiRecord]
public sealed partial class GuildMemberListPendingTimeResponseData
{
    public long access;
}

[ApiRecord]
public sealed partial class GuildMemberListPendingLeaderCharacterResponseData
{
    public string character_id;
    public int level;
    public int limit_break;
}

[ApiRecord]
public sealed partial class GuildMemberListPendingBattleResponseData
{
    public string battle_id;
    public string quest_id;
}
