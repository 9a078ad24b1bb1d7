namespace Vessa;

/// <summary>Brings assets to this machine.</summary>
public interface ILoader
{
    /// <summary>Calls back inside the call when the newest version is here already.</summary>
    void PreDownload(string name, Action<DownloadError?>? onComplete, OnDownloadProgress? onProgress = null);
}

/// <summary>Brings assets into memory.</summary>
public interface ILoader<T> : ILoader
{
    void LoadFromCacheOrDownload(string name, Action<T?, LoadError?> onComplete, OnDownloadProgress? onProgress = null);
}
