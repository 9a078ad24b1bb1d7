namespace Velto;

/// <summary>An order for one fighter's model; its text says what is needed to build it.</summary>
[Spare]
public class InGameCharaFactoryData(InGameCharaCreateInfo info, bool isMyUser)
{
    public InGameCharaCreateInfo info = info;
    public bool isMyUser = isMyUser;

    public override string ToString() =>
        string.Join(
            '\n',
            $"AssetId : {info.assetId}",
            $"WeaponId : {info.attackWeapon?.AssetId}",
            $"SkeletonType : {info.skeletonType}",
            $"Rarity : {info.rarity}",
            $"LimitBreak : {info.limitBreak}",
            $"WeaponCategory : {info.attackWeapon?.Category ?? WeaponCategory.NONE}"
        );
}
