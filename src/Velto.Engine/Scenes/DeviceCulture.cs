using System.Globalization;

namespace Velto;

/// <summary>Numbers in data, shapes and messages are read and written alike everywhere; only what asks here follows the player's language.</summary>
public static class DeviceCulture
{
    public static CultureInfo Own { get; } = CultureInfo.CurrentCulture;

    /// <summary>First thing in every program: keeps the device's culture in <see cref="Own"/> and takes it from all threads.</summary>
    public static void SetAside()
    {
        GC.KeepAlive(Own); // read before it is replaced
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
        CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
    }
}
