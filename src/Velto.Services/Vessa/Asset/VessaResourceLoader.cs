using System.Text;

namespace Vessa;

/// <summary>Reads single files from the cache, fetching them first when needed.</summary>
sealed class VessaResourceLoader(VessaCaching caching) : VessaBaseLoader(caching, isResource: true), IResourceLoader
{
    protected override Item? GetItemByName(string name) => VessaManager.Internal.DataManager.GetResourceItemByName(name);

    public void LoadFromCacheOrDownload(string name, Action<byte[]?, LoadError?> onComplete, OnDownloadProgress? onProgress = null) =>
        VessaManager.Internal.LoadExecutor.Run(Load(name, static bytes => bytes, onComplete, onProgress));

    public void LoadFromCacheOrDownload(string name, Action<string?, LoadError?> onComplete, OnDownloadProgress? onProgress = null) =>
        VessaManager.Internal.LoadExecutor.Run(Load(name, Encoding.UTF8.GetString, onComplete, onProgress));

    public void LoadFromCacheOrDownload(string name, Action<Texture?, LoadError?> onComplete, OnDownloadProgress? onProgress = null) =>
        VessaManager.Internal.LoadExecutor.Run(Load(name, static bytes => Texture.Decode(bytes), onComplete, onProgress));

    async Routine Load<T>(string name, Func<byte[], T> convert, Action<T?, LoadError?> onComplete, OnDownloadProgress? onProgress)
        where T : class
    {
        var (bytes, error) = await Read(name, onProgress);
        var value = bytes is null ? null : convert(bytes);
        VessaManager.Safely(() => onComplete(value, error));
    }
}
