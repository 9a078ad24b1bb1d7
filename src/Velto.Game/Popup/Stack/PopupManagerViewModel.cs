namespace Velto;

/// <summary>The stack of popups: what is asked of it, and the popups themselves.</summary>
[Family(Loader = "Popup", Order = 2)]
public partial class PopupManagerViewModel : ViewModel
{
    [Bound]
    public partial RequestPopupEvent? RequestPopupData { get; set; }

    /// <summary>Whether a popup that gets hidden stays on the stack.</summary>
    public partial bool IsCurrentPopupStash { get; set; }

    [Bound]
    public partial bool DestroyRequested { get; set; }

    [Bound]
    public partial bool PopRequested { get; set; }

    [Bound]
    public partial bool ClearRequested { get; set; }
    public partial Stack<PopupView>? StashedPopups { get; set; }

    [Command]
    public partial void ExecuteRequestSimplePopup(SimplePopupData arg);

    /// <summary>The popup that the player sees. Closed ones that wait on the stack don't count: the back key must not reach them.</summary>
    public PopupView? CurrentPopup => StashedPopups?.FirstOrDefault(static view => view.Live is { Object.Active: true });

    public void SetCurrentPopup(RequestPopupEvent request)
    {
        IsCurrentPopupStash = request.StashCurrentPopup;
        RequestPopupData = request;
    }

    public void UnsetCurrentPopup() => DestroyRequested = true;

    public void PopStashedPopup(bool isStash)
    {
        IsCurrentPopupStash = isStash;
        PopRequested = true;
    }

    public void ClearStashedPopup() => ClearRequested = true;
}
