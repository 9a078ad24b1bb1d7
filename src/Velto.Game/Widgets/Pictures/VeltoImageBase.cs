using R3;

namespace Velto;

/// <summary>A widget whose picture comes from the asset delivery: shows that it is loading, and that it failed.</summary>
public abstract class VeltoImageBase : CommonUIBase
{
    [Scene(Optional = true)]
    protected SceneObject? _indicator,
        _failIndicator;

    PictureShelf? _shelf;
    SharedPicture? _picture;
    List<Action<ImageLoaderInfo?, bool>?>? _callers; // only while the picture is on its way

    public bool IsLoaded(string assetBundleName) => _callers is null && _picture?.Name == assetBundleName;

    bool IsOnItsWay(string assetBundleName) => _callers is not null && _picture!.Name == assetBundleName;

    /// <summary>Goes on while the widget is inactive. Whoever asks again for what is on its way is told as well.</summary>
    public void Load(string assetBundleName, Action<ImageLoaderInfo?, bool>? onComplete)
    {
        if (IsDestroyed)
            return;
        if (IsOnItsWay(assetBundleName))
            _callers!.Add(onComplete);
        else if (ShowAtOnce(assetBundleName))
            onComplete?.Invoke(_picture!.Loaded, true);
        else if (VeltoAssetManager.Instance.Live is { } assets)
        {
            Hold(assets.Pictures, assetBundleName);
            PreLoad();
            assets.Run(_Load(_picture!, _callers = [onComplete]));
        }
        else
        {
            ShowFallBack();
            onComplete?.Invoke(null, false);
        }
    }

    /// <summary>What is in memory needs neither a routine nor a fade; false when it has to be loaded.</summary>
    protected bool ShowAtOnce(string assetBundleName)
    {
        if (IsDestroyed || IsOnItsWay(assetBundleName))
            return false;
        if (VeltoAssetManager.Instance.Live?.Pictures is not { } shelf || !shelf.HasLoaded(assetBundleName))
            return false;
        if (!IsLoaded(assetBundleName))
            Hold(shelf, assetBundleName);
        Succeed(isAwaited: false);
        return true;
    }

    void Hold(PictureShelf shelf, string assetBundleName)
    {
        CancelLoading();
        // Not in OnDestroyed: a widget that never woke can hold a picture too.
        if (_shelf is null)
            Disposable.Create(CancelLoading).EndWith(this);
        _shelf = shelf;
        _picture = shelf.Take(assetBundleName);
    }

    async Routine _Load(SharedPicture picture, List<Action<ImageLoaderInfo?, bool>?> callers)
    {
        await Wait.Until(() => _callers != callers || picture.Request.IsDone);
        if (IsDestroyed)
            return;
        var loaded = _callers == callers ? Arrive(picture) : null;
        foreach (var caller in callers)
            caller?.Invoke(loaded, loaded is not null);
    }

    ImageLoaderInfo? Arrive(SharedPicture picture)
    {
        _callers = null;
        if (picture.Loaded is not null)
            Succeed(isAwaited: true);
        else
        {
            if (!picture.Request.IsCanceled)
                Log.Error($"VeltoImageBase LoadError. assetBundleName: {picture.Name}");
            ShowFallBack();
        }
        return picture.Loaded;
    }

    void Succeed(bool isAwaited)
    {
        OnLoadComplete();
        OnLoadSuccess();
        Show(_picture!.Loaded, isAwaited);
    }

    /// <summary>In place of a picture that can't be had. The same one may be asked for again.</summary>
    protected void ShowFallBack()
    {
        CancelLoading();
        OnLoadComplete();
        OnLoadFail();
        Show(null, isAwaited: false);
    }

    /// <summary>Gives the picture back. Who still waits for it hears in the next frame that it won't come.</summary>
    public void CancelLoading()
    {
        if (_callers is not null)
            OnLoadComplete();
        if (_picture is not null)
            _shelf!.GiveBack(_picture);
        _picture = null;
        _callers = null;
    }

    /// <param name="loaded">None when there is nothing to show.</param>
    /// <param name="isAwaited">The player has seen that it was loading.</param>
    protected abstract void Show(ImageLoaderInfo? loaded, bool isAwaited);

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
