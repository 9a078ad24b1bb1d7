using static Velto.GameState;

namespace Velto;

/// <summary>All events: when they are open, what they offer, and which one the home screen praises.</summary>
public class EventScheduleDataManager : AbsCachedDictionaryDataManager<string, IEventScheduleData>
{
    /// <summary>Events in which something can be done now.</summary>
    public List<IEventScheduleData> GetOpenEventListWithTerm() => GetAllDataList().FindAll(IsOpenEventWithTerm);

    /// <summary>Events in which something can be done or still be fetched now.</summary>
    public List<IEventScheduleData> GetOpenEventListWithReceiptTerm() => GetAllDataList().FindAll(IsOpenEventWithReceiptTerm);

    public bool IsOpenEventWithTerm(IEventScheduleData? eventSchedule) => IsOpenEvent(eventSchedule, eventSchedule?.Term);

    public bool IsOpenEventWithReceiptTerm(IEventScheduleData? eventSchedule) => IsOpenEvent(eventSchedule, eventSchedule?.ReceiptTerm);

    public bool IsOpenEvent(IEventScheduleData? eventSchedule, ITermData? term) =>
        eventSchedule is not null
        && Words.CheckTerm(term)
        && Works.ConditionDataManager.CheckConditionSetSatisfied(eventSchedule.ConditionSet);

    public bool IsOpenEventTypeWithReceiptTerm(EventType type) =>
        LoadCachedData()!.Values.Any(each => each.Type == type && IsOpenEventWithReceiptTerm(each));

    /// <summary>Hunts are open only for some hours of the day.</summary>
    public bool IsOpenHuntTerm(IHuntOutGameData? hunt) =>
        hunt?.Schedules?.Find(static schedule => Words.CheckTerm(schedule.HuntTerm))?.HuntDayOfTimeList is { } hours
        && hours.Exists(static hour =>
            DateUtils.WithInDayOfTime(DateUtils.Now(), DateUtils.ToUnixTime(hour.Start), DateUtils.ToUnixTime(hour.End))
        );

    /// <summary>The hunt while it is open, else the event that began first.</summary>
    public IEventScheduleData? GetFeatureEventScheduleData()
    {
        var events = GetOpenEventListWithTerm()
            .FindAll(each => HasEventTop(each.Type) && !string.IsNullOrEmpty(each.FeatureHomeAssetId) && each.Term is not null);
        return events.Find(static each => each.Type == EventType.HUNT) is { } hunt && IsOpenHuntTerm(hunt.HuntScheduleData)
            ? hunt
            : events.Where(static each => each.Type != EventType.HUNT).MinBy(static each => each.Term!.Start);
    }

    /// <summary>Whether such events have a screen of their own.</summary>
    public bool HasEventTop(EventType type) =>
        type is EventType.STORY or EventType.BOSS or EventType.CHARACTER or EventType.HUNT or EventType.COLLECTIVE;

    public bool IsVisibleTerm(EventType type) =>
        type is not (EventType.OTHER or EventType.SPECIAL or EventType.EXTRA or EventType.LABYRINTH);

    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user)
    {
        master.OnEventScheduleMasterChanged += ClearCachedData;
        master.OnConditionSetMasterChanged += ClearCachedData;
        master.OnMissionGroupMasterChanged += ClearCachedData;
        master.OnExchangeGroupMasterChanged += ClearCachedData;
        master.OnHuntScheduleMasterChanged += ClearCachedData;
    }

    protected override Dictionary<string, IEventScheduleData> LoadData() =>
        ById<EventScheduleMasterResponseData, IEventScheduleData>(
            Master.event_schedule?.data,
            static row => new EventScheduleData
            {
                EventScheduleId = row.event_schedule_id,
                Title = row.title,
                Description = row.description,
                QuestGroupId = row.quest_group_id,
                AssetId = row.asset_id,
                FeatureHomeAssetId = row.feature_home_asset_id,
                EventCityId = row.map_city_id,
                ConditionSet = Works.ConditionDataManager.GetData(row.condition_set_id),
                Type = Words.EventTypeStringToEnum(row.event_type),
                EventTopAnimationType = Words.EventTopAnimationTypeStringToEnum(row.animation_type),
                HuntRewardId = row.hunt_matching_rate_reward_id,
                HuntScheduleData = Works.HuntOutGameDataManager.GetData(row.hunt_schedule_id),
                Term = row.term is { } term ? Term(term.start, term.end) : null,
                ReceiptTerm = row.receipt_term is { } receipt ? Term(receipt.start, receipt.end) : null,
                FeaturedList = [.. (row.featured_ids ?? []).Select(Feature)],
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
            },
            static each => each.EventScheduleId
        );

    static EventScheduleFeatureData Feature(EventScheduleFeaturedIdsMasterResponseData row)
    {
        var feature = new EventScheduleFeatureData();
        if (row.character is { } character)
        {
            feature.FeaturedCharacter = Works.CharacterDataManager.GetFeaturedCharacterData(character.character_id);
            feature.FeaturedCharacterSkill = Words.GetSkillDataFromMaster(character.skill_id);
            Describe(character.condition_set_id, character.label);
        }
        if (row.weapon is { } weapon)
        {
            feature.FeaturedWeapon = Works.WeaponDataManager.GetFeaturedWeaponData(weapon.weapon_id);
            feature.FeaturedWeaponSkill = Words.GetSkillDataFromMaster(weapon.skill_id);
            Describe(weapon.condition_set_id, weapon.label);
        }
        if (row.item is { } item)
        {
            feature.FeaturedItem = Works.ItemDataManager.GetData(item.item_id);
            Describe(item.condition_set_id, item.label);
        }
        return feature;

        void Describe(string conditionSetId, string label) =>
            (feature.DisplayCondition, feature.Label) = (Works.ConditionDataManager.GetData(conditionSetId), label);
    }
}
