using System.Security.Cryptography;
using System.Text;

namespace Marlo;

/// <summary>AES with one key, for files. A failure gives null.</summary>
public sealed class AESCrypt
{
    const int BlockBytes = 16;
    readonly int _keySize;
    readonly CipherMode _mode;
    readonly PaddingMode _padding;
    readonly byte[] _key,
        _iv;

    /// <summary>Without an IV the key serves as one.</summary>
    public AESCrypt(byte[] key, byte[]? iv, int keySize, CipherMode mode, PaddingMode padding)
    {
        if (key.Length != keySize / 8)
            throw new ArgumentException($"Key must be exactly {keySize / 8} bytes long!");
        iv ??= key;
        if (iv.Length != BlockBytes)
            throw new ArgumentException($"IV must be exactly {BlockBytes} bytes long!");
        _key = [.. key];
        _iv = [.. iv];
        _keySize = keySize;
        _mode = mode;
        _padding = padding;
    }

    public AESCrypt(string key, byte[]? iv, int keySize, CipherMode mode, PaddingMode padding)
        : this(MD5.HashBytes(Encoding.UTF8.GetBytes(key)), iv, keySize, mode, padding) { }

    public byte[]? Encrypt(byte[] bytes, int offset = 0)
    {
        using var encryptor = CreateEncryptor();
        return Transform(encryptor, bytes, offset);
    }

    public byte[]? Encrypt(string text, Encoding encoding) => Encrypt(encoding.GetBytes(text));

    public byte[]? DecryptBytes(byte[] bytes, int offset = 0)
    {
        using var decryptor = CreateDecryptor();
        return Transform(decryptor, bytes, offset);
    }

    public byte[]? DecryptBytes(Stream stream, int offset = 0)
    {
        if (offset > 0)
            stream.Position = offset;
        var bytes = new byte[stream.Length - stream.Position];
        stream.ReadExactly(bytes);
        return DecryptBytes(bytes);
    }

    public string? DecryptText(byte[] bytes, int offset, Encoding encoding) =>
        DecryptBytes(bytes, offset) is { } plain ? encoding.GetString(plain) : null;

    public string? DecryptText(Stream stream, int offset, Encoding encoding) =>
        DecryptBytes(stream, offset) is { } plain ? encoding.GetString(plain) : null;

    public ICryptoTransform CreateEncryptor()
    {
        using var aes = Create();
        return aes.CreateEncryptor();
    }

    public ICryptoTransform CreateDecryptor()
    {
        using var aes = Create();
        return aes.CreateDecryptor();
    }

    Aes Create()
    {
        var aes = Aes.Create();
        aes.Mode = _mode;
        aes.Padding = _padding;
        aes.KeySize = _keySize;
        aes.Key = _key;
        aes.IV = _iv;
        return aes;
    }

    static byte[]? Transform(ICryptoTransform transform, byte[] bytes, int offset)
    {
        try
        {
            return transform.TransformFinalBlock(bytes, offset, bytes.Length - offset);
        }
        catch (Exception e) when (e is CryptographicException or ArgumentException)
        {
            return null;
        }
    }
}
