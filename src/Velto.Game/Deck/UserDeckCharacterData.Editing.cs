/*
 * Edits one character's equipment and keeps three things in step: the weapon slots, the skills
 * taken from those weapons, and the cut stored in each gear. The install, uninstall and swap
 * methods for gears first pass their index to a Validate method, which refuses a bad one and pads
 * the list, so the write that follows stays inside it. When a weapon leaves, its skills go too: a
 * chain place falls back to a default skill, a charge place becomes empty. A null UserWeapon is
 * what marks a chain place as left to the default.
 */
namespace Velto;

public partial class UserDeckCharacterData : IUserDeckCharacterEditData
{
    static UserSkillDataManager Skills => ServiceContainer.WorkManager.UserSkillDataManager;
    static int MaxChains => VeltoCommonSetting.deck.DECK_CHAIN_SET_MAX_COUNT;
    static int MaxCharges => VeltoCommonSetting.deck.DECK_CHARGE_SET_MAX_COUNT;

    /// <summary>Also makes the chain as long as a chain must be.</summary>
    public bool ValidateChainSetIndex(int index)
    {
        if (index < 0 || index >= MaxChains)
        {
            Log.Error("Invalid ChainSet Index");
            return false;
        }
        ChainSet ??= [];
        // Padding gears have neither weapon nor skill, so UpdateDefaultChainSetGear later sees
        // them as open places.
        while (ChainSet.Count < MaxChains)
            ChainSet.Add(new UserDeckChainSetGearData());
        return true;
    }

    /// <summary>Also makes the charge set as long as it must be.</summary>
    public bool ValidateChargeSetIndex(int index)
    {
        if (index < 0 || index >= MaxCharges)
        {
            Log.Error($"Invalid ChargeSet Index {index}");
            return false;
        }
        ChargeSet ??= [];
        while (ChargeSet.Count < MaxCharges)
            ChargeSet.Add(new UserDeckChargeSetGearData());
        return true;
    }

    public void InstallChainSetGear(IUserWeaponData? userWeapon, IUserWeaponSkillData userWeaponSkill, int index) =>
        InstallChainSetGear(new UserDeckChainSetGearData(userWeapon, userWeaponSkill), index);

    public void InstallChainSetGear(UserDeckChainSetGearData? chainSetGear, int index)
    {
        // Validation runs first and pads the chain even when the gear is then refused. A gear
        // without a skill is dropped silently, one of the wrong skill type is logged.
        if (!ValidateChainSetIndex(index) || chainSetGear?.Skill is not { } skill)
            return;
        if (skill.SkillType != SkillType.CHAIN)
        {
            Log.Error("Skill is not ChainSet skill");
            return;
        }
        // The cut depends on who carries the gear, so it is worked out anew at each install and
        // overwrites what the gear held. It is written into the caller's object, which then
        // becomes the chain's own.
        chainSetGear.SpecialtySkillCutValue = IsSpecialty(skill) ? Skills.CalculateSpecialtyCharacterKPCutValue(skill.Kp) : 0;
        ChainSet[index] = chainSetGear;
    }

    /// <summary>A chain has no gaps: the default skill of the attack weapon takes the place.</summary>
    public void UninstallChainSetGear(int index)
    {
        if (ValidateChainSetIndex(index))
            InstallChainSetGear(null, DefaultChainSkill(), index);
    }

    public void UninstallChainSetGear(IUserWeaponData userWeapon, IUserWeaponSkillData userWeaponSkill)
    {
        // Without a match FindIndex gives -1, which validation logs and refuses, so the chain
        // stays as it was. Default gears have no weapon and can't be found this way.
        if (ChainSet is { Count: > 0 })
            UninstallChainSetGear(ChainSet.FindIndex(gear => gear.IsEquals(userWeapon, userWeaponSkill)));
    }

    public void SwapChainSetGear(int baseIndex, int targetIndex)
    {
        // Whole gears change places, and their cuts stay right because the character is the same.
        if (ValidateChainSetIndex(baseIndex) && ValidateChainSetIndex(targetIndex))
            (ChainSet[baseIndex], ChainSet[targetIndex]) = (ChainSet[targetIndex], ChainSet[baseIndex]);
    }

    public void InstallChargeSetGear(IUserWeaponData? userWeapon, IUserWeaponSkillData userWeaponSkill, int index) =>
        InstallChargeSetGear(new UserDeckChargeSetGearData(userWeapon!, userWeaponSkill), index);

    public void InstallChargeSetGear(UserDeckChargeSetGearData? chargeSetGear, int index)
    {
        if (!ValidateChargeSetIndex(index) || chargeSetGear?.Skill is not { } skill)
            return;
        if (skill.SkillType != SkillType.CHARGE)
        {
            Log.Error("Skill is not ChargeSet skill");
            return;
        }
        // Same rule as for the chain, but a charge skill saves cooldown time instead of Kp.
        chargeSetGear.SpecialtySkillCutValue = IsSpecialty(skill)
            ? Skills.CalculateSpecialtyCharacterCoolDownCutValue(skill.CooldownTime)
            : 0;
        ChargeSet[index] = chargeSetGear;
    }

