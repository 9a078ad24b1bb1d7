namespace Vessa;

/// <summary>Whether an asset is on the disk as the list wants it.</summary>
enum CacheState
{
    None,
    Old,
    Latest,
}
