#nullable enable
using System.Collections;
using System.Reflection;

namespace Velto;

/// <summary>
/// Many records say the same under names of their own: eleven kinds of reward rows, seven kinds of guild. This carries over
/// every member that both have, however deep.
/// </summary>
public static class Likeness
{
    static readonly Dictionary<(Type From, Type To), (FieldInfo From, FieldInfo To)[]> Shared = [];

    public static T As<T>(this object source)
        where T : class => (T)Copy(source, typeof(T))!;

    public static List<T> AllAs<T>(this IEnumerable<object>? sources)
        where T : class => [.. (sources ?? []).Select(As<T>)];

    static object? Copy(object? value, Type to)
    {
        if (value == null || to.IsInstanceOfType(value) && (to.IsPrimitive || to == typeof(string) || !to.IsSubclassOf(typeof(ApiRecord))))
            return value;
        if (value is IList many)
        {
            var item = to.IsArray ? to.GetElementType()! : to.GetGenericArguments()[0];
            var list = to.IsArray ? Array.CreateInstance(item, many.Count) : (IList)Activator.CreateInstance(to)!;
            for (var i = 0; i < many.Count; i++)
                if (to.IsArray)
                    list[i] = Copy(many[i], item);
                else
                    list.Add(Copy(many[i], item));
            return list;
        }
        var copy = Activator.CreateInstance(to)!;
        foreach (var (from, target) in FieldsOf(value.GetType(), to))
            target.SetValue(copy, Copy(from.GetValue(value), target.FieldType));
        return copy;
    }

    static (FieldInfo, FieldInfo)[] FieldsOf(Type source, Type target)
    {
        lock (Shared)
        {
            if (Shared.TryGetValue((source, target), out var fields))
                return fields;
            return Shared[(source, target)] = [
                .. source
                    .GetFields(BindingFlags.Public | BindingFlags.Instance)
                    .Select(field => (field, target.GetField(field.Name, BindingFlags.Public | BindingFlags.Instance)!))
                    .Where(pair => pair.Item2 != null && IsMany(pair.field) == IsMany(pair.Item2)),
            ];
        }
    }

    // A list and a single record of one name have nothing in common.
    static bool IsMany(FieldInfo field) => field.FieldType.IsAssignableTo(typeof(IList));
}
