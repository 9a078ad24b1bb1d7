namespace Velto;

/// <summary>Opens the popups on the way into a quest. Each is known by the name of its family.</summary>
public static class QuestPopups
{
    /// <param name="stash">It leads back to the popup that is shown now, such as a list of quests; otherwise it takes its place.</param>
    /// <param name="onClose">Told whether it was cancelled.</param>
    public static void Show<T>(Kernel kernel, string? titleKey, Action<T>? fill = null, bool stash = true, Action<bool>? onClose = null)
        where T : PopupViewModel =>
        PopupRequests.PublishPopup<T>(
            kernel,
            (popup, frame) =>
            {
                frame.Title = titleKey is null ? null : I18nHelper.Get(titleKey);
                popup.Id = View.FamilyOf(typeof(T));
                fill?.Invoke(popup);
            },
            stash,
            (_, canceled) => onClose?.Invoke(canceled)
        );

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
            stashCurrentPopup: true
        );
}
