/*
 * Holds one reward as settable values and derives the colour of its box from them. RewardType
 * tells which of the objects matter; the others may stay null, while the two strings start out
 * empty. The box is worked out at each read from the kind and from the type and rarity of the item
 * or weapon, so it follows later changes and is NONE when that object is missing.
 */
namespace Velto;

/// <inheritdoc cref="IReward"/>
public class Reward : IReward
{
    public RewardType RewardType { get; set; }
    public PointType PointType { get; set; }
    public int Min { get; set; }
    public int Max { get; set; }
    public int Quantity { get; set; }
    public int Level { get; set; }
    public string Description { get; set; } = "";
    public IWeaponData? Weapon { get; set; }
    public ICharacterData? Character { get; set; }
    public ICharacterData? BeforeCharacter { get; set; }
    public IItemData? Item { get; set; }
    public IEmblemData? Emblem { get; set; }
    public string Name { get; set; } = "";

    public Reward() { }

    /// <summary>
    /// Copies value by value, so both rewards share the same weapon, character, item and emblem
    /// objects. The box has no setter and is worked out anew from the copied values. A null source
    /// leaves the defaults.
    /// </summary>
    public Reward(IReward? source)
    {
        if (source is null)
            return;
        RewardType = source.RewardType;
        PointType = source.PointType;
        Min = source.Min;
        Max = source.Max;
        Quantity = source.Quantity;
        Level = source.Level;
        Description = source.Description;
        Weapon = source.Weapon;
        Character = source.Character;
        BeforeCharacter = source.BeforeCharacter;
        Item = source.Item;
        Emblem = source.Emblem;
        Name = source.Name;
    }

    /// <summary>Colour of the box in which it drops; material for growth and weapons reach into better boxes than rare items do.</summary>
    public RewardBoxType RewardBoxType =>
        RewardType switch
        {
            RewardType.ITEM when Item is not null => Item.Type switch
            {
                ItemType.ENHANCE => CommonBox(Item.Rarity),
                ItemType.EVOLVE or ItemType.LIMITBREAK or ItemType.EXCHANGE or ItemType.SKILLUP => Item.Rarity switch
                {
                    Rarity.SSR => RewardBoxType.GOLD,
                    Rarity.SR => RewardBoxType.SILVER,
                    Rarity.R => RewardBoxType.BRONZE,
                    _ => RewardBoxType.NONE,
                },
                ItemType.STAMINA => RewardBoxType.SILVER,
                ItemType.KEY => RewardBoxType.GOLD,
                _ => RewardBoxType.NONE,
            },
            RewardType.WEAPON when Weapon is not null => CommonBox(Weapon.Rarity),
            _ => RewardBoxType.NONE,
        };

    /// <summary>
    /// Stands one step above the scale that evolving items use: an SR weapon gets GOLD where an SR
    /// item of type EVOLVE gets SILVER, and N still gets BRONZE where the other scale gives NONE.
    /// SSR is GOLD on both.
    /// </summary>
    static RewardBoxType CommonBox(Rarity rarity) =>
        rarity switch
        {
            Rarity.SSR or Rarity.SR => RewardBoxType.GOLD,
            Rarity.R => RewardBoxType.SILVER,
            Rarity.N => RewardBoxType.BRONZE,
            _ => RewardBoxType.NONE,
        };

    public override string ToString() =>
        $"[Reward: RewardType={RewardType}, PointType={PointType}, Min={Min}, Max={Max}, Quantity={Quantity}, "
        + $"Level={Level}, Description={Description}, Weapon={Weapon}, Character={Character}, "
        + $"BeforeCharacter={BeforeCharacter}, Item={Item}, Emblem={Emblem}, RewardBoxType={RewardBoxType}, "
        + $"Name={Name}]";
}
