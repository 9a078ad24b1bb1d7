namespace Velto.Desktop;

/// <summary>Finds popups that the player has lost: closed ones that could still come back, and one that never does though nothing is left above it.</summary>
sealed class PopupWatch
{
    const double LongestReturn = 2;
    double _hiddenSince = double.MaxValue;
    PopupView? _told;

    /// <summary>After each frame.</summary>
    public void Look()
    {
        var container = Engine.Current.Kernel.Container;
        if (container.Manager<PopupManagerViewModel>().First?.StashedPopups is not { Count: > 0 } popups)
            return;
        var top = popups.Peek();
        var mayWait = top.Object.Active || container.Manager<LoadingViewModel>().First is { ConnectingDisplayData: not null };
        _hiddenSince = mayWait ? double.MaxValue : Math.Min(_hiddenSince, Clock.RealNow);
        if (Clock.RealNow - _hiddenSince > LongestReturn)
            Tell(top, "waits to be seen again, but nothing is above it");

        PopupView? above = null;
        foreach (var view in popups)
        {
            if (view.Popup is { WillClose: true } && above is not { FollowsAnswer: true })
                Tell(view, "was closed and can still come back");
            above = view;
        }
    }

    void Tell(PopupView popup, string fault)
    {
        if (popup != _told)
            Log.Error($"The popup {popup.Object} {fault}.");
        _told = popup;
    }
}
