namespace Velto;

/// <summary>The four chairs of the party that is being changed.</summary>
public class DeckPartySlots : Component, IDeckCharacterSlotDelegate
{
    const int SLOT_COUNT = 4;

    [Scene]
    Template<DeckCharacterSlot> _deckCharacterSlotTemplate;

    [Scene]
    SceneObject _characterSlotsContainer;

    readonly List<DeckCharacterSlot> _deckCharacterSlotList = [];
    IDeckEditDelegate _deckEditDelegate = null!;

    public void Setup(IDeckEditDelegate deckEditDelegate)
    {
        _deckEditDelegate = deckEditDelegate;
        for (var index = 0; index < SLOT_COUNT; index++)
        {
            var slot = _deckCharacterSlotTemplate.Create(_characterSlotsContainer);
            slot.Setup(this, index);
            _deckCharacterSlotList.Add(slot);
        }
    }

    public void SetSeType(VeltoButtonBase.SeType type) => _deckCharacterSlotList.ForEach(slot => slot.SetSeType(type));

    public void UpdateData()
    {
        UpdateSlotData();
        UpdateSlotLeader();
        UpdateCurrentSlot();
    }

    public void UpdateSlotIndex() => UpdateCurrentSlot();

    public void UpdateSlotData()
    {
        var sortKey = _deckEditDelegate.GetCharacterListFilter()?.SortKey ?? Sortkey.LEVEL;
        foreach (var slot in _deckCharacterSlotList)
            slot.UpdateData(CharacterAt(slot.SlotIndex), sortKey);
    }

    public void UpdateSlotLeader()
    {
        var leader = _deckEditDelegate.GetCurrentDeckData()?.LeaderCharacterId;
        foreach (var slot in _deckCharacterSlotList)
            slot.UpdateLeader(slot.CharacterId is { } id && id == leader);
    }

    public void UpdateCurrentSlot()
    {
        foreach (var slot in _deckCharacterSlotList)
            slot.UpdateCurrentBG(slot.SlotIndex == _deckEditDelegate.GetCurrentSlot());
    }

    public void OnSlotTap(int slotIndex) => _deckEditDelegate.SetCurrentSlot(slotIndex);

    public void OnSlotLongTap(int slotIndex) => _deckEditDelegate.ShowDetailPopup(CharacterAt(slotIndex));

    IUserDeckCharacterData? CharacterAt(int slotIndex) => _deckEditDelegate.GetCurrentDeckData()?.CharacterList.GetSafeValue(slotIndex);
}
