using Marlo;

namespace Velto;

/// <summary>The same calls for a cache or key that may be missing.</summary>
public static class WeakReferenceCacheExtensions
{
    public static bool IsNullOrEmpty<TKey, TValue>(this WeakReferenceCache<TKey, TValue>? cache)
        where TKey : notnull
        where TValue : class => cache is null || cache.Count == 0;

    public static bool IsNotNullOrEmpty<TKey, TValue>(this WeakReferenceCache<TKey, TValue>? cache)
        where TKey : notnull
        where TValue : class => !cache.IsNullOrEmpty();

    public static bool SafeTryGetValue<TKey, TValue>(this WeakReferenceCache<TKey, TValue>? cache, TKey? key, out TValue? value)
        where TKey : notnull
        where TValue : class
    {
        value = null;
        return cache is not null && key is not null && cache.TryGetValue(key, out value);
    }

    public static void SafeAdd<TKey, TValue>(this WeakReferenceCache<TKey, TValue>? cache, TKey? key, TValue? value)
        where TKey : notnull
        where TValue : class
    {
        if (key is not null)
            cache?.Add(key, value);
    }
}
