namespace Velto;

/// <summary>A player's character in the lobby of a hunt; a helper comes on stage only at the end.</summary>
public class InGameHuntLoadingCharaCreateInfo : CoreCharaCreateInfo
{
    public string userName = "";
    public string userId = "";
    public bool isHelper;
    public int userRank;

    public static InGameHuntLoadingCharaCreateInfo CreateInfo(
        string assetId,
        string skeletonType,
        int rarity,
        int limitBreak,
        string weaponAssetId,
        int weaponCategory,
        List<string> loadAnimationClipNameList,
        string userName,
        string userId
    ) =>
        new()
        {
            assetId = assetId,
            skeletonType = skeletonType,
            rarity = (Rarity)rarity,
            limitBreak = limitBreak,
            weaponAssetId = weaponAssetId,
            weaponCategory = (WeaponCategory)weaponCategory,
            loadAnimationClipNameList = loadAnimationClipNameList,
            userName = userName,
            userId = userId,
        };
}
