namespace Velto;

/// <summary>The events that are open: their list, the top page of one, and its quests.</summary>
[Family(Loader = "Event", Order = 1)]
public partial class EventViewModel : ViewModel
{
    [Bound]
    public partial TargetMapEventData? TargetMapEventData { get; set; }

    [Bound]
    public partial bool RemoveContentView { get; set; }

    [Bound]
    public partial bool ContentBack { get; set; }
    public partial List<EventTopData>? EventTopDataList { get; set; }

    /// <summary>What the list says when it is empty.</summary>
    public string NextEventText { get; set; } = "";

    [Command]
    public partial void ExecuteCloseView();

    [Command]
    public partial void ExecuteGotoTrophyView(EventTopData arg);

    [Command]
    public partial void ExecuteGotoExchangeView(EventTopData arg);

    [Command]
    public partial void ExecuteShowEventFeatureDetail(EventTopFeaturedData arg);

    [Command]
    public partial void ExecuteShowHowToPlay(EventTopData arg);

    [Command]
    public partial void ExecuteChangeEventContent(EventTopData? arg);

    [Command]
    public partial void ExecuteStartEventQuest(EventQuestData arg);

    [Command]
    public partial void ExecuteStartHuntEventQuest(EventTopData arg);

    [Command]
    public partial void ExecuteShowEventQuestConditionInfoPopup(IQuestListCellData arg);

    [Command]
    public partial void ExecuteEventContentLoading(bool arg);

    [Command]
    public partial void ExecuteIsOpenEvent(EventCheckData arg);

    [Command]
    public partial void ExecuteReloadEventView(EventTopData arg);

    [Command]
    public partial void ExecuteShowHuntRewardPopup(EventHuntRewardPopupData arg);

    [Command]
    public partial void ExecuteShowHuntRankingPopup(EventTopData arg);

    [Command]
    public partial void ExecuteShowHuntRewardListPopup(EventTopData arg);

    [Command]
    public partial void ExecuteShowHuntHistoryPopup(EventTopData arg);

    [Command]
    public partial void ExecuteGotoEventGachaView(EventTopData arg);

    [Command]
    public partial void ExecuteReloadEventListData();

    [Command]
    public partial void ExecuteShowCollectiveRewardPopup(EventTopData arg);

    [Command]
    public partial void ExecuteShowCollectiveRewardListPopup(EventTopData arg);

    [Command]
    public partial void ExecuteGotoGuildView(EventTopData arg);
}
