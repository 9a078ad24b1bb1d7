namespace Velto;

/// <summary>One thing that must hold before something opens.</summary>
public interface IConditionData
{
    ConditionType ConditionType { get; }
    ConditionTimeType TimeType { get; }
    ConditionPointType PointType { get; }
    ConditionQuestType QuestType { get; }
    long Start { get; }
    long End { get; }
    int Min { get; }
    int Max { get; }
    string SetId { get; }
    List<DayOfWeek>? DayOfWeeks { get; }
    string ItemId { get; }
    int Quantity { get; }
    string QuestId { get; }
    string CharacterId { get; }
    int Level { get; }
    int TotalPower { get; }
    ExecuteCountLimitData? ExecuteCountLimitData { get; }
    ClearCountLimitData ClearCountLimitData { get; }
    List<string>? GachaIds { get; }
    List<string>? GachaSetIds { get; }
    string? MissionId { get; }
    int MissionPhase { get; }
    bool XBoost { get; }
    string Description { get; }
    string DisplayConditionSetId { get; }
}
