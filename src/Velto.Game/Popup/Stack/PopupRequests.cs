namespace Velto;

/// <summary>The steps of opening a popup, the same for all who do.</summary>
static class PopupRequests
{
    public static void PublishSimplePopup(
        Kernel kernel,
        Action<SimplePopupViewModel, SimplePopupData>? setupAction,
        bool stashCurrentPopup = false,
        Action<bool>? onClose = null
    )
    {
        if (kernel.Create<SimplePopupViewModel>() is not { } popup)
            return;
        var data = new SimplePopupData();
        setupAction?.Invoke(popup, data);
        popup.Id = "SimplePopup";
        popup.PopupData = data;
        popup.OnPopupClosed.Subscribe(canceled => onClose?.Invoke(canceled));
        // Behind the loading screen nobody could answer it, and the loading may wait for just that.
        popup.IsAlert |= kernel.Container.Manager<LoadingViewModel>().First is { LoadingDisplayData: not null };
        Open(kernel, popup, stashCurrentPopup);
    }

    static void Open(Kernel kernel, PopupViewModel popup, bool stashCurrentPopup)
    {
        if (popup.IsAlert)
            kernel.Events.Publish(new AlertEvent(popup));
        else
            kernel.Events.Publish(new RequestPopupEvent { Popup = popup, StashCurrentPopup = stashCurrentPopup });
    }

    /// <summary>Tells of a failure above everything else. Several with the same words are one for the player, and all learn of his answer.</summary>
    public static void Alert(
        Kernel kernel,
        string? text,
        PopupFooterButtonType buttons,
        Action<bool>? onClose,
        SimplePopupType type = SimplePopupType.SIMPLE_CAUTION
    )
    {
        if (
            kernel
                .Container.Manager<SimplePopupViewModel>()
                .FirstOrDefault(open =>
                    open is { IsAlert: true, WillClose: false, PopupData: SimplePopupData said } && said.BodyText == text
                ) is
            { } same
        )
            same.OnPopupClosed.Subscribe(canceled => onClose?.Invoke(canceled));
        else
            PublishSimplePopup(
                kernel,
                (popup, data) =>
                {
                    popup.IsAlert = true;
                    data.SimplePopupType = type;
                    data.Title = I18nHelper.Get("ERROR_COMMON_TITLE");
                    data.BodyText = text;
                    data.ButtonType = buttons;
                    data.DisableCloseButton = true;
                },
                onClose: onClose
            );
    }

    /// <summary>Here the data is there before the set-up, which may replace it and choose another Id.</summary>
    public static void PublishPopup<T>(
        Kernel kernel,
        Action<T, GenericPopupData>? setupAction,
        bool stashCurrentPopup = false,
        Action<T, bool>? onClose = null
    )
        where T : PopupViewModel
    {
        if (kernel.Create<T>() is not { } popup)
            return;
        var data = new GenericPopupData();
        popup.PopupData = data;
        popup.OnPopupClosed.Subscribe(canceled => onClose?.Invoke(popup, canceled));
        setupAction?.Invoke(popup, data);
        Open(kernel, popup, stashCurrentPopup);
    }
}
