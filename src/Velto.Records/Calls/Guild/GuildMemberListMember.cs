namespace Velto;

[ApiRecord]
public sealed partial class GuildMemberListMemberResponseDto
{
    public GuildMemberListMemberListResponseData[] list;
}

[ApiRecord]
public sealed partial class GuildMemberListMemberListResponseData
{
    public string user_id;
    public string guild_id;
    public string status;
    public string role;
    public string name;
    public int rank;
    public GuildMemberListMemberTotalPowerResponseData total_power;
    public string comment;
    public GuildMemberListMemberTimeResponseData time;
    public GuildMemberListMemberLeaderCharacterResponseData leader_character;
    public GuildMemberListMemberBattleResponseData battle;
}

[ApiRecord]
public sealed partial class GuildMemberListMemberTotalPowerResponseData
{
    public int current;
    public int max;
}

[ApiRecord]
public sealed partial class GuildMemberListMemberTimeResponseData
{
    public long access;
}

[ApiRecord]
public sealed partial class GuildMemberListMemberLeaderCharacterResponseData
{
    public string character_id;
    public int level;
    public int limit_break;
}

[ApiRecord]
public sealed partial class GuildMemberListMemberBattleResponseData
{
    public string battle_id;
    public string quest_id;
}
