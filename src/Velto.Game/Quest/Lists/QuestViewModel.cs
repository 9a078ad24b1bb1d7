namespace Velto;

/// <summary>The quests of one place, or the battles of others that could use a hand.</summary>
[Family(Loader = "Quest", Order = 1)]
public partial class QuestViewModel : ViewModel
{
    public partial IMapCityData? CityData { get; set; }

    [Bound]
    public partial ITargetMapData? TargetMapEventData { get; set; }

    [Bound]
    public partial bool RemoveContentView { get; set; }

    [Bound]
    public partial bool ContentBack { get; set; }
    public partial List<IQuestListCellData>? QuestDataList { get; set; }
    public partial List<RecommendQuestCellData>? RecommendNormalQuestList { get; set; }
    public partial List<RecommendQuestCellData>? RecommendEventQuestList { get; set; }

    [Bound]
    public partial bool ReloadData { get; set; }

    [Bound]
    public partial string? LastOpenQuestId { get; set; }

    [Command]
    public partial void ExecuteClickQuestBackButton();

    [Command]
    public partial void ExecuteStartQuest(IQuestListCellData arg);

    [Command]
    public partial void ExecuteShowQuestConditionInfoPopup(IQuestListCellData arg);

    [Command]
    public partial void ExecuteQuestContentLoading(bool arg);

    [Command]
    public partial void ExecuteReloadRecommendQuest();

    [Command]
    public partial void ExecuteMoveToEventGachaView(EventTopData arg);
}
