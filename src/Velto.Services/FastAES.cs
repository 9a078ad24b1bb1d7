using System.Security.Cryptography;

namespace Velto;

/// <summary>AES in CBC mode with PKCS7 padding, for the bodies of game calls and for stored records.</summary>
public sealed class FastAES(CipherMode mode = CipherMode.CBC, PaddingMode padding = PaddingMode.PKCS7, int keySize = 128)
{
    /// <summary>The result of every failure: this very array.</summary>
    public static readonly byte[] EmptyBytes = [];

    // Callers name the mode they count on; no other one exists, so a different wish must not pass in silence.
    readonly int _keySize =
        mode == CipherMode.CBC && padding == PaddingMode.PKCS7
            ? keySize
            : throw new NotSupportedException($"Only CBC with PKCS7 exists, not {mode} with {padding}.");

    public byte[] Encrypt(byte[] plain, byte[] key, byte[] iv) => Encrypt(plain, CipherMode.CBC, PaddingMode.PKCS7, key, iv);

    public byte[] Decrypt(byte[] cipher, byte[] key, byte[] iv) => Decrypt(cipher, CipherMode.CBC, PaddingMode.PKCS7, _keySize, key, iv);

    public static byte[] Encrypt(byte[] plain, CipherMode mode, PaddingMode padding, byte[] key, byte[] iv) =>
        Transform(key, aes => aes.EncryptCbc(plain, iv));

    public static byte[] Decrypt(byte[] cipher, CipherMode mode, PaddingMode padding, int keySize, byte[] key, byte[] iv) =>
        Transform(key, aes => aes.DecryptCbc(cipher, iv));

    static byte[] Transform(byte[] key, Func<Aes, byte[]> transform)
    {
        try
        {
            using var aes = Aes.Create();
            aes.Key = key;
            // A real result of no bytes must differ from a failure.
            return transform(aes) is { Length: > 0 } result ? result : new byte[0];
        }
        catch (Exception e) when (e is CryptographicException or ArgumentException)
        {
            return EmptyBytes;
        }
    }
}