    public void UninstallChargeSetGear(int index)
    {
        // Unlike the chain, a charge set may have gaps, so an empty gear is enough here.
        if (ValidateChargeSetIndex(index))
            ChargeSet[index] = new UserDeckChargeSetGearData();
    }

    public void UninstallChargeSetGear(IUserWeaponData userWeapon, IUserWeaponSkillData userWeaponSkill)
    {
        if (ChargeSet is { Count: > 0 })
            UninstallChargeSetGear(ChargeSet.FindIndex(gear => gear.IsEquals(userWeapon, userWeaponSkill)));
    }

    public void SwapChargeSetGear(int baseIndex, int targetIndex)
    {
        if (ValidateChargeSetIndex(baseIndex) && ValidateChargeSetIndex(targetIndex))
            (ChargeSet[baseIndex], ChargeSet[targetIndex]) = (ChargeSet[targetIndex], ChargeSet[baseIndex]);
    }

    /// <summary>Places of the chain that the player left open follow the attack weapon.</summary>
    public void UpdateDefaultChainSetGear()
    {
        // Places with a weapon are the player's choice and are left alone. The rest are
        // overwritten even if they already hold a default, since that one may stem from an earlier
        // attack weapon.
        for (var i = 0; i < MaxChains; i++)
            if (ChainSet.GetSafeValue(i)?.UserWeapon is null)
                InstallChainSetGear(null, DefaultChainSkill(), i);
    }

    /// <summary>Takes out the skills that the weapon brought.</summary>
    public void RemoveWeaponActiveSkill(IUserWeaponData? removeWeapon)
    {
        if (removeWeapon is null)
            return;
        if (ChainSet is { Count: > 0 })
        {
            // Uninstalling replaces the gear at i and doesn't shorten the list, so looping forward
            // skips nothing. Weapons without an id match nothing.
            for (var i = 0; i < ChainSet.Count; i++)
                if (ChainSet[i].UserWeapon?.UserWeaponId is { Length: > 0 } id && id == removeWeapon.UserWeaponId)
                    UninstallChainSetGear(i);
            // Runs even if no gear matched, because the weapon that left may have been the attack
            // weapon behind the defaults.
            UpdateDefaultChainSetGear();
        }
        for (var i = 0; i < ChargeSet.Count; i++)
            if (ChargeSet[i].UserWeapon?.UserWeaponId is { Length: > 0 } id && id == removeWeapon.UserWeaponId)
                UninstallChargeSetGear(i);
    }

    public void InstallWeapon(IUserWeaponData installWeapon)
    {
        Weapon ??= new UserDeckCharacterWeaponData();
        if (
            installWeapon.Position
            is not (WeaponPosition.ATTACK or WeaponPosition.DEFENSE or WeaponPosition.ACCESSORY or WeaponPosition.BIO)
        )
            return;
        // The old weapon's skills must go while the slot still names it; after the next line it
        // could no longer be looked up. Installing the same weapon again therefore clears its
        // skills as well.
        RemoveWeaponActiveSkill(Weapon[installWeapon.Position]);
        Weapon[installWeapon.Position] = installWeapon;
        // The defaults set during the removal above still came from the old attack weapon, so they
        // are renewed now that the new one is in place.
        if (installWeapon.Position == WeaponPosition.ATTACK)
            UpdateDefaultChainSetGear();
    }

    public void UninstallWeapon(IUserWeaponData uninstallWeapon)
    {
        // The slot is found by position, but it is emptied only if the ids agree; another weapon
        // of the same position stays.
        if (Weapon?[uninstallWeapon.Position] is not { } installed || installed.UserWeaponId != uninstallWeapon.UserWeaponId)
            return;
        // The slot is cleared before the skills are removed, so that the new chain defaults are no
        // longer drawn from the weapon that leaves.
        Weapon[uninstallWeapon.Position] = null!;
        RemoveWeaponActiveSkill(installed);
    }

    /// <summary>
    /// A slot without a character has no specialty, so gears installed there get a cut of 0.
    /// </summary>
    bool IsSpecialty(IUserWeaponSkillData skill) => CharacterId.IsNotNullOrEmpty() && SpecialtySkill == skill.Category;

    /// <summary>
    /// Asked for at each use and not stored, as the answer depends on the current AttackWeapon,
    /// which may be null.
    /// </summary>
    IUserWeaponSkillData DefaultChainSkill() => Skills.GetChainSetSkillFromWeapon(null, null, AttackWeapon, SkillFromType.ACTIVE_SKILL);
}
