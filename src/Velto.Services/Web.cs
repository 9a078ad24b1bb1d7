using System.Net;

namespace Velto;

/// <summary>The rules for every connection that a client library opens.</summary>
static class Web
{
    /// <summary>Keeps its connections; no time-out of its own, no cookies, and no redirects, which would carry tickets elsewhere.</summary>
    public static HttpClient CreateClient(int connections = int.MaxValue, long largestBody = 64 << 20) =>
        new(
            new SocketsHttpHandler
            {
                AllowAutoRedirect = false,
                UseCookies = false,
                MaxConnectionsPerServer = connections,
                PooledConnectionLifetime = TimeSpan.FromMinutes(5),
                Proxy = new LoopbackStaysHere(HttpClient.DefaultProxy),
            }
        )
        {
            Timeout = Timeout.InfiniteTimeSpan,
            MaxResponseContentBufferSize = largestBody,
        };

    /// <summary>For what needs no settings of its own.</summary>
    public static readonly HttpClient Client = CreateClient();

    /// <summary>Plain connections only to this machine: what the game sends and receives must not be read or changed on the way.</summary>
    public static bool Allows(Uri address) => address.Scheme is "https" or "wss" || address.Scheme is "http" or "ws" && address.IsLoopback;

    public static bool Allows(string? address, out Uri uri) => Uri.TryCreate(address, UriKind.Absolute, out uri!) && Allows(uri);

    /// <summary>Whether there is any road to the address; this machine is always near.</summary>
    public static bool IsReachable(Uri address) =>
        address.IsLoopback || System.Net.NetworkInformation.NetworkInterface.GetIsNetworkAvailable();

    // Proxies from the environment often forget to leave out this machine.
    sealed class LoopbackStaysHere(IWebProxy proxy) : IWebProxy
    {
        public ICredentials? Credentials
        {
            get => proxy.Credentials;
            set => proxy.Credentials = value;
        }

        public Uri? GetProxy(Uri destination) => destination.IsLoopback ? null : proxy.GetProxy(destination);

        public bool IsBypassed(Uri host) => host.IsLoopback || proxy.IsBypassed(host);
    }
}
