using static Velto.GameState;

namespace Velto;

/// <summary>All quests with the player's progress: which are open, what they cost, and how the main story goes on.</summary>
public class UserQuestDataManager : AbsCachedDictionaryDataManager<string, IQuestData>
{
    ILookup<string, IQuestData>? _ofCity;
    ILookup<QuestCategory, IQuestData>? _ofCategory;

    public UserQuestDtoConverter Converter { get; } = new();

    /// <summary>Null when there are none.</summary>
    public List<IQuestData>? GetQuestListOfCity(string? cityId)
    {
        LoadCachedData();
        return cityId is not null && _ofCity!.Contains(cityId) ? [.. _ofCity[cityId]] : null;
    }

    public List<IQuestData>? GetOpenQuestListOfCity(string? cityId) => GetQuestListOfCity(cityId)?.FindAll(IsOpenQuest);

    public List<IQuestData> GetQuestListOfCategory(QuestCategory category)
    {
        LoadCachedData();
        return [.. _ofCategory![category]];
    }

    public string? GetLastQuestId() => User.userGetBase?.last_quest_id;

    public string? GetLatestMainQuestId() => User.userGetBase?.latest_main_quest_id;

    // ---- the main story, which is a chain of quests

    public IQuestData? GetNextMainQuest(IQuestData? mainQuest) =>
        (mainQuest?.NextQuestIds ?? []).Select(GetData).FirstOrDefault(static next => next is { Category: QuestCategory.MAIN });

    /// <summary>Where the story goes on; null when all of it is told.</summary>
    public IQuestData? GetNextMainQuest() =>
        string.IsNullOrEmpty(GetLatestMainQuestId()) ? GetInitialMainQuest() : GetNextMainQuest(GetData(GetLatestMainQuestId()));

    public bool HasMainQuest(string[]? ids) => (ids ?? []).Any(id => GetData(id) is { Category: QuestCategory.MAIN });

    public IQuestData? GetPlayableLastMainQuest()
    {
        var last = GetQuestListOfCategory(QuestCategory.MAIN).Find(quest => !HasMainQuest(quest.NextQuestIds));
        if (last is null)
            Log.Error("LastMainQuest is null");
        return last;
    }

    /// <summary>The first main quest asks for nothing.</summary>
    public IQuestData? GetInitialMainQuest() =>
        GetQuestListOfCategory(QuestCategory.MAIN).Find(static quest => quest.ConditionSet?.Conditions is not { Length: > 0 });

    // ---- what is open, and what may be started

    /// <summary>Whether it stands on the map. A rank or strength that is missing only hinders its start.</summary>
    public bool IsOpenQuest(IQuestData questData) => IsOpenByItself(questData) && Openness.OfEventAround(questData).IsOpen;

    /// <summary>The same, whatever becomes of the event in which it stands.</summary>
    public bool IsOpenByItself(IQuestData questData)
    {
        if (questData.IsXBoostQuest && !Works.UserGuildDataManager.IsXBoostTime())
            return false;
        if (questData.ConditionSet is not { Conditions: { Length: > 0 } conditions } set)
            return true;
        if (conditions.Any(IsQuestStartRestrictCondition))
            set = new ConditionSetData
            {
                SetId = set.SetId,
                Name = set.Name,
                Operand = set.Operand,
                Conditions = [.. conditions.Where(condition => !IsQuestStartRestrictCondition(condition))],
            };
        return Works.ConditionDataManager.CheckConditionSetSatisfied(set);
    }

    public bool IsQuestStartRestrictCondition(IConditionData condition) =>
        IsQuestStartRestrictParamCondition(condition) || IsQuestStartRestrictCountCondition(condition);

    public bool IsQuestStartRestrictParamCondition(IConditionData condition) =>
        condition
            is { ConditionType: ConditionType.POINT, PointType: ConditionPointType.RANK }
                or { ConditionType: ConditionType.TOTAL_POWER };

    public bool IsQuestStartRestrictCountCondition(IConditionData condition) =>
        condition.ConditionType == ConditionType.QUEST_COUNT_RESTRICTION;

