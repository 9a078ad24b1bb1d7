using System.Diagnostics.CodeAnalysis;

namespace Velto;

/// <summary>Everyday dictionary work that bears a missing dictionary and a missing key.</summary>
public static class DictionaryExtensions
{
    public static bool IsNullOrEmptyDic<TKey, TValue>([NotNullWhen(false)] this Dictionary<TKey, TValue>? dic)
        where TKey : notnull => dic is not { Count: > 0 };

    public static bool SafeTryGetValue<TKey, TValue>(
        this IDictionary<TKey, TValue>? source,
        TKey? key,
        [MaybeNullWhen(false)] out TValue value
    )
    {
        if (source is not null && key is not null)
            return source.TryGetValue(key, out value);
        value = default;
        return false;
    }

    public static TValue? GetValueOrDefault<TKey, TValue>(this IDictionary<TKey, TValue>? source, TKey key) =>
        source is { Count: > 0 } && source.TryGetValue(key, out var value) ? value : default;

    public static void SafeAdd<TKey, TValue>(this IDictionary<TKey, TValue>? source, TKey? key, TValue value)
    {
        if (source is not null && key is not null)
            source[key] = value;
    }

    public static bool SafeRemove<TKey, TValue>(this IDictionary<TKey, TValue>? source, TKey? key) =>
        source is not null && key is not null && source.Remove(key);

    /// <summary>Calls with key, value and a running number from 0.</summary>
    public static void ForEach<TKey, TValue>(this IDictionary<TKey, TValue>? source, Action<TKey, TValue, int>? action)
    {
        if (source is null || action is null)
            return;
        var index = 0;
        foreach (var (key, value) in source)
            action(key, value, index++);
    }

    /// <summary>All pairs as "[key:value]", for logs.</summary>
    [return: NotNullIfNotNull(nameof(source))]
    public static string? ToStringText<TKey, TValue>(this IDictionary<TKey, TValue>? source) =>
        source is null ? null : string.Concat(source.Select(pair => $"[{pair.Key}:{pair.Value}]"));
}
