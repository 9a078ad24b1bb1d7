namespace Velto;

/// <summary>The title screen.</summary>
[Family(Loader = "Title", Order = 1)]
public partial class TitleViewModel : ViewModel
{
    [Bound]
    public partial bool Loaded { get; set; }

    [Bound]
    public partial TitleState State { get; set; }

    /// <summary>Of the developers' buttons; none where players play.</summary>
    public partial TutorialDebugViewModel? TutorialDebugViewModel { get; set; }

    [Command]
    public partial void ExecuteLoadNextScene();

    [Command]
    public partial void ExecuteClearCache();

    [Command]
    public partial void ExecuteOpenInquiry();

    [Command]
    public partial void ExecuteOpenPassCodePopup();

    [Command]
    public partial void ExecuteOpenDebugPopup();
}
