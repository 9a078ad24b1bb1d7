namespace Velto;

[ApiRecord]
public sealed partial class GuildListRandomResponseDto
{
    public GuildListRandomListResponseData[] list;
}

[ApiRecord]
public sealed partial class GuildListRandomListResponseData
{
    public string guild_id;
    public string search_id;
    public string name;
    public string description;
    public string emblem_id;
    public List<string> reward_emblem_ids;
    public int level;
    public int gold;
    public int total_gold;
    public string chat_topic;
    public bool auto_approve;
    public int tax_rate;
    public string leader_user_id;
    public List<string> sub_leader_ids;
    public int regular_member_count;
    public int irregular_member_count;
    public GuildListRandomTimeResponseData time;
    public string user_role;
    public string user_status;
}

[ApiRecord]
public sealed partial class GuildListRandomTimeResponseData
{
    public long create;
    public long update;
    public long name_update;
    public long xboost_update;
    public List<long> xboost_starts;
}
