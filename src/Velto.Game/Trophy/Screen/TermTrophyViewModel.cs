namespace Velto;

/// <summary>The missions of one event, inside the screen of all missions.</summary>
[Family(Loader = "Trophy", Order = 2)]
public partial class TermTrophyViewModel : ContentViewModel
{
    public partial string? EventId { get; set; }
    public partial ITermData? Term { get; set; }
    public partial string? Title { get; set; }

    /// <summary>The missions of the same event, after one of them has changed.</summary>
    [Bound]
    public partial List<TrophyCellData>? TrophyCellList { get; set; }

    /// <summary>Set to show another event.</summary>
    [Bound]
    public partial TrophyTermListCellData? TrophyTermCellData { get; set; }

    [Command(Published = true)]
    public partial void ExecuteBackToTrophyTop();

    [Command(Published = true)]
    public partial void ExecuteTransitionToEventTopFromTrophy(string arg);

    [Command(Published = true)]
    public partial void ExecuteAcceptTermTrophy(TrophyCellData arg);

    [Command]
    public partial void ExecuteShowTermRewardDetail(IReward arg);
}
