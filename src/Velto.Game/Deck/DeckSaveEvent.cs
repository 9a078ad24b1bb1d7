namespace Velto;

/// <summary>Asks that the deck on the screen be saved. The callback comes at once when there is none, and never when the save fails.</summary>
public class DeckSaveEvent
{
    public Action? onComplete;
}
