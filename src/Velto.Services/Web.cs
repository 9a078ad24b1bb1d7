using System.Net;
using System.Net.Security;
using System.Security.Cryptography.X509Certificates;

namespace Velto;

/// <summary>The rules for every connection that a client library opens.</summary>
static class Web
{
    /// <summary>Keeps its connections; no time-out of its own, no cookies, and no redirects, which would carry tickets elsewhere.</summary>
    /// <param name="check">None: only what the platform trusts.</param>
    public static HttpClient CreateClient(
        int connections = int.MaxValue,
        long largestBody = 64 << 20,
        RemoteCertificateValidationCallback? check = null
    ) =>
        new(
            new SocketsHttpHandler
            {
                SslOptions = new() { RemoteCertificateValidationCallback = check },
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

    /// <summary>Accepts what the platform accepts, and a certificate that one of the authorities gave to this very host and that holds today.</summary>
    public static RemoteCertificateValidationCallback Trusting(X509Certificate2Collection authorities) =>
        (_, presented, chain, errors) =>
        {
            if (errors == SslPolicyErrors.None)
                return true;
            if (
                errors != SslPolicyErrors.RemoteCertificateChainErrors
                || authorities.Count == 0
                || presented is not X509Certificate2 certificate
            )
                return false;
            using var own = new X509Chain();
            own.ChainPolicy.TrustMode = X509ChainTrustMode.CustomRootTrust;
            own.ChainPolicy.CustomTrustStore.AddRange(authorities);
            own.ChainPolicy.RevocationMode = X509RevocationMode.NoCheck;
            foreach (var between in chain?.ChainElements ?? Enumerable.Empty<X509ChainElement>())
                own.ChainPolicy.ExtraStore.Add(between.Certificate);
            return own.Build(certificate);
        };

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
