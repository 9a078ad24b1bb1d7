namespace Velto;

/// <summary>Asks for a popup.</summary>
public class RequestPopupEvent
{
    public PopupViewModel? Popup;

    /// <summary>Keeps the present popup under the new one, which leads back to it. Otherwise the new one takes its place.</summary>
    public bool StashCurrentPopup;
}
