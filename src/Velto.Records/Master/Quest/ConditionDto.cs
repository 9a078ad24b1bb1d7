namespace Velto;

[ApiRecord]
public sealed partial class ConditionDto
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
    public ConditionExecuteCountLimitModuleData execute_count_limit;
    public List<string> gacha_set_ids;
    public string item_id;
    public string login_campaign_id;
    public string mission_id;
    public int phase;
    public string progress;
    public string quest_id;
    public ConditionClearCountModuleData clear_count;
    public ConditionClearCountLimitModuleData clear_count_limit;
    public int score;
    public int total_power;
}

[ApiRecord]
public sealed partial class ConditionExecuteCountLimitModuleData
{
    public int total;
    public int daily;
}

[ApiRecord]
public sealed partial class ConditionClearCountModuleData
{
    public int total;
    public int daily;
}

[ApiRecord]
public sealed partial class ConditionClearCountLimitModuleData
{
    public int total;
    public int daily;
}
