namespace Velto;

/// <summary>The reward of a mission.</summary>
[Family(Loader = "Trophy", Order = 3)]
public partial class GetTrophyItemPopupViewModel : GenericPopupViewModel
{
    public partial IReward? TrophyReward { get; set; }
}
