namespace Velto;

/// <inheritdoc cref="IGachaRewardData"/>
public class GachaRewardData : IGachaRewardData
{
    public bool IsNew { get; set; }
    public IWeaponData? WeaponReward { get; set; }
    public ICharacterData? CharacterReward { get; set; }
    public IItemData? ItemReward { get; set; }
    public PointType PointType { get; set; }
    public int Quantity { get; set; }

    public override string ToString() =>
        $"[GachaReward: IsNew={IsNew}, WeaponReward={WeaponReward}, CharacterReward={CharacterReward}, ItemReward={ItemReward}]";
}
