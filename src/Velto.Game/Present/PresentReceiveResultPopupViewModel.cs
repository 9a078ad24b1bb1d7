namespace Velto;

/// <summary>What was received, and what found no room.</summary>
[Family(Loader = "Present", Order = 4)]
public partial class PresentReceiveResultPopupViewModel : GenericPopupViewModel
{
    public partial IUserOpenedPresentData? ReceiveResult { get; set; }

    /// <summary>What was received, when it was one present alone.</summary>
    public IReward? Reward { get; set; }
}
