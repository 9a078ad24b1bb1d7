namespace Velto;

/// <summary>Asks for a popup.</summary>
public class RequestPopupEvent
{
    public PopupViewModel? Popup;

    /// <summary>Keeps the present popup under the new one, to be brought back by <see cref="PopStashedPopupEvent"/>.</summary>
    public bool StashCurrentPopup;
}
