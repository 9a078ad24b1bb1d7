using System.Reflection;

namespace Marlo;

/// <summary>The version that the title screen shows and every call carries.</summary>
public static class AppVersion
{
    /// <summary>Major, minor and patch number, without the build's own additions.</summary>
    public static string Version { get; } =
        typeof(AppVersion).Assembly.GetCustomAttribute<AssemblyInformationalVersionAttribute>()!.InformationalVersion.Split('+', '-')[0];
}
