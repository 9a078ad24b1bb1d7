namespace Velto;

/// <summary>Opens the deck editor at a slot.</summary>
public class DeckEditContentData : ISubContentChangeData
{
    public int DeckIndex { get; set; }
    public int DeckSlot { get; set; }
}
