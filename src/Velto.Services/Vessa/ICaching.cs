namespace Vessa;

/// <summary>The downloaded assets on the disk.</summary>
public interface ICaching
{
    bool IsReady { get; }

    /// <summary>Seconds after which an unused asset may go; 0 is never.</summary>
    int ExpirationDelay { get; set; }

    /// <summary>Bytes; 0 is without limit.</summary>
    long MaximumAvailableDiskSpace { get; set; }
    long SpaceFree { get; }
    long SpaceOccupied { get; }
    bool IsLatestAssetBundleCached(string name);
    bool IsLatestResourceCached(string name);
    bool MarkAssetBundleAsUsed(string name);
    bool MarkResourceAsUsed(string name);

    /// <summary>Deletes everything; false when something is in use and stays.</summary>
    bool CleanCache();
    int DeleteExpiredCaches();
    string GetResourceStoragePath(string name);
}
