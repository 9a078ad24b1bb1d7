using System.Diagnostics.CodeAnalysis;

namespace Velto;

/// <summary>Everyday list work that bears a missing list.</summary>
public static class IListExtensions
{
    public static bool IsNullOrEmpty<T>([NotNullWhen(false)] this IList<T>? list) => list is not { Count: > 0 };

    public static bool IsEmpty<T>([NotNullWhen(false)] this IList<T>? list) => list is not { Count: > 0 };

    public static bool IsNotNullOrEmpty<T>([NotNullWhen(true)] this IList<T>? list) => list is { Count: > 0 };

    public static bool HasValue<T>([NotNullWhen(true)] this IList<T>? list) => list is { Count: > 0 };

    public static T? GetSafeValue<T>(this IList<T>? list, int index) =>
        list is not null && (uint)index < (uint)list.Count ? list[index] : default;

    public static T GetSafeValue<T>(this IList<T>? list, int index, T defaultValue) =>
        list is not null && (uint)index < (uint)list.Count ? list[index] : defaultValue;

    public static bool AddExceptNull<T>(this IList<T>? list, T? addItem)
    {
        if (list is null || addItem is null)
            return false;
        list.Add(addItem);
        return true;
    }

    public static bool SafeAddRange<T>(this IList<T>? list, IEnumerable<T>? addList)
    {
        if (list is null || addList is null)
            return false;
        foreach (var item in addList)
            list.Add(item);
        return true;
    }

    /// <summary>Refuses the place after the last element too.</summary>
    public static bool SafeInsert<T>(this IList<T>? list, int index, T? insertItem)
    {
        if (list is null || insertItem is null || index >= list.Count)
            return false;
        list.Insert(index, insertItem);
        return true;
    }

    /// <summary>Calls with element and index. Elements that the action appends are visited as well.</summary>
    public static void ForEach<T>(this IList<T>? list, Action<T, int>? action)
    {
        if (list is null || action is null)
            return;
        for (var i = 0; i < list.Count; i++)
            action(list[i], i);
    }

    public static T[]? FindAll<T>(this IList<T>? list, Predicate<T>? match)
    {
        if (list is null || match is null)
            return null;
        var found = new List<T>(list.Count);
        for (var i = 0; i < list.Count; i++)
            if (match(list[i]))
                found.Add(list[i]);
        return [.. found];
    }

    [return: NotNullIfNotNull(nameof(list))]
    public static List<T>? GetReverseList<T>(this IList<T>? list)
    {
        if (list is null)
            return null;
        var reversed = new List<T>(list);
        reversed.Reverse();
        return reversed;
    }

    public static T? RandomSelect<T>(this IList<T>? list) =>
        list switch
        {
            null or { Count: 0 } => default,
            { Count: 1 } => list[0],
            _ => list[GameRandom.Range(0, list.Count)],
        };

    /// <summary>A single element is given without a draw, so that all players of a battle draw alike.</summary>
    public static T? RandomSelect<T>(this IList<T>? list, IRandom? random) =>
        list switch
        {
            null or { Count: 0 } => default,
            { Count: 1 } => list[0],
            _ => list[random?.Next(0, list.Count) ?? 0],
        };

    /// <summary>A shuffled copy.</summary>
    [return: NotNullIfNotNull(nameof(list))]
    public static T[]? Shuffle<T>(this IList<T>? list) => Shuffle(list, GameRandom.Range);

    [return: NotNullIfNotNull(nameof(list))]
    public static T[]? Shuffle<T>(this IList<T>? list, IRandom? random) => Shuffle(list, random is null ? null : random.Next);

    static T[]? Shuffle<T>(IList<T>? list, Func<int, int, int>? draw)
    {
        if (list is null)
            return null;
        T[] copy = [.. list];
        for (var i = copy.Length - 1; i > 0 && draw is not null; i--)
        {
            var j = draw(0, i + 1);
            (copy[i], copy[j]) = (copy[j], copy[i]);
        }
        return copy;
    }
}
