/*
 * Gives read-only access to every kind of reward through one shape, so a reader must look at
 * RewardType first and expect null in the objects of other kinds.
 */
namespace Velto;

/// <summary>Something that the player can receive.</summary>
public interface IReward
{
    RewardType RewardType { get; }
    PointType PointType { get; }
    int Min { get; }
    int Max { get; }
    int Quantity { get; }
    int Level { get; }
    string Description { get; }
    IWeaponData? Weapon { get; }
    ICharacterData? Character { get; }
    ICharacterData? BeforeCharacter { get; }
    IItemData? Item { get; }
    IEmblemData? Emblem { get; }
    string Name { get; }
    RewardBoxType RewardBoxType { get; }
}
