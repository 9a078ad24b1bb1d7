/*
 * Applies edits to the slots of a deck by copying the character, changing the copy and putting it
 * back, so objects read from the deck earlier don't change under their holder. Most gear and
 * weapon edits go through Edit and leave the rules to UserDeckCharacterData. What is settled here
 * concerns the deck as a whole: a weapon sits in one slot only, a character or its group appears
 * once, and the leader id moves on when the leader is replaced or removed.
 */
namespace Velto;

public partial class UserDeckData : IUserDeckEditData
{
    static int MaxSlots => VeltoCommonSetting.deck.DECK_CHARACTER_MAX_COUNT;

    /// <summary>Also makes the deck as long as a deck must be.</summary>
    public bool ValidateCharacterSlot(int slot)
    {
        if (slot < 0 || slot >= MaxSlots)
        {
            Log.Error("Invalid Character Slot");
            return false;
        }
        // An array can't grow, so CharacterList is replaced by a longer one; a reference taken
        // before still points to the short array.
        while (CharacterList.Length < MaxSlots)
            CharacterList = [.. CharacterList, new UserDeckCharacterData()];
        return true;
    }

    /// <summary>A copy to change and to put back, so that a character once handed out stays as it was.</summary>
    public UserDeckCharacterData? GetTargetSlotCharacterForEdit(int slot) =>
        CharacterList.GetSafeValue(slot) is { } character ? new UserDeckCharacterData(character) : null;

    public void UpdateTargetSlotCharacter(int slot, IUserDeckCharacterData? deckCharacter)
    {
        // Stores the given object itself, so the caller should not go on changing it. A null
        // leaves the slot as it is.
        if (ValidateCharacterSlot(slot) && deckCharacter is not null)
            CharacterList[slot] = deckCharacter;
    }

    public void ChangeLeaderCharacterId(string characterId)
    {
        // Only a character seated in the deck can lead; for any other id the leader stays.
        if (characterId.IsNotNullOrEmpty() && CharacterList.Any(character => character?.CharacterId == characterId))
            LeaderCharacterId = characterId;
    }

    public void SwapCharacterPosition(int firstSlot, int secondSlot)
    {
        // Both slots are checked before either is written, so a bad one can't leave half a swap.
        // The leader is known by id and not by slot, and so moves along with the character.
        if (!ValidateCharacterSlot(firstSlot) || !ValidateCharacterSlot(secondSlot))
            return;
        (CharacterList[firstSlot], CharacterList[secondSlot]) = (
            new UserDeckCharacterData(CharacterList[secondSlot]),
            new UserDeckCharacterData(CharacterList[firstSlot])
        );
    }

    public void InstallChainSetGear(int slot, IUserWeaponData? userWeapon, IUserWeaponSkillData userWeaponSkill, int index) =>
        Edit(slot, character => character.InstallChainSetGear(userWeapon, userWeaponSkill, index));

    public void UninstallChainSetGear(int slot, int index) => Edit(slot, character => character.UninstallChainSetGear(index));

    public void UninstallChainSetGear(int slot, IUserWeaponData userWeapon, IUserWeaponSkillData userWeaponSkill) =>
        Edit(slot, character => character.UninstallChainSetGear(userWeapon, userWeaponSkill));

    public void SwapChainSetGear(int slot, int baseIndex, int targetIndex) =>
        Edit(slot, character => character.SwapChainSetGear(baseIndex, targetIndex));

    public void InstallChargeSetGear(int slot, IUserWeaponData? userWeapon, IUserWeaponSkillData userWeaponSkill, int index) =>
        Edit(slot, character => character.InstallChargeSetGear(userWeapon, userWeaponSkill, index));

    public void UninstallChargeSetGear(int slot, int index) => Edit(slot, character => character.UninstallChargeSetGear(index));

    public void UninstallChargeSetGear(int slot, IUserWeaponData userWeapon, IUserWeaponSkillData userWeaponSkill) =>
        Edit(slot, character => character.UninstallChargeSetGear(userWeapon, userWeaponSkill));

    public void SwapChargeSetGear(int slot, int baseIndex, int targetIndex) =>
        Edit(slot, character => character.SwapChargeSetGear(baseIndex, targetIndex));

