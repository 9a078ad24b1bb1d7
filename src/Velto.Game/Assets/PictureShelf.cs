namespace Velto;

/// <summary>Lends pictures to widgets. Thumbnails stay a while after their last use, so that the cells of a list find them again without a load.</summary>
public sealed class PictureShelf(VeltoAssetManager assets)
{
    /// <summary>Thumbnails that nobody shows: 32 MB at most.</summary>
    public const int MostIdle = 96;

    const int ThumbnailPixels = 256 * 256;

    readonly Dictionary<string, SharedPicture> _pictures = [];
    readonly List<SharedPicture> _idle = new(MostIdle + 1); // the longest unused first

    public bool HasLoaded(string assetBundleName) => _pictures.GetValueOrDefault(assetBundleName)?.Loaded is not null;

    /// <summary>Loads it when nobody has, and again when it failed before.</summary>
    internal SharedPicture Take(string assetBundleName)
    {
        if (!_pictures.TryGetValue(assetBundleName, out var picture) || picture is { Request.IsDone: true, Loaded: null })
            _pictures[assetBundleName] = picture = new(assets.LoadAllAssets(assetBundleName, null));
        if (picture.Holders++ == 0)
            _idle.Remove(picture);
        return picture;
    }

    internal void GiveBack(SharedPicture picture)
    {
        if (--picture.Holders > 0)
            return;
        if (picture.Loaded?.MainImage is { } texture && texture.Width * texture.Height <= ThumbnailPixels)
            _idle.Add(picture);
        else
            Unload(picture);
        KeepIdle(MostIdle);
    }

    /// <summary>For when the delivery may have other pictures under the same names.</summary>
    public void Clear() => KeepIdle(0);

    void KeepIdle(int count)
    {
        for (; _idle.Count > count; _idle.RemoveAt(0))
            Unload(_idle[0]);
    }

    void Unload(SharedPicture picture)
    {
        if (_pictures.GetValueOrDefault(picture.Name) == picture)
            _pictures.Remove(picture.Name);
        picture.Request.UnloadAsset();
    }
}
