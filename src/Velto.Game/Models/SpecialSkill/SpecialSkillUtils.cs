using static Velto.EffectDefine;

namespace Velto;

/// <summary>Reads what the name of a special skill's setting says, and which motion a skill takes.</summary>
/// <remarks>"spsg_human_sword_sp_attack_r" is anybody's with that body and weapon, "spsg_boss001_sp_attack_1" a beast's, "spsg_character-aria" one person's own.</remarks>
public static class SpecialSkillUtils
{
    /// <summary>The places of a name's parts.</summary>
    public enum SettingHumanoidKeyValue
    {
        NONE,
        RACE,
        WEAPON,
        IS_SPECIAL_SKILL,
        SP_TYPE,
        RARITY,
    }

    public enum SettingBeastKeyValue
    {
        NONE,
        RACE,
        IS_SPECIAL_SKILL,
        SP_TYPE,
        LEVEL,
    }

    public static bool IsBeastSpsg(string[]? arr) => HasParts(arr, 5);

    public static bool IsSSR(string[]? arr) => HasParts(arr, 2);

    public static bool IsHumanoidSpsg(string[]? arr) => !IsBeastSpsg(arr);

    public static bool IsHumanoidSpsg(string settingName) => IsHumanoidSpsg(settingName.Split('_'));

    static bool HasParts(string[]? arr, int count)
    {
        if (arr is not [_, ..])
            Log.Error("Invalid argument : splited spsg name is null or empty.");
        return arr?.Length == count;
    }

    public static string? ResolveWeapon(string settingName) => ResolveWeapon(settingName.Split('_'));

    public static string? ResolveWeapon(string[] splited) =>
        IsBeastSpsg(splited) ? null : splited.GetSafeValue((int)SettingHumanoidKeyValue.WEAPON);

    public static EffectLv ResolveEffectLv(string settingName) => ResolveEffectLv(settingName.Split('_'));

    public static EffectLv ResolveEffectLv(string[]? arr)
    {
        if (arr is not [_, ..])
            Log.Error("Invalid argument : array is null");
        return arr?.GetSafeValue((int)SettingBeastKeyValue.LEVEL) switch
        {
            "2" => EffectLv.LV_2,
            "3" => EffectLv.LV_3,
            _ => EffectLv.LV_1,
        };
    }

    public static string ResolveSSRWeapon(SpecialAttackWeaponCategory category)
    {
        if (category != SpecialAttackWeaponCategory.NONE)
            return category.ToString().ToLowerInvariant();
        Log.Error("Invalid parameter : weapon category is NONE");
        return CharacterDefine.WEAPON_SWORD;
    }

    /// <summary>The first motion strikes, the second one helps.</summary>
    public static WeaponAnimType ResolveSpecialType(ISkillEffectData[]? skillEffectData, bool isSSR) =>
        !isSSR && CharaEffectUtil.ResolveMotionType(skillEffectData) == CharaEffectUtil.SKILL
            ? WeaponAnimType.SPECIAL2
            : WeaponAnimType.SPECIAL1;

    /// <summary>The key under which a skill's own motion is played.</summary>
    public static string ResolveSpecialType(string? motionAssetId)
    {
        if (!string.IsNullOrEmpty(motionAssetId))
            return CharacterAssetUtility.ResolveAnimKeyName(motionAssetId);
        Log.Error("[SpecialSkillUtils] motion asset id is null or empty");
        return "special1";
    }

    public static string? ResolveHitEffect(MotionHitEffectData hit, Attribute attr) =>
        EffectColorUtils.GetAttrEffectTemplateName(hit.assetId, hit.isApplyAttributeColor ? attr : Attribute.NONE, hit.efLv);
}
