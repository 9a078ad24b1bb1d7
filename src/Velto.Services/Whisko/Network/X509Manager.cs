using System.Net.Security;
using System.Runtime.CompilerServices;
using System.Security.Cryptography.X509Certificates;

namespace Whisko.Network;

/// <summary>The authority of a chat service that has no certificate of a public one.</summary>
public static class X509Manager
{
    static readonly ConditionalWeakTable<Engine, X509Certificate2> Certificates = [];

    public static X509Certificate2? Certificate => Certificates.TryGetValue(Engine.Current, out var certificate) ? certificate : null;

    /// <param name="bytes">A certificate in the PEM or DER form.</param>
    public static void Load(byte[] bytes) =>
        Certificates.AddOrUpdate(
            Engine.Current,
            bytes.AsSpan().StartsWith("-----"u8)
                ? X509Certificate2.CreateFromPem(System.Text.Encoding.ASCII.GetString(bytes))
                : X509CertificateLoader.LoadCertificate(bytes)
        );

    /// <summary>Accepts what the platform accepts, and a certificate that the authority gave to this very host and that holds today.</summary>
    internal static RemoteCertificateValidationCallback Check(X509Certificate2? authority) =>
        (_, presented, chain, errors) =>
        {
            if (errors == SslPolicyErrors.None)
                return true;
            if (
                errors != SslPolicyErrors.RemoteCertificateChainErrors
                || authority is null
                || presented is not X509Certificate2 certificate
            )
                return false;
            using var own = new X509Chain();
            own.ChainPolicy.TrustMode = X509ChainTrustMode.CustomRootTrust;
            own.ChainPolicy.CustomTrustStore.Add(authority);
            own.ChainPolicy.RevocationMode = X509RevocationMode.NoCheck;
            foreach (var between in chain?.ChainElements ?? Enumerable.Empty<X509ChainElement>())
                own.ChainPolicy.ExtraStore.Add(between.Certificate);
            return own.Build(certificate);
        };
}
