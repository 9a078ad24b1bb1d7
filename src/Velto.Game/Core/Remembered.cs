using System.Collections.Concurrent;

namespace Velto;

/// <summary>Answers that never change, kept so that asking again allocates nothing.</summary>
sealed class Remembered<TKey, TValue>(Func<TKey, TValue> find)
    where TKey : notnull
{
    readonly ConcurrentDictionary<TKey, TValue> _known = [];

    public TValue this[TKey key] => _known.GetOrAdd(key, find);
}
