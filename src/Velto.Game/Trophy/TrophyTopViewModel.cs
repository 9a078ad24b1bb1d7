/*
 * Carries the mission screen's state from TrophyTopController to TrophyTopView, and the player's
 * taps back as commands. The controller sets whole new lists instead of changing the old ones, and
 * the view answers each change by redrawing that part. The lists are null until the first load has
 * succeeded.
 */
namespace Velto;

/// <summary>Daily missions, achievements and the events that have missions.</summary>
[Family(Loader = "Trophy", Order = 1)]
public partial class TrophyTopViewModel : ContentViewModel
{
    [Bound] public partial TrophyContentType ContentType { get; set; }
    public partial TermTrophyViewModel? TermTrophyVM { get; set; }
    [Bound] public partial List<TrophyCellData>? NormalTrophyCellList { get; set; }
    [Bound] public partial List<TrophyCellData>? DailyTrophyCellList { get; set; }
    [Bound] public partial List<TrophyTermListCellData>? EventTermCellList { get; set; }
    [Bound] public partial bool IsTutorialEnd { get; set; }
    [Bound] public partial bool IsEnableScroll { get; set; }

    [Command] public partial void ExecuteBlockTap();
    [Command] public partial void ExecuteAcceptTrophy(TrophyAcceptData arg);
    [Command] public partial void ExecuteSelectTermList(TrophyTermListCellData arg);
    [Command] public partial void ExecuteShowRewardDetail(IReward arg);
}
