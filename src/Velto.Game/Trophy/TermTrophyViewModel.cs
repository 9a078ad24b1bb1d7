/*
 * Holds what the page of one event's missions shows and the commands its buttons run.
 * TrophyTopViewModel refers to it as TermTrophyVM, beside its own lists. Claiming here passes the
 * bare TrophyCellData, where the top screen's command takes a TrophyAcceptData with a callback.
 */
namespace Velto;

/// <summary>The missions of one event.</summary>
[Family(Loader = "Trophy", Order = 2)]
public partial class TermTrophyViewModel : ContentViewModel
{
    public partial string? EventId { get; set; }
    public partial ITermData? Term { get; set; }
    public partial string? Title { get; set; }
    [Bound] public partial TrophyTermListCellData? TrophyTermCellData { get; set; }
    [Bound] public partial List<TrophyCellData>? TrophyCellList { get; set; }

    [Command(Published = true)] public partial void ExecuteBackToTrophyTop();
    [Command(Published = true)] public partial void ExecuteTransitionToEventTopFromTrophy(string arg);
    [Command(Published = true)] public partial void ExecuteAcceptTermTrophy(TrophyCellData arg);
    [Command] public partial void ExecuteShowTermRewardDetail(IReward arg);
}
