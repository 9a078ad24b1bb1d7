using System.Reflection;

namespace Velto.Tests;

/// <summary>What a game leaves on its thread: settings, clocks, addresses. Another test gets that thread next, and must not find any of it.</summary>
static class Leftovers
{
    static readonly FieldInfo[] All =
    [
        .. new[] { typeof(ServiceContainer), typeof(VeltoCommonSetting) }
            .SelectMany(static one => one.Assembly.GetTypes())
            .Where(static type => !type.ContainsGenericParameters)
            .SelectMany(static type => type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic))
            .Where(static field => field.IsDefined(typeof(ThreadStaticAttribute))),
    ];

    public static void Forget()
    {
        foreach (var field in All)
            field.SetValue(null, field.FieldType.IsValueType ? Activator.CreateInstance(field.FieldType) : null);
    }
}
