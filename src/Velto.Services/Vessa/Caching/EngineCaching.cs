namespace Vessa;

/// <summary>The cache for bundles alone: single files are not kept, and only their user decides when bundles go.</summary>
sealed class EngineCaching(string root, int appId) : VessaCaching(root, appId, isAutoDelete: true, maximumSpace: 0)
{
    public override int DeleteExpiredCaches() => -1;

    public override bool IsLatestResourceCached(Item item) => false;

    public override bool IsLatestResourceCached(string name) => false;

    public override bool MarkResourceAsUsed(string name) => false;

    public override bool DeleteResourceCached(string name) => false;

    public override string GetResourceStoragePath(string name) => "";
}
