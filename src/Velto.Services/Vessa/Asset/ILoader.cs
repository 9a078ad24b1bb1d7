namespace Vessa;

/// <summary>Brings assets to this machine.</summary>
public interface ILoader
{
    /// <summary>Without, it loads a bundle only to let it go again, so whoever wants the bundle asks for it at once.</summary>
    bool CanDownloadWithoutLoad { get; }

    /// <summary>Calls back inside the call when the newest version is here already.</summary>
    void PreDownload(string name, Action<DownloadError?>? onComplete, OnDownloadProgress? onProgress = null);
}

/// <summary>Brings assets into memory.</summary>
public interface ILoader<T> : ILoader
{
    void LoadFromCacheOrDownload(string name, Action<T?, LoadError?> onComplete, OnDownloadProgress? onProgress = null);
}
