namespace Velto;

/// <summary>The loading screen and the small sign that the game talks to its server.</summary>
[Family(Loader = "Loading", Order = 1)]
public partial class LoadingViewModel : ViewModel
{
    [Bound]
    public partial LoadingDisplayData? LoadingDisplayData { get; set; }

    [Bound]
    public partial ConnectingDisplayData? ConnectingDisplayData { get; set; }

    [Bound]
    public partial float GenericProgress { get; set; }

    [Bound]
    public partial string? CurrentStatusMessage { get; set; }

    [Bound]
    public partial ITipsData[]? TipsData { get; set; }

    [Command]
    public partial void ExecuteCompleteLoadingTransition();

    [Command]
    public partial void ExecuteCompleteConnectingTransition();
}
