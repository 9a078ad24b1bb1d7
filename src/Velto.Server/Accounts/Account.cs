using System.Security.Cryptography;
using System.Text;

namespace Velto.Server;

/// <summary>
/// A login token put down under a name and a password, so that another device can take the game over. The token lies
/// enciphered with the password; whoever reads the file learns neither.
/// </summary>
public sealed class Account : Document
{
    const int Rounds = 100_000,
        OwnerBytes = 32,
        SaltBytes = 16,
        NonceBytes = 12,
        TagBytes = 16;

    byte[] _sealed = [];

    internal override IEnumerable<(string Part, byte[] Data)> Pack() => [("account", _sealed)];

    internal override void Unpack(string part, byte[] data) => _sealed = data;

    public static Account Seal(string name, string password, string token)
    {
        var salt = RandomNumberGenerator.GetBytes(SaltBytes);
        var nonce = RandomNumberGenerator.GetBytes(NonceBytes);
        var plain = Encoding.UTF8.GetBytes(token);
        var secret = new byte[plain.Length];
        var tag = new byte[TagBytes];
        using var cipher = new AesGcm(KeyOf(password, salt), TagBytes);
        cipher.Encrypt(nonce, plain, secret, tag);
        return new() { Id = IdOf(name), _sealed = [.. OwnerOf(token), .. salt, .. nonce, .. tag, .. secret] };
    }

    /// <summary>The player himself may choose a new password, also when he has forgotten the old one.</summary>
    public bool BelongsTo(string token) => OwnerOf(token).AsSpan().SequenceEqual(_sealed.AsSpan(0, OwnerBytes));

    static byte[] OwnerOf(string token) => SHA256.HashData(Encoding.UTF8.GetBytes("owner " + token));

    /// <summary>The token, or null with a wrong password.</summary>
    public string? Open(string password)
    {
        var bytes = _sealed.AsSpan(OwnerBytes);
        var plain = new byte[bytes.Length - SaltBytes - NonceBytes - TagBytes];
        using var cipher = new AesGcm(KeyOf(password, bytes[..SaltBytes]), TagBytes);
        try
        {
            cipher.Decrypt(
                bytes.Slice(SaltBytes, NonceBytes),
                bytes[^plain.Length..],
                bytes.Slice(SaltBytes + NonceBytes, TagBytes),
                plain
            );
            return Encoding.UTF8.GetString(plain);
        }
        catch (AuthenticationTagMismatchException)
        {
            return null;
        }
    }

    public static string IdOf(string name) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(name)));

    static byte[] KeyOf(string password, ReadOnlySpan<byte> salt) =>
        Rfc2898DeriveBytes.Pbkdf2(password, salt, Rounds, HashAlgorithmName.SHA256, 32);
}
