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
}
