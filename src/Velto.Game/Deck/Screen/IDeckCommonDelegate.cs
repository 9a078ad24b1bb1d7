namespace Velto;

/// <summary>What every page of the deck screen asks of its owner.</summary>
public interface IDeckCommonDelegate
{
    void OnSlideContent(DeckType nextDeckType, bool leftMove, Action? afterAction);
    IUserDeckData? GetCurrentDeckData();
    int GetCurrentSlot();

    /// <summary>For an empty slot a record without ids.</summary>
    IUserDeckCharacterEditData? GetCurrentCharacterData();
    void ShowDetailPopup(IUserCharacterData? characterData);
    void ShowDetailPopup(IUserWeaponData weaponData);
    void SetCurrentSlot(int slotIndex);
    void ShowRecommendPopup(int deckIndex);
}
