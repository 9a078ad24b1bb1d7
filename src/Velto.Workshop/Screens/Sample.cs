using System.Reflection;

namespace Velto.Workshop;

/// <summary>Marks a method that fills a component or a view model for a look at it: <c>[Sample] static void Full(CharaThumb thumb)</c> in a class CharaThumbSamples.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class SampleAttribute : System.Attribute;

/// <summary>The samples of one component or screen family, found by name.</summary>
static class Samples
{
    const string End = "Samples";

    /// <summary>For "GachaDrawPopup" those of the class GachaDrawPopupSamples, in the order of the file.</summary>
    public static IReadOnlyList<MethodInfo> Of(string name) =>
        typeof(Samples)
            .Assembly.GetType($"{typeof(Samples).Namespace}.{name}{End}")
            ?.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic)
            .Where(static method => method.IsDefined(typeof(SampleAttribute)))
            .ToArray()
        ?? [];

    /// <summary>The first one without a name; none when there are none.</summary>
    public static MethodInfo? Find(string name, string? sample)
    {
        var all = Of(name);
        return sample is null
            ? all.FirstOrDefault()
            : all.FirstOrDefault(method => method.Name == sample)
                ?? throw new ArgumentException(
                    $"{name} has no sample '{sample}': {string.Join(", ", all.Select(static method => method.Name))}."
                );
    }
}
