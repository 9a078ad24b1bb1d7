namespace Marlo;

/// <summary>Finds values again as long as somebody else holds them.</summary>
/// <param name="removeNullValueCount">From this many entries on, the dead ones are cleared away after a garbage collection.</param>
public class WeakReferenceCache<TKey, TValue>(int removeNullValueCount)
    where TKey : notnull
    where TValue : class
{
    readonly Dictionary<TKey, WeakReference> _cahce = [];
    int _prevGcCollectionCount = -1;

    public int Count => _cahce.Values.Count(static reference => reference.IsAlive);
    public IEnumerable<TKey> Keys => _cahce.Where(static entry => entry.Value.IsAlive).Select(static entry => entry.Key);
    public IEnumerable<TValue> Values => _cahce.Values.Select(static reference => reference.Target).OfType<TValue>();

    /// <summary>A null value is ignored.</summary>
    public void Add(TKey key, TValue? value)
    {
        if (_cahce.Count >= removeNullValueCount && GC.CollectionCount(0) is var count && count != _prevGcCollectionCount)
        {
            _prevGcCollectionCount = count;
            RemoveNullValueCache();
        }
        if (value is null)
            return;
        if (_cahce.TryGetValue(key, out var reference))
            reference.Target = value;
        else
            _cahce[key] = new(value);
    }

    public bool ContainsKey(TKey key) => _cahce.TryGetValue(key, out var reference) && reference.IsAlive;

    public bool TryGetValue(TKey key, out TValue? value)
    {
        value = _cahce.TryGetValue(key, out var reference) ? reference.Target as TValue : null;
        return value is not null;
    }

    public bool Remove(TKey key) => _cahce.Remove(key);

    public void Clear() => _cahce.Clear();

    public void RemoveNullValueCache()
    {
        foreach (var (key, reference) in _cahce)
            if (!reference.IsAlive)
                _cahce.Remove(key);
    }
}
