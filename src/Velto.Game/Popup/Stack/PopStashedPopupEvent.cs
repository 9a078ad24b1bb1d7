namespace Velto;

/// <summary>Brings back the popup under the one that was just closed.</summary>
public class PopStashedPopupEvent
{
    /// <summary>Whether popups that are hidden from now on stay on the stack.</summary>
    public bool IsPopupStash;
}
