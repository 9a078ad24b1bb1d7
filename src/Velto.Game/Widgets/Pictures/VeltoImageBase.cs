namespace Velto;

/// <summary>A widget whose picture comes from the asset delivery: shows that it is loading, and that it failed.</summary>
public abstract class VeltoImageBase : CommonUIBase
{
    [Scene(Optional = true)] protected SceneObject? _indicator, _failIndicator;

    /// <summary>Whose picture the widget holds or waits for.</summary>
    protected IAssetRequestOp? _currentReqOp;
    List<Action<ImageLoaderInfo?, bool>?> _callers = [];

    public bool IsLoaded(string assetBundleName) =>
        _currentReqOp is { IsDone: true, IsCanceled: false, Error: null } request && request.AssetBundleName == assetBundleName;

    /// <summary>Goes on while the widget is inactive. Whoever asks again for what is on its way is told as well.</summary>
    public void Load(string assetBundleName, Action<ImageLoaderInfo?, bool>? onComplete)
    {
        if (_currentReqOp is { IsDone: false } running && running.AssetBundleName == assetBundleName)
        {
            _callers.Add(onComplete);
            return;
        }
        CancelLoading();
        PreLoad();
        _callers = [onComplete];
        if (VeltoAssetManager.Instance.Live is not { } manager)
        {
            Finish(null, _callers, null);
            return;
        }
        _currentReqOp = manager.LoadAllAssets(assetBundleName, Object);
        manager.Run(_Load(_currentReqOp, _callers));
    }

    async Routine _Load(IAssetRequestOp request, List<Action<ImageLoaderInfo?, bool>?> callers)
    {
        await Wait.Until(() => request.IsDone);
        if (IsDestroyed) return;
        if (request is { IsCanceled: false, Error: null })
        {
            var mask = request.GetAsset<Texture>(1);
            Finish(request, callers, new(request.GetAsset<Texture>(0), mask?.Name.EndsWith("_alpha") == true ? mask : null));
            return;
        }
        if (!request.IsCanceled) Log.Error($"VeltoImageBase LoadError. assetBundleName: {request.AssetBundleName}");
        Finish(request, callers, null);
    }

    void Finish(IAssetRequestOp? request, List<Action<ImageLoaderInfo?, bool>?> callers, ImageLoaderInfo? loaded)
    {
        if (ReferenceEquals(request, _currentReqOp))          // not when another picture was asked for meanwhile
        {
            OnLoadComplete();
            Show(loaded);
            if (loaded is not null) OnLoadSuccess();
            else if (request is not { IsCanceled: true })
            {
                OnLoadFail();
                _currentReqOp = null;                          // so that it can be tried again
            }
        }
        foreach (var caller in callers) caller.SafeInvoke(loaded, loaded is not null);
    }

    public void CancelLoading()
    {
        _currentReqOp?.UnloadAsset();
        _currentReqOp = null;
    }

    /// <summary>What has come for the picture that is still wanted; none when it can't be had.</summary>
    protected abstract void Show(ImageLoaderInfo? loaded);

    protected virtual void OnLoadComplete() => ShowIndicator(false);
    protected virtual void OnLoadFail() => ShowFailIndicator(true);
    protected virtual void OnLoadSuccess() => ShowFailIndicator(false);

    protected virtual void PreLoad()
    {
        ShowIndicator(true);
        ShowFailIndicator(false);
    }

    protected virtual void ShowIndicator(bool flg) => _indicator.Live?.Active = flg;
    protected virtual void ShowFailIndicator(bool flg) => _failIndicator.Live?.Active = flg;
}
