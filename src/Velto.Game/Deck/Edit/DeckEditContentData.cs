namespace Velto;

/// <summary>Opens the deck editor at a slot.</summary>
[Spare]
public class DeckEditContentData : ISubContentChangeData
{
    public int DeckIndex { get; set; }
    public int DeckSlot { get; set; }
}
