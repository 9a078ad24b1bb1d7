/*
 * Queues requests for skill settings and serves them one at a time, while the default effect sets
 * go straight to the template loader. A Load...SkillSetting call lets the loader for its kind of
 * skill build a request, and a null request means there is nothing to queue. Serve loads the
 * request's bundles in turn, reports to its callbacks and starts the next request. _isLoading
 * keeps a second Serve from starting meanwhile, and _skillSettingAssets holds the loaded assets
 * until CancelLoading unloads them.
 */
namespace Velto;

/// <summary>Loads what a character will show in a battle: the effects that everybody has, and the settings of its skills, one request after the other.</summary>
public class CharaEffectLoader : Singleton<CharaEffectLoader>
{
    readonly Queue<CharaEffectLoaderInfo> _loaderInfoQueue = [];
    readonly SpecialSkillEffectLoader _spEffectLoader = new();
    readonly ChainSkillEffectLoader _chainSkillEffectLoader = new();
    readonly ChargeSkillEffectLoader _chargeSkillEffectLoader = new();

    // The pool only knows a setting while it is held here.
    readonly List<IAssetRequestOp> _skillSettingAssets = [];
    bool _isLoading;

    /// <summary>The requests that wait, oldest first.</summary>
    public IReadOnlyCollection<CharaEffectLoaderInfo> LoaderInfoQueue => _loaderInfoQueue;

    public void LoadCharaDefaultEffects(Action? onComplete, Action? onError) =>
        SkillEffectLoaderBase.StartLoadEffectTemplate(CharaEffectUtil.CHARA_DEFAULT_SET, onComplete, onError);

    public void LoadEnemyCharaDefaultEffects(Action? onComplete, Action? onError) =>
        SkillEffectLoaderBase.StartLoadEffectTemplate(CharaEffectUtil.ENEMY_CHARA_DEFAULT_SET, onComplete, onError);

    public void LoadBossCharaDefaultEffects(CharaCreateInfo info, Action? onComplete, Action? onError)
    {
        // Only humanoid bosses with an aura get this one, coloured by their attribute. For others
        // the list starts with null, followed by the usual boss set.
        var aura =
            info.HasAura && CharacterDefine.IsHumanoidSkeleton(info.skeletonType)
                ? EffectColorUtils.GetAttrEffectTemplateName(EffectDefine.EF_HUMANBOSS_AURA, info.attribute, EffectDefine.EffectLv.NONE)
                : null;
        SkillEffectLoaderBase.StartLoadEffectTemplate([aura, .. CharaEffectUtil.BOSS_CHARA_DEFAULT_SET], onComplete, onError);
    }

    public void LoadSpecialSkillSetting(
        CharaCreateInfo info,
        LoadSeInfo? loadSeInfo,
        Action? onComplete,
        Action? onError,
        bool isReload = false
    ) => LoadEffectSkillSetting(_spEffectLoader, info, loadSeInfo, onComplete, onError, isReload);

    public void LoadChainSkillSetting(
        CharaCreateInfo info,
        LoadSeInfo? loadSeInfo,
        Action? onComplete,
        Action? onError,
        bool isReload = false
    ) => LoadEffectSkillSetting(_chainSkillEffectLoader, info, loadSeInfo, onComplete, onError, isReload);

    public void LoadChargeSkillSetting(
        CharaCreateInfo info,
        LoadSeInfo? loadSeInfo,
        Action? onComplete,
        Action? onError,
        bool isReload = false
    ) => LoadEffectSkillSetting(_chargeSkillEffectLoader, info, loadSeInfo, onComplete, onError, isReload);

    public void FallBackSpecialSkillSetting(CharaCreateInfo info) => _spEffectLoader.FallBackSpecialSkillSetting(info);

    /// <summary>Nobody who waits is called back.</summary>
    public void CancelLoading()
    {
        // The routines stop first, so that no Serve goes on with an asset that is unloaded below.
        StopRoutines();
        _loaderInfoQueue.Clear();
        // A stopped Serve can't reset this itself, and if it stayed true, later requests would
        // wait forever.
        _isLoading = false;
        foreach (var asset in _skillSettingAssets)
            asset.UnloadAsset();
        _skillSettingAssets.Clear();
    }

    void LoadEffectSkillSetting(
        SkillEffectLoaderBase loader,
        CharaCreateInfo info,
        LoadSeInfo? loadSeInfo,
        Action? onComplete,
        Action? onError,
        bool isReload
    )
    {
        if (loader.CreateCharaEffectLoaderInfo(info, onComplete, onError, isReload, loadSeInfo) is not { } request)
            return;
        _loaderInfoQueue.Enqueue(request);
        ExecuteLoadSkillSetting();
    }

    void ExecuteLoadSkillSetting()
    {
        // Called both when a request arrives and when one ends, so it does nothing while one is
        // being served or when none waits.
        if (_isLoading || !_loaderInfoQueue.TryDequeue(out var next))
            return;
        _isLoading = true;
        Run(Serve(next));
    }

    async Routine Serve(CharaEffectLoaderInfo request)
    {
        // Picks by the names the request carries, in the same order of precedence as BundleNames,
        // so that the loader fits the type of setting that comes.
        SkillEffectLoaderBase loader =
            request.IsSpsgLoad ? _spEffectLoader
            : request.IsChainSgLoad ? _chainSkillEffectLoader
            : _chargeSkillEffectLoader;
        if (request.GetShouldLoadCount() > 0)
            foreach (var bundleName in request.BundleNames)
            {
                // One failure marks the whole request, but the remaining bundles are still loaded.
                // With two names of which the first fails, loadedCount ends at 2 and isError is
                // true.
                request.isError |= !await LoadSetting(request, bundleName, loader);
                request.loadedCount++;
            }
        // Reset before the callbacks, so that a load requested inside one of them can start at
        // once. The call at the end then finds _isLoading true and leaves the queue alone.
        _isLoading = false;
        if (request.isError)
            request.onError?.Invoke();
        request.onComplete?.Invoke();
        ExecuteLoadSkillSetting();
    }

    async Routine<bool> LoadSetting(CharaEffectLoaderInfo request, string bundleName, SkillEffectLoaderBase loader)
    {
        var asset = VeltoAssetManager.Instance.LoadAsset(bundleName, null, null);
        // Held before the wait, so that CancelLoading can also unload an asset that is still on
        // its way.
        _skillSettingAssets.Add(asset);
        await Wait.Until(() => asset.IsDone);
        var mosgs = new List<MotionEffectSetting>();
        if (
            asset.Error is not null
            || asset.IsCanceled
            || !loader.OnLoadSetting(asset.GetAsset<Asset>(), request.skillDataSet, request.charaAttr, mosgs, request.loadSeInfo)
        )
        {
            // A failed asset is let go here, so CancelLoading won't unload it a second time.
            _skillSettingAssets.Remove(asset);
            asset.UnloadAsset();
            return false;
        }
        // OnLoadSetting has filled mosgs by now; the request doesn't count as served until the
        // sounds of these effects have been waited for.
        await EffectSEUtils.Load(mosgs.SelectMany(static mosg => mosg?.SEDataList ?? []));
        return true;
    }
}
