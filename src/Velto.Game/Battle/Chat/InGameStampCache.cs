using System.Diagnostics.CodeAnalysis;

namespace Velto;

/// <summary>Holds the pictures of the battle's stamps for as long as it lasts.</summary>
public class InGameStampCache : Component
{
    readonly Dictionary<string, SharedPicture> _stampCache = [];

    static PictureShelf? Shelf => VeltoAssetManager.Instance.Live?.Pictures;

    /// <param name="onComplete">Whether or not it could be had.</param>
    public void Load(string assetName, Action onComplete) => Run(_Load(assetName, onComplete));

    async Routine _Load(string assetName, Action onComplete)
    {
        if (!_stampCache.TryGetValue(assetName, out var picture))
            _stampCache[assetName] = picture = Shelf!.Take(ABInfoResolver.GetStampInfo(assetName).assetBundleName);
        await Wait.Until(() => picture.Request.IsDone);
        onComplete();
    }

    public bool SafeTryGetValue(string assetName, [NotNullWhen(true)] out ImageLoaderInfo? info)
    {
        info = _stampCache.GetValueOrDefault(assetName)?.Loaded;
        return info is not null;
    }

    protected override void OnDestroyed()
    {
        foreach (var picture in _stampCache.Values)
            Shelf?.GiveBack(picture);
        _stampCache.Clear();
    }
}
