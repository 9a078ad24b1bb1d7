namespace Velto;

/// <summary>The player's own score in a hunt, and its gains one after the other.</summary>
[Family(Loader = "Battle", Order = 23)]
public partial class BattleHuntMyScoreViewModel : ViewModel
{
    [Bound]
    public partial bool IsActive { get; set; }

    [Bound]
    public partial BattleUserViewModel? BattleUser { get; set; }

    [Bound]
    public partial BattleHuntDiffScore? HuntDiffScore { get; set; }

    [Command]
    public partial void ExecuteNextHuntDiffScore();
}
