using static Velto.GameState;

namespace Velto;

/// <summary>Which quests stand where and in which order, and what is in the way of their start.</summary>
/// <remarks>Stamina and what this machine remembers are in further files.</remarks>
public partial class QuestWork : BaseWork
{
    /// <summary>Battles of others that the player can join; null before the first call.</summary>
    public List<RecommendQuestCellData>? RecommendNormalQuestCellList { get; set; }
    public List<RecommendQuestCellData>? RecommendEventQuestCellList { get; set; }

    public void Init()
    {
        _workStatus = WorkStatus.IDLE;
        _isInit = true;
    }

    // ---- lists

    public List<IQuestListCellData> GetCityQuests(string? cityId) =>
        Cells(OrderAndFilterCityQuests(Works.UserQuestDataManager.GetQuestListOfCity(cityId) ?? []));

    public List<IQuestData> OrderAndFilterCityQuests(List<IQuestData> quests) => OrderCityQuests(FilterCityQuests(quests));

    public List<IQuestData> FilterCityQuests(List<IQuestData> quests) =>
        quests.FindAll(static quest =>
            Works.UserQuestDataManager.IsOpenQuest(quest) && quest is not { Category: QuestCategory.CHARACTER, IsClear: true }
        );

    public List<IQuestData> OrderCityQuests(List<IQuestData> quests) =>
        [
            .. quests
                .Select(static quest => (quest, place: PlaceInCity(quest)))
                .Where(static each => each.place >= 0)
                .OrderBy(static each => each.place)
                .ThenByDescending(static each => each.quest.Category == QuestCategory.MAIN ? each.quest.Chapter : 0)
                .ThenByDescending(static each => each.quest.Order)
                .Select(static each => each.quest),
        ];

    /// <summary>New things first. Below 0: not in cities.</summary>
    static int PlaceInCity(IQuestData quest) =>
        (quest.Category, quest.IsClear) switch
        {
            (QuestCategory.EXTRA, _) => 0,
            (QuestCategory.FREE, false) => 1,
            (QuestCategory.MAIN, false) => 2,
            (QuestCategory.MAIN, true) => 3,
            (QuestCategory.FREE, true) => 4,
            (QuestCategory.EVENT, _) => 5,
            (QuestCategory.EVENT_EXTRA, _) => 6,
            (QuestCategory.GUERRILLA, _) => 7,
            (QuestCategory.DAY_OF_WEEK, _) => 8,
            (QuestCategory.CHARACTER, false) => 9,
            (QuestCategory.DAILY, _) => 10,
            _ => -1,
        };

    List<IQuestListCellData> Cells(IEnumerable<IQuestData> quests) => [.. quests.Select(CreateQuestCellDataFromQuestData)];

    public QuestListItemData CreateQuestCellDataFromQuestData(IQuestData quest) =>
        new()
        {
            QuestData = quest,
            HasUnsatisfiedCondition =
                !quest.IsCountLimitSatisfied
                || !Works.ConditionDataManager.CheckConditionSetSatisfied(quest.ConditionSet)
                || !Openness.Of(quest).IsOpen,
            IsEmphasisBg = quest.IsKeyQuest,
            KeyFreeData = GetKeyFreeData(quest),
            IsStaminaCampaign = Works.UserQuestDataManager.IsStaminaCampaign(quest),
            Stamina = Works.UserQuestDataManager.GetConsumeStamina(quest, 0, BattleJoinType.NORMAL),
            IsSkillFlashCampaign = Works.SkillFlashAdjustmentDataManager.IsSkillFlashCampaign(quest.QuestId),
        };

    /// <summary>Quests that need a key, the key itself, then the others.</summary>
    public List<IQuestListCellData> GetQuestsOfGroupQuests(List<IQuestData>? quests)
    {
        var ordered = OrderAndFilterCityQuests(quests ?? []);
        var cells = Cells(ordered.Where(static quest => quest.IsKeyQuest));
        if (ordered.Find(static quest => quest.IsKeyQuest) is { } locked)
            cells.Add(
                new QuestListEventKeyItemCellData
                {
                    KeyItemData = GetKeyItem(locked.QuestKeyItem!.ItemId),
                    KeyItemUserData = GetUserKeyItem(locked.QuestKeyItem.ItemId),
                }
            );
        cells.AddRange(Cells(ordered.Where(static quest => !quest.IsKeyQuest)));
        return cells;
    }

    /// <summary>Null when the group has nothing to show.</summary>
    public QuestListGroupCellData? CreateQuestGroupCellDataFromQuestGroupData(IQuestGroupData group)
    {
        var quests = Works.QuestGroupDataManager.GetQuestsFromGroup(group, true);
        var cells = GetQuestsOfGroupQuests(quests);
        return cells.Count == 0
            ? null
            : new()
            {
                QuestGroupData = group,
                QuestDataList = cells,
                IsNew = quests.Exists(static quest => !quest.IsChallenged),
                IsClear = quests.TrueForAll(static quest => quest.IsClear),
            };
    }

