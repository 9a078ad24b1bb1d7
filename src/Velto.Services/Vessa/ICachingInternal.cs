namespace Vessa;

/// <summary>What only the library itself asks of the cache.</summary>
interface ICachingInternal : ICaching
{
    bool IsLatestAssetBundleCached(Item item);
    bool IsLatestResourceCached(Item item);
    bool DeleteAssetBundleCached(string name);
    bool DeleteResourceCached(string name);
    bool UnlockAssetBundle(Item item);
}
