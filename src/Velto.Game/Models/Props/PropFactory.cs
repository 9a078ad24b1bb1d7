namespace Velto;

/// <summary>Builds weapons and companions that are shown by themselves, in nobody's hand.</summary>
/// <remarks>Each stands below its invoker until the caller places it, and destroying the invoker cancels the load. A callback gets null when nothing was built.</remarks>
public class PropFactory : Singleton<PropFactory>
{
    public const string FALLBACK_BIO = "bio/prop_bio_fallback.dat",
        FALLBACK_BIO_SKELETONTYPE = "bio_bird";

    public async Routine CreateDisplayWeapon(string assetId, SceneObject invoker, Action<SceneObject?>? onComplete)
    {
        var group = await AssetGroups.Load(invoker, ABInfoResolver.GetPropModelName(assetId), CreatePoseClipAssetBundleName(assetId));
        var weapon = BuildMoving(group, invoker);
        onComplete?.Invoke(weapon);
    }

    public async Routine CreateDisplayBio(string assetId, SceneObject invoker, Action<SceneObject?>? onComplete)
    {
        var group = await AssetGroups.Load(invoker, ABInfoResolver.GetPropModelName(assetId));
        var bio = group.Get<Template>(0)?.Create(invoker);
        group.KeepFor(bio);
        onComplete?.Invoke(bio);
    }

    /// <summary>A companion that moves. Where anything of it is missing, a plain bird comes in its place.</summary>
    public async Routine CreateBioSSR(string assetId, SceneObject invoker, Action<SceneObject?, SkeletonProperty?>? onComplete)
    {
        var (bio, property, isCanceled) = await LoadBio(ABInfoResolver.GetPropModelName(assetId), ResolveBioSkeletonType(assetId), invoker);
        if (bio is null && !isCanceled)
        {
            Log.Error(LogUtils.Fallback($"Fallback Bio {assetId}"));
            (bio, property, _) = await LoadBio(FALLBACK_BIO, FALLBACK_BIO_SKELETONTYPE, invoker);
        }
        onComplete?.Invoke(bio, property);
    }

    static async Routine<(SceneObject? Bio, SkeletonProperty? Property, bool IsCanceled)> LoadBio(
        string? model,
        string? skeletonType,
        SceneObject invoker
    )
    {
        if (skeletonType is null)
            return default;
        var group = await AssetGroups.Load(
            invoker,
            model,
            CreateBioIdleClipAssetBundleName(skeletonType),
            ABInfoResolver.GetPropertyABInfo(skeletonType)?.assetBundleName
        );
        if (group.Get<SkeletonProperty>(2) is null)
            group.UnloadAsset();
        return (BuildMoving(group, invoker), group.Get<SkeletonProperty>(2), group.IsCanceled);
    }

    // The group begins with the model and its motion.
    static SceneObject? BuildMoving(IAssetRequestGroupOp group, SceneObject parent)
    {
        SceneObject? prop = null;
        if (group.Get<Template>(0) is { } template && group.Get<Motion>(1) is { } clip)
            SetupClipSubstituteController(prop = template.Create(parent), clip);
        if (prop?.Get<PropDisplaySize>() is { } size)
            prop.Scale *= size.scale;
        group.KeepFor(prop);
        return prop;
    }

    /// <summary>The prop moves in this one way for as long as it is shown.</summary>
    static void SetupClipSubstituteController(SceneObject propObj, Motion idleClip)
    {
        // The animator first: they are switched on in this order.
        propObj.GetOrAdd<Animator>().Play(0, idleClip);
        propObj.Add<PropMotion>().Clip = idleClip;
    }

    /// <summary>"bio_bird" for "prop_bio_bird_001_ssr".</summary>
    public static string? ResolveBioSkeletonType(string assetId) =>
        assetId.Split('_') is [_, var category, var kind, ..] ? $"{category}_{kind}" : null;

    /// <summary>The kind of thing whose motions it shares.</summary>
    public static string? ConvertPropCategory(string? propCategory) =>
        propCategory switch
        {
            CharacterDefine.WEAPON_AXE or CharacterDefine.WEAPON_LANCE or CharacterDefine.WEAPON_WAND => CharacterDefine.WEAPON_SWORD,
            CharacterDefine.PROP_COAT => CharacterDefine.PROP_MANT,
            _ => propCategory,
        };

    public static string CreateBioIdleClipAssetBundleName(string animId) => $"motion/mot_{ConvertPropCategory(animId)}_idle.dat";

    public static string CreatePoseClipAssetBundleName(string assetId) =>
        $"motion/mot_{ConvertPropCategory(assetId.Split('_').GetSafeValue(1))}_pose1.dat";
}
