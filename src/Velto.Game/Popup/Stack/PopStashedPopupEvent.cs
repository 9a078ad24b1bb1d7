namespace Velto;

/// <summary>Told while a popup closes: brings back the one from which it was opened, also when the player went on.</summary>
public class PopStashedPopupEvent
{
    /// <summary>Carried by every request; nothing depends on it.</summary>
    public bool IsPopupStash;
}
