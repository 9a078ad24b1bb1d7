namespace Velto;

/// <summary>Daily missions, achievements, the events that have missions, and the missions of one of them.</summary>
[Family(Loader = "Trophy", Order = 1)]
public partial class TrophyTopViewModel : ContentViewModel
{
    [Bound]
    public partial TrophyContentType ContentType { get; set; }

    /// <summary>The missions of one event, made anew with each load.</summary>
    public partial TermTrophyViewModel? TermTrophyVM { get; set; }

    [Bound]
    public partial List<TrophyCellData>? NormalTrophyCellList { get; set; }

    [Bound]
    public partial List<TrophyCellData>? DailyTrophyCellList { get; set; }

    [Bound]
    public partial List<TrophyTermListCellData>? EventTermCellList { get; set; }

    [Bound]
    public partial bool IsTutorialEnd { get; set; }

    /// <summary>Set to let the lists scroll again; the view takes it back.</summary>
    [Bound]
    public partial bool IsEnableScroll { get; set; }

    [Command]
    public partial void ExecuteBlockTap();

    [Command]
    public partial void ExecuteAcceptTrophy(TrophyAcceptData arg);

    [Command]
    public partial void ExecuteSelectTermList(TrophyTermListCellData arg);

    [Command]
    public partial void ExecuteShowRewardDetail(IReward arg);
}
