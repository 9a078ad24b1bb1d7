namespace Velto;

/// <summary>Rows of the game's content by their ids.</summary>
public sealed class VeltoMasterToDictionaryManager
{
    Dictionary<string, WeaponMasterResponseData>? _weaponMasterMap;
    Dictionary<string, SkillPassiveMasterResponseData>? _skillPassiveMasterMap;
    Dictionary<string, SkillChainMasterResponseData>? _skillChainMasterMap;
    Dictionary<string, SkillChargeMasterResponseData>? _skillChargeMasterMap;
    Dictionary<string, SkillSpecialMasterResponseData>? _skillSpecialMasterMap;
    Dictionary<string, SkillEnemyMasterResponseData>? _skillEnemyMasterMap;
    Dictionary<string, SkillScalePatternMasterResponseData>? _skillScalePatternMasterMap;
    Dictionary<string, GachaMasterResponseData>? _gachaMasterMap;
    Dictionary<string, GachaSetMasterResponseData>? _gachaSetMasterMap;
    Dictionary<string, CharacterMasterResponseData>? _characterMasterMap;
    Dictionary<string, ItemMasterResponseData>? _itemMasterMap;
    Dictionary<string, ExchangeMasterResponseData>? _exchangeMasterMap;
    Dictionary<string, EnemyMasterResponseData>? _enemyMasterMap;
    Dictionary<string, EnemySetMasterResponseData>? _enemySetMasterMap;
    Dictionary<string, QuestMasterResponseData>? _questMasterMap;
    Dictionary<string, MapWorldMasterResponseData>? _mapWorldMasterMap;
    Dictionary<string, MapRegionMasterResponseData>? _mapRegionMasterMap;
    Dictionary<string, MapCityMasterResponseData>? _mapCityMasterMap;
    Dictionary<string, ConsumptionSetMasterResponseData>? _consumptionSetMasterMap;
    Dictionary<string, EnemyAiMasterResponseData>? _enemyAiMasterMap;
    Dictionary<string, BaseParameterMasterResponseData>? _baseParameterMasterMap;
    Dictionary<string, EnemySkillMasterResponseData>? _enemySkillMasterMap;
    Dictionary<string, ConditionSetMasterResponseData>? _conditionSetMasterMap;
    Dictionary<string, TipMasterResponseData>? _tipMasterMap;
    Dictionary<string, LevelMasterResponseData>? _levelMasterMap;
    Dictionary<string, ChatStampMasterResponseData>? _chatStampMasterMap;
    Dictionary<string, EventScheduleMasterResponseData>? _eventScheduleMasterMap;
    Dictionary<string, TutorialMasterResponseData>? _tutorialMasterMap;
    Dictionary<string, HappyBoxMasterResponseData>? _happyBoxMasterMap;
    Dictionary<string, HuntScoreRateMasterResponseData>? _huntScoreRateMasterMap;
    Dictionary<string, HuntMatchingRateRewardMasterResponseData>? _huntMatchingRateRewardMasterMap;
    Dictionary<string, EnemyStatusChangeMasterResponseData>? _enemyStatusChangeMasterMap;
    Dictionary<string, LabyrinthConnectPatternMasterResponseData>? _labyrinthConnectPatternMasterMap;
    Dictionary<string, LabyrinthTacticsPatternMasterResponseData>? _labyrinthTacticsPatternMasterMap;