    /// <summary>What rank or strength the player lacks.</summary>
    public List<IConditionData>? CheckUnsatisfiedQuestStartParamConditions(IQuestData? questData) =>
        questData is null
            ? null
            : Works
                .ConditionDataManager.CheckUnsatisfiedCondition(questData.ConditionSet, out _)
                .FindAll(IsQuestStartRestrictParamCondition);

    /// <summary>Quests that need a key are free from time to time. Null for those that never are.</summary>
    public QuestKeyFreeData? GetKeyFreeData(IQuestData? questData)
    {
        if (
            questData?.ConditionSet?.Conditions?.FirstOrDefault(static condition =>
                condition is { ConditionType: ConditionType.TIME, TimeType: ConditionTimeType.FREE_KEY_QUEST }
            )
            is not { } free
        )
            return null;
        var isFree = Works.ConditionDataManager.CheckConditionSatisfied(free);
        return new() { IsKeyFreeTime = isFree, KeyFreeRemainTime = isFree ? TimeUntil(free.End) : null };
    }

    static string TimeUntil(long end) =>
        DateTimeStringUtils.IsFarOff(DateUtils.ToDateTime(end, isLocalize: false))
            ? I18nHelper.Get("QUEST_KEY_FREE_NO_END")
            : DateTimeStringUtils.GetRemainingTime(DateUtils.Now(), end, RemaingingTimeParticle.SECOND);

    // ---- stamina

    public bool IsStaminaCampaign(IQuestData? questData) =>
        questData is { IsStaminaCampaignQuest: true } && DateUtils.WithIn(DateUtils.Now(), questData.StaminaCampaignTerm);

    /// <summary>Helping friends is free; a battle that has begun costs only the waves that are left.</summary>
    public int GetConsumeStamina(IQuestData? questData, int currentWaveIndex, BattleJoinType battleJoinType)
    {
        if (
            questData is null or { Stamina: 0 }
            || battleJoinType
                is BattleJoinType.FRIEND
                    or BattleJoinType.GUILD
                    or BattleJoinType.RECOMMEND_FRIEND
                    or BattleJoinType.RECOMMEND_GUILD
        )
            return 0;
        var cost = questData.Stamina;
        var waves = questData.TotalWaveCount;
        if (currentWaveIndex != 0 && waves > 0)
            cost = cost / waves * (waves - currentWaveIndex);
        if (battleJoinType is BattleJoinType.GROUP or BattleJoinType.RECOMMEND_GROUP or BattleJoinType.RECOMMEND_NORMAL)
            cost = Percent(cost, Works.StaminaAdjustmentDataManager.GetRecommendStaminaAdjustment());
        return IsStaminaCampaign(questData) ? Percent(cost, questData.StaminaAdjustment) : cost;
    }

    static int Percent(int cost, int percent) => (cost * percent + 99) / 100;

    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user)
    {
        user.OnUserGetQuestResponseDtoChanged += ClearCachedData;
        master.OnQuestMasterChanged += ClearCachedData;
        master.OnConditionSetMasterChanged += ClearCachedData;
        master.OnStaminaAdjustmentMasterChanged += ClearCachedData;
    }

    protected override Dictionary<string, IQuestData> LoadData()
    {
        if (Master.quest is null)
            Log.Error("quest master is empty!");
        var today = DateUtils.ToServerDateTime(DateUtils.Now());
        var played = ById(User.userGetQuest?.list, static row => row, static row => row.quest_id);
        var quests = ById<QuestMasterResponseData, IQuestData>(
            Master.quest?.data,
            row => Converter.ConvertQuestMasterResponse(row, played.GetValueOrDefault(row.quest_id ?? ""), today),
            static quest => quest.QuestId
        );
        _ofCity = quests.Values.Where(static quest => !string.IsNullOrEmpty(quest.MapCityId)).ToLookup(static quest => quest.MapCityId);
        _ofCategory = quests.Values.ToLookup(static quest => quest.Category);
        return quests;
    }
}
