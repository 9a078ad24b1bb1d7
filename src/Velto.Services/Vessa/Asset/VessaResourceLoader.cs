/*
 * Offers a cached file as bytes, text, texture or sound: each overload only picks the conversion
 * from bytes, and Request does the rest. Request queues a ResourceLoadRequest on the LoadExecutor,
 * handing it this loader, the conversion and the callbacks. Item lookup here goes to the resources
 * of the list, not to its bundles.
 */
using System.Text;

namespace Vessa;

/// <summary>Reads single files from the cache, fetching them first when needed.</summary>
sealed class VessaResourceLoader(VessaCaching caching) : VessaBaseLoader(caching, isResource: true), IResourceLoader
{
    protected override Item? GetItemByName(string name) => VessaManager.Internal.DataManager.GetResourceItemByName(name);

    public void LoadFromCacheOrDownload(string name, Action<byte[]?, LoadError?> onComplete, OnDownloadProgress? onProgress = null) =>
        Request(name, static bytes => bytes, onComplete, onProgress);

    public void LoadFromCacheOrDownload(string name, Action<string?, LoadError?> onComplete, OnDownloadProgress? onProgress = null) =>
        Request(name, Encoding.UTF8.GetString, onComplete, onProgress);

    public void LoadFromCacheOrDownload(string name, Action<Texture?, LoadError?> onComplete, OnDownloadProgress? onProgress = null) =>
        Request(name, static bytes => Texture.Decode(bytes), onComplete, onProgress);

    public void LoadFromCacheOrDownload(string name, Action<Sound?, LoadError?> onComplete, OnDownloadProgress? onProgress = null) =>
        Request(name, bytes => Sound.Decode(name, bytes, unpackLater: true), onComplete, onProgress);

    void Request<T>(string name, Func<byte[], T> convert, Action<T?, LoadError?> onComplete, OnDownloadProgress? onProgress)
        where T : class
    {
        // An unknown name is answered at once and never takes a place in the queue. T is a class
        // so that null can stand for the missing asset.
        if (GetItemByName(name) is null)
            VessaManager.Safely(() => onComplete(null, Error.CreateDatabaseNotFoundError(name)));
        else
            VessaManager.Internal.LoadExecutor.Request(new ResourceLoadRequest<T>(this, name, convert, onComplete, onProgress));
    }
}
