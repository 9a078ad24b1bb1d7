namespace Velto;

/// <summary>Hears each point that is tapped, and the old one again when the choice is cancelled.</summary>
public interface IDeckImportantPointPopupContentDelegate
{
    void SetImportantPoint(DeckImportantPoint importantPoint);
}
