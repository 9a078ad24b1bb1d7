namespace Velto;

/// <summary>What a recommended deck should be good at.</summary>
public class DeckImportantPointToggleButton : SortToggleButton
{
    public DeckImportantPoint DeckImportantPoint { get; set; }
}
