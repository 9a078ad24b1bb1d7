namespace Marlo;

/// <summary>Finds the values used last again, as long as somebody else holds them.</summary>
[Spare]
public class WeakReferenceLRUCache<TKey, TValue>
    where TKey : notnull
    where TValue : class
{
    readonly LRUCache<TKey, WeakReference> _lruCache;
    readonly Stack<WeakReference> _recycleWeakRefs = [];
    readonly Action<TValue?>? _onRemoveCacheDelegate;

    /// <param name="onRemoveCacheDelegate">Hears of each entry given up: its value, or null when that is gone already.</param>
    public WeakReferenceLRUCache(int capacity, Action<TValue?>? onRemoveCacheDelegate)
    {
        _lruCache = new(capacity, OnRemoveCache);
        _onRemoveCacheDelegate = onRemoveCacheDelegate;
    }

    public int Capacity => _lruCache.Capacity;
    public int Count => _lruCache.Count;

    public void Add(TKey key, TValue? value)
    {
        if (value is null)
            return;
        if (_lruCache.TryGetValue(key, out var reference))
            reference!.Target = value;
        else
        {
            if (_recycleWeakRefs.TryPop(out reference))
                reference.Target = value;
            _lruCache.Add(key, reference ?? new(value));
        }
    }

    public bool TryGetValue(TKey key, out TValue? value)
    {
        value = _lruCache.TryGetValue(key, out var reference) ? reference!.Target as TValue : null;
        return value is not null;
    }

    public void Clear() => _lruCache.Clear();

    void OnRemoveCache(WeakReference reference)
    {
        var value = reference.Target as TValue;
        reference.Target = null;
        _recycleWeakRefs.Push(reference);
        _onRemoveCacheDelegate?.Invoke(value);
    }
}
