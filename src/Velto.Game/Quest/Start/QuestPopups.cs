namespace Velto;

/// <summary>Opens the popups on the way into a quest. Each is known by the name of its family.</summary>
public static class QuestPopups
{
    /// <param name="stash">Keeps the popup that is shown now, to return to it.</param>
    /// <param name="onClose">Told whether it was cancelled.</param>
    public static void Show<T>(Kernel kernel, string? titleKey, Action<T>? fill = null, bool stash = false, Action<bool>? onClose = null)
        where T : PopupViewModel =>
        PopupRequests.PublishPopup<T>(
            kernel,
            (popup, frame) =>
            {
                frame.Title = titleKey is null ? null : I18nHelper.Get(titleKey);
                popup.Id = View.FamilyOf(typeof(T));
                fill.SafeInvoke(popup);
            },
            stash,
            (_, canceled) => onClose.SafeInvoke(canceled)
        );

    /// <summary>Who cancels returns to the popup that was put aside; who goes on leaves them all.</summary>
    public static void ReturnOrLeave(Kernel kernel, bool canceled)
    {
        if (canceled)
            kernel.Events.Publish(new PopStashedPopupEvent { IsPopupStash = true });
        else
            kernel.Events.Publish(new ClearPopupEvent());
    }

    /// <summary>Says why something can't be played now.</summary>
    public static void TellClosed(Kernel kernel, string title, Openness openness) =>
        PopupRequests.PublishSimplePopup(
            kernel,
            (_, data) =>
            {
                data.Title = title;
                data.BodyText = openness.Reason;
                data.ButtonType = PopupFooterButtonType.CLOSE;
                data.SimplePopupType = SimplePopupType.SIMPLE_TITLE;
            },
            stashCurrentPopup: false,
            onClose: null
        );
}