    public Dictionary<string, WeaponMasterResponseData> WeaponMasterMap => CreateWeaponMasterDictionary();
    public Dictionary<string, SkillPassiveMasterResponseData> SkillPassiveMasterMap => CreateSkillPassiveMasterDictionary();
    public Dictionary<string, SkillChainMasterResponseData> SkillChainMasterMap => CreateSkillChainMasterDictionary();
    public Dictionary<string, SkillChargeMasterResponseData> SkillChargeMasterMap => CreateSkillChargeMasterDictionary();
    public Dictionary<string, SkillSpecialMasterResponseData> SkillSpecialMasterMap => CreateSkillSpecialMasterDictionary();
    public Dictionary<string, SkillEnemyMasterResponseData> SkillEnemyMasterMap => CreateSkillEnemyMasterDictionary();
    public Dictionary<string, SkillScalePatternMasterResponseData> SkillScalePatternMasterMap => CreateSkillScalePatternMasterDictionary();
    public Dictionary<string, GachaMasterResponseData> GachaMasterMap => CreateGachaMasterDictionary();
    public Dictionary<string, GachaSetMasterResponseData> GachaSetMasterMap => CreateGachaSetMasterDictionary();
    public Dictionary<string, CharacterMasterResponseData> CharacterMasterMap => CreateCharacterMasterDictionary();
    public Dictionary<string, ItemMasterResponseData> ItemMasterMap => CreateItemMasterDictionary();
    public Dictionary<string, ExchangeMasterResponseData> ExchangeMasterMap => CreateExchangeMasterDictionary();
    public Dictionary<string, EnemyMasterResponseData> EnemyMasterMap => CreateEnemyMasterDictionary();
    public Dictionary<string, EnemySetMasterResponseData> EnemySetMasterMap => CreateEnemySetMasterDictionary();
    public Dictionary<string, QuestMasterResponseData> QuestMasterMap => CreateQuestMasterDictionary();
    public Dictionary<string, MapWorldMasterResponseData> MapWorldMasterMap => CreateMapWorldMasterDictionary();
    public Dictionary<string, MapRegionMasterResponseData> MapRegionMasterMap => CreateMapRegionMasterDictionary();
    public Dictionary<string, MapCityMasterResponseData> MapCityMasterMap => CreateMapCityMasterDictionary();
    public Dictionary<string, ConsumptionSetMasterResponseData> ConsumptionSetMasterMap => CreateConsumptionSetMasterDictionary();
    public Dictionary<string, EnemyAiMasterResponseData> EnemyAiMasterMap => CreateEnemyAiMasterDictionary();
    public Dictionary<string, BaseParameterMasterResponseData> BaseParameterMasterMap => CreateBaseParameterMasterDictionary();
    public Dictionary<string, EnemySkillMasterResponseData> EnemySkillMasterMap => CreateEnemySkillMasterDictionary();
    public Dictionary<string, ConditionSetMasterResponseData> ConditionSetMasterMap => CreateConditonSetMasterDictionary();
    public Dictionary<string, TipMasterResponseData> TipMasterMap => CreateTipMasterMap();
    public Dictionary<string, LevelMasterResponseData> LevelMasterMap => CreateLevelMasterDictionary();
    public Dictionary<string, ChatStampMasterResponseData> ChatStampMasterMap => CreateChatStampMasterDictionary();
    public Dictionary<string, EventScheduleMasterResponseData> EventScheduleMasterMap => CreateEventScheduleMasterDictionary();
    public Dictionary<string, TutorialMasterResponseData> TutorialMasterMap => CreateTutorialMasterDictionary();
    public Dictionary<string, HappyBoxMasterResponseData> HappyBoxMasterMap => CreateHappyBoxMasterDictionary();
    public Dictionary<string, HuntScoreRateMasterResponseData> HuntScoreRateMasterMap => HuntScoreRateMasterDictionary();
    public Dictionary<string, HuntMatchingRateRewardMasterResponseData> HuntMatchingRateRewardMasterMap =>
        HuntMatchingRateRewardMasterDictionary();
    public Dictionary<string, EnemyStatusChangeMasterResponseData> EnemyStatusChangeMasterMap => EnemyStatusChangeMasterDictionary();
    public Dictionary<string, LabyrinthConnectPatternMasterResponseData> LabyrinthConnectPatternMasterMap =>
        LabyrinthConnectPatternMasterDictionary();
    public Dictionary<string, LabyrinthTacticsPatternMasterResponseData> LabyrinthTacticsPatternMasterMap =>
        LabyrinthTacticsPatternMasterDictionary();

    public Dictionary<string, WeaponMasterResponseData> CreateWeaponMasterDictionary() =>
        Map(ref _weaponMasterMap, ref Tables.isUpdatedLocalWeapon, Master.weapon?.data, static row => row.weapon_id);

    public Dictionary<string, SkillPassiveMasterResponseData> CreateSkillPassiveMasterDictionary() =>
        Map(
            ref _skillPassiveMasterMap,
            ref Tables.isUpdatedLocalSkillPassive,
            Master.skill_passive?.data,
            static row => row.skill_passive_id
        );

    public Dictionary<string, SkillChainMasterResponseData> CreateSkillChainMasterDictionary() =>
        Map(ref _skillChainMasterMap, ref Tables.isUpdatedLocalSkillChain, Master.skill_chain?.data, static row => row.skill_chain_id);

    public Dictionary<string, SkillChargeMasterResponseData> CreateSkillChargeMasterDictionary() =>
        Map(ref _skillChargeMasterMap, ref Tables.isUpdatedLocalSkillCharge, Master.skill_charge?.data, static row => row.skill_charge_id);

    public Dictionary<string, SkillSpecialMasterResponseData> CreateSkillSpecialMasterDictionary() =>
        Map(
            ref _skillSpecialMasterMap,
            ref Tables.isUpdatedLocalSkillSpecial,
            Master.skill_special?.data,
            static row => row.skill_special_id
        );

