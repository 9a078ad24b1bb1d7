/*
 * Holds a character together with its weapons, chain and charge set, and works out the values that
 * result from them. The copy constructors build new weapon and gear objects, which lets the
 * editing methods change a copy while the source keeps its own lists. Equipment can be taken from
 * a different character than the base data, and this is how a slot keeps its equipment when its
 * character changes. The views of skills, weapons and power are computed on each read, so they
 * follow every edit at once.
 */
namespace Velto;

/// <inheritdoc cref="IUserDeckCharacterData"/>
public partial class UserDeckCharacterData : UserCharacterData, IUserDeckCharacterData
{
    public UserDeckCharacterWeaponData? Weapon { get; set; }
    public List<IUserDeckChainSetGearData> ChainSet { get; set; } = [];
    public List<IUserDeckChargeSetGearData> ChargeSet { get; set; } = [];
    public DeckCharacterPositon Position { get; set; }

    public UserDeckCharacterData() { }

    public UserDeckCharacterData(IUserCharacterData? source)
        : base(source) { }

    /// <summary>
    /// Uses the same source twice, once for the character and once for the equipment.
    /// </summary>
    public UserDeckCharacterData(IUserDeckCharacterData source)
        : this(source, source) { }

    /// <summary>One character with the equipment of another.</summary>
    public UserDeckCharacterData(IUserCharacterData? character, IUserDeckCharacterData? deckCharacter)
        : base(character)
    {
        // Without a source of equipment, Weapon stays null and both sets stay empty lists.
        if (deckCharacter is null)
            return;
        if (deckCharacter.Weapon is not null)
            Weapon = new UserDeckCharacterWeaponData(deckCharacter.Weapon);
        // Each gear brings its cut along, worked out for its former owner. If the character
        // differs, the gears must be installed again, as UserDeckData.Seat does.
        if (deckCharacter.ChainSet is { Count: > 0 } chains)
            ChainSet = [.. chains.Select(gear => new UserDeckChainSetGearData(gear))];
        if (deckCharacter.ChargeSet is { Count: > 0 } charges)
            ChargeSet = [.. charges.Select(gear => new UserDeckChargeSetGearData(gear))];
    }

    public IUserWeaponData? AttackWeapon => Weapon?.Attack;
    public IUserWeaponData? DefenseWeapon => Weapon?.Defense;
    public IUserWeaponData? AccessoryWeapon => Weapon?.Accessory;
    public IUserWeaponData? BioWeapon => Weapon?.Bio;

    /// <summary>Attack, defense, accessory, bio, as far as there are any.</summary>
    public IUserWeaponData[]? AllWeapons => Weapon is null ? null : [.. Weapon.Slots.OfType<IUserWeaponData>()];

    /// <summary>Always all four slots, an empty one as a weapon without id.</summary>
    public List<IUserWeaponData> AllWeaponsIncludesEmpty =>
        Weapon is null ? [] : [.. Weapon.Slots.Select(weapon => weapon ?? new UserWeaponData { WeaponId = "" })];

    /// <summary>
    /// The result is null, not an empty array, when there are no gears. Otherwise entry i belongs
    /// to place i, and it is null if that gear has no skill.
    /// </summary>
    public IUserWeaponSkillData?[]? ChainSetSkill => ChainSet is { Count: > 0 } set ? [.. set.Select(gear => gear.Skill)] : null;
    public IUserWeaponData?[]? ChainSetWeapon => ChainSet is { Count: > 0 } set ? [.. set.Select(gear => gear.UserWeapon)] : null;
    public IUserWeaponSkillData?[]? ChargeSetSkill => ChargeSet is { Count: > 0 } set ? [.. set.Select(gear => gear.Skill)] : null;
    public IUserWeaponData?[]? ChargeSetWeapon => ChargeSet is { Count: > 0 } set ? [.. set.Select(gear => gear.UserWeapon)] : null;

    /// <summary>The character's values with all weapons; those of its specialties count for more.</summary>
    public ParameterData EquippedParam
    {
        get
        {
            // Adding up happens in a new object, so reading this property again doesn't count the
            // weapons twice.
            var sum = new ParameterData(Param);
            foreach (var weapon in Weapon?.Slots ?? [])
            {
                if (weapon?.Param is null)
                    continue;
                // A weapon that matches both specialties is still raised only once.
                sum.AddData(
                    weapon.Category == AttackSpecialtyWeapon || weapon.Category == DefenseSpecialtyWeapon
                        ? Raised(weapon.Param)
                        : weapon.Param
                );
            }
            return sum;
        }
    }

    public int DeckCharacterTotalPower
    {
        get
        {
            // Read once into a local, since each read of EquippedParam goes through all the
            // weapons again.
            var param = EquippedParam;
            return param.Hp + param.PhysicalAttack + param.PhysicalDefense + param.MagicAttack + param.MagicDefense;
        }
    }

    public bool IsWeaponInstalled(IUserWeaponData weapon) => IsWeaponInstalled(weapon.UserWeaponId);

    /// <summary>
    /// Compares the id of the owned weapon, so two copies of the same weapon model count as
    /// different. Without any Weapon the answer is false.
    /// </summary>
    public bool IsWeaponInstalled(string userWeaponId) =>
        Weapon?.Slots.Any(weapon => weapon is not null && weapon.UserWeaponId == userWeaponId) ?? false;

    public bool IsEquals(ICharacterData? targetCharacter) => targetCharacter is not null && targetCharacter.CharacterId == CharacterId;

    /// <summary>
    /// Wider than IsEquals: different characters of one group match here too.
    /// </summary>
    public bool IsGroupEquals(ICharacterData? targetCharacter) =>
        targetCharacter is not null && targetCharacter.CharacterGroupId == CharacterGroupId;

    public bool IsWeaponPassiveSkillEnabled(IUserWeaponData? weapon) =>
        weapon is not null && GameState.Utility.IsExecuteWeaponPassiveSkill(weapon.PassiveSkill, PassiveSkill, weapon.Attribute, Attribute);

    static ParameterData Raised(IParameterData param)
    {
        // The cast to double keeps the fraction that an integer division would lose. If the rate
        // were 1500 and the divisor 10000, the factor would be 1.15, and an Hp of 101 would give
        // 116.15, rounded up to 117.
        var factor = VeltoCommonSetting.parameter.SPECIALTY_WEAPON_RATE / (double)VeltoCommonSetting.common.DOUBLE_TO_INT_RATE + 1.0;
        // Starts from a new object so that the weapon's own values stay unraised; only the five
        // values listed are replaced.
        return new ParameterData(param)
        {
            Hp = (int)Math.Ceiling(factor * param.Hp),
            PhysicalAttack = (int)Math.Ceiling(factor * param.PhysicalAttack),
            PhysicalDefense = (int)Math.Ceiling(factor * param.PhysicalDefense),
            MagicAttack = (int)Math.Ceiling(factor * param.MagicAttack),
            MagicDefense = (int)Math.Ceiling(factor * param.MagicDefense),
        };
    }
}
