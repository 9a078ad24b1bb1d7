namespace Velto;

/// <summary>The rewards of several missions.</summary>
[Family(Loader = "Trophy", Order = 4)]
public partial class GetTrophyItemListPopupViewModel : GenericPopupViewModel
{
    public partial ObservableList<IReward> TrophyRewardList { get; }
}
