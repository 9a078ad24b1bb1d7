using Velto.Server;
using static Velto.ABInfoResolver;

namespace Velto.Workshop;

/// <summary>Weapons, armour, companions and items.</summary>
sealed class WantedThings : IWants
{
    public IEnumerable<Want> Of(GameData data) =>
        [
            .. Want.ByRows<WeaponMasterResponseData>(
                data,
                static row => [GetPropItemThumbInfo(row.asset_id), GetPropDetailInfo(row.asset_id), GetPropModelName(row.asset_id)]
            ),
            .. Want.ByRows<WeaponMasterResponseData>(
                data,
                static row =>
                    WeaponFactory.IsSSRBiometrics(row.asset_id) ? Companion(PropFactory.ResolveBioSkeletonType(row.asset_id)!) : []
            ),
            .. Want.ByRows<WeaponMasterResponseData>(data, static row => row.skill_tree is [_, ..] ? [row.skill_tree_model_id] : []),
            .. Want.Always([SkillTreeViewManager.BG_TEXTURE, SkillTreeViewManager.CRYSTAL_TEXTURE]),
            .. Want.ByRows<ItemMasterResponseData>(
                data,
                static row => [GetPropItemThumbInfo(row.asset_id), GetPropDetailInfo(row.asset_id)]
            ),
            .. Want.ByRows<ShopItemMasterResponseData>(data, static row => [GetPropItemThumbInfo(row.asset_id)]),
            .. Want.ByRows<ExchangeMasterResponseData>(
                data,
                static row => row.rewards is { Length: > 1 } ? [GetPropItemThumbInfo(row.asset_id)] : []
            ),
            .. Want.ByRows<HappyBoxMasterResponseData>(data, static row => [GetPropItemThumbInfo(row.asset_id)]),
            .. Want.ByRows<WarpMaterialRow>(data, static row => [GetGuildWarpMaterialInfo(row.warp_material_id)]),
            .. Want.Always([
                GetPropItemThumbInfo(VeltoConfig.WEAPON_BOX_EXPAND_ASSET_ID),
                GetPropItemThumbInfo(VeltoConfig.STONE_GACHA_ANIM_ASSET_ID),
            ]),
            .. Want.Always([
                .. WantedBeings.Weapons.Select(static kind => PropFactory.CreatePoseClipAssetBundleName($"prop_{kind}")),
                .. Companion(PropFactory.FALLBACK_BIO_SKELETONTYPE),
            ]),
            .. Want.Always(
                WantedBeings
                    .Weapons.Where(static kind => kind != "glove")
                    .Append("bio")
                    .Select(static kind => GetPropModelName($"prop_{kind}_fallback"))
            ),
        ];

    static object?[] Companion(string skeleton) => [GetPropertyABInfo(skeleton), PropFactory.CreateBioIdleClipAssetBundleName(skeleton)];
}
