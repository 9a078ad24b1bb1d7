namespace Velto;

/// <summary>Shows the popup that was asked for last and brings back the one under it. One for the whole run, above all scenes.</summary>
public class PopupManagerView : PopupManagerViewBase, IPopupManagerView
{
    [ThreadStatic]
    static PopupManagerView? _instance;

    // Worked off one after the other: two popups asked for in one frame must not take each other's place.
    readonly Queue<Func<Routine>> _requests = [];
    bool _isWorking;
    Type? _previousPopupType;

    public static IPopupManagerView? Instance => _instance.Live;
    Stack<PopupView> Popups => PopupManager!.StashedPopups!;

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
        // It counts as the popup that was hidden last, so that the one which led to the failure can be returned to.
        Kernel.Events.OnEvent<AlertEvent>().Subscribe(_ => _previousPopupType = typeof(SimplePopupView)).EndWith(this);
    }

    public void RequestSimplePopup(SimplePopupData data) => ExecuteRequestSimplePopup(data);

    protected override void RequestPopupDataChanged(RequestPopupEvent? request)
    {
        if (request?.Popup is { } popup)
            Work(stash => ShowPopup(popup, stash));
    }

    protected override void DestroyRequestedChanged(bool requested)
    {
        if (requested)
            Work(Close);
    }

    protected override void PopRequestedChanged(bool requested)
    {
        if (requested)
            Work(Pop);
    }

    protected override void ClearRequestedChanged(bool requested)
    {
        if (!requested)
            return;
        if (PopupManager!.CurrentPopup is { } shown)
            Run(shown.Hide()); // or the screen behind it would stay blurred
        foreach (var view in Popups)
            view.Live?.Object.Destroy();
        Popups.Clear();
    }

    void Work(Func<bool, Routine> request)
    {
        var stash = PopupManager!.IsCurrentPopupStash; // a later request may change it
        _requests.Enqueue(() => request(stash));
        if (!_isWorking)
            Run(WorkOff());
    }

    async Routine WorkOff()
    {
        _isWorking = true;
        while (_requests.TryDequeue(out var request))
        {
            var step = Run(request()); // by itself, so that one that fails doesn't hold up the others
            await Wait.Until(() => step.IsEnded);
        }
        _isWorking = false;
    }

    async Routine ShowPopup(PopupViewModel popup, bool stash)
    {
        if (Template.Find("Common/Popup/" + FamilyOf(popup.GetType())) is not { } template)
        {
            popup.WillClose = true; // whoever waits for it learns that it was not confirmed
            return;
        }
        await HideTop(stash);
        var view = Instantiate<PopupView>(template, popup, Object);
        Popups.Push(view);
        await Wait.Frame;
        // Not awaited: some popups stay in Show until they are closed. Run here, since it may have to switch the view on.
        if (Popups.TryPeek(out var top) && top == view)
            Run(view.Show());
    }

    async Routine Close(bool stash)
    {
        await HideTop(stash);
        PopupManager!.DestroyRequested = false;
    }

    async Routine Pop(bool stash)
    {
        var found = FindBelow();
        if (found is not null)
        {
            await HideTop(stash);
            Run(found.Show());
        }
        PopupManager!.PopRequested = false;
    }

    /// <summary>The popup to return to. Closed ones of the kind that was hidden last are done with, such as the question before a result.</summary>
    PopupView? FindBelow()
    {
        while (Popups.TryPeek(out var top))
        {
            if (top.Live is { } view)
            {
                if (view.GetType() != _previousPopupType || view.Popup is { WillClose: false })
                    return view;
                view.Object.Destroy();
            }
            Popups.Pop();
        }
        return null;
    }

    async Routine HideTop(bool stash)
    {
        if (!Popups.TryPeek(out var top))
            return;
        if (top.Live is { Object.Active: true } view)
        {
            Run(view.Hide());
            _previousPopupType = view.GetType();
            if (!stash)
                Popups.Pop().Object.Destroy();
        }
        await Wait.Frame;
    }
}
