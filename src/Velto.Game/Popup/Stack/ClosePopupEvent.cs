namespace Velto;

/// <summary>Closes a popup and tells its opener; without one it closes what is on top, and tells nobody.</summary>
public class ClosePopupEvent
{
    public PopupViewModel? Popup;
}
