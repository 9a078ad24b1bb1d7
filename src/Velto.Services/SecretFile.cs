using System.Security.Cryptography;

namespace Velto;

/// <summary>A file whose contents are enciphered and sealed under a key of its own beside it.</summary>
/// <remarks>Keeps secrets out of backups, searches and attachments of single files. Whoever can read the whole folder has the key as well.</remarks>
sealed class SecretFile(string path)
{
    const int NonceBytes = 12,
        TagBytes = 16,
        KeyBytes = 32;

    /// <summary>None when there is no file; an exception when it is damaged.</summary>
    public byte[]? Read()
    {
        if (!File.Exists(path))
            return null;
        var sealedBytes = File.ReadAllBytes(path);
        if (sealedBytes.Length < NonceBytes + TagBytes)
            throw new InvalidDataException($"'{path}' is cut short.");
        var plain = new byte[sealedBytes.Length - NonceBytes - TagBytes];
        using var aes = new AesGcm(Key(), TagBytes);
        aes.Decrypt(
            sealedBytes.AsSpan(0, NonceBytes),
            sealedBytes.AsSpan(NonceBytes + TagBytes),
            sealedBytes.AsSpan(NonceBytes, TagBytes),
            plain
        );
        return plain;
    }

    /// <summary>For one that is damaged: not overwritten, since somebody may still be able to mend it. Where it lies then.</summary>
    public string PutAside()
    {
        var aside = $"{path}.{DateTime.Now:yyyyMMddHHmmss}.broken";
        Files.Move(path, aside);
        return aside;
    }

    public void Write(ReadOnlySpan<byte> plain)
    {
        var sealedBytes = new byte[NonceBytes + TagBytes + plain.Length];
        RandomNumberGenerator.Fill(sealedBytes.AsSpan(0, NonceBytes));
        using var aes = new AesGcm(Key(), TagBytes);
        aes.Encrypt(
            sealedBytes.AsSpan(0, NonceBytes),
            plain,
            sealedBytes.AsSpan(NonceBytes + TagBytes),
            sealedBytes.AsSpan(NonceBytes, TagBytes)
        );
        Files.Replace(path, sealedBytes);
    }

    byte[] Key()
    {
        var keyPath = path + ".key";
        if (!File.Exists(keyPath) || new FileInfo(keyPath).Length != KeyBytes)
            Files.Replace(keyPath, RandomNumberGenerator.GetBytes(KeyBytes));
        return File.ReadAllBytes(keyPath);
    }
}
