using static Velto.GameState;

namespace Velto;

/// <summary>Makes quests, and battles of others that can be joined, of the server's records.</summary>
public class UserQuestDtoConverter
{
    /// <param name="user">Null when the player never tried it.</param>
    /// <param name="currentServerDateTime">The game day.</param>
    public QuestData ConvertQuestMasterResponse(
        QuestMasterResponseData row,
        UserGetQuestListResponseData? user,
        DateTime currentServerDateTime
    )
    {
        var campaign = Works.StaminaAdjustmentDataManager.GetStaminaAdjustmentData(row.quest_id);
        return new()
        {
            QuestId = row.quest_id,
            MapCityId = row.map_city_id,
            AssetId = row.asset_id,
            FieldId = row.field_id,
            BgmId = row.bgm_id,
            Title = row.title,
            SubTitle = row.sub_title,
            Stamina = row.stamina,
            Order = row.order,
            Chapter = row.chapter,
            Type = Utility.QuestTypeStringToEnum(row.type),
            Difficulty = Utility.QuestDifficultyStringToEnum(row.difficulty),
            Category = Utility.QuestCategoryStringToEnum(row.category),
            BattleType = Utility.BattleTypeStringToEnum(row.battle_type),
            AdvantageousAttribute = Utility.AttributeStringToEnum(row.advantageous_attribute),
            IsScoreQuest = row.isScoreQuest,
            HuntScoreRateId = row.hunt_score_rate_id,
            IsMultiForbidden = row.multi_forbidden,
            IsXBoostQuest = row.is_xboost,
            ContinueLimitCount = row.continue_count_limit,
            IsContinueForbidden = row.continue_forbidden && row.continue_count_limit < 1,
            TotalWaveCount = row.wave?.Length ?? 0,

            IsChallenged = user is not null,
            IsClear = user?.time is { clear: not 0 },
            // The server counts anew with the first try of a day.
            DayCount =
                user?.time is { start: not 0 } time && DateUtils.ToServerDateTime(time.start) != currentServerDateTime
                    ? 0
                    : user?.clear_count?.daily ?? 0,
            TotalCount = user?.clear_count?.total ?? 0,
            DayCountLimit = row.count_restriction?.daily ?? 0,
            TotalCountLimit = row.count_restriction?.total ?? 0,

            NextQuestIds = row.inverse is { } next ? [.. next.quest_ids ?? [], .. next.quest_score_ids ?? []] : null,
            NextCityIds = Ids(row.inverse?.map_city_ids),
            NextRegionIds = Ids(row.inverse?.map_region_ids),
            NextWorldIds = Ids(row.inverse?.map_world_ids),

            QuestKeyItem = row.key_item is { item_id.Length: > 0 } key
                ? new QuestKeyItemData
                {
                    ItemId = key.item_id,
                    Quantity = key.quantity,
                    IsFreeable = key.isFreeable,
                }
                : null,
            ConditionSet = Works.ConditionDataManager.GetData(row.condition_set_id),
            DropRewards = row.loot is { Length: > 0 }
                ? [.. row.loot.Select(Works.RewardDataManager.Converter.ConvertQuestLootResponse).OfType<IReward>()]
                : null,
            OnceReward = Works.RewardDataManager.Converter.ConvertQuestOnceRewardsResponse(row.once_rewards?.FirstOrDefault()),
            IsStaminaCampaignQuest = campaign is not null,
            StaminaCampaignTerm = campaign?.Term,
            StaminaAdjustment = campaign?.Adjustment ?? 0,
        };
    }

    static string[]? Ids(List<string>? ids) => ids is { Count: > 0 } ? [.. ids] : null;

    public BattleJoinType ConvertJoinType(string? responseJoinType) =>
        string.IsNullOrEmpty(responseJoinType) ? BattleJoinType.RECOMMEND_NORMAL : Utility.BattleJoinTypeStringToEnum(responseJoinType);

    public UserQuestRescueData? ConvertQuestListRecommendNormalsResponse(QuestListRecommendNormalsResponseData? row) =>
        row is null ? null : Rescue(row, ConvertJoinType(row.join_type));

    public UserQuestRescueData? ConvertQuestListRecommendEventsResponse(QuestListRecommendEventsResponseData? row) =>
        ConvertQuestListRecommendNormalsResponse(row?.As<QuestListRecommendNormalsResponseData>());

    public UserQuestRescueData? ConvertBattleGetOverviewResponseDto(BattleGetOverviewResponseDto? response, BattleJoinType joinType) =>
        response is null ? null : Rescue(response.As<QuestListRecommendNormalsResponseData>(), joinType);

    // A battle in a quest that this client doesn't know can't be joined.
    UserQuestRescueData? Rescue(QuestListRecommendNormalsResponseData battle, BattleJoinType joinType) =>
        Works.UserQuestDataManager.GetData(battle.quest_id) is not { } quest
            ? null
            : new()
            {
                QuestData = quest,
                BattleId = battle.battle_id,
                CurrentWaveIndex = battle.current_wave_index,
                BattleJoinType = joinType,
                Stamina = Works.UserQuestDataManager.GetConsumeStamina(quest, battle.current_wave_index, joinType),
                StaminaCampaignType = Works.StaminaAdjustmentDataManager.GetStaminaCampaignType(quest.QuestId, joinType),
                IsSkillFlashCampaign = Works.SkillFlashAdjustmentDataManager.IsSkillFlashCampaign(quest.QuestId),
                Party = GetUserQuestRescuePartyData(battle.party),
            };

    public List<IUserQuestRescuePartyData> GetUserQuestRescuePartyData(QuestListRecommendPartyResponseData[]? party) =>
        [.. (party ?? []).Select(GetPartyData)];

    public UserQuestRescuePartyData GetPartyData(QuestListRecommendPartyResponseData? member) =>
        member is null
            ? new()
            : new()
            {
                UserId = member.user_id,
                Name = member.name,
                IsNpc = member.npc,
                TotalPower = member.total_power,
                Character = member.character is { } character
                    ? Works.UserCharacterDataManager.GetOtherUserCharacterData(
                        character.character_id,
                        character.limit_break,
                        character.level
                    )
                    : null,
            };
}
