namespace Velto;

/// <summary>The steps of opening a popup, the same for all who do.</summary>
static class PopupRequests
{
    public static void PublishSimplePopup(Kernel kernel, Action<SimplePopupViewModel, SimplePopupData>? setupAction, bool stashCurrentPopup, Action<bool>? onClose)
    {
        if (kernel.Create<SimplePopupViewModel>() is not { } popup) return;
        var data = new SimplePopupData();
        setupAction.SafeInvoke(popup, data);
        (popup.Id, popup.PopupData) = ("SimplePopup", data);
        popup.OnPopupClosed.Subscribe(canceled => onClose.SafeInvoke(canceled));
        kernel.Events.Publish(new RequestPopupEvent { Popup = popup, StashCurrentPopup = stashCurrentPopup });
    }

    /// <summary>Here the data is there before the set-up, which may replace it and choose another Id.</summary>
    public static void PublishPopup<T>(Kernel kernel, Action<T, GenericPopupData>? setupAction, bool stashCurrentPopup, Action<T, bool>? onClose) where T : PopupViewModel
    {
        if (kernel.Create<T>() is not { } popup) return;
        var data = new GenericPopupData();
        popup.PopupData = data;
        popup.OnPopupClosed.Subscribe(canceled => onClose.SafeInvoke(popup, canceled));
        setupAction.SafeInvoke(popup, data);
        kernel.Events.Publish(new RequestPopupEvent { Popup = popup, StashCurrentPopup = stashCurrentPopup });
    }
}
