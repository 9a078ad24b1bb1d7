using static Velto.VeltoConfig;

namespace Velto;

/// <summary>Says how weapons are shown.</summary>
public static class WeaponUtil
{
    /// <summary>Its first, up to three that its tree teaches, and an idea.</summary>
    public const int MOST_ACTIVE_SKILLS = 5;

    /// <summary>Only what strikes has a model, and companions of the highest rarity.</summary>
    public static bool Is2DProp(IWeaponData weaponData) =>
        weaponData.Position != WeaponPosition.ATTACK && weaponData is not { Category: WeaponCategory.BIO, Rarity: Rarity.SSR };

    /// <summary>What a character holds where it is shown without weapons of its own.</summary>
    public static string? GetSpecialSkillWeaponAssetId(WeaponCategory category, Rarity rarity)
    {
        var isSSR = rarity == Rarity.SSR;
        return category switch
        {
            WeaponCategory.WAND => isSSR ? SPECIAL_SKILL_WEAPON_WAND_SSR_ASSET_ID : SPECIAL_SKILL_WEAPON_WAND_SR_ASSET_ID,
            WeaponCategory.SLING => isSSR ? SPECIAL_SKILL_WEAPON_SLING_SSR_ASSET_ID : SPECIAL_SKILL_WEAPON_SLING_SR_ASSET_ID,
            WeaponCategory.BOW => isSSR ? SPECIAL_SKILL_WEAPON_BOW_SSR_ASSET_ID : SPECIAL_SKILL_WEAPON_BOW_SR_ASSET_ID,
            WeaponCategory.GLOVE => isSSR ? SPECIAL_SKILL_WEAPON_GLOVE_SSR_ASSET_ID : SPECIAL_SKILL_WEAPON_GLOVE_SR_ASSET_ID,
            WeaponCategory.AXE => isSSR ? SPECIAL_SKILL_WEAPON_AXE_SSR_ASSET_ID : SPECIAL_SKILL_WEAPON_AXE_SR_ASSET_ID,
            WeaponCategory.LANCE => isSSR ? SPECIAL_SKILL_WEAPON_LANCE_SSR_ASSET_ID : SPECIAL_SKILL_WEAPON_LANCE_SR_ASSET_ID,
            WeaponCategory.SWORD => isSSR ? SPECIAL_SKILL_WEAPON_SWORD_SSR_ASSET_ID : SPECIAL_SKILL_WEAPON_SWORD_SR_ASSET_ID,
            _ => null,
        };
    }
}
