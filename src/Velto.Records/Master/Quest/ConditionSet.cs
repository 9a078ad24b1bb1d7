namespace Velto;

[ApiRecord]
public sealed partial class ConditionSetMasterResponseDto
{
    public ConditionSetMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class ConditionSetMasterResponseData
{
    public string set_id;
    public string name;
    public string operand;
    public ConditionSetConditionsMasterResponseData[] conditions;
}

[ApiRecord]
public sealed partial class ConditionSetConditionsMasterResponseData
{
    public string condition_type;
    public string type;
    public long start;
    public long end;
    public double min;
    public double max;
    public string set_id;
    public string character_id;
    public int level;
    public string description;
    public string display_description_condition_set_id;
    public string day_of_week;
    public string category;
    public bool include;
    public string rarity;
    public string race;
    public string attribute;
    public string event_schedule_id;
    public int quantity;
    public string exchange_id;
    public List<string> gacha_ids;
    public ConditionSetExecuteCountLimitMasterResponseData execute_count_limit;
    public List<string> gacha_set_ids;
    public string item_id;
    public string login_campaign_id;
    public string mission_id;
    public int phase;
    public string progress;
    public string quest_id;
    public ConditionSetClearCountMasterResponseData clear_count;
    public ConditionSetClearCountLimitMasterResponseData clear_count_limit;
    public int score;
    public int total_power;
}

[ApiRecord]
public sealed partial class ConditionSetExecuteCountLimitMasterResponseData
{
    public int total;
    public int daily;
}

[ApiRecord]
public sealed partial class ConditionSetClearCountMasterResponseData
{
    public int total;
    public int daily;
}

[ApiRecord]
public sealed partial class ConditionSetClearCountLimitMasterResponseData
{
    public int total;
    public int daily;
}
