namespace Velto;

/// <summary>Loads effects with their sounds into the pool, one request after the other. A request gets all of its effects or none.</summary>
public class EffectLoader : Singleton<EffectLoader>
{
    static EffectPoolManager Pool => EffectPoolManager.Instance;

    readonly Queue<EffectLoaderInfo> _loadRequestQueue = [];
    readonly Dictionary<string, IAssetRequestOp> _fetchedAhead = [];
    IAssetRequestGroupOp? _currentAssetRequestGroupOp;

    /// <summary>Ends when they are there, or some can't be had: whoever shows them then does without.</summary>
    public static async Routine TryLoad(string[] names)
    {
        if (Instance.Live is { } loader)
            await Answer.To(done =>
                loader.Load(
                    new()
                    {
                        effectAssetNames = names,
                        onComplete = done,
                        onError = done,
                    }
                )
            );
    }

    public bool IsLoading() => _currentAssetRequestGroupOp is not null;

    public void Load(EffectLoaderInfo info)
    {
        if (info.effectAssetNames is not [_, ..])
        {
            Log.Error(LogUtils.Effect($"指定するエフェクトがありません : ID = {info.id}"));
            info.onError?.Invoke();
            return;
        }
        EnqueueLoadRequest(info);
        ExecuteLoadRequest();
    }

    void EnqueueLoadRequest(EffectLoaderInfo info)
    {
        _loadRequestQueue.Enqueue(info);
        FetchAhead(info);
    }

    /// <summary>Those who wait in the queue hear nothing more; the one being served is told that it is done.</summary>
    public void CancelLoading()
    {
        _loadRequestQueue.Clear();
        _currentAssetRequestGroupOp?.Cancel();
        _currentAssetRequestGroupOp = null;
        Reset();
    }

    // Served one file after the other, the hundred effects of a party would take longer than its first wave.
    void FetchAhead(EffectLoaderInfo info)
    {
        foreach (var file in CreateAssetRequestInfos(info))
            if (!_fetchedAhead.ContainsKey(file.assetBundleName))
                _fetchedAhead[file.assetBundleName] = VeltoAssetManager.Instance.LoadAsset(file.assetBundleName, null, null);
    }

    /// <summary>Lets go of what was fetched ahead for requests that nobody waits for any more.</summary>
    public void Reset()
    {
        foreach (var request in _fetchedAhead.Values)
            request.UnloadAsset();
        _fetchedAhead.Clear();
    }

    void ExecuteLoadRequest()
    {
        // Asked each time: a callback may have begun the next load.
        while (!IsLoading() && _loadRequestQueue.TryDequeue(out var info))
            if (CreateAssetRequestInfos(info) is [_, ..] wanted)
                Run(_Load(info, wanted));
            else
                info.onComplete?.Invoke();
        if (!IsLoading())
            Reset();
    }

    static AssetRequestInfo[] CreateAssetRequestInfos(EffectLoaderInfo info) =>
        AssetRequestInfo.CreateAssetRequestInfos(
            info.effectAssetNames!.Distinct()
                .Where(static name => !Pool.ExistEffectTemplateAsset(name))
                .Select(static name => ABInfoResolver.GetEffectName(name) ?? "")
        );

    async Routine _Load(EffectLoaderInfo info, AssetRequestInfo[] wanted)
    {
        var group = _currentAssetRequestGroupOp = VeltoAssetManager.Instance.LoadAsset(wanted, null);
        group.onProgress = info.onProgress;
        await Wait.Until(() => group.IsDone);
        var sounds = new List<EffectSEData>();
        var failed = !IsCanceled() && (group.Error is not null || !group.AssetRequestOps.All(request => Inspect(request!, sounds)));
        if (!failed && !IsCanceled())
            await EffectSEUtils.Load(sounds.DistinctBy(static sound => sound.seId));

        if (failed || IsCanceled())
            group.UnloadAsset();
        else
            foreach (var request in group.AssetRequestOps)
                Pool.RegisterEffectTemplateAsset(request!);
        if (_currentAssetRequestGroupOp == group)
            _currentAssetRequestGroupOp = null;
        (failed ? info.onError : info.onComplete)?.Invoke();
        ExecuteLoadRequest();

        bool IsCanceled() => group.IsCanceled || _currentAssetRequestGroupOp != group;
    }

    // A template only tells what it holds by being built.
    bool Inspect(IAssetRequestOp request, List<EffectSEData> sounds)
    {
        var built = request.GetAsset<Template>()?.Create(Object);
        var effect = built?.Get<EffectBase>();
        sounds.AddRange(effect?.SEDataList ?? []);
        built?.Destroy();
        if (effect is null)
            Log.Error(LogUtils.Effect($"{(built is null ? "Effect" : "EffectBase")}の取得ができませんでした.{request.AssetBundleName}"));
        return effect is not null;
    }
}
