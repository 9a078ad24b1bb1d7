namespace Velto;

/// <summary>A quest with the player's progress in it.</summary>
public interface IQuestData
{
    string QuestId { get; }
    string MapCityId { get; }
    string AssetId { get; }
    string FieldId { get; }
    string BgmId { get; }
    int Stamina { get; }
    string Title { get; }
    string SubTitle { get; }
    QuestCategory Category { get; }
    QuestType Type { get; }
    QuestDifficulty Difficulty { get; }
    int Order { get; }
    Attribute AdvantageousAttribute { get; }
    IReward? OnceReward { get; }
    IReward[]? DropRewards { get; }
    IConditionSetData? ConditionSet { get; }
    IQuestKeyItemData? QuestKeyItem { get; }
    bool IsClear { get; }
    bool IsChallenged { get; }
    int DayCount { get; }
    int TotalCount { get; }
    int DayCountLimit { get; }
    int TotalCountLimit { get; }
    int Chapter { get; }
    string[]? NextQuestIds { get; }
    string[]? NextCityIds { get; }
    string[]? NextRegionIds { get; }
    string[]? NextWorldIds { get; }
    int TotalWaveCount { get; }
    bool IsScoreQuest { get; }
    bool IsStaminaCampaignQuest { get; }
    bool IsXBoostQuest { get; }
    ITermData? StaminaCampaignTerm { get; }
    int StaminaAdjustment { get; }
    string HuntScoreRateId { get; }
    BattleType BattleType { get; }
    bool IsMultiForbidden { get; }
    bool IsContinueForbidden { get; }
    int ContinueLimitCount { get; }
    bool IsKeyQuest { get; }
    bool HasDayCountLimit { get; }
    bool HasTotalCountLimit { get; }
    bool HasCountLimit { get; }
    bool IsDayCountLimitSatisfied { get; }
    bool IsTotalCountLimitSatisfied { get; }
    bool IsCountLimitSatisfied { get; }
    string? QuestMetaNumber { get; }
}
