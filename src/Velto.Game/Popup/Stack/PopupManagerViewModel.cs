namespace Velto;

/// <summary>The stack of popups: what is asked of it, and the popups themselves.</summary>
[Family(Loader = "Popup", Order = 2)]
public partial class PopupManagerViewModel : ViewModel
{
    [Bound]
    public partial RequestPopupEvent? RequestPopupData { get; set; }

    /// <summary>The one whose opener hears that it closes; without any the one on top closes unheard.</summary>
    public partial PopupViewModel? ClosingPopup { get; set; }

    [Bound]
    public partial bool DestroyRequested { get; set; }

    [Bound]
    public partial bool PopRequested { get; set; }

    [Bound]
    public partial bool ClearRequested { get; set; }
    public partial Stack<PopupView>? StashedPopups { get; set; }

    [Command]
    public partial void ExecuteRequestSimplePopup(SimplePopupData arg);

    /// <summary>The popup that the player sees. Those that wait below it are hidden.</summary>
    public PopupView? CurrentPopup => StashedPopups?.FirstOrDefault(static view => view.Live is { Object.Active: true });

    public void SetCurrentPopup(RequestPopupEvent request) => RequestPopupData = request;

    public void UnsetCurrentPopup(PopupViewModel? popup)
    {
        ClosingPopup = popup;
        DestroyRequested = true;
    }

    public void PopStashedPopup() => PopRequested = true;

    public void ClearStashedPopup() => ClearRequested = true;
}
