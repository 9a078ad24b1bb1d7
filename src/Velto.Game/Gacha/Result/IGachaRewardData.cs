namespace Velto;

/// <summary>One thing that was drawn.</summary>
public interface IGachaRewardData
{
    bool IsNew { get; }
    IWeaponData? WeaponReward { get; }
    ICharacterData? CharacterReward { get; }
    IItemData? ItemReward { get; }
    PointType PointType { get; }
    int Quantity { get; }
}