    public List<IQuestListCellData> GetEventQuestsFromGroup(string? questGroupId) =>
        GetEventQuestsFromGroup(Works.QuestGroupDataManager.GetData(questGroupId));

    public List<IQuestListCellData> GetEventQuestsFromGroup(IQuestGroupData? group) =>
        [
            .. (group?.Quests ?? [])
                .Select(Cell)
                .OfType<IQuestListCellData>()
                .OrderByDescending(static cell =>
                    cell is QuestListItemData quest ? quest.QuestData.Order : ((QuestListGroupCellData)cell).QuestGroupData.Order
                ),
        ];

    IQuestListCellData? Cell(IQuestGroupChildData child)
    {
        if (child.Type == QuestGroupChildType.QUEST_GROUP)
            return Works.QuestGroupDataManager.GetData(child.Id) is { } group ? CreateQuestGroupCellDataFromQuestGroupData(group) : null;
        return Works.UserQuestDataManager.GetData(child.Id) is { } quest && Works.UserQuestDataManager.IsOpenQuest(quest)
            ? CreateQuestCellDataFromQuestData(quest)
            : null;
    }

    public List<IQuestListCellData> GetCharacterQuests() => Cells(Works.QuestGroupDataManager.GetCharacterQuests());

    public List<IQuestListCellData> GetCharacterQuestsFromGroup(string? questGroupId) =>
        Cells(Works.QuestGroupDataManager.GetCharacterQuestsFromGroup(questGroupId).OrderByDescending(static quest => quest.Order));

    // ---- calls

    public void ExecuteQuestShortcut(Action<QuestShortcutData>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        Calls.QuestUserApiConnection.ExecuteQuestShortcut(
            (top, banners) => Finish(onSuccess: () => onSuccess?.Invoke(new() { questTopData = top, bannerList = banners })),
            Begin(onFail),
            onMissionComplete
        );

    public void ExecuteQuestListRecommend(Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        Calls.QuestUserApiConnection.ExecuteRecommend(
            (normal, events) =>
            {
                UserDataGetAfterTask(normal, events);
                onSuccess?.Invoke();
            },
            Begin(onFail),
            onMissionComplete
        );

    /// <summary>The longest battles first.</summary>
    public void UserDataGetAfterTask(List<RecommendQuestCellData> normal, List<RecommendQuestCellData> events) =>
        Finish(() =>
        {
            RecommendNormalQuestCellList = ByWavesLeft(normal);
            RecommendEventQuestCellList = ByWavesLeft(events);
        });

    static List<RecommendQuestCellData> ByWavesLeft(List<RecommendQuestCellData> cells) =>
        [
            .. cells.OrderByDescending(static cell =>
                cell.QuestRescueData is { QuestData: { } quest } battle ? quest.TotalWaveCount - battle.CurrentWaveIndex : 0
            ),
        ];

    // ---- conditions of a start

    public QuestKeyFreeData? GetKeyFreeData(IQuestData? quest) => Works.UserQuestDataManager.GetKeyFreeData(quest);

    public List<IConditionData>? CheckUnsatisfiedQuestStartParamConditions(IQuestData? quest) =>
        Works.UserQuestDataManager.CheckUnsatisfiedQuestStartParamConditions(quest);

    /// <summary>The demands that a deck is too weak for. Null when the quest makes none.</summary>
    public IConditionData[]? CheckTotalPowerConditionForDeckIndex(IQuestData quest, int deckIndex)
    {
        if (
            Works.ConditionDataManager.FindTargetConditionTypeFromSet(quest.ConditionSet, ConditionType.TOTAL_POWER)
            is not { Length: > 0 } demands
        )
            return null;
        return GetDecksFor(quest).FirstOrDefault(deck => deck.DeckIndex == deckIndex) is { } deck
            ? [.. demands.Where(demand => demand.TotalPower > deck.TotalPower)]
            : demands;
    }

    /// <summary>The parties as they would set out.</summary>
    public IUserDeckData[] GetDecksFor(IQuestData quest) => GetDecks(IsBoosted(quest));

    public IUserDeckData[] GetDecks(bool isBoosted) => isBoosted ? [.. Works.UserDeckDataManager.GetLvMaxDeckList()] : GetUserDeckList();

    /// <summary>In Spring Tide everybody fights at his highest level.</summary>
    public bool IsBoosted(IQuestData quest) => quest.BattleType != BattleType.LABYRINTH && Works.UserGuildDataManager.IsXBoostTime();

    public bool CheckHasConditionDescription(IQuestData? quest) =>
        quest is not null
        && (quest.HasCountLimit || (quest.ConditionSet?.Conditions ?? []).Any(Works.UserQuestDataManager.IsQuestStartRestrictCondition));
}
