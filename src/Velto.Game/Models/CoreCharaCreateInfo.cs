namespace Velto;

/// <summary>Which figure to build, what it holds and which motions it needs.</summary>
public class CoreCharaCreateInfo
{
    public string assetId = "";
    public string skeletonType = "";
    public Rarity rarity;
    public string weaponAssetId = "";
    public WeaponCategory weaponCategory;
    public int limitBreak;
    public List<string> loadAnimationClipNameList = [];
    public IdleType defaultIdleType;

    /// <summary>A character of the menus.</summary>
    /// <param name="limitBreak">Decides its looks.</param>
    /// <param name="weaponCategory">How it stands; as with its favourite weapon when nothing is said.</param>
    public static CoreCharaCreateInfo CreateHumanoidInfo(
        ICharacterData character,
        int limitBreak,
        CommonAnimType[]? animations = null,
        string? weaponAssetId = null,
        WeaponCategory? weaponCategory = null
    ) =>
        CreateHumanoidInfo(
            character.AssetId,
            character.SkeletonType,
            character.Rarity,
            limitBreak,
            weaponAssetId ?? "",
            weaponCategory ?? character.AttackSpecialtyWeapon,
            animations ?? [],
            IdleType.IDLE
        );

    public static CoreCharaCreateInfo CreateHumanoidInfo(
        string assetId,
        string skeletonType,
        Rarity rarity,
        int limitBreak,
        string weaponAssetId,
        WeaponCategory weaponCategory,
        CommonAnimType[] commonAnimTypeList,
        IdleType defaultIdleType
    ) =>
        CreateHumanoidInfo(
            assetId,
            skeletonType,
            rarity,
            limitBreak,
            weaponAssetId,
            weaponCategory,
            commonAnimTypeList is { Length: > 0 } ? CharacterAssetUtility.ResolveCommonClipNameList(commonAnimTypeList, skeletonType) : [],
            defaultIdleType
        );

    public static CoreCharaCreateInfo CreateHumanoidInfo(
        string assetId,
        string skeletonType,
        Rarity rarity,
        int limitBreak,
        string weaponAssetId,
        WeaponCategory weaponCategory,
        List<string> loadAnimationClipNameList,
        IdleType defaultIdleType
    ) =>
        new()
        {
            assetId = assetId,
            skeletonType = skeletonType,
            rarity = rarity,
            limitBreak = limitBreak,
            weaponAssetId = weaponAssetId,
            weaponCategory = weaponCategory,
            loadAnimationClipNameList = loadAnimationClipNameList,
            defaultIdleType = defaultIdleType,
        };

    public static CoreCharaCreateInfo CreateBeastCreateInfo(string assetId, string skeletonType) =>
        new()
        {
            assetId = assetId,
            skeletonType = skeletonType,
            defaultIdleType = IdleType.IDLE,
        };
}
