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

    public async Routine PreDownloadAssetBundle(Action<float>? onShowLoading, Action<float>? onCompletePreDownloaded)
    {
        ADV3dUtil.OnLoadProgress(EffectsBegin, "effects", onShowLoading);
        await PreLoadEffect();
        ADV3dUtil.OnLoadProgress(EffectsEnd, "list", onShowLoading);
        var bundles = ListBundles();
        ADV3dUtil.OnLoadProgress(DownloadBegin, "download", onShowLoading);
        _preDownloadProgress.Clear();
        var unit = 1f / bundles.Count;
        await PreDownLoad(bundles, Report);
        onCompletePreDownloaded.SafeInvoke(PhaseEnd);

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

    /// <summary>What fails here is asked for again when it is needed.</summary>
    public async Routine PreDownLoad(List<string> abNameList, OnDownloadProgress? onProgress) =>
        await Answer.To(done => VeltoAssetManager.Instance.PreDownload(abNameList, _ => done(), null, onProgress));

    List<string> ListBundles()
    {
        string?[] bundles =
        [
            .. _preLoadCharaMasterIdList.SelectMany(BundlesOf),
            .. _preDownLoadBgIdList.Select(BundleOf),
            .. _preDownLoadWeaponIdList.Select(ABInfoResolver.GetPropModelName),
            BundleOf(_preLoadBgId != "" ? _preLoadBgId : _preLoadBg2dId),
            .. _preLoadImageObjList.Select(BundleOf),
            .. _preDownLoadAudioIdList.Select(BundleOf),
        ];
        return [.. bundles.OfType<string>()];
    }

    List<string?> BundlesOf(string charaId)
    {
        if (Npcs.GetData(charaId) is not { } npc)
            return [];
        var model = ABInfoResolver.GetCharaModelName(npc.AssetId, Rarity.NONE, 0);
        if (!CharacterDefine.IsHumanoidSkeleton(npc.SkeletonType))
            return [model];
        RegisterCharaThumb(charaId);
        return
        [
            ABInfoResolver.GetCharaFaceupThumbInfo(npc.AssetId, 0)?.assetBundleName,
            .. ClipsOf(charaId, npc.SkeletonType).Select(BundleOf),
            model,
        ];
    }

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
