namespace Velto.Desktop;

/// <summary>Finds popups that the player has lost: closed ones that could still come back, and one that never does though nothing is left above it.</summary>
sealed class PopupWatch
{
    const double LongestReturn = 2;
    double _hiddenSince = double.MaxValue;
    readonly HashSet<PopupView> _told = [];

    /// <summary>After each frame.</summary>
    public void Look()
    {
        var container = Engine.Current.Kernel.Container;
        if (container.Manager<PopupManagerViewModel>().First?.StashedPopups is not { } popups)
            return;
        var isConnecting = container.Manager<LoadingViewModel>().First is { ConnectingDisplayData: not null };
        var isHidden = popups.TryPeek(out var top) && !top.Object.Active && !isConnecting;
        _hiddenSince = isHidden ? Math.Min(_hiddenSince, Clock.RealNow) : double.MaxValue;
        if (Clock.RealNow - _hiddenSince > LongestReturn)
            Tell(top!, "waits to be seen again, but nothing is above it");

        PopupView? above = null;
        foreach (var view in popups)
        {
            if (view.Popup is { WillClose: true } && above is not { Popup.FollowsAnswer: true })
                Tell(view, "was closed and can still come back");
            above = view;
        }
    }

    void Tell(PopupView popup, string fault)
    {
        if (_told.Add(popup))
            Log.Error($"The popup {popup.Object} {fault}.");
    }
}
