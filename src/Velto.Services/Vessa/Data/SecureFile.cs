using Marlo;

namespace Vessa;

/// <summary>A file whose contents are enciphered and checked against a digest; plain without a cipher.</summary>
sealed class SecureFile(string path, AESCrypt? crypt)
{
    const string Tag = "Vessa/SecureFile";
    const byte Raw = 0,
        AESWithMD5 = 1;
    const int DigestBytes = 16;

    public Error? Save(byte[] plainBytes)
    {
        byte[] file = crypt is null
            ? [Raw, .. plainBytes]
            : [AESWithMD5, .. crypt.Encrypt(Bytes.CombineArrays(MD5.HashBytes(plainBytes), plainBytes))!];
        return FileUtil.Replace(path, file);
    }

    /// <summary>None, with a line in the log, for a file that can't be trusted.</summary>
    public byte[]? Load()
    {
        if (!File.Exists(path))
            return null;
        var file = FileUtil.ReadAllBytes(path);
        switch (file)
        {
            case null or []:
                return Refuse("Secure file is empty: " + path, LogLevel.Warning);
            case [Raw, ..]:
                return file[1..];
            case [AESWithMD5, ..]:
                break;
            case [var mode, ..]:
                return Refuse("Unknown cipher mode" + mode);
        }
        if (crypt is null)
            return Refuse("Secure file is encrypted while AES is not set, mode=" + nameof(AESWithMD5));
        if (crypt.DecryptBytes(file, 1) is not { Length: >= DigestBytes } plain)
            return Refuse("Secure file is corrupt: " + path);
        var contents = plain[DigestBytes..];
        return Bytes.ByteArraysEqual(MD5.HashBytes(contents), plain[..DigestBytes])
            ? contents
            : Refuse("Secure file has been tampered with: " + path);
    }

    static byte[]? Refuse(string reason, LogLevel level = LogLevel.Error)
    {
        VessaManager.Logger.Log(level, Tag, reason);
        return null;
    }
}
