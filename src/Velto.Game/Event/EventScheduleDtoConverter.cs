using static Velto.GameState;

namespace Velto;

/// <summary>Makes an event of the server's record.</summary>
public class EventScheduleDtoConverter
{
    public EventScheduleData? ConvertEventScheduleMasterResponse(EventScheduleMasterResponseData? row) =>
        row is null
            ? null
            : new()
            {
                EventScheduleId = row.event_schedule_id,
                Title = row.title,
                Description = row.description,
                QuestGroupId = row.quest_group_id,
                AssetId = row.asset_id,
                FeatureHomeAssetId = row.feature_home_asset_id,
                EventCityId = row.map_city_id,
                ConditionSet = Works.ConditionDataManager.GetData(row.condition_set_id),
                Type = Utility.EventTypeStringToEnum(row.event_type),
                EventTopAnimationType = Utility.EventTopAnimationTypeStringToEnum(row.animation_type),
                HuntRewardId = row.hunt_matching_rate_reward_id,
                HuntScheduleData = Works.HuntOutGameDataManager.GetData(row.hunt_schedule_id),
                Term = row.term is { } term ? Term(term.start, term.end) : null,
                ReceiptTerm = row.receipt_term is { } receipt ? Term(receipt.start, receipt.end) : null,
                FeaturedList =
                [
                    .. (row.featured_ids ?? []).Select(ConvertEventScheduleFeaturedIdsResponseData).OfType<IEventScheduleFeatureData>(),
                ],
                EventExchangeGroups =
                [
                    .. (row.exchange_group_ids ?? []).Select(Works.ExchangeGroupDataManager.GetData).OfType<IExchangeGroupData>(),
                ],
                EventTrophyGroups =
                [
                    .. (row.mission_group_ids ?? []).Select(Works.TrophyGroupDataManager.GetData).OfType<ITrophyGroupData>(),
                ],
                EventHuntViewData = row.top_view is not { } view
                    ? null
                    : new()
                    {
                        BgPolygonColorHex = "#" + view.bg_color,
                        BgSplashColorHex = "#" + view.splash_color,
                        Character = Works.CharacterDataManager.GetData(view.character_id),
                    },
            };

    /// <summary>What an event praises. Label and condition are those of the last thing that the entry names.</summary>
    public EventScheduleFeatureData? ConvertEventScheduleFeaturedIdsResponseData(EventScheduleFeaturedIdsMasterResponseData? row)
    {
        if (row is null)
            return null;
        var feature = new EventScheduleFeatureData();
        if (row.character is { } character)
        {
            feature.FeaturedCharacter = Works.CharacterDataManager.GetFeaturedCharacterData(character.character_id);
            feature.FeaturedCharacterSkill = Utility.GetSkillDataFromMaster(character.skill_id);
            Describe(character.condition_set_id, character.label);
        }
        if (row.weapon is { } weapon)
        {
            feature.FeaturedWeapon = Works.WeaponDataManager.GetFeaturedWeaponData(weapon.weapon_id);
            feature.FeaturedWeaponSkill = Utility.GetSkillDataFromMaster(weapon.skill_id);
            Describe(weapon.condition_set_id, weapon.label);
        }
        if (row.item is { } item)
        {
            feature.FeaturedItem = Works.ItemDataManager.GetData(item.item_id);
            Describe(item.condition_set_id, item.label);
        }
        return feature;

        void Describe(string conditionSetId, string label)
        {
            feature.DisplayCondition = Works.ConditionDataManager.GetData(conditionSetId);
            feature.Label = label;
        }
    }
}