    /// <summary>A weapon sits in one slot of a deck only.</summary>
    public void InstallWeapon(int slot, IUserWeaponData installWeapon)
    {
        // Comes before the loop, so that no other slot loses the weapon if there is no target to
        // receive it.
        if (GetTargetSlotCharacterForEdit(slot) is not { } target)
            return;
        // Taking the weapon off also removes its skills from that slot's chain and charge set. If
        // the target slot itself had it, that result is overwritten below by target, which clears
        // those skills on its own while installing.
        for (var i = 0; i < CharacterList.Length; i++)
            if (CharacterList[i]?.IsWeaponInstalled(installWeapon) == true)
                UninstallWeapon(i, installWeapon);
        target.InstallWeapon(installWeapon);
        UpdateTargetSlotCharacter(slot, target);
    }

    public void UninstallWeapon(int slot, IUserWeaponData uninstallWeapon) =>
        Edit(slot, character => character.UninstallWeapon(uninstallWeapon));

    /// <summary>The character takes over the equipment of the slot. Neither it nor another of its group may sit elsewhere in the deck.</summary>
    public void InstallCharacter(int slot, IUserCharacterData installcharacter)
    {
        // Example: a character of group 3 sits in slot 0. Another one of group 3 for slot 2 gives
        // group = 0, which is not 2, so nothing happens; for slot 0 it passes and replaces the
        // first.
        var same = Array.FindIndex(CharacterList, character => character?.IsEquals(installcharacter) == true);
        var group = Array.FindIndex(CharacterList, character => character?.IsGroupEquals(installcharacter) == true);
        if (same >= 0 && same != slot || group >= 0 && group != slot)
            return;
        if (GetTargetSlotCharacterForEdit(slot) is not { } before)
            return;
        // The newcomer leads if no leader is set yet or if he replaces the leader. This has to be
        // decided from the former occupant, whose id is gone from the slot after the next step.
        if (LeaderCharacterId.IsNullOrEmpty() || before.CharacterId == LeaderCharacterId)
            LeaderCharacterId = installcharacter.CharacterId;
        CharacterList[slot] = Seat(installcharacter, before);
    }

    // A skill that was cheap for the one before may not be so for him.
    static UserDeckCharacterData Seat(IUserCharacterData character, UserDeckCharacterData before)
    {
        var seated = new UserDeckCharacterData(character, before);
        // Installing each gear again works out its cut for the new character. The loop reads the
        // list of before and writes to that of seated, so the list being walked doesn't change. A
        // gear without a skill is refused by the install, and the copy made above remains.
        foreach (var (place, gear) in before.ChainSet.Index())
            seated.InstallChainSetGear(gear.UserWeapon, gear.Skill!, place);
        foreach (var (place, gear) in before.ChargeSet.Index())
            seated.InstallChargeSetGear(gear.UserWeapon, gear.Skill!, place);
        return seated;
    }

    /// <summary>The equipment stays in the slot unless it is to be taken off as well.</summary>
    public void UninstallCharacter(int slot, bool enableEquipRemove)
    {
        if (!ValidateCharacterSlot(slot) || GetTargetSlotCharacterForEdit(slot) is not { } removed)
            return;
        // AllWeapons is an array built beforehand, so emptying the slots doesn't disturb the loop.
        // Each weapon takes its skills along.
        if (enableEquipRemove)
            foreach (var weapon in removed.AllWeapons ?? [])
                removed.UninstallWeapon(weapon);
        // A null character with the equipment of removed makes an empty seat that keeps whatever
        // was not taken off.
        CharacterList[slot] = new UserDeckCharacterData(null, removed);
        if (removed.CharacterId != LeaderCharacterId)
            return;
        // Must follow the emptying of the slot, or the character just removed could be found
        // again. The lowest occupied slot provides the new leader.
        if (CharacterList.FirstOrDefault(character => character?.CharacterId.IsNotNullOrEmpty() == true) is { } next)
            LeaderCharacterId = next.CharacterId;
    }

    void Edit(int slot, Action<UserDeckCharacterData> change)
    {
        // A slot without a character object is skipped. If change throws, the deck still holds the
        // character it had, since only the copy was touched.
        if (GetTargetSlotCharacterForEdit(slot) is not { } character)
            return;
        change(character);
        UpdateTargetSlotCharacter(slot, character);
    }
}
