namespace Marlo;

/// <summary>Keeps the assets used last and frees the memory of those that fall out.</summary>
[Spare]
public class AssetLRUCache<TKey, TValue>(int capacity)
    where TKey : notnull
    where TValue : Asset
{
    readonly WeakReferenceLRUCache<TKey, TValue> _weakLruCache = new(capacity, static asset => asset.Live?.Destroy());

    public void Add(TKey key, TValue? value) => _weakLruCache.Add(key, value);

    public bool TryGetValue(TKey key, out TValue? value) => _weakLruCache.TryGetValue(key, out value);

    public void Clear() => _weakLruCache.Clear();
}
