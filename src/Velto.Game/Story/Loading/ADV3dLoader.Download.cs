using Vessa;

namespace Velto;

// The download of all that a script can ask for, under one bar.
public partial class ADV3dLoader
{
    const float EffectsBegin = 0.03f,
        EffectsEnd = 0.05f,
        DownloadBegin = 0.1f,
        DownloadEnd = 0.8f,
        PhaseEnd = 0.81f;

    static NpcDataManager Npcs => ServiceContainer.WorkManager.NpcDataManager;

    readonly Dictionary<string, Progressdata> _preDownloadProgress = [];

    /// <returns><inheritdoc cref="PreDownLoad"/></returns>
    public async Routine<bool> PreDownloadAssetBundle(Action<float>? onShowLoading, Action<float>? onCompletePreDownloaded)
    {
        ADV3dUtil.OnLoadProgress(EffectsBegin, "effects", onShowLoading);
        if (!await PreDownLoad(ListEffects(), null))
            return false;
        await PreLoadEffect();
        ADV3dUtil.OnLoadProgress(EffectsEnd, "list", onShowLoading);
        var bundles = ListBundles();
        ADV3dUtil.OnLoadProgress(DownloadBegin, "download", onShowLoading);
        _preDownloadProgress.Clear();
        var unit = 1f / bundles.Count;
        if (!await PreDownLoad(bundles, Report))
            return false;
        onCompletePreDownloaded?.Invoke(PhaseEnd);
        return true;

        void Report(string bundle, ulong received, ulong total)
        {
            _preDownloadProgress[bundle] = new()
            {
                unit = unit,
                current = received,
                total = total,
            };
            var share = MathF.Min(1, _preDownloadProgress.Values.Sum(static one => one.Progress()));
            ADV3dUtil.OnLoadProgress(float.Lerp(DownloadBegin, DownloadEnd, share), "download", onShowLoading);
        }
    }

    /// <summary>Asks the player once for all that has not come through. What doesn't exist has its stand-in.</summary>
    /// <returns>Whether the story can be told; false when he won't wait for the rest.</returns>
    public async Routine<bool> PreDownLoad(List<string> abNameList, OnDownloadProgress? onProgress)
    {
        var assets = VeltoAssetManager.Instance;
        while (true)
        {
            var errors = await Answer.Of<List<DownloadError>?>(done => assets.PreDownload(abNameList, done, null, onProgress));
            if (errors?.Find(static error => error.HasRemedy) is not { } stopped || assets.Stalled is not { } ask)
                return true;
            if (!await ask(stopped))
                return false;
        }
    }

    List<string> ListEffects()
    {
        var named = _preLoadEffectCommandList.Select(static effect =>
            ABInfoResolver.GetADVCommandEffectName(ADV3dUtil.ToEffect(effect).ToString())
        );
        return
        [
            .. named
                .Union(_preLoadEffect2CommandList)
                .Union(_preLoadCommonEffectList)
                .Where(static name => name != "")
                .Select(ABInfoResolver.GetEffectName)
                .OfType<string>(),
        ];
    }

    List<string> ListBundles()
    {
        string?[] bundles =
        [
            .. _preLoadCharaMasterIdList.SelectMany(BundlesOf),
            .. _preDownLoadBgIdList.Select(BundleOf),
            .. _preDownLoadBgIdList.Append(_preLoadBgId).Where(static id => id != "").Select(PropertyOf),
            .. _preDownLoadWeaponIdList.Select(ABInfoResolver.GetPropModelName),
            BundleOf(_preLoadBgId != "" ? _preLoadBgId : _preLoadBg2dId),
            .. _preLoadImageObjList.Select(BundleOf),
            .. _preDownLoadAudioIdList.Append(ADV3dAudioManager.STEP_SE_NAME).Select(BundleOf),
            .. _preDownLoadAudioIdList.Where(VeltoAudioManager.IsMusic).Select(PropertyOf),
        ];
        return [.. bundles.OfType<string>()];
    }

    List<string?> BundlesOf(string charaId)
    {
        if (Npcs.GetData(charaId) is not { } npc)
            return [];
        var model = ABInfoResolver.GetCharaModelName(npc.AssetId, Rarity.NONE, 0);
        if (!CharacterDefine.IsHumanoidSkeleton(npc.SkeletonType))
            return [model, PropertyOf(npc.SkeletonType), ABInfoResolver.GetAnimationClipsName($"mot_{npc.SkeletonType}")];
        RegisterCharaThumb(charaId);
        return
        [
            ABInfoResolver.GetCharaFaceupThumbInfo(npc.AssetId, 0)?.assetBundleName,
            .. ClipsOf(charaId, npc.SkeletonType).Select(BundleOf),
            ABInfoResolver.GetAnimationClipsName(
                $"mot_{npc.SkeletonType}_{CharacterDefine.ResolveWeaponType(_firstWeapons.GetValueOrDefault(charaId))}"
            ),
            model,
        ];
    }

    static string? PropertyOf(string id) => ABInfoResolver.GetPropertyABInfo(id)?.assetBundleName;

    static string? BundleOf(string id) => id == "" ? null : id + ".dat";

    public void RegisterCharaThumb(string charaId)
    {
        if (Npcs.GetData(charaId) is { } npc)
            ADV3dUIManager.Instance.RegisterCharaThumbData(charaId, new() { charaId = charaId, assetId = npc.AssetId });
        else
            Log.Error(ADV3dLogUtil.Invalid($"No charaData : {charaId}"));
    }

    public async Routine PreLoadEffect()
    {
        foreach (var effect in _preLoadEffectCommandList)
            if (ABInfoResolver.GetADVCommandEffectName(ADV3dUtil.ToEffect(effect).ToString()) is { } name)
                await _PreLoadEffect(name);
            else
                Log.Error("Effectコマンドに'NONE'が含まれています。");
        await PreLoadEffect2();
        foreach (var name in _preLoadCommonEffectList)
            await _PreLoadEffect(name);
    }

    public async Routine PreLoadEffect2()
    {
        foreach (var name in _preLoadEffect2CommandList)
            if (name != "")
                await _PreLoadEffect(name);
            else
                Log.Error(ADV3dLogUtil.Invalid("EffectIDが空です"));
    }

    public async Routine _PreLoadEffect(string assetBundleName)
    {
        var isLoaded = await Answer.Of<bool>(answer =>
            EffectLoader.Instance.Load(
                new()
                {
                    effectAssetNames = [assetBundleName],
                    onComplete = () => answer(true),
                    onError = () => answer(false),
                }
            )
        );
        if (!isLoaded)
            Log.Error($"{assetBundleName}のロードに失敗しました");
    }

    /// <summary>One bundle's share of the bar.</summary>
    public class Progressdata
    {
        public float unit;
        public ulong current,
            total;

        public float Progress() => total == 0 ? unit : unit * current / total;
    }
}
