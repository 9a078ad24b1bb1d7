namespace Velto;

/// <summary>Rows of the game's content by their ids.</summary>
public sealed class VeltoMasterToDictionaryManager
{
    public Dictionary<string, WeaponMasterResponseData> WeaponMasterMap => Map(ref field, Master.weapon?.data, static row => row.weapon_id);
    public Dictionary<string, SkillPassiveMasterResponseData> SkillPassiveMasterMap =>
        Map(ref field, Master.skill_passive?.data, static row => row.skill_passive_id);
    public Dictionary<string, SkillChainMasterResponseData> SkillChainMasterMap =>
        Map(ref field, Master.skill_chain?.data, static row => row.skill_chain_id);
    public Dictionary<string, SkillChargeMasterResponseData> SkillChargeMasterMap =>
        Map(ref field, Master.skill_charge?.data, static row => row.skill_charge_id);
    public Dictionary<string, SkillSpecialMasterResponseData> SkillSpecialMasterMap =>
        Map(ref field, Master.skill_special?.data, static row => row.skill_special_id);
    public Dictionary<string, SkillEnemyMasterResponseData> SkillEnemyMasterMap =>
        Map(ref field, Master.skill_enemy?.data, static row => row.skill_enemy_id);
    public Dictionary<string, SkillScalePatternMasterResponseData> SkillScalePatternMasterMap =>
        Map(ref field, Master.skill_scale_pattern?.data, static row => row.skill_scale_pattern_id);
    public Dictionary<string, GachaMasterResponseData> GachaMasterMap => Map(ref field, Master.gacha?.data, static row => row.gacha_id);
    public Dictionary<string, GachaSetMasterResponseData> GachaSetMasterMap =>
        Map(ref field, Master.gacha_set?.data, static row => row.gacha_set_id);
    public Dictionary<string, CharacterMasterResponseData> CharacterMasterMap =>
        Map(ref field, Master.character?.data, static row => row.character_id);
    public Dictionary<string, ItemMasterResponseData> ItemMasterMap => Map(ref field, Master.item?.data, static row => row.item_id);
    public Dictionary<string, ExchangeMasterResponseData> ExchangeMasterMap =>
        Map(ref field, Master.exchange?.data, static row => row.exchange_id);
    public Dictionary<string, EnemyMasterResponseData> EnemyMasterMap => Map(ref field, Master.enemy?.data, static row => row.enemy_id);
    public Dictionary<string, EnemySetMasterResponseData> EnemySetMasterMap =>
        Map(ref field, Master.enemy_set?.data, static row => row.enemy_set_id);
    public Dictionary<string, QuestMasterResponseData> QuestMasterMap => Map(ref field, Master.quest?.data, static row => row.quest_id);
    public Dictionary<string, MapWorldMasterResponseData> MapWorldMasterMap =>
        Map(ref field, Master.map_world?.data, static row => row.map_world_id);
    public Dictionary<string, MapRegionMasterResponseData> MapRegionMasterMap =>
        Map(ref field, Master.map_region?.data, static row => row.map_region_id);
    public Dictionary<string, MapCityMasterResponseData> MapCityMasterMap =>
        Map(ref field, Master.map_city?.data, static row => row.map_city_id);
    public Dictionary<string, ConsumptionSetMasterResponseData> ConsumptionSetMasterMap =>
        Map(ref field, Master.consumption_set?.data, static row => row.set_id);
    public Dictionary<string, EnemyAiMasterResponseData> EnemyAiMasterMap =>
        Map(ref field, Master.enemy_ai?.data, static row => row.enemy_ai_id);
    public Dictionary<string, BaseParameterMasterResponseData> BaseParameterMasterMap =>
        Map(ref field, Master.base_parameter?.data, static row => row.base_parameter_id);
    public Dictionary<string, EnemySkillMasterResponseData> EnemySkillMasterMap =>
        Map(ref field, Master.enemy_skill?.data, static row => row.enemy_skill_id);
    public Dictionary<string, ConditionSetMasterResponseData> ConditionSetMasterMap =>
        Map(ref field, Master.condition_set?.data, static row => row.set_id);
    public Dictionary<string, TipMasterResponseData> TipMasterMap => Map(ref field, Master.tip?.data, static row => row.tip_id);
    public Dictionary<string, LevelMasterResponseData> LevelMasterMap => Map(ref field, Master.level?.data, static row => row.level_id);
    public Dictionary<string, ChatStampMasterResponseData> ChatStampMasterMap =>
        Map(ref field, Master.chat_stamp?.data, static row => row.chat_stamp_id);
    public Dictionary<string, EventScheduleMasterResponseData> EventScheduleMasterMap =>
        Map(ref field, Master.event_schedule?.data, static row => row.event_schedule_id);
    public Dictionary<string, TutorialMasterResponseData> TutorialMasterMap =>
        Map(ref field, Master.tutorial?.data, static row => row.tutorial_id);
    public Dictionary<string, HappyBoxMasterResponseData> HappyBoxMasterMap =>
        Map(ref field, Master.happy_box?.data, static row => row.happy_box_id);
    public Dictionary<string, HuntScoreRateMasterResponseData> HuntScoreRateMasterMap =>
        Map(ref field, Master.hunt_score_rate?.data, static row => row.hunt_score_rate_id);
    public Dictionary<string, HuntMatchingRateRewardMasterResponseData> HuntMatchingRateRewardMasterMap =>
        Map(ref field, Master.hunt_matching_rate_reward?.data, static row => row.hunt_matching_rate_reward_id);
    public Dictionary<string, EnemyStatusChangeMasterResponseData> EnemyStatusChangeMasterMap =>
        Map(ref field, Master.enemy_status_change?.data, static row => row.enemy_status_change_id);
    public Dictionary<string, LabyrinthConnectPatternMasterResponseData> LabyrinthConnectPatternMasterMap =>
        Map(ref field, Master.labyrinth_connect_pattern?.data, static row => row.labyrinth_connect_pattern_id);
    public Dictionary<string, LabyrinthTacticsPatternMasterResponseData> LabyrinthTacticsPatternMasterMap =>
        Map(ref field, Master.labyrinth_tactics_pattern?.data, static row => row.category);

    static MasterResponseDto Master => ServiceContainer.VeltoMasterDataManager.MasterData;

    /// <summary>Made again only when the table has been replaced.</summary>
    static Dictionary<string, T> Map<T>(ref Dictionary<string, T>? held, T[]? rows, Func<T, string> id)
    {
        if (held is RowMap<T> map && ReferenceEquals(map.Rows, rows))
            return map;
        var made = new RowMap<T>(rows);
        foreach (var row in rows ?? [])
            made.Add(id(row), row);
        return held = made;
    }

    sealed class RowMap<T>(T[]? rows) : Dictionary<string, T>(rows?.Length ?? 0)
    {
        public T[]? Rows => rows;
    }
}
