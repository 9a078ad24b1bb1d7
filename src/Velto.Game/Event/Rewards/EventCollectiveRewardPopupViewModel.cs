namespace Velto;

/// <summary>What a guild's event brought.</summary>
[Family(Loader = "Event", Order = 3)]
public partial class EventCollectiveRewardPopupViewModel : GenericPopupViewModel
{
    public partial EventTopData? Data { get; set; }
    public partial List<IReward>? Rewards { get; set; }
}
