namespace Velto;

/// <summary>All that an offer of several things brings.</summary>
[Family(Loader = "Exchange", Order = 9)]
public partial class ExchangeRewardListPopupViewModel : GenericPopupViewModel
{
    public partial ExchangeResultData? ExchangeResult { get; set; }
    public partial List<IReward>? RewardList { get; set; }
    public partial ExchangeRewardListType Type { get; set; }
}
