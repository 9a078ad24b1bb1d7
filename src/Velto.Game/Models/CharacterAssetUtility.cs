namespace Velto;

/// <summary>Finds the motions and stand-in assets of a character.</summary>
public static class CharacterAssetUtility
{
    /// <summary>Giants play the motions of humans.</summary>
    public static string ConvertSkeletonGiantToHuman(string skeletonType) =>
        skeletonType == CharacterDefine.SKELETON_GIANT ? CharacterDefine.SKELETON_HUMAN : skeletonType;

    /// <summary>The model shown when a character's own is missing.</summary>
    public static string GetFallbackCharaAssetId(string? skeletonType) =>
        CharacterDefine.IsHumanoidSkeleton(skeletonType) ? $"chara_{skeletonType}_999_l99_m99"
        : skeletonType?.Contains(CharacterDefine.CHARA_BOSS) == true ? "chara_boss999_999_m99"
        : "chara_enem999_999_m99";

    public static SkeletonProperty? LoadLocalSkeletonProperty(string skeletonType) =>
        Packaged.Load<SkeletonProperty>(
            $"Character/Property/{(CharacterDefine.IsHumanoidSkeleton(skeletonType) ? skeletonType : skeletonType.Contains(CharacterDefine.CHARA_BOSS) ? "boss001" : "enem001")}_property"
        );

    public static IAssetRequestOp LoadFallbackWeaponTemplate(string categoryType, SceneObject? unloadTriggerObject) =>
        VeltoAssetManager.Instance.LoadAsset($"{categoryType}/prop_{categoryType}_fallback.dat", null, unloadTriggerObject);

    public static CharacterShadow LoadLocalCharacterShadow(SceneObject parent) => parent.AddChild<CharacterShadow>();

    /// <summary>The motion of a special skill of the highest rarity; its second half lies in the same clip.</summary>
    public static string GetSSRAnimationClipName(string skillId, string? motionAssetId)
    {
        if (string.IsNullOrEmpty(motionAssetId))
            motionAssetId = "mot_" + skillId;
        return motionAssetId.EndsWith("-2", StringComparison.Ordinal) ? motionAssetId[..^2] + "-1" : motionAssetId;
    }

    /// <summary>The key under which a loaded motion is played.</summary>
    public static string ResolveAnimKeyName(string clipName)
    {
        if (clipName.StartsWith(CharacterAnimDefine.CLIP_TYPE_SSRSPATTACK, StringComparison.Ordinal))
            return "special1";
        var parts = clipName.Split('_');
        var skeleton = parts.GetSafeValue(1);
        var isHumanoid = CharacterDefine.IsHumanoidSkeleton(skeleton);
        if (!isHumanoid && !CharacterDefine.IsBeastSkeleton(skeleton))
        {
            Log.Error($"clipNameが正しくありません。 clipName : {clipName}");
            return clipName;
        }
        if (clipName.EndsWith(CharacterAnimDefine.CLIP_TYPE_SPATTACK1, StringComparison.Ordinal))
            return "special1";
        if (clipName.EndsWith(CharacterAnimDefine.CLIP_TYPE_SPATTACK2, StringComparison.Ordinal))
            return "special2";
        if (!isHumanoid && clipName.EndsWith(CharacterAnimDefine.CLIP_TYPE_SPATTACK3, StringComparison.Ordinal))
            return "special3";
        return string.Join('_', parts.Skip(isHumanoid ? 3 : 2));
    }

    /// <summary>The clips that a common motion needs; null for motions that come with the weapon.</summary>
    public static List<string>? ResolveCommonClipName(string animClipKey, string skeletonType)
    {
        var name = animClipKey;
        if (!name.StartsWith("mot_", StringComparison.Ordinal))
        {
            var key = animClipKey.ToUpperInvariant();
            if (Enum.GetNames<WeaponAnimType>().Any(motion => motion.StartsWith(key, StringComparison.Ordinal)))
                return null;
            name = $"mot_{ConvertSkeletonGiantToHuman(skeletonType)}_common_{animClipKey}";
        }
        if (!name.EndsWith(CharacterAnimDefine.CLIP_READY_SUFFIX, StringComparison.Ordinal))
            return [name];
        var stem = name[..^CharacterAnimDefine.CLIP_READY_SUFFIX.Length];
        return [name, stem + CharacterAnimDefine.CLIP_LOOP_SUFFIX, stem + CharacterAnimDefine.CLIP_END_SUFFIX];
    }

    public static List<string> ResolveCommonClipNameList(IEnumerable<CommonAnimType> commonAnimTypeList, string skeletonType) =>
        ResolveCommonClipNameList(commonAnimTypeList.Select(type => type.ToString().ToLowerInvariant()), skeletonType);

    public static List<string> ResolveCommonClipNameList(IEnumerable<string> animClipKeyList, string skeletonType) =>
        [.. animClipKeyList.SelectMany(key => ResolveCommonClipName(key, skeletonType) ?? [])];
}
