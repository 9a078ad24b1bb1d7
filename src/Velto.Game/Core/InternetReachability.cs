using System.Net.NetworkInformation;

namespace Velto;

/// <summary>Whether the game's server can be reached at all.</summary>
public static class InternetReachability
{
    /// <summary>A server on this machine needs no network.</summary>
    public static bool IsReachable => new Uri(VeltoUrlConfig.BASE_URL).IsLoopback || NetworkInterface.GetIsNetworkAvailable();
}