    public Dictionary<string, SkillEnemyMasterResponseData> CreateSkillEnemyMasterDictionary() =>
        Map(ref _skillEnemyMasterMap, ref Tables.isUpdatedLocalSkillEnemy, Master.skill_enemy?.data, static row => row.skill_enemy_id);

    public Dictionary<string, SkillScalePatternMasterResponseData> CreateSkillScalePatternMasterDictionary() =>
        Map(
            ref _skillScalePatternMasterMap,
            ref Tables.isUpdatedLocalSkillScalePattern,
            Master.skill_scale_pattern?.data,
            static row => row.skill_scale_pattern_id
        );

    public Dictionary<string, GachaMasterResponseData> CreateGachaMasterDictionary() =>
        Map(ref _gachaMasterMap, ref Tables.isUpdatedLocalGacha, Master.gacha?.data, static row => row.gacha_id);

    public Dictionary<string, GachaSetMasterResponseData> CreateGachaSetMasterDictionary() =>
        Map(ref _gachaSetMasterMap, ref Tables.isUpdatedLocalGachaSet, Master.gacha_set?.data, static row => row.gacha_set_id);

    public Dictionary<string, CharacterMasterResponseData> CreateCharacterMasterDictionary() =>
        Map(ref _characterMasterMap, ref Tables.isUpdatedLocalCharacter, Master.character?.data, static row => row.character_id);

    public Dictionary<string, ItemMasterResponseData> CreateItemMasterDictionary() =>
        Map(ref _itemMasterMap, ref Tables.isUpdatedLocalItem, Master.item?.data, static row => row.item_id);

    public Dictionary<string, ExchangeMasterResponseData> CreateExchangeMasterDictionary() =>
        Map(ref _exchangeMasterMap, ref Tables.isUpdatedLocalExchange, Master.exchange?.data, static row => row.exchange_id);

    public Dictionary<string, EnemyMasterResponseData> CreateEnemyMasterDictionary() =>
        Map(ref _enemyMasterMap, ref Tables.isUpdatedLocalEnemy, Master.enemy?.data, static row => row.enemy_id);

    public Dictionary<string, EnemySetMasterResponseData> CreateEnemySetMasterDictionary() =>
        Map(ref _enemySetMasterMap, ref Tables.isUpdatedLocalEnemySet, Master.enemy_set?.data, static row => row.enemy_set_id);

    public Dictionary<string, QuestMasterResponseData> CreateQuestMasterDictionary() =>
        Map(ref _questMasterMap, ref Tables.isUpdatedLocalQuest, Master.quest?.data, static row => row.quest_id);

    public Dictionary<string, MapWorldMasterResponseData> CreateMapWorldMasterDictionary() =>
        Map(ref _mapWorldMasterMap, ref Tables.isUpdatedLocalMapWorld, Master.map_world?.data, static row => row.map_world_id);

    public Dictionary<string, MapRegionMasterResponseData> CreateMapRegionMasterDictionary() =>
        Map(ref _mapRegionMasterMap, ref Tables.isUpdatedLocalMapRegion, Master.map_region?.data, static row => row.map_region_id);

    public Dictionary<string, MapCityMasterResponseData> CreateMapCityMasterDictionary() =>
        Map(ref _mapCityMasterMap, ref Tables.isUpdatedLocalMapCity, Master.map_city?.data, static row => row.map_city_id);

    public Dictionary<string, ConsumptionSetMasterResponseData> CreateConsumptionSetMasterDictionary() =>
        Map(ref _consumptionSetMasterMap, ref Tables.isUpdatedLocalConsumptionSet, Master.consumption_set?.data, static row => row.set_id);

    public Dictionary<string, EnemyAiMasterResponseData> CreateEnemyAiMasterDictionary() =>
        Map(ref _enemyAiMasterMap, ref Tables.isUpdatedLocalEnemyAi, Master.enemy_ai?.data, static row => row.enemy_ai_id);

    public Dictionary<string, BaseParameterMasterResponseData> CreateBaseParameterMasterDictionary() =>
        Map(
            ref _baseParameterMasterMap,
            ref Tables.isUpdatedLocalBaseParameter,
            Master.base_parameter?.data,
            static row => row.base_parameter_id
        );

    public Dictionary<string, EnemySkillMasterResponseData> CreateEnemySkillMasterDictionary() =>
        Map(ref _enemySkillMasterMap, ref Tables.isUpdatedLocalEnemySkill, Master.enemy_skill?.data, static row => row.enemy_skill_id);

