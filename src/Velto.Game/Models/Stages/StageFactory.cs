namespace Velto;

/// <summary>Builds the stages of battles, stories and the guild's lobby. The garden stands in for one that can't be loaded.</summary>
public class StageFactory : Singleton<StageFactory>
{
    public const string FALLBACK_STAGE = "stage_battle_001_m00.dat",
        FALLBACK_STAGE_PROP = "property/stage_battle_001_m00_property.dat";

    /// <param name="invoker">The stage stands below it; destroying it cancels the load.</param>
    /// <param name="onComplete">Gets null when it was cancelled, or when not even the stand-in can be had.</param>
    public async Routine Create(string assetId, SceneObject invoker, Action<SceneObject?>? onComplete)
    {
        var group = await AssetGroups.Load(
            invoker,
            ABInfoResolver.GetStageInfo(assetId)?.assetBundleName,
            ABInfoResolver.GetPropertyABInfo(assetId)?.assetBundleName
        );
        var stage = Build(group, invoker);
        if (stage is null && !group.IsCanceled)
        {
            Log.Error(LogUtils.AB($"Fallback Stage : AssetID = {assetId}"));
            stage = Build(await AssetGroups.Load(invoker, FALLBACK_STAGE, FALLBACK_STAGE_PROP), invoker);
        }
        onComplete?.Invoke(stage);
    }

    static SceneObject? Build(IAssetRequestGroupOp group, SceneObject parent)
    {
        SceneObject? stage = null;
        if (parent != null && group.Get<Template>(0) is { } template && group.Get<StageProperty>(1) is { } property)
            (stage = template.Create(parent)).GetOrAdd<StageObject>().Setup(property);
        group.KeepFor(stage);
        return stage;
    }
}
