namespace Velto;

[ApiRecord]
public sealed partial class BattleGetOverviewResponseDto
{
    public int current_wave_index;
    public string battle_id;
    public string quest_id;
    public string host_id;
    public string battle_type;
    public BattleGetOverviewPartyResponseData[] party;
    public BattleGetOverviewStatusResponseData status;
}

[ApiRecord]
public sealed partial class BattleGetOverviewPartyResponseData
{
    public string user_id;
    public string name;
    public bool npc;
    public bool xboost;
    public BattleGetOverviewCharacterResponseData character;
    public int total_power;
}

[ApiRecord]
public sealed partial class BattleGetOverviewCharacterResponseData
{
    public string character_id;
    public int level;
    public int limit_break;
}

[ApiRecord]
public sealed partial class BattleGetOverviewStatusResponseData
{
    public bool available;
    public string type;
}
