namespace Velto;

/// <summary>Keeps the popups that wait for each other, and shows the newest. One for the whole run, above all scenes.</summary>
/// <remarks>
/// Whoever closes a popup comes back to the one below it. What was closed itself is gone, unless a further question is above it
/// (<see cref="PopupViewModel.FollowsAnswer"/>).
/// </remarks>
public class PopupManagerView : PopupManagerViewBase, IPopupManagerView
{
    [ThreadStatic]
    static PopupManagerView? _instance;

    Routine? _showing;

    public static IPopupManagerView? Instance => _instance.Live;
    Stack<PopupView> Popups => PopupManager!.StashedPopups!;
    PopupView? Top => Popups.TryPeek(out var top) ? top : null;

    protected override void OnWake()
    {
        if (_instance.Live is null)
        {
            _instance = this;
            return;
        }
        Log.Error("There is a popup manager already: the new one was destroyed.");
        Object.Destroy();
    }

    protected override void OnDestroyed()
    {
        if (ReferenceEquals(_instance, this))
            _instance = null;
    }

    protected override void Bind()
    {
        PopupManager!.StashedPopups = new();
        base.Bind();
    }

    public void RequestSimplePopup(SimplePopupData data) => ExecuteRequestSimplePopup(data);

    // ---- opening

    protected override void RequestPopupDataChanged(RequestPopupEvent? request)
    {
        if (request?.Popup is not { } popup)
            return;
        if (Template.Find("Common/Popup/" + FamilyOf(popup.GetType())) is not { } template)
        {
            popup.WillClose = true; // whoever waits for it learns that it was not confirmed
            return;
        }
        // One that waits to come back is not in the way: it does so after the new one.
        if (Top is { Object.Active: true } shown)
        {
            Run(shown.Hide());
            if (!request.StashCurrentPopup)
                Popups.Pop().Object.Destroy();
        }
        if (!popup.FollowsAnswer)
            DropClosed();
        Popups.Push(Instantiate<PopupView>(template, popup, Object));
        ShowTop();
    }

    // ---- closing

    protected override void DestroyRequestedChanged(bool requested)
    {
        if (!requested)
            return;
        Close(PopupManager!.ClosingPopup);
        PopupManager.DestroyRequested = false;
    }

    void Close(PopupViewModel? popup)
    {
        var top = Top;
        if (popup is not null && popup != top?.Popup)
            top = null; // it waits below, or another has taken its place
        if (top is { Object.Active: true })
            Run(top.Hide()); // some write down only now what the player chose
        popup?.WillClose = true; // whoever hears of it may open the next one
        if (top is not null && top == Top)
            GoBack(isCanceled: popup is { IsCanceled: true });
    }

    protected override void PopRequestedChanged(bool requested)
    {
        if (!requested)
            return;
        if (Top is { Popup.WillClose: true })
            GoBack(isCanceled: true);
        PopupManager!.PopRequested = false;
    }

    void GoBack(bool isCanceled)
    {
        var left = Popups.Pop();
        if (isCanceled && left.Popup is { FollowsAnswer: true } && Top?.Popup is { } answered)
            answered.WillClose = false;
        else
            DropClosed();
        left.Object.Destroy();
        ShowTop();
    }

    void DropClosed()
    {
        while (Top is { Popup.WillClose: true })
            Popups.Pop().Object.Destroy();
    }

    protected override void ClearRequestedChanged(bool requested)
    {
        if (!requested)
            return;
        if (PopupManager!.CurrentPopup is { } shown)
            Run(shown.Hide()); // or the screen behind it would stay blurred
        foreach (var view in Popups)
            view.Object.Destroy();
        Popups.Clear();
        ShowTop();
    }

    // ---- showing

    void ShowTop()
    {
        _showing?.Stop();
        if (Top is { } next)
            _showing = Run(Show(next));
    }

    async Routine Show(PopupView next)
    {
        await Wait.Frame;
        // What was begun above it may still open another, and a popup in between would only flicker.
        if (!next.Object.Active)
            await Wait.Until(() => Kernel.Container.Manager<LoadingViewModel>().First is not { ConnectingDisplayData: not null });
        Run(next.Show()); // not awaited: some stay in it until they are closed
    }
}
