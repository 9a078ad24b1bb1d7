using System.Diagnostics.CodeAnalysis;

namespace Velto;

/// <summary>Everyday work on any sequence.</summary>
public static class IEnumerableExtensions
{
    public static bool IsNullOrEmpty<T>([NotNullWhen(false)] this IEnumerable<T>? target) => target is null || !target.Any();

    public static void ForEach<T>(this IEnumerable<T>? list, Action<T>? action)
    {
        if (list is null || action is null)
            return;
        foreach (var item in list)
            action(item);
    }

    public static void ForEach<T>(this IEnumerable<T>? source, Action<T, int>? action)
    {
        if (source is null || action is null)
            return;
        var index = 0;
        foreach (var item in source)
            action(item, index++);
    }

    public static T FirstOrDefault<T>(this IEnumerable<T> source, Func<T, bool> pred, T defaultValue)
    {
        foreach (var item in source)
            if (pred(item))
                return item;
        return defaultValue;
    }

    public static T? RandomValue<T>(this IEnumerable<T>? target) =>
        target?.ToArray() is { Length: > 0 } items ? items[GameRandom.Range(0, items.Length)] : default;

    public static T? RandomSelect<T>(this IEnumerable<T>? list, IRandom? random) =>
        list?.ToArray() is { Length: > 0 } items ? items[random?.Next(0, items.Length) ?? 0] : default;

    public static T? RandomOrDefault<T>(this IEnumerable<T> source) => source.ElementAtOrDefault(GameRandom.Range(0, source.Count()));

    /// <summary>A missing sequence equals an empty one.</summary>
    public static bool NullableSequenceEqual<T>(this IEnumerable<T>? first, IEnumerable<T>? second) =>
        (first ?? []).SequenceEqual(second ?? []);

    public static IEnumerable<T> Append<T>(this IEnumerable<T> src, T item)
    {
        foreach (var element in src)
            yield return element;
        yield return item;
    }

    public static IEnumerable<T> TakeLast<T>(this IEnumerable<T> src, int count)
    {
        var length = src.Count();
        for (var i = Math.Max(0, length - count); i < length; i++)
            yield return src.ElementAt(i);
    }

    public static IEnumerable<T> RemoveNull<T>(this IEnumerable<T?> source)
    {
        foreach (var item in source)
            if (item is not null)
                yield return item;
    }

    /// <summary>Elements of the first sequence that match none of the second; repeated ones stay repeated.</summary>
    public static IEnumerable<T1> Except<T1, T2>(this IEnumerable<T1> source1, IEnumerable<T2> source2, Func<T1, T2, bool> comparer)
    {
        foreach (var item in source1)
            if (!source2.Any(other => comparer(item, other)))
                yield return item;
    }

    public static IEnumerable<T1> Intersect<T1, T2>(this IEnumerable<T1> source1, IEnumerable<T2> source2, Func<T1, T2, bool> comparer)
    {
        foreach (var item in source1)
            if (source2.Any(other => comparer(item, other)))
                yield return item;
    }
}
