namespace Velto;

/// <summary>Closes the popup on top.</summary>
public class ClosePopupEvent
{
    public PopupViewModel? Popup;
}
