namespace Velto;

[ApiRecord]
public sealed partial class QuestMasterResponseDto
{
    public QuestMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class QuestMasterResponseData
{
    public string type;
    public string field_id;
    public string bgm_id;
    public QuestWaveMasterResponseData[] wave;
    public int stamina;
    public int reward_rank_exp;
    public QuestKeyItemMasterResponseData key_item;
    public string advantageous_attribute;
    public int border_level;
    public List<string> helper_ids;
    public QuestCountRestrictionMasterResponseData count_restriction;
    public QuestLootPriorityMasterResponseData[] loot_priority;
    public string quest_score_standard_value_pattern_id;
    public bool continue_forbidden;
    public bool multi_forbidden;
    public string hunt_score_rate_id;
    public string hunt_additional_matching_rate_id;
    public string battle_type;
    public bool is_xboost;
    public int continue_count_limit;
    public string quest_id;
    public string map_city_id;
    public string asset_id;
    public string title;
    public string sub_title;
    public string category;
    public int order;
    public string difficulty;
    public string condition_set_id;
    public string force_skill_flash;
    public int reward_rescue_adjustment;
    public QuestLootMasterResponseData[] loot;
    public QuestInverseMasterResponseData inverse;
    public int chapter;
    public QuestOnceRewardsMasterResponseData[] once_rewards;
    public int total;
    public bool isScoreQuest;
    public List<string> character_ids;
}

[ApiRecord]
public sealed partial class QuestWaveMasterResponseData
{
    public QuestEnemySetsMasterResponseData[] enemy_sets;
    public string bgm_id;
}

[ApiRecord]
public sealed partial class QuestEnemySetsMasterResponseData
{
    public string enemy_set_id;
    public int enemy_level;
    public QuestRewardCharacterExpMasterResponseData reward_character_exp;
    public QuestRewardGoldMasterResponseData reward_gold;
    public double probability;
}

[ApiRecord]
public sealed partial class QuestRewardCharacterExpMasterResponseData
{
    public int normal;
    public int friend;
}

[ApiRecord]
public sealed partial class QuestRewardGoldMasterResponseData
{
    public int normal;
    public int friend;
}

[ApiRecord]
public sealed partial class QuestKeyItemMasterResponseData
{
    public string item_id;
    public int quantity;
    public bool isFreeable;
}

[ApiRecord]
public sealed partial class QuestCountRestrictionMasterResponseData
{
    public int daily;
    public int total;
}

[ApiRecord]
public sealed partial class QuestLootPriorityMasterResponseData
{
    public string type;
    public int priority;
}

[ApiRecord]
public sealed partial class QuestLootMasterResponseData : RewardDto;

[ApiRecord]
public sealed partial class QuestInverseMasterResponseData
{
    public List<string> quest_ids;
    public List<string> map_region_ids;
    public List<string> map_city_ids;
    public List<string> map_world_ids;
    public List<string> quest_score_ids;
}

[ApiRecord]
public sealed partial class QuestOnceRewardsMasterResponseData : RewardDto;
