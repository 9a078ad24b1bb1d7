namespace Velto;

/// <summary>The page on which the player chooses who sits in which chair.</summary>
public class DeckEditCharacterContainer : Component
{
    [Scene]
    DeckPartySlots _deckPartySlots;

    [Scene]
    DeckCharacterGridListView _deckCharacterGridListView;

    public void Setup(IDeckEditDelegate deckEditDelegate)
    {
        _deckPartySlots.Setup(deckEditDelegate);
        _deckPartySlots.SetSeType(VeltoButtonBase.SeType.NONE); // the slide that follows has a sound
        _deckPartySlots.UpdateData();
        _deckCharacterGridListView.Setup(deckEditDelegate);
    }

    public void UpdateCharacterSlotIndexChanged()
    {
        _deckPartySlots.UpdateSlotIndex();
        _deckCharacterGridListView.UpdateData();
    }

    public void UpdateCharacterSlotChanged()
    {
        _deckPartySlots.UpdateData();
        _deckCharacterGridListView.UpdateData();
    }

    /// <summary>The chairs too: they show the value that the list is sorted by.</summary>
    public void UpdateCharacterListChanged() => UpdateCharacterSlotChanged();
}
