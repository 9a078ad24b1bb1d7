namespace Velto;

/// <summary>The developers' buttons on the title, which try the pieces of the tutorial one at a time.</summary>
[Family(Loader = "TutorialDebug")]
public partial class TutorialDebugViewModel : ViewModel
{
    public partial TitleViewModel? TitleViewModel { get; set; }

    /// <param name="arg">Runs when the developer confirms.</param>
    [Command]
    public partial void ExecuteShowConfirmPopup(Action arg);
}
