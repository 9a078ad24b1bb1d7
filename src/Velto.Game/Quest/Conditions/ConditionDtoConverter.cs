using static Velto.GameState;

namespace Velto;

/// <summary>Makes conditions of the server's records.</summary>
public class ConditionDtoConverter
{
    public ConditionSetData? ConvertConditionSetMasterResponse(ConditionSetMasterResponseData? set) =>
        set is null
            ? null
            : new()
            {
                SetId = set.set_id,
                Name = set.name,
                Operand = Utility.OperandTypeStringToEnum(set.operand),
                Conditions = set.conditions is { Length: > 0 } conditions ? [.. conditions.Select(Convert)] : null,
            };

    // The same member names a time, a point or a kind of quest; each reading has a meaning only for its kind of condition.
    static ConditionData Convert(ConditionSetConditionsMasterResponseData row)
    {
        var type = Utility.ConditionTypeStringToEnum(row.condition_type);
        var countsDraws = type is ConditionType.GACHA_COUNT_RESTRICTION or ConditionType.GACHA_SET_COUNT_RESTRICTION;
        var countsClears = type == ConditionType.QUEST_COUNT_RESTRICTION;
        return new()
        {
            ConditionType = type,
            TimeType = type == ConditionType.TIME ? Utility.ConditionTimeTypeStringToEnum(row.type) : default,
            PointType = type == ConditionType.POINT ? Utility.ConditionPointTypeStringToEnum(row.type) : default,
            QuestType = type == ConditionType.QUEST ? Utility.ConditionQuestTypeStringToEnum(row.type) : default,
            ExecuteCountLimitData = countsDraws
                ? new() { total = row.execute_count_limit?.total ?? 0, daily = row.execute_count_limit?.daily ?? 0 }
                : null,
            GachaIds = countsDraws ? row.gacha_ids : null,
            GachaSetIds = countsDraws ? row.gacha_set_ids : null,
            ClearCountLimitData = new()
            {
                total = countsClears ? row.clear_count_limit?.total ?? 0 : 0,
                daily = countsClears ? row.clear_count_limit?.daily ?? 0 : 0,
            },
            MissionId = type == ConditionType.MISSION ? row.mission_id : null,
            MissionPhase = type == ConditionType.MISSION ? row.phase : 0,
            Start = row.start,
            End = row.end,
            Min = Utility.ConvertDoubleToInt(row.min),
            Max = Utility.ConvertDoubleToInt(row.max),
            SetId = row.set_id,
            ItemId = row.item_id,
            Quantity = row.quantity,
            QuestId = row.quest_id,
            CharacterId = row.character_id,
            Level = row.level,
            TotalPower = row.total_power,
            Description = row.description,
            DayOfWeeks = Utility.DayOfWeekStringToEnum(row.day_of_week),
            DisplayConditionSetId = row.display_description_condition_set_id,
        };
    }
}
