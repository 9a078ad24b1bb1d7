namespace Velto;

/// <summary>Base of all popups.</summary>
[Family(Loader = "Popup", Order = 1)]
public partial class PopupViewModel : ViewModel
{
    /// <summary>How it was closed: false only after a button that agrees.</summary>
    public bool IsCanceled = true;

    /// <summary>It stands above everything, on no stack; see <see cref="AlertView"/>.</summary>
    public bool IsAlert;

    /// <summary>For a further question, opened by whoever hears the answer to another popup: who cancels may give that answer anew.</summary>
    public bool FollowsAnswer;

    public partial string? Id { get; set; }

    [Bound]
    public partial PopupData? PopupData { get; set; }
    public partial bool WillClose { get; set; }
    public partial PopupType PopupType { get; set; }

    [Command]
    public partial void ExecuteOpenPopup();

    [Command]
    public partial void ExecuteClosePopup();

    [Command]
    public partial void ExecuteStartPopupOpenTransition();

    [Command]
    public partial void ExecuteFinishPopupOpenTransition();

    [Command]
    public partial void ExecuteStartPopupCloseTransition();

    [Command]
    public partial void ExecuteFinishPopupCloseTransition();

    [Command]
    public partial void ExecutePopupBack();

    /// <summary>Tells <see cref="IsCanceled"/> each time it has closed.</summary>
    public Observable<bool> OnPopupClosed => WillCloseProperty.Where(static closing => closing).Select(_ => IsCanceled);
}
