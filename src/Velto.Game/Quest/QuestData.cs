namespace Velto;

/// <inheritdoc cref="IQuestData"/>
public class QuestData : IQuestData
{
    CountOfDay _dayCount;

    public string QuestId { get; set; } = "";
    public string MapCityId { get; set; } = "";
    public string AssetId { get; set; } = "";
    public string FieldId { get; set; } = "";
    public string BgmId { get; set; } = "";
    public int Stamina { get; set; }
    public string Title { get; set; } = "";
    public string SubTitle { get; set; } = "";
    public QuestCategory Category { get; set; }
    public QuestType Type { get; set; }
    public QuestDifficulty Difficulty { get; set; }
    public int Order { get; set; }
    public Attribute AdvantageousAttribute { get; set; }
    public IReward? OnceReward { get; set; }
    public IReward[]? DropRewards { get; set; }
    public IConditionSetData? ConditionSet { get; set; }
    public IQuestKeyItemData? QuestKeyItem { get; set; }
    public bool IsClear { get; set; }
    public bool IsChallenged { get; set; }
    public int DayCount
    {
        get => _dayCount.Now;
        set => _dayCount = new(value);
    }
    public int TotalCount { get; set; }
    public int DayCountLimit { get; set; }
    public int TotalCountLimit { get; set; }
    public int Chapter { get; set; }
    public string[]? NextQuestIds { get; set; }
    public string[]? NextCityIds { get; set; }
    public string[]? NextRegionIds { get; set; }
    public string[]? NextWorldIds { get; set; }
    public int TotalWaveCount { get; set; }
    public bool IsScoreQuest { get; set; }
    public bool IsStaminaCampaignQuest { get; set; }
    public bool IsXBoostQuest { get; set; }
    public ITermData? StaminaCampaignTerm { get; set; }
    public int StaminaAdjustment { get; set; }
    public string HuntScoreRateId { get; set; } = "";
    public BattleType BattleType { get; set; }
    public bool IsMultiForbidden { get; set; }
    public bool IsContinueForbidden { get; set; }
    public int ContinueLimitCount { get; set; }

    public QuestData() { }

    public QuestData(IQuestData? source)
    {
        if (source is null)
            return;
        QuestId = source.QuestId;
        MapCityId = source.MapCityId;
        AssetId = source.AssetId;
        FieldId = source.FieldId;
        BgmId = source.BgmId;
        Stamina = source.Stamina;
        Title = source.Title;
        SubTitle = source.SubTitle;
        Category = source.Category;
        Type = source.Type;
        Difficulty = source.Difficulty;
        Order = source.Order;
        AdvantageousAttribute = source.AdvantageousAttribute;
        OnceReward = source.OnceReward;
        DropRewards = source.DropRewards is { Length: > 0 } ? [.. source.DropRewards.Select(each => new Reward(each))] : null;
        ConditionSet = new ConditionSetData(source.ConditionSet);
        QuestKeyItem = source.QuestKeyItem is null ? null : new QuestKeyItemData(source.QuestKeyItem);
        IsClear = source.IsClear;
        IsChallenged = source.IsChallenged;
        DayCount = source.DayCount;
        TotalCount = source.TotalCount;
        DayCountLimit = source.DayCountLimit;
        TotalCountLimit = source.TotalCountLimit;
        Chapter = source.Chapter;
        NextQuestIds = source.NextQuestIds;
        NextCityIds = source.NextCityIds;
        NextRegionIds = source.NextRegionIds;
        NextWorldIds = source.NextWorldIds;
        TotalWaveCount = source.TotalWaveCount;
        IsScoreQuest = source.IsScoreQuest;
        IsStaminaCampaignQuest = source.IsStaminaCampaignQuest;
        IsXBoostQuest = source.IsXBoostQuest;
        StaminaCampaignTerm = new TermData(source.StaminaCampaignTerm);
        StaminaAdjustment = source.StaminaAdjustment;
        HuntScoreRateId = source.HuntScoreRateId;
        BattleType = source.BattleType;
        IsMultiForbidden = source.IsMultiForbidden;
        IsContinueForbidden = source.IsContinueForbidden;
        ContinueLimitCount = source.ContinueLimitCount;
    }

    public bool IsKeyQuest => QuestKeyItem is not null;
    public bool HasDayCountLimit => DayCountLimit > 0;
    public bool HasTotalCountLimit => TotalCountLimit > 0;
    public bool HasCountLimit => HasDayCountLimit || HasTotalCountLimit;
    public bool IsDayCountLimitSatisfied => !HasDayCountLimit || DayCount < DayCountLimit;
    public bool IsTotalCountLimitSatisfied => !HasTotalCountLimit || TotalCount < TotalCountLimit;
    public bool IsCountLimitSatisfied => IsDayCountLimitSatisfied && IsTotalCountLimitSatisfied;

    /// <summary>Chapter and place in it, such as "3-12".</summary>
    public string? QuestMetaNumber => Chapter == 0 || Order == 0 ? null : field ??= $"{Chapter}-{Order}";

    public override string ToString() =>
        $"[QuestData: QuestId={QuestId}, MapCityId={MapCityId}, AssetId={AssetId}, FieldId={FieldId}, "
        + $"BgmId={BgmId}, Stamina={Stamina}, Title={Title}, SubTitle={SubTitle}, Category={Category}, Type={Type}, "
        + $"Difficulty={Difficulty}, Order={Order}, AdvantageousAttribute={AdvantageousAttribute}, "
        + $"OnceReward={OnceReward}, DropRewards={DropRewards}, ConditionSet={ConditionSet}, "
        + $"QuestKeyItem={QuestKeyItem}, IsKeyQuest={IsKeyQuest}, IsClear={IsClear}, IsChallenged={IsChallenged}, "
        + $"DayCount={DayCount}, TotalCount={TotalCount}, DayCountLimit={DayCountLimit}, "
        + $"TotalCountLimit={TotalCountLimit}, IsDayCountLimitSatisfied={IsDayCountLimitSatisfied}, "
        + $"IsTotalCountLimitSatisfied={IsTotalCountLimitSatisfied}, IsCountLimitSatisfied={IsCountLimitSatisfied}, "
        + $"HasDayCountLimit={HasDayCountLimit}, HasTotalCountLimit={HasTotalCountLimit}, "
        + $"HasCountLimit={HasCountLimit}, Chapter={Chapter}, NextQuestIds={NextQuestIds}, "
        + $"NextCityIds={NextCityIds}, NextRegionIds={NextRegionIds}, QuestMetaNumber={QuestMetaNumber}, "
        + $"TotalWaveCount={TotalWaveCount}, IsScoreQuest={IsScoreQuest}, "
        + $"IsStaminaCampaignQuest={IsStaminaCampaignQuest}, IsXBoostQuest={IsXBoostQuest}, "
        + $"StaminaCampaignTerm={StaminaCampaignTerm}, StaminaAdjustment={StaminaAdjustment}, "
        + $"HuntScoreRateId={HuntScoreRateId}, BattleType={BattleType}, IsMultiForbidden={IsMultiForbidden}, "
        + $"IsContinueForbidden={IsContinueForbidden}, ContinueLimitCount={ContinueLimitCount}]";
}
