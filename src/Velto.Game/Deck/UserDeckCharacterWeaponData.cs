/*
 * Holds a character's four weapon slots, reachable by name, as a list or by position. The three
 * ways must agree on one order, attack, defense, accessory, bio, because reading by position
 * counts into the list.
 */
namespace Velto;

/// <inheritdoc cref="IUserDeckCharacterWeaponData"/>
public class UserDeckCharacterWeaponData : IUserDeckCharacterWeaponData
{
    public IUserWeaponData? Attack { get; set; }
    public IUserWeaponData? Defense { get; set; }
    public IUserWeaponData? Accessory { get; set; }
    public IUserWeaponData? Bio { get; set; }

    public UserDeckCharacterWeaponData() { }

    public UserDeckCharacterWeaponData(IUserDeckCharacterWeaponData? source)
    {
        if (source is null)
            return;
        // Filled slots get new weapon objects and empty ones stay null; the four-argument
        // constructor keeps the given objects.
        Attack = source.Attack is null ? null : new UserWeaponData(source.Attack);
        Defense = source.Defense is null ? null : new UserWeaponData(source.Defense);
        Accessory = source.Accessory is null ? null : new UserWeaponData(source.Accessory);
        Bio = source.Bio is null ? null : new UserWeaponData(source.Bio);
    }

    public UserDeckCharacterWeaponData(IUserWeaponData? attack, IUserWeaponData? defense, IUserWeaponData? accessory, IUserWeaponData? bio)
    {
        Attack = attack;
        Defense = defense;
        Accessory = accessory;
        Bio = bio;
    }

    /// <summary>Attack, defense, accessory, bio; an empty slot is null.</summary>
    public IUserWeaponData?[] Slots => [Attack, Defense, Accessory, Bio];

    /// <summary>The slot of that position; other positions have none.</summary>
    public IUserWeaponData? this[WeaponPosition position]
    {
        // Relies on the four positions being consecutive enum values in the order of Slots.
        // ACCESSORY, two after ATTACK, thus reads Slots[2].
        get => position is >= WeaponPosition.ATTACK and <= WeaponPosition.BIO ? Slots[position - WeaponPosition.ATTACK] : null;
        set
        {
            // Writes to the properties, because Slots is a new array at each read and a change to
            // it would be lost. Other positions are ignored.
            if (position == WeaponPosition.ATTACK)
                Attack = value;
            else if (position == WeaponPosition.DEFENSE)
                Defense = value;
            else if (position == WeaponPosition.ACCESSORY)
                Accessory = value;
            else if (position == WeaponPosition.BIO)
                Bio = value;
        }
    }
}
