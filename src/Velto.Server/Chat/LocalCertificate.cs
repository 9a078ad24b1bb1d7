using System.Net;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;

namespace Velto.Server;

/// <summary>A certificate for services on this machine, from an authority that exists for it alone. Made at the first start and again before it runs out.</summary>
public sealed class LocalCertificate
{
    /// <summary>What clients must trust; holds no secret.</summary>
    public string AuthorityFile { get; }
    public X509Certificate2 Certificate { get; }

    public LocalCertificate(string folder)
    {
        AuthorityFile = Path.Combine(folder, "cacert.pem");
        var path = Path.Combine(folder, "chat.pfx");
        Certificate = Load(path) is { } kept && kept.NotAfter > DateTime.Now.AddDays(7) && IsVouchedFor(kept) ? kept : Make(path);
    }

    bool IsVouchedFor(X509Certificate2 certificate)
    {
        try
        {
            using var authority = X509CertificateLoader.LoadCertificateFromFile(AuthorityFile);
            using var chain = new X509Chain();
            chain.ChainPolicy.TrustMode = X509ChainTrustMode.CustomRootTrust;
            chain.ChainPolicy.RevocationMode = X509RevocationMode.NoCheck;
            chain.ChainPolicy.CustomTrustStore.Add(authority);
            return chain.Build(certificate);
        }
        catch (Exception fault) when (fault is CryptographicException or FileNotFoundException)
        {
            return false; // both are made anew
        }
    }

    static X509Certificate2? Load(string path)
    {
        try
        {
            return File.Exists(path) ? X509CertificateLoader.LoadPkcs12FromFile(path, null) : null;
        }
        catch (CryptographicException)
        {
            return null;
        } // damaged: a new one does as well
    }

    X509Certificate2 Make(string path)
    {
        var from = DateTimeOffset.UtcNow.AddDays(-1);
        var to = DateTimeOffset.UtcNow.AddYears(2);
        using var authorityKey = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        var authorityRequest = new CertificateRequest("CN=Velto on this machine", authorityKey, HashAlgorithmName.SHA256);
        authorityRequest.CertificateExtensions.Add(new X509BasicConstraintsExtension(true, true, 0, true));
        authorityRequest.CertificateExtensions.Add(new X509KeyUsageExtension(X509KeyUsageFlags.KeyCertSign, true));
        using var authority = authorityRequest.CreateSelfSigned(from, to);

        using var key = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        var request = new CertificateRequest("CN=localhost", key, HashAlgorithmName.SHA256);
        request.CertificateExtensions.Add(new X509BasicConstraintsExtension(false, false, 0, true));
        request.CertificateExtensions.Add(new X509KeyUsageExtension(X509KeyUsageFlags.DigitalSignature, true));
        request.CertificateExtensions.Add(new X509EnhancedKeyUsageExtension([new("1.3.6.1.5.5.7.3.1")], false)); // a server
        var names = new SubjectAlternativeNameBuilder();
        names.AddDnsName("localhost");
        names.AddIpAddress(IPAddress.Loopback);
        names.AddIpAddress(IPAddress.IPv6Loopback);
        request.CertificateExtensions.Add(names.Build());
        using var issued = request.Create(authority, from, to, RandomNumberGenerator.GetBytes(12));
        using var complete = issued.CopyWithPrivateKey(key);

        // The authority's key is not kept: nobody can make a second certificate that the game would trust.
        var bytes = complete.Export(X509ContentType.Pkcs12);
        File.Delete(path); // the old one must not stay beside a new authority
        Files.Replace(AuthorityFile, System.Text.Encoding.ASCII.GetBytes(authority.ExportCertificatePem()));
        Files.Replace(path, bytes);
        return X509CertificateLoader.LoadPkcs12(bytes, null); // some platforms can't serve from a key that was never exported
    }
}
