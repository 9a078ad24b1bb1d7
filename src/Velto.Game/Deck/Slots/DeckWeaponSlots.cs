/*
 * Keeps a row of weapon slots and hands each change on to all of them. Setup creates the slots and
 * numbers them from 0; both UpdateData overloads then end in Show, which picks the weapon for a
 * slot by that number. A call made before Setup finds an empty list and does nothing.
 */
namespace Velto;

/// <summary>The four weapons of a character: attack, defense, accessory, bio.</summary>
public class DeckWeaponSlots : DeckSlots
{
    [Scene]
    Template<DeckWeaponSlot> _deckWeaponSlotTemplate;

    readonly List<DeckWeaponSlot> _deckWeaponSlotList = [];

    public void Setup(int slotNum, IDeckSlotDelegate? target)
    {
        for (var index = 0; index < slotNum; index++)
        {
            var slot = _deckWeaponSlotTemplate.Create(_slotsContainer);
            slot.Setup(target, index);
            _deckWeaponSlotList.Add(slot);
        }
    }

    public void UpdateData(IUserDeckCharacterEditData? userCharacterData, Sortkey sortKey)
    {
        // Null leaves the row as it is; it doesn't clear it.
        if (userCharacterData is { } character)
            Show(character.AllWeaponsIncludesEmpty, character.IsWeaponPassiveSkillEnabled, character.SpecialtySkill, sortKey);
    }

    public void UpdateData(List<IUserWeaponData> weaponList) => Show(weaponList, static _ => true, SkillCategory.NONE, Sortkey.LEVEL);

    void Show(List<IUserWeaponData> weapons, Predicate<IUserWeaponData> isPassiveEnabled, SkillCategory specialty, Sortkey sortKey)
    {
        // With four slots and a list of two weapons, slots 0 and 1 are filled and 2 and 3 cleared,
        // as is any slot whose weapon has no id.
        foreach (var slot in _deckWeaponSlotList)
            if (weapons.GetSafeValue(slot.SlotIndex) is { WeaponId.Length: > 0 } weapon)
                slot.UpdateData(weapon, slot.SlotIndex, isPassiveEnabled(weapon), specialty, sortKey);
            else
                slot.ClearData();
    }

    /// <summary>
    /// An index that no slot has, such as -1, leaves none marked.
    /// </summary>
    public void UpdateCurrentSlot(int index) => _deckWeaponSlotList.ForEach(slot => slot.UpdateCurrentBG(slot.SlotIndex == index));

    public void SetSeType(VeltoButtonBase.SeType type) => _deckWeaponSlotList.ForEach(slot => slot.SetSeType(type));

    public void SetActiveTitleImage(bool isActive) => _deckWeaponSlotList.ForEach(slot => slot.SetActiveTitleImage(isActive));

    public void SetActiveBG(bool isActive) => _deckWeaponSlotList.ForEach(slot => slot.SetActiveBG(isActive));

    public void SetActiveTextBG(bool isActive) => _deckWeaponSlotList.ForEach(slot => slot.SetActiveTextBG(isActive));
}