    public Dictionary<string, ConditionSetMasterResponseData> CreateConditonSetMasterDictionary() =>
        Map(ref _conditionSetMasterMap, ref Tables.isUpdatedLocalConditionSet, Master.condition_set?.data, static row => row.set_id);

    public Dictionary<string, TipMasterResponseData> CreateTipMasterMap() =>
        Map(ref _tipMasterMap, ref Tables.isUpdatedLocalTip, Master.tip?.data, static row => row.tip_id);

    public Dictionary<string, LevelMasterResponseData> CreateLevelMasterDictionary() =>
        Map(ref _levelMasterMap, ref Tables.isUpdatedLocalLevel, Master.level?.data, static row => row.level_id);

    public Dictionary<string, ChatStampMasterResponseData> CreateChatStampMasterDictionary() =>
        Map(
            ref _chatStampMasterMap,
            ref Tables.isUpdatedLocalChatStamp,
            Master.chat_stamp?.data,
            static row => row.chat_stamp_id,
            outlivesRows: true
        );

    public Dictionary<string, EventScheduleMasterResponseData> CreateEventScheduleMasterDictionary() =>
        Map(
            ref _eventScheduleMasterMap,
            ref Tables.isUpdatedLocalEventSchedule,
            Master.event_schedule?.data,
            static row => row.event_schedule_id,
            outlivesRows: true
        );

    public Dictionary<string, TutorialMasterResponseData> CreateTutorialMasterDictionary() =>
        Map(ref _tutorialMasterMap, ref Tables.isUpdatedLocalTutorial, Master.tutorial?.data, static row => row.tutorial_id);

    public Dictionary<string, HappyBoxMasterResponseData> CreateHappyBoxMasterDictionary() =>
        Map(ref _happyBoxMasterMap, ref Tables.isUpdatedLocalHappyBox, Master.happy_box?.data, static row => row.happy_box_id);

    public Dictionary<string, HuntScoreRateMasterResponseData> HuntScoreRateMasterDictionary() =>
        Map(
            ref _huntScoreRateMasterMap,
            ref Tables.isUpdatedLocalHuntScoreRate,
            Master.hunt_score_rate?.data,
            static row => row.hunt_score_rate_id
        );

    public Dictionary<string, HuntMatchingRateRewardMasterResponseData> HuntMatchingRateRewardMasterDictionary() =>
        Map(
            ref _huntMatchingRateRewardMasterMap,
            ref Tables.isUpdatedLocalHuntMatchingRateReward,
            Master.hunt_matching_rate_reward?.data,
            static row => row.hunt_matching_rate_reward_id
        );

    public Dictionary<string, EnemyStatusChangeMasterResponseData> EnemyStatusChangeMasterDictionary() =>
        Map(
            ref _enemyStatusChangeMasterMap,
            ref Tables.isUpdatedLocalEnemyStatusChange,
            Master.enemy_status_change?.data,
            static row => row.enemy_status_change_id
        );

    public Dictionary<string, LabyrinthConnectPatternMasterResponseData> LabyrinthConnectPatternMasterDictionary() =>
        Map(
            ref _labyrinthConnectPatternMasterMap,
            ref Tables.isUpdatedLocalLabyrinthConnectPattern,
            Master.labyrinth_connect_pattern?.data,
            static row => row.labyrinth_connect_pattern_id
        );

    public Dictionary<string, LabyrinthTacticsPatternMasterResponseData> LabyrinthTacticsPatternMasterDictionary() =>
        Map(
            ref _labyrinthTacticsPatternMasterMap,
            ref Tables.isUpdatedLocalLabyrinthTacticsPattern,
            Master.labyrinth_tactics_pattern?.data,
            static row => row.category
        );

    static VeltoMasterDataManager Tables => ServiceContainer.VeltoMasterDataManager;
    static MasterResponseDto Master => Tables.MasterData;

    /// <summary>Made again only when the table has been replaced.</summary>
    /// <param name="outlivesRows">Without any rows the last ones hold on: messages and events may still name them.</param>
    static Dictionary<string, T> Map<T>(
        ref Dictionary<string, T>? held,
        ref bool isUpdated,
        T[]? rows,
        Func<T, string> id,
        bool outlivesRows = false
    )
    {
        if (held is RowMap<T> map && (!isUpdated && ReferenceEquals(map.Rows, rows) || outlivesRows && rows is not [_, ..]))
            return map;
        var made = new RowMap<T>(rows);
        foreach (var row in rows ?? [])
            made.Add(id(row), row);
        isUpdated = false;
        return held = made;
    }

    sealed class RowMap<T>(T[]? rows) : Dictionary<string, T>(rows?.Length ?? 0)
    {
        public T[]? Rows => rows;
    }
}
