namespace Velto;

/// <summary>What the enemies have dropped so far.</summary>
[Family(Loader = "Battle", Order = 5)]
public partial class BattleRewardViewModel : ViewModel
{
    [Bound]
    public partial IReward[]? RewardList { get; set; }
}
